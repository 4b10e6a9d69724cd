import { popN, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { SoftOtpPage } from '#/flows/verification/SoftOtp';
import { useSplitTransAccounting } from '../ending/useSplitTransAccounting';
import { useTransAccounting } from '../ending/useTransAccounting';
import type { VerifyTransferSoftOTPParams } from '../params';
import { transferOperations } from '../state/transfer';

type Props = ScreenProps<VerifyTransferSoftOTPParams>;

const others = (params: VerifyTransferSoftOTPParams) => ({
  left: () => popN(2),
  codeWanted: () => replace('VerifyTransferSoftOTP', params),
});

function SingleTransfer({ route }: Props) {
  const { dataTransfer, prepared = null, ...facts } = route.params;
  const { complete, busy } = useTransAccounting(prepared);
  const pay = (authStr: string) =>
    complete(
      {
        authVerificationId: prepared?.authVerificationId,
        request: (mode) =>
          transferOperations.transfer(prepared?.type, { ...dataTransfer, authStr, type: mode }, prepared?.traceId),
      },
      facts,
      others(route.params),
    );
  return <SoftOtpPage qrString={facts.challenge?.qrString} loading={busy} onConfirm={pay} />;
}

function SplitTransfer({ route }: Props) {
  const {
    prepared = null,
    dataTransfer,
    challenge,
    isQRTransfer,
    isNow,
    eVoucher,
    createTimeTransfer,
    subTypeTransfer,
  } = route.params;
  const { complete, busy } = useSplitTransAccounting(prepared, challenge);
  const pay = (authStr: string) =>
    complete(
      {
        authVerificationId: prepared?.authVerificationId,
        request: (type) => transferOperations.transferBatch({ ...dataTransfer, authStr, type }, prepared?.traceId),
      },
      { isQRTransfer, isNow, eVoucher, createTimeTransfer, subTypeTransfer },
      others(route.params),
    );
  return <SoftOtpPage qrString={challenge?.qrString} loading={busy} onConfirm={pay} />;
}

/** The soft token's code for one transfer, or for all its parts, which the customer looks at and confirms. */
export default function VerifyTransferSoftOTP({ route }: Props) {
  const Transfer = route.params.isSplitTransaction ? SplitTransfer : SingleTransfer;
  return <Transfer route={route} />;
}
