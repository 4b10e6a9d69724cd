import { popN, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { SoftOtpPage } from '#/flows/verification/SoftOtp';
import { useBatchEnding } from '../ending/useBatchEnding';
import type { InterbankRoutes } from '../interbankRoutes';
import { transferOperations } from '../state/transfer';

/** The soft token's code for the transfers of a list. */
export default function BatchTransferVerifySoftOtp({
  route,
}: ScreenProps<InterbankRoutes['BatchTransferVerifySoftOtp']>) {
  const { batch, prepared, dataTransfer, qrString } = route.params;
  const { complete, busy } = useBatchEnding(batch);

  const pay = (authStr: string) => {
    return complete(
      {
        authVerificationId: prepared.authVerificationId,
        request: (type) => transferOperations.batchVeirfyToken({ ...dataTransfer, type, authStr }),
      },
      { codeWanted: () => replace('BatchTransferVerifySoftOtp', route.params) },
    );
  };
  return <SoftOtpPage qrString={qrString} loading={busy} onConfirm={pay} onBack={() => popN(3)} />;
}
