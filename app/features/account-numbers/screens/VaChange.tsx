import { Loader } from '#/components/basics/Loading';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useOpenedAt } from '#/components/hooks/useOpenedAt';
import { FailedView } from '#/components/results/FailedView';
import { ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import { popToPop, push, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountText } from '#/core/utils/figures';
import { useEnding } from '#/flows/verification/useEnding';
import { CHANGES, changeOf } from '../changes';
import { NumberProof } from '../components/NumberProof';
import type { AccountNumbersRoutes } from '../routes';
import { fengshuiSelectors } from '../rules';
import type { VaVerificationData } from '../state/fengshui';
import { numberOf, useNumberChange } from '../useNumberChange';

export function VaVerify({ route }: ScreenProps<AccountNumbersRoutes['LinkVaVerify']>) {
  const { proof, ...alias } = route.params;
  const change = changeOf(route.name);
  const { complete, busy } = useEnding();
  const confirm = ({ tokenTransaction, sessionId }: VaVerificationData, code?: string) => {
    const number = numberOf(alias);
    return complete(
      { request: () => CHANGES[change].complete({ tokenTransaction, sessionId: sessionId || '0' }, number, code) },
      {
        words: { refused: t(CHANGES[change].failed) },
        result: () => push(`${change}VaSuccess`, alias),
        open: {
          facts: [{ label: fengshuiSelectors.getAccountTypeTitle(alias.vaType), value: alias.vaNumber }],
          at: {
            name: 'manager_va.menu1',
            open: () => push('ManagerVaAccountScreen', { account: alias.account }),
          },
        },
        takesRefusal({ message }) {
          popToPop();
          push(`${change}VaFail`, { ...alias, message });
          return true;
        },
      },
    );
  };
  const prepare = () => CHANGES[change].prepare(numberOf(alias));
  return <NumberProof proof={proof} prepare={prepare} busy={busy} onProof={confirm} />;
}

export function VaSuccess({ route }: ScreenProps<AccountNumbersRoutes['LinkVaSuccess']>) {
  const { vaNumber, vaType, account } = route.params;
  const day = useOpenedAt();
  const kind = fengshuiSelectors.getAccountTypeMess(vaType);
  return (
    <Success
      route={route}
      disableLeftIcon
      showButton={false}
      message={t(CHANGES[changeOf(route.name)].done, { kind })}
      buttonComfirm={
        <ConfirmButton
          text={t('virtual_account.finish_bt')}
          onPress={() => replace('ManagerVaAccountScreen', { account })}
        />
      }
    >
      <ResultRow label={t('fengshui.title_link_account')} value={accountText(account.acctNo)} />
      <ResultRow label={fengshuiSelectors.getAccountTypeTitle(vaType)} value={vaNumber} />
      <ResultRow label={t('fengshui.tvesk_success_trans_date')} value={Utils.dateToString(day)} />
    </Success>
  );
}

export function VaFail({ route }: ScreenProps<AccountNumbersRoutes['LinkVaFail']>) {
  const { message, ...alias } = route.params;
  const { account, ...data } = alias;
  const change = changeOf(route.name);
  const { begin, busy } = useNumberChange(change);
  return (
    <>
      <FailedView
        title={t(CHANGES[change].failed)}
        message={message}
        onRetryAction={() => void begin(alias, true)}
        onEndSubmit={() => replace('DetailAccountVa', { data, account })}
      />
      <Loader modalVisible={busy} />
    </>
  );
}
