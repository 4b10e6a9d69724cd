import { useScreenView } from '#/analytics/useScreenView';
import { EnterPhoneNumber } from '#/components/fields/EnterPhoneNumber';
import { SelectSupplier } from '#/components/pickers/SelectSupplier';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { phoneNumber } from '#/core/utils/phoneNumber';
import { PaidToday } from '#/features/bills/payment/PaidToday';
import { useEntered } from '#/flows/keptForms';
import { lengthFault, usePhoneFault } from '#/flows/usePhoneFault';
import { SelectRechargeAmount } from '../components/SelectRechargeAmount';
import { TopUpPage } from '../order/TopUpPage';
import { useTopUpForm } from '../order/useTopUpForm';
import type { TopupRoutes } from '../routes';

/** Tops up a phone by one of the fixed amounts, at a bank that knows its carriers by the older catalogue. */
export default function CardMobileScreen({ route }: ScreenProps<TopupRoutes['CardMobileScreen']>) {
  const { title = t('product.title_mobile'), previousScreenName, ...again } = route.params ?? {};
  const [phone, setPhone] = useEntered('phone', phoneNumber(again.contractNo ?? ''));
  const form = useTopUpForm('mobile', title, { amount: again.amount, phone });
  const { service, services } = form;
  const phoneFault = usePhoneFault(phone, !!service || !services.length);
  useScreenView('TOPUP_SCREENVIEW_MOBILE_INPUT', 'mobile_input', previousScreenName);

  const goOn = async () => {
    const wrongLength = lengthFault(phone);
    const order = await form.prepare(
      [
        [phone, 'product.service_list.error_phone'],
        [!wrongLength, wrongLength],
        [form.amount, 'product.service_list.error_payment'],
        [service, 'product.service_list.error_carrier'],
      ],
      { contractNo: phone },
      { tranLimit: '01', billCode: service?.category?.split('|')[0] },
    );
    if (order) push('BuyCardRechargeConfirm', order);
  };

  return (
    <TopUpPage form={form} title={title} onContinue={goOn}>
      <EnterPhoneNumber phoneNumberFill={phone} onChangePhoneNumber={setPhone} missing={!phone} error={phoneFault} />
      {!!phone && (
        <SelectSupplier
          label={t('product.type_card')}
          prompt={t('product.choose_carrier')}
          data={services}
          serviceNameFill={service?.serviceName}
          onSupplierSelected={form.pickService}
          missing={!service}
        />
      )}
      <SelectRechargeAmount filledAmount={form.amount} onSelectPayment={form.setAmount} />
      <PaidToday />
    </TopUpPage>
  );
}
