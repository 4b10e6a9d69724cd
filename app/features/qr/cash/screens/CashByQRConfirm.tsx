import { FormRow } from '#/components/fields/FormRow';
import { ConfirmIcon, ConfirmItem } from '#/components/lists/ConfirmItem';
import { LookupNote } from '#/components/messages/Loaded';
import { ConfirmPage } from '#/components/pages/ConfirmPage';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { transferSelectors } from '#/features/transfers/state/selectors';
import { qrcodeOperations } from '../../state/qrcode';
import { CashCard } from '../components/CashCard';
import type { CashRoutes } from '../routes';
import { useChallenge } from '../useChallenge';

const words = (amount: number) => transferSelectors.amountToWord(String(amount));

/** A withdrawal by code for a last look, with its fee. */
export default function CashByQRConfirm({ route }: ScreenProps<CashRoutes['CashByQRConfirm']>) {
  const { account, card, amount, qrCode, voucher } = route.params;
  const { challenge, busy, prompts } = useChallenge();
  const feeCashByQR = useLoad(() => qrcodeOperations.getFeeCashByQR(card.cardId));
  const fee = feeCashByQR.data?.fee;

  const confirm = async () => {
    // Nobody agrees to a price that is not on the screen.
    if (fee === undefined) return void feeCashByQR.retry();
    const again = () =>
      qrcodeOperations.prepareTransaction({
        acctNo: account.acctNo,
        amount,
        cardNumber: card.contractNumber,
        feeAmount: fee,
        voucherCode: voucher?.code,
        qrCode,
      });
    const prepareTransaction = await challenge(again());
    if (prepareTransaction)
      push('CashByQRVerify', { prepareTransaction, again, account, amount, limitFee: fee, voucher });
  };
  return (
    <>
      <ConfirmPage
        title={t('cash_by_qr.cash_by_qr')}
        subTitle={t('cash_by_code.cash_confirm')}
        busy={busy || feeCashByQR.loading}
        button={t('cash_by_code.txt_confirm')}
        onConfirm={confirm}
      >
        <ConfirmItem
          title={t('virtual_account.title_account')}
          content={[account.accountInString, account.alias].filter(Boolean).join(' - ')}
          subAmount={account.availableBalance}
        />
        <FormRow
          strong
          title={t('cash_by_qr.card_with_account')}
          bottomline
          right={<ConfirmIcon />}
          style={{ paddingHorizontal: 0 }}
        >
          <CashCard cardNo={card.cardNo} />
        </FormRow>
        <ConfirmItem title={t('cash_by_code.cash_amount')} amount={amount} subContent={words(amount)} />
        <ConfirmItem title={t('cash_by_qr.fee')} amount={fee} subContent={fee ? words(fee) : undefined} />
        {fee === undefined && (
          <LookupNote from={{ ...feeCashByQR, data: null }} failed={t('cash_by_qr.fee_not_loaded')} />
        )}
        <ConfirmItem title={t('cash_by_qr.type_fee')} content={t('cash_by_qr.cash_by_qr')} />
        {voucher && (
          <ConfirmItem title={t('qrcode.voucher_cash')} content={voucher.name} subAmount={voucher.discountValue} />
        )}
      </ConfirmPage>
      {prompts}
    </>
  );
}
