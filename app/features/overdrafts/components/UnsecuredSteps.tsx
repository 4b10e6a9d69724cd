import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { amountText } from '#/components/fields/AmountLabel';
import { ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import { useAsk } from '#/core/ask';
import { popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { useEnding } from '#/flows/verification/useEnding';
import { limitFact, provedByNumber, seeAccount } from '../endings';
import { FLOWS, perYear, useOffer } from '../flows';
import type { Flow } from '../order';
import type { UnsecuredSteps } from '../routes';
import type { VerifyChallenge } from '../state/records';
import { ConditionsPage } from './ConditionsPage';
import { OverdraftProof, proofOf } from './OverdraftProof';

const plain = (marked: string) => marked.replace(/<\/?b>/g, '');

type StepProps<Step extends keyof UnsecuredSteps> = ScreenProps<UnsecuredSteps[Step]> & { flow: Flow };

export function Condition({ flow, route }: StepProps<'condition'>) {
  const { body } = route.params;
  const { operations, verify, title, conditions, conditionsSubTitle } = FLOWS[flow];
  const offer = useOffer(flow);
  const [ask, busy] = useAsk();
  const confirm = async () => {
    const answer = await ask(operations.prepareRegister(body), { repeatable: true });
    if (answer.ok) push(verify, { body, challenge: answer.data });
  };
  const ofStaff = offer?.flagAfc === '1' ? 'overdraft.text_condition_afc' : 'overdraft.text_condition';
  return (
    <ConditionsPage
      title={t(title)}
      subTitle={t(conditionsSubTitle)}
      heading={t(conditions)}
      conditions={offer?.terms}
      // The terms stand right above: all of the sentence ticks, none of it leads away.
      agreement={flow === 'online' ? plain(t('ttr.term_condition')) : t(ofStaff)}
      busy={busy}
      onConfirm={confirm}
    />
  );
}

export function Verification({ flow, route }: StepProps<'verify'>) {
  const { body, challenge } = route.params;
  const { operations, success, title } = FLOWS[flow];
  const { complete, busy } = useEnding();
  const open = (asked: VerifyChallenge, code?: string) =>
    complete(
      {
        request: () => operations.completeRegister({ ...proofOf(asked, code), saleCode: body.saleCode }),
        ...provedByNumber,
      },
      {
        words: { refused: t('overdraft.not_opened') },
        open: seeAccount(limitFact(body.odLimitAmount)),
        result: (answer) => push(success, { content: answer?.message, opened: answer?.data }),
      },
    );
  const again = () => operations.prepareRegister(body);
  return <OverdraftProof title={t(title)} challenge={challenge} again={again} busy={busy} onProof={open} />;
}

export function Opened({ flow, route }: StepProps<'success'>) {
  const { content, opened } = route.params;
  const offer = useOffer(flow);
  return (
    <Success
      route={route}
      message={content}
      hideSaveInfo
      hideEmail
      buttonComfirm={<ConfirmButton text={t('overdraft.btn_end')} onPress={popToPop} />}
    >
      {opened && (
        <>
          <ResultRow label={t('overdraft.number_account')} value={opened.overDrafAccount} />
          <ResultRow label={t('overdraft.max_limit_over')} value={amountText(opened.odLimitAmount)} />
          <ResultRow label={t('overdraft.interest_rate')} value={perYear(offer?.interestRate)} />
          <ResultRow label={t('overdraft.dua_date')} value={Utils.toStringServerDate(opened.expireDate)} />
        </>
      )}
    </Success>
  );
}
