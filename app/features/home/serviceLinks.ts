import { reInitPrefixDeeplink } from '#/core/deepLinks/pending';
import type { PendingLink } from '#/core/deepLinks/tables';
import { navigate, push, type RouteName } from '#/core/navigation';

type Step = {
  to: RouteName | readonly (RouteName | undefined)[];
  /** The opened screen goes on with the link: always, or for these places of the flow. */
  handsOn?: true | ((index: number) => boolean);
  /** Screens of a module that the bank may have switched off open only to whom it belongs. */
  goes?: typeof navigate;
  /** The screen is told that the customer came from the home. */
  fromHome?: true;
};

const ABROAD = [
  'TTRIntroduceScreen',
  'TTRMenuScreen',
  'TTRTransferMenuScreen',
  'TTRValidDocumentScreen',
  'TTRCreateFileScreen',
  'TTRManageTransferScreen',
  'TTRManageScreen',
  'TTRManageCheckScreen',
] as const;

const savings = { to: 'SaveScreen', goes: navigate, fromHome: true } as const;
const cards = { to: 'CreditScreen', goes: navigate, fromHome: true } as const;
const own = (to: RouteName) => ({ to, fromHome: true }) as const;

/** These come with the links to bills: the camera, and the customer's own code, which the scanner knows by its link. */
const BY_CODE: Partial<Record<number, Step>> = {
  12: own('ScanQrScreen'),
  13: { ...own('ScanQrScreen'), handsOn: true },
};

/** Where a link goes on from the services tab, by its flow. */
const STEPS: Record<string, Step> = {
  InsurancePayment: { to: ['InsuranceScreen'] },
  InternationalTransfer: { to: ABROAD },
  Topup: { ...own('RechargeScreen'), handsOn: (index) => index !== 6 },
  Billing: { ...own('BillPaymentV2Screen'), handsOn: (index) => index === 11 || (index >= 15 && index <= 24) },
  FDOnline: { ...savings, handsOn: true },
  CDOnline: savings,
  CDMenuService: { ...savings, handsOn: true },
  CDRegister: { ...savings, handsOn: true },
  CardMenu: cards,
  CardOpen: { ...cards, handsOn: true },
  CCRegister: { ...cards, handsOn: true },
  IntroduceApplePay: own('IntroduceApplePay'),
  IntroGooglePay: own('IntroGooglePay'),
  OnboardingUpdateInfo2345: own('OnboardingUpdateInfo2345'),
};

export function goOnWithLink({ deeplinkFlow, INDEX }: PendingLink) {
  if (deeplinkFlow === 'TransferStock') return push(INDEX === 0 ? 'TransferScreen' : 'StockTransfer');
  const step = (deeplinkFlow === 'Billing' && BY_CODE[INDEX]) || STEPS[deeplinkFlow];
  const to = typeof step?.to === 'string' ? step.to : step?.to[INDEX];
  if (!step || !to) return;
  const { handsOn, goes = push, fromHome } = step;
  if (handsOn === true || handsOn?.(INDEX)) reInitPrefixDeeplink();
  goes(to, fromHome && { previousScreenName: 'home' });
}
