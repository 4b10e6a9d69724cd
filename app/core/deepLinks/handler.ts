import { Config } from '#/core/config';
import { eventBus } from '#/core/eventBus';
import { isHeld } from '#/core/hold';
import { house } from '#/core/house';
import { navigate, type RouteName, replace, resetToStack, whenReady } from '#/core/navigation';
import { isBecomingCustomers, stage } from '#/core/session';
import { storeService } from '#/core/storage/storeService';
import { getState } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { openPageForVisitor, pageOf, SITES } from '#/core/webPage';
import { beginWalk, onScreenChange, waitForSignIn } from './pending';

type Query = Record<string, string>;

/** What a link asks for. */
export type Meaning =
  | { referral: string | undefined }
  | { page: string | undefined }
  | { payment: Query }
  | { order: Query }
  | { key: string }
  | undefined;

/** Values stay as they are written in the link. */
export const queryOf = (link: string): Query =>
  Object.fromEntries([...link.matchAll(/[?&]([^=&#?]+)=([^&#]*)/g)].map(([, name, value]) => [name, value]));

/** What a link brings along for a form that the customer fills in later: a code, and never a stranger's sentence. */
export const codeIn = (text = '') => /^[\w.-]{1,50}$/.exec(text)?.[0];

const after = (link: string, mark: string) => link.slice(link.indexOf(mark) + mark.length);

export function meaningOf(link: string, sites = SITES): Meaning {
  const { referralCode } = link.includes('referralCode') ? queryOf(link) : {};
  if (referralCode) return { referral: codeIn(decodeURIComponent(referralCode)) };
  if (link.startsWith('https://')) {
    for (const [mark, site] of [
      ['camp_mgn_url_main=', sites.web],
      ['camp_mgn_url_uu_dai=', sites.offers],
    ] as const)
      if (link.includes(mark)) return { page: pageOf(site, after(link, mark)) };
    const key = /deep_link_value=([^&]*)/.exec(link)?.[1] || link.replace('//', '').split('/')[2]?.split('?')[0];
    return key ? { key } : undefined;
  }
  if (link.includes('source=Zalo')) return { payment: queryOf(link) };
  if (link.includes('source=MarketPlace')) return { order: queryOf(link) };
  const key = link
    .split('&')
    .find((piece) => piece.startsWith('shortlink'))
    ?.split('=')[1];
  return key ? { key } : undefined;
}

const tellUnreadable = (button: TextKey) =>
  Utils.showAlert({ message: t('transfer.QRZaloInvalid'), actionTex1: t(button) });

/** A link takes all open screens away, as a lock does: what stands in their forms is kept, their questions close. */
const clearScreens = () => eventBus.emit(Config.EVENT_NAMES.session_locked);

/** A payment code that was shared in the messenger: the transfer form with its account and amount. */
async function openPayment(zaloParams: Query) {
  if (getState().application.showIntro) return navigate('Welcome');
  if (stage() === 'nobodys') return navigate('LoginScreen');
  try {
    const code = await house.readPaymentCode(decodeURIComponent(zaloParams.qrContent ?? ''));
    const { bankNumber, bankBin } = code.consumer;
    if (!bankNumber && !bankBin) throw new Error('No account in the code');
    const inside = Boolean(bankBin) && [Config.BANKID, Config.BANKID_VOXA].includes(bankBin!);
    const transferData = {
      remark: code.additionalData.purpose,
      transferAmount: code.amount,
      benefitParams: inside
        ? { toBenefitAcc: bankNumber }
        : { bankCode: bankBin, beneficiaryAccount: bankNumber, type: 'acctType', isQRTransfer: true },
      zaloParams,
      isQRTransfer: true,
    };
    clearScreens();
    resetToStack([
      { name: 'MainScreen' },
      { name: inside ? 'InternalTransfer' : 'InterbankTransfer', params: { transferData } },
    ]);
  } catch {
    tellUnreadable('transfer.understand');
  }
}

const ORDER_FIELDS = ['billId', 'amount', 'categoryCode', 'categoryName', 'serviceCode', 'serviceName'];

function openOrder(marketplaceParams: Query) {
  try {
    const paymentInfo = JSON.parse(decodeURIComponent(marketplaceParams.qrContent ?? ''));
    if (!ORDER_FIELDS.every((field) => paymentInfo[field])) throw new Error('Not an order');
    navigate('MarketPlaceInfoScreen', { paymentInfo, marketplaceParams });
  } catch {
    tellUnreadable('market_place.understood');
  }
}

function openKey(key: string) {
  const walk = beginWalk(key, getState().application.isTimeout);
  if (!walk) return;
  const { screen, params } = walk;
  clearScreens();
  if (stage() === 'customers') return replace(screen as RouteName, params);
  waitForSignIn();
  navigate('LoginScreen', params);
}

/**
 * A link that came while the phone was becoming somebody's own is followed once it is, and one that came while a payment
 * was out once the customer has seen its end.
 */
let postponed: Meaning;

function open(meaning: Meaning) {
  if (!meaning) return;
  if ('referral' in meaning) void storeService.setVoucherRef(meaning.referral);
  else if (isBecomingCustomers() || isHeld()) postponed = meaning;
  else if ('page' in meaning) return meaning.page && openPageForVisitor(meaning.page);
  else if ('payment' in meaning) return openPayment(meaning.payment);
  else if ('order' in meaning) openOrder(meaning.order);
  else openKey(meaning.key);
}

let pendingLink = '';

/** Takes links from outside the app to their place in it: each once, as soon as there is a navigator. */
export const deeplinkHandler = {
  handleDeeplink(link?: string) {
    if (typeof link !== 'string') return;
    pendingLink = link;
    whenReady(() => {
      const found = pendingLink;
      pendingLink = '';
      try {
        void open(meaningOf(found));
      } catch {
        // A link that cannot be read opens nothing.
      }
    });
  },
  onScreenChange(routes: Parameters<typeof onScreenChange>[0]) {
    onScreenChange(routes);
    if (!postponed || routes.at(-1)?.name !== 'MainScreen' || stage() !== 'customers') return;
    const found = postponed;
    postponed = undefined;
    setTimeout(() => open(found));
  },
};
