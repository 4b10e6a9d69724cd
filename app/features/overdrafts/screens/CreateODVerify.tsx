import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { useEnding } from '#/flows/verification/useEnding';
import { OverdraftProof, proofOf } from '../components/OverdraftProof';
import { limitFact, provedByNumber, seeOverdrafts } from '../endings';
import type { OverdraftsRoutes } from '../routes';
import { odSavingOperations } from '../state/overdraft';
import type { VerifyChallenge } from '../state/records';

const redoTransaction = 'ODServiceScreen';

/** Where the customer proves that the overdraft is to be opened. */
export default function CreateODVerify({ route }: ScreenProps<OverdraftsRoutes['CreateODVerify']>) {
  const { challenge, again, saleCode, order } = route.params;
  const { complete, busy } = useEnding();
  const open = (asked: VerifyChallenge, code?: string) =>
    complete(
      {
        request: () => odSavingOperations.completeRegister({ ...proofOf(asked, code), saleCode }),
        ...provedByNumber,
      },
      {
        oneCode: true,
        words: { refused: t('overdraft.not_opened') },
        open: seeOverdrafts(limitFact(order.odLimit)),
        result: (answer) =>
          push('CreateODSuccessScreen', { redoTransaction, content: answer?.message, opened: answer?.data, order }),
        failed: () => ({ redoTransaction }),
      },
    );
  return <OverdraftProof challenge={challenge} again={again} busy={busy} onProof={open} />;
}
