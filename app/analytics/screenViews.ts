import type { AppsflyerEvent } from './AppsflyerEventName';
import type { BillScreen } from './PaymentScreenViewData';
import type * as screenNames from './screenNames';

type ValueOf<Record> = Record[keyof Record];
/** Screens that only their own feature names. */
type Own =
  | 'bill_service_selection'
  | 'game_input'
  | 'mobile_card_input'
  | 'mobile_input'
  | 'nd13'
  | 'password_verify'
  | 'account_branch_selection'
  | 'branch_register'
  | 'ekyc_guidance'
  | 'info_login_register'
  | 'otp_input'
  | 'personal_info_add'
  | 'personal_info_confirm'
  | 'pin_setup'
  | 'recovery_success'
  | 'topup_service_selection'
  | 'vetc_number_plate_input'
  | 'vietduc_input';
/** What the attribution service calls the screens. */
export type ScreenName =
  | ValueOf<{ [Table in keyof typeof screenNames]: ValueOf<(typeof screenNames)[Table]> }>
  | ValueOf<typeof VIEWS>['screenName']
  | BillScreen
  | Own;

type ScreenView = { eventName: AppsflyerEvent; screenName: ScreenName };
type Views = { readonly [route: string]: { eventName: AppsflyerEvent; screenName: string } };

export const QRPAY_SCREENVIEW_DATA = {
  QrcodeExchange: {
    eventName: 'QR_PAYMENT_SCREENVIEW_QR_MERCHANT_TRANSFER_INPUT',
    screenName: 'qr_merchant_transfer_input',
  },
  GenerateQRSuccess: { eventName: 'QR_PAYMENT_SCREENVIEW_QRCODE_GENERATED', screenName: 'qrcode_generated' },
} as const satisfies Views;
export const FORGOT_PASSWORD_SCREENVIEW_DATA = {
  ForgotScreen: {
    eventName: 'FORGET_PASSWORD_SCREENVIEW_REGISTER_IDENTITY_FORM',
    screenName: 'register_identity_form',
  },
  ForgotOTPScreen: { eventName: 'FORGET_PASSWORD_SCREENVIEW_OTP_CHANGE_PASSWORD', screenName: 'otp_change_password' },
} as const satisfies Views;
export const CREDIT_PAYMENT_SCREENVIEW_DATA = {
  CreditAcountScreen: { eventName: 'CREDIT_PAYMENT_SCREENVIEW_INFO_CREDITCARD', screenName: 'info_creditcard' },
} as const satisfies Views;

