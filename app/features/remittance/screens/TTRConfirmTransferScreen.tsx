import { useState } from 'react';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { FormPage } from '#/components/pages/FormPage';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { balanceFor } from '#/flows/balance';
import { isSetUp } from '#/flows/softToken/engine';
import { SecurityType } from '#/flows/verification/codes';
import { useProofPrompts } from '#/flows/verification/useProofPrompts';
import { BUSINESS } from '../codes';
import { converted, feeShown, toCover } from '../order/money';
import { TTRAccountBox } from '../order/TTRAccountBox';
import { TTRAmountBox } from '../order/TTRAmountBox';
import { beneficiaryOf, TTRBeneficiaryBox } from '../order/TTRBeneficiaryBox';
import { TTRSummaryBox } from '../order/TTRSummaryBox';
import type { TokenAnswer } from '../records';
import type { ConfirmParams } from '../routes';
import { ttrOperations } from '../state';

/** The order as the bank takes it, once it has been confirmed. */
const orderBody = ({ summary, selectedAcc, selectedAccPayFee, feeAndExchangeRate, ...order }: ConfirmParams) => ({
  type: BUSINESS.TRANSFER_TYPE,
  data: {
    refRequestCode: summary.refRequestCode || summary.requestCode,
    requestCodeError: summary.refRequestCode ? summary.requestCode : null,
    purposeCode: summary.purposeCode,
    amount: Number(order.amount),
    currency: order.documentDetail.currency,
    feeType: order.feeType,
    voucherCode: order.discountCode,
    branchCode: order.branchCode,
    paymentAccNo: selectedAcc.acctNo,
    feeAccNo: selectedAccPayFee.acctNo,
    remark: order.transferContent,
    paymentAccCurrency: selectedAcc.currencyCode,
    ...feeAndExchangeRate,
    // The service gets its fee back as it wrote it, also the code that it had left empty.
    fee: { ...feeAndExchangeRate.fee, voucherCode: feeAndExchangeRate.fee.voucherCode ?? '' },
  },
});

/** The soft token alone ties its code to the order; a fingerprint only stands in for its PIN. */
const canUseToken = async ({ securityType, invalidAuthMethod }: TokenAnswer) =>
  !invalidAuthMethod && securityType !== SecurityType.SMS && (securityType !== SecurityType.BIOMETRIC || isSetUp());

/** An order abroad with all that it costs, before the customer confirms it. */
export default function TTRConfirmTransferScreen({ route }: ScreenProps<ConfirmParams>) {
  const { transferAcc, feeAndExchangeRate, amount, documentDetail, summary, selectedAccPayFee, feeType } = route.params;
  const { currencyCode: paidIn, availableBalance } = transferAcc;
  const { exchangeRate, fee } = feeAndExchangeRate;
  const { currency } = documentDetail;
  const [agreed, setAgreed] = useState(false);
  const [ask, busy] = useAsk();
  const { canConfirm, prompts } = useProofPrompts();
  const sum = converted(amount, feeAndExchangeRate, transferAcc);
  const total = toCover(sum, feeAndExchangeRate);
  const sumShown = paidIn === 'VND' ? sum : sum.toFixed(2);
  const feeRow = (title: string, part?: number, isTotal = false) => ({
    title,
    amount: feeShown(part, fee.currencyDisplay),
    currency: fee.currencyDisplay,
    isTotal,
  });

  const press = async () => {
    const holds = await balanceFor(total, transferAcc, ask, ttrOperations.getAcountList());
    if (holds < total) return Utils.toast(t('transfer.exceed_available_balance'));
    const body = { tranSn: summary.requestCode, amount: total, notSendOTP: true };
    const answer = await ask(ttrOperations.generateToken(body), { repeatable: true });
    if (!answer.ok) return;
    const token = answer.data;
    const invalidAuthMethod = !(await canUseToken(token));
    if (!canConfirm({ ...token, invalidAuthMethod })) return;
    push('TTRSoftTokenScreen', {
      accNo: transferAcc,
      tokenResponse: token,
      requestCode: summary.requestCode,
      paymentAcc: route.params.selectedAcc,
      amount,
      customerName: documentDetail.customer?.name,
      currency,
      amountConvert: sumShown,
      currencyConvert: paidIn,
      amountFee: Math.round(fee.sumDisplay),
      currencyFee: fee.currencyDisplay,
      beneficiary: {
        beneficiaryAccountNumber: documentDetail.beneficiaryAccountNumber,
        beneficiaryName: documentDetail.beneficiaryName,
      },
      bodyGW: orderBody(route.params),
    });
  };

  return (
    <FormPage
      title={t('ttr.transfer_')}
      subTitle={Utils.getTTRPurpose(summary.type, summary.subType, summary.purposeCode)}
      busy={busy}
      disabled={!agreed}
      button={t('ttr.send_order')}
      terms={<TermsConditionRow onChecked={setAgreed} />}
      onContinue={press}
      over={prompts}
    >
      <TTRAccountBox
        title={t('ttr.transfer_acc')}
        selectedAcc={transferAcc}
        fromAccName={transferAcc.alias}
        fromAccAmount={availableBalance}
        currency={paidIn}
        isConfirm
      />
      <TTRBeneficiaryBox {...beneficiaryOf(documentDetail)} isConFirmed />
      {paidIn === 'VND' ? (
        <TTRSummaryBox
          title={t('ttr.amount_tranfer')}
          data={[
            { title: t('ttr.amount_foreign_money'), amount, currency, isMain: true },
            { title: t('ttr.exchanged_rate'), amount: exchangeRate, currency: paidIn },
            { title: t('ttr.exchanged_money'), amount: sum, currency: paidIn },
            { title: t('ttr.total_money'), amount: sum, currency: paidIn, isTotal: true },
          ]}
        />
      ) : (
        <TTRAmountBox title={t('ttr.amount_tranfer')} currencyType={currency} amountCurrency={amount} isConFirmed />
      )}
      {feeType !== 'BEN' && (
        <TTRAccountBox
          title={t('ttr.account_pay_fee')}
          selectedAcc={selectedAccPayFee}
          fromAccName={selectedAccPayFee.alias}
          isConfirm
        />
      )}
      <TTRSummaryBox
        title={t('ttr.total_fee')}
        data={[
          feeRow(t('ttr.electricity_fee'), fee.transactionFeeDisplay),
          feeRow(t('ttr.transfer_fee'), fee.qzbFeeDisplay),
          feeRow(t('ttr.foreign_bank_fee'), fee.extBankFeeDisplay),
          feeRow(t('ttr.vat'), fee.vatDisplay),
          feeRow(t('ttr.discount'), fee.discount),
          feeRow(t('ttr.total_fee'), fee.sumDisplay, true),
        ]}
      />
      <TTRSummaryBox
        title={t('ttr.total_transaction_payment')}
        data={[
          { title: t('ttr.amount_tranfer'), amount: sumShown, currency: paidIn, isTotal: true },
          feeRow(t('ttr.transaction_fee'), fee.sumDisplay, true),
        ]}
      />
    </FormPage>
  );
}
