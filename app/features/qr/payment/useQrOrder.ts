import { amountText } from '#/components/fields/AmountLabel';
import { useAsk } from '#/core/ask';
import { navigate, push, type replace } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { transferOperations } from '#/features/transfers/state/transfer';
import { isPaid } from '#/flows/verification/bankWords';
import { SecurityType } from '#/flows/verification/codes';
import { useEnding } from '#/flows/verification/useEnding';
import { useProofPrompts } from '#/flows/verification/useProofPrompts';
import type { Challenge } from '../records';
import { qrcodeOperations } from '../state/qrcode';
import { type PreparedOrder, paidFor, type QrOrder } from './order';

const again = { redoTransaction: 'ScanQrScreen' } as const;

/** Completes a payment by code with the customer's proof and leads to its result. */
export function useQrEnding() {
  const { complete, busy } = useEnding();
  /** Without a proof for a payment that the bank trusts. */
  const pay = (order: PreparedOrder, { tokenTransaction, sessionId }: Challenge, authStr?: string) => {
    const { seller, prepared, jsonQr, addInfo } = order;
    const { merchantId, merchantName, qrType, billOrProductId = '', tag62 = '', addinfo = '' } = seller;
    return complete(
      {
        authVerificationId: prepared.authVerificationId,
        request: (type) =>
          qrcodeOperations.completeQrcodeRecharge(
            {
              tokenTransaction,
              ...(prepared.isTrust ? { sessionId: '', otpInput: '' } : { sessionId: sessionId || '0', authStr, type }),
              payContentdtl: jsonQr,
              merchantId,
              addinfo: addInfo ?? addinfo,
              qrType,
              merchantName,
              billNo: billOrProductId,
              tag62,
            },
            { traceId: prepared.traceId },
          ),
      },
      {
        proof: isPaid,
        // The soft token gives no second code for the same payment.
        oneCode: prepared.securityType === SecurityType.SOFT_OTP,
        result: (answer) => push('QrcodeSuccess', { ...order, ...again, paramsMessage: answer?.message }),
        open: {
          at: 'accounts',
          facts: [
            { label: t('qrcode.payment'), value: amountText(paidFor(order)) },
            { label: t('qrcode.merchant'), value: merchantName },
          ],
        },
        failed: () => ({ ...again, isQRTransfer: true, typeQr: qrType }),
        left: () => navigate('HomeScreen'),
      },
    );
  };
  return { pay, busy };
}

/** The way of a basket from its form to the customer's proof. The screen draws `prompts` somewhere. */
export function useQrOrder() {
  const [ask, asking] = useAsk();
  const { canConfirm, prompts } = useProofPrompts();
  const { pay, busy } = useQrEnding();

  /** The order as the bank has understood it, if it has. */
  const prepare = async (order: QrOrder): Promise<PreparedOrder | undefined> => {
    const { seller, rolloutAccountNo, amount, code, jsonQr } = order;
    const answer = await ask(
      qrcodeOperations.sendOTPQrCode({
        rolloutAccountNo,
        serviceId: seller.serviceCode,
        amount,
        contractNo: seller.billOrProductId || seller.merchantId,
        tranDate: Utils.currentDateToStringServerDate(),
        isSchedule: false,
        tranLimit: 0,
        code,
        merchantId: seller.merchantId,
        jsonQr,
        notSendOTP: true,
      }),
      { repeatable: true },
    );
    if (answer.ok && canConfirm(answer.data)) return { ...order, prepared: answer.data };
  };

  /** Leads on to the proof. The soft token's code is asked for once its PIN is right. */
  const prove = async (order: PreparedOrder, open: typeof push | typeof replace = push) => {
    const { tokenTransaction, traceId, securityType, isTrust } = order.prepared;
    if (isTrust) return pay(order, { tokenTransaction });
    if (securityType === SecurityType.SOFT_OTP) return open('QrcodeVerify', order);
    const answer = await ask(transferOperations.sendOtpOnly({ tokenTransaction }, traceId), { repeatable: true });
    if (answer.ok) open('QrcodeVerify', { ...order, challenge: answer.data });
  };

  return { prepare, prove, busy: asking || busy, prompts };
}
