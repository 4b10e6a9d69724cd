import { amountText } from '#/components/fields/AmountLabel';
import { REFUSED_CODE } from '#/core/api/refusals';
import { navigate, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { group } from '#/core/utils/amounts';
import { withHotline } from '#/flows/verification/places';
import { useEnding } from '#/flows/verification/useEnding';
import type { PreparedCash } from '../../records';
import { qrcodeOperations } from '../../state/qrcode';
import { CodeProof, proofOf } from '../components/CodeProof';
import type { CashRoutes } from '../routes';

/** Where the customer proves a withdrawal; the bank then gives the code for the ATM. */
export default function CashByQRVerify({ route }: ScreenProps<CashRoutes['CashByQRVerify']>) {
  const { prepareTransaction, again, account, amount, limitFee, voucher } = route.params;
  const { complete, busy } = useEnding();
  const withdraw = (prepared: PreparedCash, proof: string) =>
    complete(
      {
        request: () => qrcodeOperations.completeTransaction({ id: prepared.id, ...proofOf(prepared, proof) }),
      },
      {
        oneCode: true,
        proof: ({ pin }) => pin,
        result: ({ pin }) =>
          push('CashByQRSuccess', {
            account: account.accountInString ?? account.acctNo,
            amount,
            limitFee,
            cashCode: pin,
            voucher: voucher?.discountValue,
          }),
        // Only this answer brings the code: who has not got it can only ask the bank.
        away: { done: withHotline(t('qrcode.code_unseen')) },
        open: {
          at: 'nowhere',
          unknown: `${t('outcome.change_accepted')}. ${t('qrcode.code_unseen')}`,
          facts: [{ label: t('qrcode.amount'), value: amountText(amount) }],
        },
        failed: (failure) => ({
          ...(failure?.status === REFUSED_CODE && { message: t('qrcode.fail_qr_message') }),
          onSwitchTransaction: () => navigate('HomeScreen'),
        }),
      },
    );
  return (
    <CodeProof
      challenge={prepareTransaction}
      again={again}
      desOtp={t('qrcode.code_for_cash', { amount: group(amount) })}
      busy={busy}
      onProof={withdraw}
    />
  );
}