const VIEWS = {
  Welcome: { eventName: 'SCREENVIEW_WELCOME', screenName: 'welcome' },
  Register: { eventName: 'ONBOARDING_SCREENVIEW_PHONE_NUMBER_INPUT', screenName: 'phone_number_input' },
  LoginOTPScreen: { eventName: 'LOGIN_SCREENVIEW_OTP_ACTIVATE_INPUT', screenName: 'otp_activate_input' },
  AuthByPin: { eventName: 'LOGIN_SCREENVIEW_PIN_VERIFY', screenName: 'pin_verify' },
  AuthScreen: { eventName: 'LOGIN_SCREENVIEW_PASSWORD_BIOMETRIC_VERIFY', screenName: 'password_biometric_verify' },
  AboutAccountBT: { eventName: 'ONBOARDING_SCREENVIEW_NICE_NUMBER_REGISTER', screenName: 'nice_number_register' },
  ListAccountBT: { eventName: 'ONBOARDING_SCREENVIEW_NICE_NUMBER_SUGGEST', screenName: 'nice_number_suggest' },
  InforAccBTEKYC: { eventName: 'ONBOARDING_SCREENVIEW_NICE_NUMBER_VERIFY', screenName: 'nice_number_verify' },
  RegisterAccBT: { eventName: 'ONBOARDING_SCREENVIEW_INFO_LOGIN_REGISTER', screenName: 'info_login_register' },
  SuccessAccBTEKYC: { eventName: 'ONBOARDING_SCREENVIEW_ACCOUNT_SUCCESS', screenName: 'account_success' },
  AccountScreen: { eventName: 'SCREENVIEW_ACCOUNTS', screenName: 'accounts' },
  ProductScreen: { eventName: 'SCREENVIEW_SERVICES', screenName: 'services' },
  Loyalty: { eventName: 'SCREENVIEW_QZB_PLUS', screenName: 'qzb_plus' },
  SettingScreen: { eventName: 'SCREENVIEW_SETTING', screenName: 'setting' },
  BuyCardConfirmScreen: { eventName: 'TOPUP_SCREENVIEW_MOBILE_CARD_CONFIRM', screenName: 'mobile_card_confirm' },
  BuyingCardSuccess: { eventName: 'TOPUP_SCREENVIEW_TNX_TOPUP_SUCCESS', screenName: 'txn_success' },
  RechargeCardConfirmScreen: { eventName: 'TOPUP_SCREENVIEW_VIETDUC_CONFIRM', screenName: 'vietduc_confirm' },
  VETCVerifyScreen: { eventName: 'TOPUP_SCREENVIEW_VETC_INPUT', screenName: 'vetc_input' },
  VETCConfirmScreen: { eventName: 'TOPUP_SCREENVIEW_VETC_CONFIRM', screenName: 'vetc_confirm' },
  MegaGameWebview: { eventName: 'megagame_screenview_loading', screenName: 'loading' },
  FixedMobilePayment: { eventName: 'BILLING_SCREENVIEW_LANDLINE_VERIFY_INFO', screenName: 'landline_verify_info' },
  TicketForm: { eventName: 'BILLING_SCREENVIEW_LANDLINE_VERIFY_INFO', screenName: 'landline_verify_info' },
  OpenSaveConfirm: { eventName: 'FD_SCREENVIEW_PASSBOOK_INFO_CONFIRM', screenName: 'passbook_info_confirm' },
  TransferScreen: { eventName: 'CASH_SCREENVIEW_MENU_TRANSFER', screenName: 'menu_transfer' },
  ...QRPAY_SCREENVIEW_DATA,
  ...FORGOT_PASSWORD_SCREENVIEW_DATA,
  ...CREDIT_PAYMENT_SCREENVIEW_DATA,
} as const satisfies Views;
/** Routes whose opening is a screen view of the attribution service. */
export const AppsflyerScreenViewEventData: { readonly [route: string]: ScreenView | undefined } = VIEWS;

/** Their screens log their own views, where they need one. */
export const SCREEN_NO_HANDLE_AS_DEFAULT: readonly string[] = [
  'Register',
  'SetupPinScreen',
  'SaveScreen',
  'ScanQrScreen',
  'ProductScreen',
  'AccountScreen',
  'Loyalty',
  'NotificationScreen',
  'ListEVoucherScreen',
  'SettingScreen',
  'AuthScreen',
  'AuthByPin',
  'OpenNewAccount',
  'Policy',
  'MegaGameWebview',
  'BillPaymentOTPScreen',
  'SuccessScreen',
  'FailedScreen',
  'ElectricPayment',
  'HistoryBillPayment',
  'OverDraftScreen',
  'ChangePinScreen',
  'BillPaymentScreen',
  'RechargeScreen',
  'RechargeOTPScreen',
  'Failed',
  'BuyCardConfirmScreen',
  'BuyGameCardConfirmScreen',
  'VETCSuccessScreen',
  'VetcOTPScreen',
  'BuyCardRechargeConfirm',
  'ListRechargeScreen',
  'OpenSaveScreen',
  'SavingAcountScreen',
  'ScheduleTransfer',
  'InternalTransfer',
  'TransferConfirm',
  'VerifyTransfer',
  'BenefitScreen',
  'InterbankTransfer',
  'BenefitInterbank',
];

/** Routes that the sign-in in front of a screen does not log. */
export const TABS_SCREEN: readonly string[] = ['AccountScreen', 'ProductScreen', 'Loyalty', 'BuyCardConfirmScreen'];
