import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { ConfirmPage } from '#/components/pages/ConfirmPage';
import { replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { transferSelectors } from '#/features/transfers/state/selectors';
import { paidFor } from '../payment/order';
import { useQrOrder } from '../payment/useQrOrder';
import type { QrRoutes } from '../routes';

/** A payment by code for a last look. */
export default function QRCodeExchangeConfirm({ route }: ScreenProps<QrRoutes['QRCodeExchangeConfirm']>) {
  const order = route.params;
  const { fromAcc, fromAccName, availableBalance, seller, amount, remark } = order;
  const { prove, busy, prompts } = useQrOrder();
  const toPay = paidFor(order);
  return (
    <>
      <ConfirmPage
        title={t('qrcode.title')}
        subTitle={t('qrcode.info_confirm')}
        busy={busy}
        button={t('qrcode.confirm')}
        onConfirm={() => prove(order, replace)}
      >
        <ConfirmItem
          title={t('qrcode.account')}
          content={[fromAcc, fromAccName].filter(Boolean).join(' - ')}
          subAmount={availableBalance}
        />
        <ConfirmItem title={t('qrcode.merchant')} content={seller.merchantName} />
        {!!seller.terminalId && <ConfirmItem title={t('qrcode.qr_indentify')} content={seller.terminalId} />}
        <ConfirmItem
          title={t('qrcode.payment')}
          discountAmount={toPay < amount ? amount : undefined}
          amount={toPay}
          subContent={transferSelectors.amountToWord(String(toPay))}
        />
        {!!remark && <ConfirmItem title={t('qrcode.note')} content={remark} />}
      </ConfirmPage>
      {prompts}
    </>
  );
}
