import { useEffect } from 'react';
import { useScreenView } from '#/analytics/useScreenView';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { EnterPhoneNumber } from '#/components/fields/EnterPhoneNumber';
import { FormPage } from '#/components/pages/FormPage';
import { SelectSupplier } from '#/components/pickers/SelectSupplier';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { SERVICES_TYPE } from '#/features/bills/codes';
import { FoundNote } from '#/features/bills/payment/FoundNote';
import { useBillForm } from '#/features/bills/payment/useBillForm';
import { usePrepare } from '#/features/bills/payment/usePrepare';
import { VoucherRow } from '#/features/bills/payment/VoucherRow';
import { balanceFor } from '#/flows/balance';
import { useEntered } from '#/flows/keptForms';
import { useProofPrompts } from '#/flows/verification/useProofPrompts';
import { SelectPayment } from '../components/SelectPayment';
import type { TopupRoutes } from '../routes';
import { topUpTracking } from '../tracking';

/** Tops up a phone: the carrier and what it sells are found by the number. */
export default function CardMobileScreenV2({ route }: ScreenProps<TopupRoutes['CardMobileScreenV2']>) {
  const known = route.params ?? {};
  const { title = t('product.title_mobile'), categoryCode = SERVICES_TYPE.MOBILE, serviceCode, serviceName } = known;
  const isAgain = Boolean(known.amount);
  const form = useBillForm({
    categoryCode,
    transType: 'RG',
    byPhone: true,
    contractNo: known.contractNo,
    service: serviceCode ? { serviceCode, subGroupName: serviceName, subGroupCode: known.subGroupCode } : undefined,
  });
  const [picked, setPicked] = useEntered('amount', Number(known.amount) || 0);
  const { prepare, preparing, ask } = usePrepare();
  const { canConfirm, prompts } = useProofPrompts();
  useScreenView('TOPUP_SCREENVIEW_MOBILE_INPUT', 'mobile_input', known.previousScreenName);
  useEffect(() => topUpTracking.opened(title), []);

  const { account, service, bill } = form;
  const amounts = (bill?.billList ?? []).map((offer) => Number(offer.amount));
  const amount = amounts.includes(picked) ? picked : 0;
  const { voucher } = form.voucherFor(amount);
  const supplier = service?.subGroupName ?? '';

  const goOn = async () => {
    if (!account) return;
    const availableBalance = await balanceFor(amount, account, ask, form.listAgain());
    if (amount > availableBalance) return Utils.toast(t('transfer.exceed_available_balance'));
    topUpTracking.entered({ accountNo: account.acctNo, phone: form.contractNo, provider: supplier, amount });
    const request = form.requestFor(amount);
    const answer = await prepare(request);
    if (answer.ok && !canConfirm(answer.data)) return;
    topUpTracking.prepared(supplier, amount, answer.ok ? null : answer.failure);
    if (!answer.ok) return;
    push('BuyCardRechargeConfirmV2', {
      request,
      prepared: answer.data,
      title,
      supplier,
      fromAcc: [account.accountInString, account.alias].filter(Boolean).join(' - '),
      availableBalance,
      eVoucher: voucher,
    });
  };

  return (
    <FormPage
      title={t('product.recharge')}
      subTitle={title}
      busy={preparing}
      loads={form.loads}
      disabled={!!service && !!form.contractNo && !amounts.length}
      onContinue={goOn}
      over={prompts}
    >
      <SelectAccount data={form.accounts} accountSelected={account} changeFromAccount={form.pickAccountNo} />
      <EnterPhoneNumber
        phoneNumberFill={form.contractNo}
        onChangePhoneNumber={form.setContractNo}
        isEditable={!isAgain}
        missing={!form.contractNo}
        error={form.phoneFault}
      />
      {!!form.contractNo && (
        <SelectSupplier
          label={t('product.type_card')}
          prompt={t('product.choose_carrier')}
          data={form.services}
          serviceNameFill={supplier}
          onSupplierSelected={form.pickService}
          isEnable={!isAgain}
          missing={!supplier}
        />
      )}
      <FoundNote from={form.looked} isEmpty={!amounts.length} nothing={t('product.no_amounts')} />
      {!!amounts.length && (
        <SelectPayment
          paymentRule={amounts}
          filledAmount={amount}
          discount={voucher?.discountAmount}
          onSelectPayment={setPicked}
        />
      )}
      <VoucherRow
        form={form}
        amount={amount}
        placeholder={t('product.evoucherPlaceholder')}
        eVoucherCode={known.eVoucherCode}
      />
    </FormPage>
  );
}
