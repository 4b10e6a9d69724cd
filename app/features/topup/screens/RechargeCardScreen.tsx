import { useState } from 'react';
import { useScreenView } from '#/analytics/useScreenView';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { digitsOf } from '#/components/fields/amount';
import { EnterCardNumber } from '#/components/fields/BillFields';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { FormPage } from '#/components/pages/FormPage';
import { DatePicker } from '#/components/pickers/DatePicker';
import { keptIn, useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import { BILL_PAYMENT_TYPE } from '#/features/bills/codes';
import { productOperations } from '#/features/bills/state/product';
import { usePayingAccount } from '#/features/bills/usePayingAccount';
import { useEntered } from '#/flows/keptForms';
import type { TopupRoutes } from '../routes';
import { cardTracking } from '../tracking';

/** How the catalogue marks prepaid cards. */
const GROUP = '6';
const CARD = 'CA';

/** Loads a prepaid card, today or on a later day. */
export default function RechargeCardScreen({ route }: ScreenProps<TopupRoutes['RechargeCardScreen']>) {
  const {
    title = t('product.title_card_recharge'),
    contractNo = '',
    previousScreenName,
    ...again
  } = route.params ?? {};
  const { accounts, account, pickAccountNo, load } = usePayingAccount();
  const catalogue = useSelector(({ product }) => product.servicesList);
  const listed = useLoad(() => productOperations.getServiceList({ moduleType: BILL_PAYMENT_TYPE.TOPUP }));
  const services = catalogue.find(({ groupType }) => groupType === GROUP);
  const service = services?.serviceList.find(({ category }) => category === CARD);
  const [card, setCard] = useEntered<{ no: string; holder?: string }>('card', { no: contractNo });
  const [first] = useState(card.no);
  const [typed, setTyped] = useEntered('amount', again.amount ?? '');
  const [date, setDate] = useEntered('date', bankNow());
  useScreenView('TOPUP_SCREENVIEW_VIETDUC_VERIFY_INFO', 'vietduc_input', previousScreenName);

  const goOn = () => {
    const amount = Number(digitsOf(typed));
    if (!card.no) return Utils.toast(t('product.service_list.error_card_code'));
    if (!amount) return Utils.toast(t('product.service_list.error_payment'));
    if (!service) return Utils.toast(t('application.not_available'));
    if (!account) return;
    const today = Utils.currentDateToStringServerDate();
    const day = Utils.toStringServerDate(date);
    // Midnight may have come since the form was opened.
    const isNow = day === today || date < bankNow();
    const facts = {
      title,
      serviceTypeCode: 'vietduc',
      selectedService: service.serviceName,
      contractNo: card.no,
      amount,
      tranDate: isNow ? today : day,
      isNow,
      rolloutAccountNo: account.acctNo,
    } as const;
    cardTracking.entered('TOPUP_INPUT_VIETDUC', facts);
    push('RechargeCardConfirmScreen', { ...facts, serviceId: service.serviceId });
  };

  return (
    <FormPage
      title={t('product.recharge')}
      subTitle={title}
      busy={false}
      // Nobody pays a card without having read whose it is.
      disabled={!!card.no && !card.holder}
      loads={[load, keptIn(catalogue, listed)]}
      onContinue={goOn}
      onMissing={goOn}
    >
      <SelectAccount data={accounts} accountSelected={account} changeFromAccount={pickAccountNo} />
      <EnterCardNumber
        placeholder={t('product.input_card_number')}
        defaultNumberCard={first}
        onChangeCardNumber={(no, holder) => setCard({ no, holder })}
        missing={!card.no}
      />
      <FieldInputCardPayment
        quiet
        title={t('transfer.amount')}
        missing={!Number(digitsOf(typed))}
        placeholder={t('product.holder_amount')}
        value={typed}
        onChange={setTyped}
        isNumber
        isNumberToText
        maxLength={12}
      />
      <FormRow title={t('transfer.time')} bottomline>
        <DatePicker date={date} minDate={bankNow()} onPressConfirm={setDate} dateIcon="calendar" style={rowField} />
      </FormRow>
    </FormPage>
  );
}
