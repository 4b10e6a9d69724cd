import { useScreenView } from '#/analytics/useScreenView';
import { EnterCustomersCode } from '#/components/fields/BillFields';
import { SelectSupplier } from '#/components/pickers/SelectSupplier';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { PaidToday } from '#/features/bills/payment/PaidToday';
import { useEntered } from '#/flows/keptForms';
import { SelectRechargeAmount } from '../components/SelectRechargeAmount';
import { TopUpPage } from '../order/TopUpPage';
import { useTopUpForm } from '../order/useTopUpForm';
import type { TopupRoutes } from '../routes';

const VIEWS = {
  tuition: ['TOPUP_SCREENVIEW_TUITION_INPUT', 'tuition_input', 'product.title_fee'],
  game: ['TOPUP_SCREENVIEW_GAME_INPUT', 'game_input', 'product.title_game'],
} as const;

/** Pays one of the fixed amounts to a customer's code: a fee, or credit in a game. */
export default function PayFeeScreen({ route }: ScreenProps<TopupRoutes['PayFeeScreen']>) {
  const kind = route.name === 'GameTopupScreen' ? 'game' : 'tuition';
  const [event, view, ownTitle] = VIEWS[kind];
  const { title = t(ownTitle), previousScreenName, ...again } = route.params ?? {};
  const form = useTopUpForm(kind, title, again);
  const [code, setCode] = useEntered('contractNo', again.contractNo ?? '');
  useScreenView(event, view, previousScreenName);

  const goOn = async () => {
    const contractNo = code.trim();
    const order = await form.prepare(
      [
        [form.service, 'product.service_list.error_supply'],
        [contractNo, 'product.service_list.error_customer_code'],
        [form.amount, 'product.service_list.error_payment'],
      ],
      { contractNo },
      { tranLimit: '01', ...(kind === 'game' && { billCode: form.service?.category || undefined }) },
    );
    if (order) push('BuyGameCardConfirmScreen', order);
  };

  return (
    <TopUpPage form={form} title={title} onContinue={goOn}>
      <SelectSupplier
        data={form.services}
        serviceNameFill={form.service?.serviceName}
        onSupplierSelected={form.pickService}
        missing={!form.service}
      />
      <EnterCustomersCode customerCodeFill={code} onChangeCustomerCode={setCode} missing={!code.trim()} />
      <SelectRechargeAmount filledAmount={form.amount} onSelectPayment={form.setAmount} />
      <PaidToday />
    </TopUpPage>
  );
}
