import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ConfirmButtonWhite } from '#/components/buttons/ConfirmButtonWhite';
import { amountText } from '#/components/fields/AmountLabel';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { type NoticeHandle, PopupConfirm } from '#/components/messages/NoticePopup';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { useCommand } from '#/core/hold';
import { useLookup } from '#/core/load';
import { pop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { TRANSFER_STATUS } from '../codes';
import { converted, feeShown } from '../order/money';
import { TTRAccountBox } from '../order/TTRAccountBox';
import { TTRAmountBox } from '../order/TTRAmountBox';
import { beneficiaryOf, TTRBeneficiaryBox } from '../order/TTRBeneficiaryBox';
import { TTRCodeField } from '../order/TTRCodeField';
import { TTRFeeTypeBox } from '../order/TTRFeeTypeBox';
import { TTRRateBox, useRateInSight } from '../order/TTRRateBox';
import { feeQuery } from '../order/useQuote';
import type { FeeAndRate, TransferOrderRecord } from '../records';
import type { RemittanceRoutes } from '../routes';
import { ttrOperations } from '../state';

const tell = (message: string) => Utils.alert(t('application.title_alert_notification'), message);

/** Of an order only the number and currency of its accounts are known. */
const accountAt = (acctNo = '', currencyCode = 'VND') => ({
  acctNo,
  accountInString: accountText(acctNo),
  currencyCode,
});

type Params = RemittanceRoutes['OrderTransferDetailScreen'];

/** A failed order goes out again under the same file, at today's rate. */
function useResend({ data }: Params, record?: TransferOrderRecord) {
  const [ask, busy] = useAsk();
  const [accepted, setAccepted] = useState(0);
  const [moved, setMoved] = useState(0);
  const question = useRef<NoticeHandle>(null);
  const resend = async () => {
    if (!record) return;
    if (!record.workingDay || !Utils.ttrWorkingDay()) return tell(t('ttr.overtime_transaction'));
    const { amount, currency } = record;
    const fee = record.fee ?? {};
    const from = accountAt(record.paymentAccNo, record.paymentAccCurrency);
    const feeFrom = accountAt(record.feeAccNo, fee.currencyDisplay);
    const feeType = fee.feeType ?? 'OUR';
    const order = { amount: String(amount ?? 0), currency, from, feeFrom, feeType, voucherCode: fee.voucherCode };
    const answer = await ask(ttrOperations.getFeeAndExchangeRate(feeQuery(order)), { repeatable: true, leadsOn: true });
    if (!answer.ok || !answer.data) return;
    const { exchangeRate = 0 }: FeeAndRate = answer.data;
    const known = accepted || record.exchangeRate || 0;
    if (from.currencyCode === 'VND' && exchangeRate !== known) {
      setMoved(exchangeRate);
      const rates = `<b>${amountText(known)} → ${amountText(exchangeRate)}</b>`;
      return question.current?.showMessage(`${t('ttr.exchange_rate_change_action')}\n${rates}`);
    }
    push('TTRConfirmTransferScreen', {
      transferAcc: from,
      selectedAcc: from,
      selectedAccPayFee: feeFrom,
      feeAndExchangeRate: answer.data,
      amount: amount ?? 0,
      documentDetail: record,
      summary: { ...data, requestCode: data.requestCode ?? '' },
      transferContent: record.remark ?? '',
      feeType,
      discountCode: fee.voucherCode ?? '',
      branchCode: record.branchCode ?? '',
    });
  };
  const prompt = (
    <PopupConfirm
      ref={question}
      title={t('ttr.exchange_rate_changed')}
      leftBtn={t('ttr.cancel')}
      rightBtn={t('action.action_continue')}
      onRightBtnPress={() => setAccepted(moved)}
    />
  );
  return { resend, busy, accepted, prompt };
}

type FactsProps = { record: TransferOrderRecord; accepted: number } & Pick<
  ReturnType<typeof useRateInSight>,
  'onExchangeRateLayout'
>;

function Facts({ record, accepted, onExchangeRateLayout }: FactsProps) {
  const { paymentAccNo, paymentAccCurrency, exchangeRate, amount, currency, voucherCode } = record;
  const fee = record.fee ?? {};
  const feeSum = feeShown(fee.sumDisplay, fee.currencyDisplay);
  const from = accountAt(paymentAccNo, paymentAccCurrency);
  return (
    <>
      <TTRAccountBox title={t('ttr.transfer_acc')} selectedAcc={from} isConfirm isDisable />
      <TTRBeneficiaryBox {...beneficiaryOf(record)} />
      <TTRAmountBox title={t('ttr.amount_tranfer')} currencyType={currency} amountCurrency={amount} />
      {from.currencyCode === 'VND' && (
        <>
          <TTRRateBox
            rate={exchangeRate}
            of={currency}
            newRate={accepted || undefined}
            currency="VND"
            onExchangeRateLayout={onExchangeRateLayout}
          />
          <TTRAmountBox
            title={t('ttr.exchanged_money')}
            currencyType="VND"
            amountCurrency={converted(amount ?? 0, { exchangeRate: accepted || exchangeRate }, from)}
          />
        </>
      )}
      <TTRAccountBox
        title={t('ttr.account_pay_fee')}
        selectedAcc={accountAt(record.feeAccNo, record.feeAccCurrency)}
        isConfirm
        isDisable
      />
      <TTRFeeTypeBox
        ourFee={feeSum}
        shaFee={feeSum}
        currency={fee.currencyDisplay}
        optionFeeDefault={fee.feeType}
        isDisable
      />
      {!!voucherCode && <TTRCodeField title={t('ttr.discount_code')} defaultValue={voucherCode} editable={false} />}
    </>
  );
}

/** One transfer order, with what can still be done about it. */
export default function OrderTransferDetailScreen({ route }: ScreenProps<Params>) {
  const { data, isPreview, onDeleteCallback, record: given } = route.params;
  const { requestCode = '', transactionStatus } = data;
  const found = useLookup(given ? undefined : requestCode || undefined, ttrOperations.getTransactionDetail);
  const record = given ?? found.data;
  const [ask, asking] = useAsk();
  const [command, deleting] = useCommand();
  const busy = asking || deleting;
  const question = useRef<NoticeHandle>(null);
  const { resend, accepted, prompt, ...again } = useResend(route.params, record);
  const { scroll, onExchangeRateLayout } = useRateInSight();

  const sendEmail = async () => {
    if (!record) return;
    const { transactionRemitNo, customer } = record;
    const { ok } = await ask(ttrOperations.sendEmailTransaction({ transactionRemitNo }), { repeatable: true });
    if (ok) tell([t('ttr.sent_email_success'), customer?.emails?.[0]].filter(Boolean).join(' '));
  };
  const remove = async () => {
    const { ok } = await command(ttrOperations.deleteTransferOrder(requestCode));
    if (!ok) return;
    pop();
    onDeleteCallback?.();
  };
  const purpose = (detailed: boolean) => record && Utils.getTTRPurpose('', '', record.purposeCode, detailed);
  const isSent = transactionStatus === TRANSFER_STATUS.SUCCESS;
  return (
    <View style={[Helpers.fill, { backgroundColor: Colors.white }]}>
      <Topbar
        title={purpose(false) ?? t('ttr.order')}
        subTitle={purpose(true)}
        rightIcon={isSent && record ? 'icon-ttr-share' : null}
        onRightPress={isSent ? () => void sendEmail() : undefined}
      />
      <ScrollView ref={scroll} style={Helpers.fill}>
        {record || requestCode ? (
          <Loaded from={{ ...found, data: record }} failed={t('ttr.order_not_loaded')}>
            {(order) => <Facts {...{ record: order, accepted, onExchangeRateLayout }} />}
          </Loaded>
        ) : (
          // A notice may not say which order it is about.
          <EmptyState
            text={t('ttr.order_not_loaded')}
            button={t('ttr.manage_transfer_order')}
            onPress={() => push('TTRManageTransferScreen')}
          />
        )}
      </ScrollView>
      {isSent && !isPreview && (
        <ConfirmButton
          text={t('ttr.create_check')}
          loading={busy}
          disabled={!record}
          onPress={() => record && push('TTRCreateCheckScreen', { data: record, itemData: data })}
        />
      )}
      {transactionStatus === TRANSFER_STATUS.ERROR && (
        <>
          <ConfirmButton text={t('ttr.send_transfer_order')} loading={again.busy} disabled={!record} onPress={resend} />
          <ConfirmButtonWhite
            text={t('ttr.remove_order')}
            loading={busy}
            onPress={() => question.current?.setVisible(true)}
          />
        </>
      )}
      <PopupConfirm
        ref={question}
        msg={t('ttr.confirm_detele_order')}
        leftBtn={t('ttr.cancel')}
        rightBtn={t('ttr.delete')}
        onRightBtnPress={remove}
      />
      {prompt}
    </View>
  );
}
