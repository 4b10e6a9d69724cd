import { lazy } from 'react';

// The kit as it was agreed. What only the gallery draws belongs to it too, and stays.

export { BenefitHiddenItem, BenefitItem } from './accounts/BenefitItem';
export { AvatarLuckyMoney, SelectAccountLuckyMoney } from './accounts/LuckyMoney';
export { ModalStyleAccount } from './accounts/ModalStyleAccount';
export { SelectAccount } from './accounts/SelectAccount';
export { SelectAccountNew } from './accounts/SelectAccountNew';
export { SelectAccountSms, SelectAccountUpdateSms } from './accounts/SelectAccountSms';
export { SelectAcctBilling } from './accounts/SelectAcctBilling';
export { Avatar } from './basics/Avatar';
export { CardView } from './basics/CardView';
export { DoubleView } from './basics/DoubleView';
export { ModalApplePay, ModalEVoucher, ModalRegisterVA } from './basics/FloatingPicture';
export { Icon } from './basics/Icon';
export { Loader, Loading, LoadingWithoutModal } from './basics/Loading';
export { ParsedText } from './basics/ParsedText';
export { Text } from './basics/Text';
export { Touchable } from './basics/Touchable';
export { Button } from './buttons/Button';
export { ButtonGame } from './buttons/ButtonGame';
export { ConfirmButton, ConfirmButtonCustome } from './buttons/ConfirmButton';
export { ConfirmButtonWhite } from './buttons/ConfirmButtonWhite';
export { DoubleConfirmButton } from './buttons/DoubleConfirmButton';
export { BarChart } from './charts/BarChart';
export { CustomInput } from './codes/CustomInput';
export { PinCode } from './codes/PinCode';
export { QRCodeScanner } from './codes/QRCodeScanner';
export { AmountInput } from './fields/AmountInput';
export { AmountInputText } from './fields/AmountInputText';
export { AmountLabel } from './fields/AmountLabel';
export { AmountPayment } from './fields/AmountPayment';
export { AmountPaymentMany } from './fields/AmountPaymentMany';
export { AmountSuggest } from './fields/AmountSuggest';
export { ConfirmTermsChecked, RegisAutoPayAndConfirm, RegisterAutoPayment } from './fields/AutoPayment';
export {
  AmountInputTextRecharge,
  DiscountCode,
  EnterCardNumber,
  EnterCustomersCode,
  EnterCustomersCodeRecharge,
  QueryInput,
} from './fields/BillFields';
export { CheckBox } from './fields/CheckBox';
export { CheckBoxConfirm } from './fields/CheckBoxConfirm';
export { CurrencyAmountInputText } from './fields/CurrencyAmountInputText';
export { EnterPhoneNumber } from './fields/EnterPhoneNumber';
export { FeildItem } from './fields/FeildItem';
export { FieldInput } from './fields/FieldInput';
export { FieldInputCardPayment } from './fields/FieldInputCardPayment';
export { FieldInputCheckBox } from './fields/FieldInputCheckBox';
export { FieldInputFXPayment } from './fields/FieldInputFXPayment';
export { FloatingLabel } from './fields/FloatingLabel';
export { NumberCurrencyInput } from './fields/NumberCurrencyInput';
export { Radio } from './fields/Radio';
export { SearchInput } from './fields/SearchInput';
export { SelectInput } from './fields/SelectInput';
export { Switch } from './fields/Switch';
export { TextInput } from './fields/TextInput';
export { ConfirmIcon, ConfirmItem, ConfirmItemFX } from './lists/ConfirmItem';
export { HistoryList } from './lists/HistoryList';
export { MenuItem, MenuItemCustom } from './lists/MenuItem';
export { Alert } from './messages/Alert';
export { AlertConfirm } from './messages/AlertConfirm';
export { Dialog } from './messages/Dialog';
export { ModalMessage } from './messages/ModalMessage';
export { PopupConfirm, PopupNotify } from './messages/NoticePopup';
export { Toast } from './messages/Toast';
export { PhotoSlider } from './pages/PhotoSlider';
export { HeaderTop, Topbar, TopbarNew } from './pages/Topbar';
export { ComboBox } from './pickers/ComboBox';
export { DatePicker } from './pickers/DatePicker';
export { ModalSelect } from './pickers/ModalSelect';
export { ModalSelectFirstNumber } from './pickers/ModalSelectFirstNumber';
export { SelectBox } from './pickers/SelectBox';
export { SelectButton } from './pickers/SelectButton';
export { SelectContract, SelectRates } from './pickers/SelectContract';
export { SelectCurrency } from './pickers/SelectCurrency';
export { SelectEvent } from './pickers/SelectEvent';
export { SelectLocation } from './pickers/SelectLocation';
export { SelectSalePoint } from './pickers/SelectSalePoint';
export { SelectSupplier } from './pickers/SelectSupplier';
export { FailedView } from './results/FailedView';
export { Success } from './results/Success';
export { BottomSheet } from './sheets/BottomSheet';
export { Note } from './sheets/Note';
export { NoteSheet } from './sheets/NoteSheet';

// What a feature lends to others comes with that feature's code when it is first drawn.
export const ModalResetSoftToken = lazy(async () => ({
  default: (await import('#/flows/verification/ModalResetSoftToken')).ModalResetSoftToken,
}));
export const Verify = lazy(async () => ({ default: (await import('#/flows/verification/Verify')).Verify }));
export const MessageItem = lazy(async () => ({
  default: (await import('#/features/home/inbox/components/MessageItem')).MessageItem,
}));
export const MessageList = lazy(async () => ({
  default: (await import('#/features/home/inbox/components/MessageList')).MessageList,
}));
export const PopupA05 = lazy(async () => ({
  default: (await import('#/features/transfers/components/PopupA05')).PopupA05,
}));
export const CustomSuccess = lazy(async () => ({
  default: (await import('#/features/transfers/components/CustomSuccess')).CustomSuccess,
}));
export const AccountItemSetting = lazy(async () => ({
  default: (await import('#/features/settings/components/AccountItemSetting')).AccountItemSetting,
}));
export const AmountInputValue = lazy(async () => ({
  default: (await import('#/features/settings/components/AmountInputValue')).AmountInputValue,
}));
export const CheckList = lazy(async () => ({
  default: (await import('#/features/settings/components/CheckList')).CheckList,
}));
export const LimitItem = lazy(async () => ({
  default: (await import('#/features/settings/components/LimitItem')).LimitItem,
}));
export const HistoryListBillPayment = lazy(async () => ({
  default: (await import('#/features/bills/payment/HistoryListBillPayment')).HistoryListBillPayment,
}));
export const HeaderGame = lazy(async () => ({
  default: (await import('#/features/campaigns/game/HeaderGame')).HeaderGame,
}));
export const ModalGame = lazy(async () => ({
  default: (await import('#/features/campaigns/game/ModalGame')).ModalGame,
}));
