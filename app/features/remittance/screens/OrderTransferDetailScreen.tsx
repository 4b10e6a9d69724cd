/*
 * Shows one transfer order, either the record the route brings or the one looked up by its request
 * code, and offers actions that depend on its status. A sent order can be asked about, and its
 * confirmation can be mailed if the record was looked up here. A failed order can be sent again or
 * deleted. The resend hook supplies the rate the customer has accepted, which flows into the facts
 * shown, and the rate hook links the scroll view to the layout of the rate box.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { type NoticeHandle, PopupConfirm } from '#/components/messages/NoticePopup';
import { Topbar } from '#/components/pages/Topbar';
import { isUndone } from '#/core/api/outcomes';
import { useAsk } from '#/core/ask';
import { useCommand } from '#/core/hold';
import { useLookup } from '#/core/load';
import { pop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { TRANSFER_STATUS } from '../codes';
import { SecondButton } from '../components/SecondButton';
import { converted, feeShown } from '../order/money';
import { TTRAccountBox } from '../order/TTRAccountBox';
import { TTRAmountBox } from '../order/TTRAmountBox';
import { beneficiaryOf, TTRBeneficiaryBox } from '../order/TTRBeneficiaryBox';
import { TTRCodeField } from '../order/TTRCodeField';
import { TTRFeeTypeBox } from '../order/TTRFeeTypeBox';
import { TTRRateBox, useRateInSight } from '../order/TTRRateBox';
import { accountAt, useResend } from '../order/useResend';
import type { TransferOrderRecord } from '../records';
import type { RemittanceRoutes } from '../routes';
import { ttrOperations } from '../state';

const tell = (message: string) => Utils.alert(t('application.title_alert_notification'), message);

type Params = RemittanceRoutes['OrderTransferDetailScreen'];

type FactsProps = { record: TransferOrderRecord; accepted: number } & Pick<
  ReturnType<typeof useRateInSight>,
  'onExchangeRateLayout'
>;

/**
 * Lays out the order read-only. The rate and the exchanged sum appear only when the paying account
 * is in dong, because only then is dong turned into the order's currency.
 */
function Facts({ record, accepted, onExchangeRateLayout }: FactsProps) {
  const { paymentAccNo, paymentAccCurrency, exchangeRate, amount, currency, voucherCode } = record;
  const fee = record.fee ?? {};
  // One fee sum serves both the ourFee and shaFee props. The fee type of the record tells the box
  // which option is the default.
  const feeSum = feeShown(fee.sumDisplay, fee.currencyDisplay);
  const from = accountAt(paymentAccNo, paymentAccCurrency);
  // An accepted rate of 0 means that none has been accepted, so the order's own rate holds. With
  // exchangeRate 25000, accepted 0 gives 25000 and accepted 25100 gives 25100. The rate box gets
  // both figures, while the exchanged sum is worked out with this one alone.
  const rate = accepted || exchangeRate;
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
            amountCurrency={amount && rate && converted(amount, { exchangeRate: rate }, from)}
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
  // The lookup gets a key only when the route brought no record and there is a code to ask for. An
  // empty code becomes undefined here and leads to the empty state below.
  const found = useLookup(given ? undefined : requestCode || undefined, ttrOperations.getTransactionDetail);
  // A given record takes precedence. The loader below gets this value as its data, so it can show
  // a given record although the lookup has none.
  const record = given ?? found.data;
  const [ask, asking] = useAsk();
  const [command, deleting] = useCommand();
  // Mailing and deleting share one busy flag, so the buttons that use it show loading during
  // either. Sending again has its own flag from the resend hook.
  const busy = asking || deleting;
  const question = useRef<NoticeHandle>(null);
  const { resend, accepted, prompt, ...again } = useResend(route.params, record);
  const { scroll, onExchangeRateLayout } = useRateInSight();

  // The address is only added to the message when the record has one. Without it, filter(Boolean)
  // leaves the plain success text with no trailing space.
  const sendEmail = async () => {
    if (!record) return;
    const { transactionRemitNo, customer } = record;
    const { ok } = await ask(ttrOperations.sendEmailTransaction({ transactionRemitNo }), { repeatable: true });
    if (ok) tell([t('ttr.sent_email_success'), customer?.emails?.[0]].filter(Boolean).join(' '));
  };
  // Runs after the customer has confirmed in the popup. The outcome decides whether the screen
  // stays: a deletion known not to have happened keeps it open, while success and an unknown
  // outcome both lead back.
  const remove = async () => {
    const removed = await command(ttrOperations.deleteTransferOrder(requestCode), { tellsTimeout: true });
    if (!removed.ok) {
      // The order is still there, so the customer stays and can try again. Any other failure
      // leaves open whether it was deleted, which the toast says before the screen closes.
      if (isUndone(removed.failure)) return;
      Utils.toast(t('outcome.change_unknown'));
    }
    // The list shows whether it is still there.
    pop();
    // The caller is told after an unknown outcome too, since the order may be gone in that case as
    // well.
    onDeleteCallback?.();
  };
  // Gives undefined while there is no record. The top bar then falls back to the general title and
  // has no subtitle.
  const purpose = (detailed: boolean) => record && Utils.getTTRPurpose('', '', record.purposeCode, detailed);
  const isSent = transactionStatus === TRANSFER_STATUS.SUCCESS;
  // A look at the order from within a request about it offers nothing to do.
  const canShare = isSent && !!found.data;
  return (
    <View style={[Helpers.fill, { backgroundColor: Colors.white }]}>
      <Topbar
        title={purpose(false) ?? t('ttr.order')}
        subTitle={purpose(true)}
        rightIcon={canShare ? 'icon-ttr-share' : null}
        onRightPress={canShare ? () => void sendEmail() : undefined}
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
          <SecondButton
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
