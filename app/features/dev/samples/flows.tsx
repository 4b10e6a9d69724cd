import { type ReactNode, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { AvatarLuckyMoney, SelectAccountLuckyMoney } from '#/components/accounts/LuckyMoney';
import { SelectAccountNew } from '#/components/accounts/SelectAccountNew';
import { SelectAccountSms, SelectAccountUpdateSms } from '#/components/accounts/SelectAccountSms';
import { SelectAcctBilling } from '#/components/accounts/SelectAcctBilling';
import { ModalApplePay, ModalEVoucher, ModalRegisterVA } from '#/components/basics/FloatingPicture';
import { ButtonGame } from '#/components/buttons/ButtonGame';
import { AmountPaymentMany } from '#/components/fields/AmountPaymentMany';
import { ConfirmTermsChecked, RegisAutoPayAndConfirm } from '#/components/fields/AutoPayment';
import {
  AmountInputTextRecharge,
  EnterCardNumber,
  EnterCustomersCode,
  EnterCustomersCodeRecharge,
  QueryInput,
} from '#/components/fields/BillFields';
import { CheckBoxConfirm } from '#/components/fields/CheckBoxConfirm';
import { CurrencyAmountInputText } from '#/components/fields/CurrencyAmountInputText';
import { EnterPhoneNumber } from '#/components/fields/EnterPhoneNumber';
import { FieldInput } from '#/components/fields/FieldInput';
import { FieldInputFXPayment } from '#/components/fields/FieldInputFXPayment';
import { SelectInput } from '#/components/fields/SelectInput';
import { ConfirmItemFX } from '#/components/lists/ConfirmItem';
import { HistoryList } from '#/components/lists/HistoryList';
import { type NoticeHandle, PopupConfirm, PopupNotify } from '#/components/messages/NoticePopup';
import { ModalSelectFirstNumber } from '#/components/pickers/ModalSelectFirstNumber';
import { SelectContract, SelectRates } from '#/components/pickers/SelectContract';
import { SelectCurrency } from '#/components/pickers/SelectCurrency';
import { SelectEvent } from '#/components/pickers/SelectEvent';
import { SelectLocation } from '#/components/pickers/SelectLocation';
import { SelectSalePoint } from '#/components/pickers/SelectSalePoint';
import { SelectSupplier } from '#/components/pickers/SelectSupplier';
import { FailedView } from '#/components/results/FailedView';
import { appOperations } from '#/core/application/state';
import { dispatch, getState } from '#/core/store';
import { HeaderGame } from '#/features/campaigns/game/HeaderGame';
import { ModalGame } from '#/features/campaigns/game/ModalGame';
import { GameSounds } from '#/features/campaigns/game/sounds';
import { Colors } from '#/themes/colors';
import { accounts, Opener, say, Wide } from './stage';

const nothing = () => {};

const bills = [{ amount: 1_250_000 }, { amount: 860_000 }, { amount: 45_000 }];

const places = [
  { name: 'Nguyễn Thị Minh Anh', address: '25 Lý Thường Kiệt, Hoàn Kiếm, Hà Nội', phone: '0912 345 678' },
  { name: 'Trần Đức Long', address: '8 Nguyễn Huệ, Quận 1, TP. Hồ Chí Minh', phone: '0987 654 321' },
];
const cities = ['Hà Nội', 'Đà Nẵng', 'Cần Thơ', 'Thừa Thiên Huế'].map((display) => ({ display }));
const events = ['TET2026', 'FRIENDS'].map((eventCode) => ({ eventCode }));
const contracts = [{ creditContractNumber: 'HDTD-2024-00123' }, { creditContractNumber: 'HDTD-2025-00456' }];
const suppliers = ['EVN Hà Nội', 'EVN TP. Hồ Chí Minh'].map((serviceName, serviceId) => ({ serviceId, serviceName }));

/** What payment forms of several features ask for. */
export const flowSamples: Record<string, () => ReactNode> = {
  FieldInput: () => (
    <Wide>
      <FieldInput title={say('Họ và tên', 'Full name')} placeholder={say('Vui lòng nhập họ và tên', 'Enter a name')} />
      <EnterPhoneNumber phoneNumberFill="0912345678" onChangePhoneNumber={nothing} />
      <EnterCustomersCode
        customerCodeFill="PE01000123456"
        customerName="NGUYEN VAN AN"
        onChangeCustomerCode={nothing}
      />
      <EnterCustomersCodeRecharge onChangeCustomerCode={nothing} />
      <EnterCardNumber onChangeCardNumber={nothing} />
      <AmountInputTextRecharge amount={1_500_000} onAmountChange={nothing} />
      <QueryInput title={say('Số hợp đồng', 'Policy number')} text="123456789" />
      <QueryInput title={say('Số hợp đồng', 'Policy number')} text="123456789" loading />
      <FieldInputFXPayment title={say('Số tiền mua', 'Amount to buy')} contentValue="2500000" isNumber isNumberToText />
    </Wide>
  ),
  SelectInput: () => {
    const [checked, setChecked] = useState(true);
    return (
      <Wide>
        <SelectInput
          text={say('Phí bảo hiểm', 'Premium')}
          value={1_200_000}
          checked={checked}
          onCheck={() => setChecked(!checked)}
          detailValue={say('Đến hạn 05/01/2026', 'Due on 05/01/2026')}
        />
        <SelectInput
          text={say('Kỳ đóng phí', 'Period')}
          isCheckBox={false}
          isTypeSelect
          textHolder={say('Chọn kỳ', 'Choose a period')}
          textWarning={say('Vui lòng chọn kỳ đóng phí', 'Please choose a period')}
        />
      </Wide>
    );
  },
  AmountPaymentMany: () => (
    <Wide>
      <AmountPaymentMany amount={bills} getAmount={nothing} />
    </Wide>
  ),
  RegisAutoPayAndConfirm: () => (
    <Wide>
      <RegisAutoPayAndConfirm onIsSchedule={nothing} register={nothing} setValue={nothing} unregister={nothing} />
      <ConfirmTermsChecked />
    </Wide>
  ),
  CheckBoxConfirm: () => {
    const [checked, setChecked] = useState(true);
    return (
      <CheckBoxConfirm
        checked={checked}
        onPress={() => setChecked(!checked)}
        text={say('Tôi đồng ý với', 'I agree to')}
        textLink={say('hợp đồng tín dụng', 'the credit contract')}
        onPressLink={nothing}
      />
    );
  },
  SelectAccountNew: () => {
    const [account, setAccount] = useState<(typeof accounts)[number]>();
    return (
      <Wide>
        <SelectAccountNew data={accounts} account={account} onSelectAccount={setAccount} />
        <SelectAcctBilling
          data={accounts}
          chosen={account ?? accounts[0]}
          onSelectRolloutAccountNo={setAccount}
          onSelectItemCard={nothing}
        />
        <SelectAccountSms data={accounts} />
        <SelectAccountUpdateSms data={accounts} listFilterSelect1={['1', '3']} isView />
      </Wide>
    );
  },
  SelectLocation: () => {
    const [city, setCity] = useState('');
    const [currency, setCurrency] = useState('USD');
    const [event, setEvent] = useState('tet2026');
    return (
      <Wide>
        <SelectLocation
          title={say('Tỉnh thành phố', 'Province')}
          subTitle={say('Vui lòng chọn tỉnh thành phố', 'Choose a province')}
          location={city}
          data={cities}
          isSearch
          selectItem={({ display }) => setCity(display)}
        />
        <SelectEvent
          title={say('Mã chương trình', 'Programme')}
          subTitle={say('Chọn chương trình', 'Choose a programme')}
          event={event}
          data={events}
          isSearch
          selectItem={({ eventCode }) => setEvent(eventCode)}
        />
        <SelectSupplier data={suppliers} />
        <SelectContract title={say('Hợp đồng tín dụng', 'Credit contract')} data={contracts} />
        <SelectRates title={say('Lãi suất', 'Interest')} data={[{ title: '7.5%' }]} readOnly />
        <SelectCurrency
          title={say('Loại tiền', 'Currency')}
          titleModal={say('Chọn loại tiền', 'Choose a currency')}
          currency={currency}
          isSearch
          disabled={getState().application.isTimeout !== false}
          selectItem={(choice) => setCurrency(choice.currency)}
        />
      </Wide>
    );
  },
  SelectSalePoint: () => (
    <Wide>
      <SelectSalePoint data={places} getItemSelect={nothing} onEditItem={nothing} onDeleteItem={nothing} />
    </Wide>
  ),
  HistoryList: () => (
    <Wide>
      <HistoryList data={places} />
    </Wide>
  ),
  CurrencyAmountInputText: () => (
    <>
      <CurrencyAmountInputText accessibilityLabel="USD" value="1234.5" currency="USD" />
      <ConfirmItemFX title={say('Số tiền mua', 'Amount to buy')} amount="2500.75" currencyCode="USD" />
    </>
  ),
  PopupNotify: () => {
    const question = useRef<NoticeHandle>(null);
    const notice = useRef<NoticeHandle>(null);
    return (
      <>
        <Opener text={say('Hỏi', 'Ask')} onPress={() => question.current?.setVisible(true)} />
        <Opener text={say('Thông báo', 'Tell')} onPress={() => notice.current?.setVisible(true)} />
        <PopupConfirm ref={question} msg={say('Xoá hồ sơ <b>HS-0123</b>?', 'Delete the file <b>HS-0123</b>?')} />
        <PopupNotify
          ref={notice}
          title={say('Thông báo', 'Notice')}
          msg={say('Hồ sơ <b>HS-0123</b> đã được gửi.', 'The file <b>HS-0123</b> has been sent.')}
          titleBtn={say('Xem hồ sơ', 'See the file')}
        />
      </>
    );
  },
  ModalSelectFirstNumber: () => {
    const [open, setOpen] = useState(false);
    return (
      <>
        <Opener text={say('Chọn đầu số', 'Choose the first digits')} onPress={() => setOpen(true)} />
        <ModalSelectFirstNumber
          title={say('Chọn đầu số', 'First digits')}
          data={['09', '08', '03']}
          visible={open}
          handleModal={setOpen}
        />
      </>
    );
  },
  FailedView: () => (
    <View style={{ height: 520, marginHorizontal: -16, marginBottom: -16 }}>
      <FailedView message={say('Số dư tài khoản không đủ.', 'The balance is too low.')} />
    </View>
  ),
  SelectAccountLuckyMoney: () => (
    <>
      <SelectAccountLuckyMoney data={accounts} onSelectRolloutAccountNo={nothing} />
      <AvatarLuckyMoney style={{ backgroundColor: Colors.mainBg }} />
    </>
  ),
  ButtonGame: () => (
    <ButtonGame text={say('Chơi ngay', 'Play')} childContainer={{ backgroundColor: Colors.primary2 }} />
  ),
  HeaderGame: () => (
    <View style={{ height: 240, marginHorizontal: -16, backgroundColor: Colors.primary2 }}>
      <GameSounds />
      <HeaderGame />
      <ModalGame />
    </View>
  ),
  ModalApplePay: () => (
    <View style={{ height: 80 }}>
      <ModalApplePay />
    </View>
  ),
  ModalEVoucher: () => (
    <Wide>
      <View style={{ height: 150 }}>
        <ModalEVoucher />
      </View>
    </Wide>
  ),
  ModalRegisterVA: () => {
    useEffect(() => {
      dispatch(appOperations.showModalVA(true));
    }, []);
    return (
      <Wide>
        <View style={{ height: 150 }}>
          <ModalRegisterVA />
        </View>
      </Wide>
    );
  },
};
