/*
 * Shows a prepared bill once more and, on confirmation, fetches the challenge that the proof
 * screen needs. The order arrives whole in sendOTPData and is handed on unchanged, with the
 * challenge added.
 */
import { ConfirmPage } from '#/components/pages/ConfirmPage';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { transferOperations } from '#/features/transfers/state/transfer';
import { useChallenge } from '#/flows/verification/ProofPage';
import { BillFacts } from '../payment/BillFacts';
import type { BillsRoutes } from '../routes';

/** The bill that is about to be paid. */
export default function BillingVerifyScreen({ route }: ScreenProps<BillsRoutes['BillingVerifyScreen']>) {
  // What remains in source describes where the money comes from: account or card, its name and the
  // balance.
  const { sendOTPData, ...source } = route.params;
  // Replacing takes this page off the stack, so going back from the proof leads to the form.
  const [goOn, asking] = useChallenge(transferOperations.challengeOf, (challenge) =>
    replace('BillingTransferVerifyScreen', { ...sendOTPData, challenge }),
  );
  const { prepared, amount, contractNo, codeName, titleServices, isAutoPayment, card } = sendOTPData;
  // The bank's preview wins; where it lacks an amount or a customer code, the order's own values
  // stand in.
  const told = prepared.previewData;
  return (
    <ConfirmPage
      title={t('product.billing_new.confirm_infomation')}
      subTitle={titleServices}
      button={t('product.billing_new.confirm')}
      busy={asking}
      onConfirm={() => goOn(prepared)}
    >
      <BillFacts
        {...source}
        codeName={codeName}
        isCard={!!card}
        isAutomatic={isAutoPayment}
        sums={{
          ...told,
          amount: told?.amount ?? amount,
          customerCode: told?.customerCode ?? contractNo,
          paymentAmount: undefined,
        }}
      />
    </ConfirmPage>
  );
}
