import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { useEnding } from '#/flows/verification/useEnding';
import { OverdraftProof, proofOf } from '../components/OverdraftProof';
import { seeOverdrafts } from '../endings';
import type { OverdraftsRoutes } from '../routes';
import { odSavingOperations } from '../state/overdraft';
import type { VerifyChallenge } from '../state/records';

/** Where the customer proves that the overdraft is to be closed. */
export default function CloseODVerify({ route }: ScreenProps<OverdraftsRoutes['CloseODVerify']>) {
  const { accountNumber, challenge, again, option, closed } = route.params;
  const { complete, busy } = useEnding();
  const close = (asked: VerifyChallenge, code?: string) =>
    complete(
      { request: () => odSavingOperations.completeClose({ ...proofOf(asked, code), accountNumber }) },
      {
        proof: null,
        words: { refused: t('overdraft.not_closed') },
        open: seeOverdrafts(),
        result: (answer) => push('CloseODSuccess', { option, closed, content: answer?.message }),
      },
    );
  return (
    <OverdraftProof
      title={t('overdraft.fromOnlineSaving.title')}
      challenge={challenge}
      again={again}
      busy={busy}
      onProof={close}
    />
  );
}
