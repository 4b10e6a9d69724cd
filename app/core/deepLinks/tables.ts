/** What a link opens: the flow picks the tab and the screen that goes on from there, the index picks the item. */
export type DeeplinkEntry = {
  URL: string;
  SCREEN_NAME: string;
  INDEX?: number;
  CODE?: string;
  deeplinkFlow: string;
  voucherId?: string;
};

/** What a screen goes on with: a link without a place of its own leads to the first one. */
export type PendingLink = DeeplinkEntry & { INDEX: number };

/** The app's own links: the attribution service's address, the link's template, the key. */
const LINK = process.env.EXPO_PUBLIC_ATTRIBUTION_LINK || 'https://links.bank.example/app';
const hostOf = (address: string) => /^https:\/\/([^/?#]+)/i.exec(address)?.[1] ?? '';
/** Links that campaigns shorten come from a second host. */
const SECOND_LINK_HOST = process.env.EXPO_PUBLIC_SECOND_LINK_HOST || 'open.bank.example';
/** Whether an address is a link into this app rather than a page. */
export const isAppLink = (address: string) => [hostOf(LINK), SECOND_LINK_HOST].includes(hostOf(address).toLowerCase());

const OWN_LINK = 'qzbwexla://applink';

/** A link of the app's own scheme that names its target goes the way of an attribution link. */
export const asAttributionLink = (link: string) =>
  link.startsWith(OWN_LINK) && /[?&]?deep_link_value=[^&]+/.test(link)
    ? link.replace(OWN_LINK, `https://${SECOND_LINK_HOST}`)
    : link;

type Table = Readonly<Record<string, DeeplinkEntry>>;

const row = (deeplinkFlow: string, key: string, more: Partial<DeeplinkEntry> = {}): [string, DeeplinkEntry] => [
  key,
  { URL: `${LINK}/${key}`, SCREEN_NAME: 'MainScreen', deeplinkFlow, ...more },
];
/** The keys of one flow, numbered from the first index on. */
const flow = (name: string, first: number, keys: string) =>
  keys.split(' ').map((key, place) => row(name, key, { INDEX: first + place }));
const unnumbered = (name: string, keys: string) => keys.split(' ').map((key) => row(name, key));

export const LOYALTY_REWARDS: Table = Object.fromEntries(
  flow(
    'QZBRewardsScreen',
    0,
    'rewards myrewards kernomanagement voucherall voucherhot voucherdining voucherbeauty vouchertechnology vouchervacation voucherentertainment voucherservice voucherinvestment vouchertopup voucherdetail vnaredeem',
  ),
);

/** The keys are matched exactly, case included. */
export const DEEPLINK_DATA: Table = {
  ...Object.fromEntries([
    ...flow('TransferStock', 0, 'transferMenu transferStock'),
    ...flow('QZBPlus', 0, 'qzbplusServiceMenu qzbplusRefundListVoucher'),
    ...unnumbered(
      'SettingFunction',
      'settingMenuService increaseLimitSelectService increaseLimitServiceDetail increaseLimitGuidance',
    ),
    ...flow('InsurancePayment', 0, 'insuranceSelectVendor'),
    ...flow(
      'InternationalTransfer',
      0,
      'internationalFundTransferGuidance internationalFundTransferMenuService remittanceMenuService remittanceFileList remittanceCreateFileTuition remittanceListManagement remittanceFileListManagement remittanceReconManagment',
    ),
  ]),
  ...LOYALTY_REWARDS,
  ...Object.fromEntries([
    row('Onboarding', 'onboardingTnc', { SCREEN_NAME: 'Register' }),
    ...unnumbered('VOXA', 'voxaCrossSell'),
    ...flow(
      'Billing',
      0,
      'paymentpostpaidmobile paymentelectricity paymentwater paymenttelevision paymentinternet paymentlandline paymenttranspotation paymentinsuarancefinance paymenttuition servicemenu paymentbilloption paymentbilllist paymentqr paymentqrcreate billmenu billlist billpostpaidmobile billelectricity billwater billtelevision billinternet billlandline billtransportation billinsurancefinance billtuition',
    ),
    ...flow(
      'Topup',
      0,
      'topupmobile topupmobilecode topupgame topuptuition topupvietduc topupvetc topupoption topupservices topupmenu topuplist topupphonecard',
    ),
    row('FDOnline', 'fdlscaonhat', { INDEX: 0, CODE: 'FS' }),
    row('FDOnline', 'fdtralaingay', { INDEX: 1, CODE: 'FSRN' }),
    row('FDOnline', 'fdlsdacbiet', { INDEX: 2, CODE: 'FSDB' }),
    row('FDOnline', 'fdruttungphan', { INDEX: 3, CODE: 'FSPW' }),
    row('FDOnline', 'fdguigop', { INDEX: 4, CODE: 'FSOV' }),
    row('FDOnline', 'fdlaidinhky', { INDEX: 5, CODE: 'FSDK' }),
    row('FDOnline', 'fdmenu', { INDEX: -1 }),
    ...flow(
      'NiceNumber',
      0,
      'luckynumber stylistaccountmenu stylistaccountphone stylistaccountfengshui stylishaccountnickname',
    ),
    ...flow('InviteFriends', 0, 'invitefriend'),
    ...flow('AccountScreen', 1, 'accountScreen'),
    ...flow('CDOnline', 1, 'cdMenu'),
    ...flow('CDMenuService', 1, 'cdMenuService'),
    ...flow('CDRegister', 1, 'cdregister'),
    ...flow('CardMenu', 1, 'cardmenu'),
    ...flow('CardOpen', 1, 'cardopen'),
    ...flow('CCRegister', 1, 'ccregister'),
    ...flow('IntroduceApplePay', 1, 'applePayInfo'),
    ...flow('OnboardingUpdateInfo2345', 1, 'updateInfo2345'),
    ...flow('IntroGooglePay', 1, 'IntroGooglePay'),
    ...flow('Quilla', 1, 'quilla'),
  ]),
};

const linkOf = (key: string): [string, string] => [key, DEEPLINK_DATA[key]!.URL];

/** What a push message may name -> the link that it opens. */
export const NOTIFICATION_MAPPING_DEEPLINK_DATA: Readonly<Record<string, string>> = Object.fromEntries([
  ...'qzbplusRefundListVoucher invitefriend transferMenu internationalFundTransferMenuService onboardingTnc paymentbilloption paymentbilllist paymentqrcreate paymentqr topupoption topupservices fdmenu accountScreen rewards quilla'
    .split(' ')
    .map(linkOf),
  ['stylishaccountmenu', linkOf('stylistaccountmenu')[1]],
]);

/** The link that is on its way to its screen: its key, empty when none is, and the entry being opened. */
export default {
  DEEPLINK_DATA: {
    prefixDeepLink: '',
    deeplinkData: { URL: '', SCREEN_NAME: '', CODE: '', INDEX: 0, deeplinkFlow: 'Unknow' } as DeeplinkEntry,
  },
};
