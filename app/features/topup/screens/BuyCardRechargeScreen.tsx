import { useScreenView } from '#/analytics/useScreenView';
import { amountText } from '#/components/fields/AmountLabel';
import { FormRow } from '#/components/fields/FormRow';
import { SelectSupplier } from '#/components/pickers/SelectSupplier';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { userOperations } from '#/core/user/state';
import { phoneNumber } from '#/core/utils/phoneNumber';
import { useEntered } from '#/flows/keptForms';
import { lengthFault } from '#/flows/usePhoneFault';
import { type Delivery, DeliveryRow } from '../components/DeliveryRow';
import { SelectRechargeAmount } from '../components/SelectRechargeAmount';
import { TopUpPage } from '../order/TopUpPage';
import { useTopUpForm } from '../order/useTopUpForm';
import type { TopupRoutes } from '../routes';

/** Sells the codes of phone cards, which reach the customer by e-mail or SMS. */
export default function BuyCardRechargeScreen({ route }: ScreenProps<TopupRoutes['BuyCardRechargeScreen']>) {
  const { title = t('product.title_buy_card_recharge'), previousScreenName, ...again } = route.params ?? {};
  const form = useTopUpForm('mobile_card', title, again);
  const profile = useSelector(({ user }) => user);
  const [email = { on: !!profile.email, to: profile.email ?? '' }, setEmail] = useEntered<Delivery | undefined>(
    'email',
    undefined,
  );
  const [mobile = { on: false, to: profile.mobile }, setMobile] = useEntered<Delivery | undefined>('mobile', undefined);
  useScreenView('TOPUP_SCREENVIEW_MOBILE_CARD_INPUT', 'mobile_card_input', previousScreenName);
  // Without a newer one, the profile of the sign-in serves.
  useLoad(userOperations.getInfoUser);

  const addressOf = ({ on, to }: Delivery) => (on && to.trim()) || undefined;
  const sentTo = { email: addressOf(email), mobile: addressOf(mobile) };

  const { service, amount } = form;
  const goOn = async () => {
    const wrongLength = sentTo.mobile === undefined ? undefined : lengthFault(sentTo.mobile);
    const order = await form.prepare(
      [
        [service, 'product.service_list.error_carrier'],
        [amount, 'product.service_list.error_payment'],
        // The code is money: shown once, it would be gone with the screen.
        [sentTo.email || sentTo.mobile, 'product.required_phone_email'],
        [!wrongLength, wrongLength],
      ],
      sentTo,
      {
        contractNo: service?.serviceName,
        category: service?.category,
        cardName: amountText(amount),
        rechargeCardEmail: sentTo.email,
        rechargeCardSms: sentTo.mobile,
      },
    );
    if (order) push('BuyCardConfirmScreen', order);
  };

  return (
    <TopUpPage form={form} title={title} onContinue={goOn}>
      <SelectSupplier
        label={t('product.type_card')}
        prompt={t('product.choose_carrier')}
        data={form.services}
        serviceNameFill={service?.serviceName}
        onSupplierSelected={form.pickService}
        missing={!service}
      />
      <SelectRechargeAmount filledAmount={amount} onSelectPayment={form.setAmount} />
      <FormRow
        title={t('product.title_send_card')}
        missing={!sentTo.email && !sentTo.mobile && t('application.choose_this')}
        bottomline
      >
        <DeliveryRow label="Email" {...email} onChange={setEmail} keyboardType="email-address" />
        <DeliveryRow
          label={t('employee.phoneNumber')}
          {...mobile}
          onChange={(next) => setMobile({ ...next, to: phoneNumber(next.to) })}
          keyboardType="number-pad"
        />
      </FormRow>
    </TopUpPage>
  );
}
