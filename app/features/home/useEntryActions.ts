import { useRef, useState } from 'react';
import { useAsk } from '#/core/ask';
import { push, type RouteName } from '#/core/navigation';
import { signInFirst } from '#/core/signInFirst';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { usePartnerPage } from '#/features/partners/usePartnerPage';
import { openCash } from './cash';
import { reportEntry } from './entryReports';
import { type HomeItem, ITEM_TYPE, isPage, nameOf, partnerTitle, titleOf } from './homeItems';

const BILL_CATEGORIES: Record<string, string> = {
  electricity: 'BP_ELE',
  water: 'BP_WAT',
  tv: 'BP_TLV',
  internet: 'BP_ITN',
};

/** For entries of the bank's web pages that name none. */
const EBANKING = process.env.EXPO_PUBLIC_EBANKING_URL ?? '';

/** The bank names routes that a newer app may know and this one does not; opening one says so. */
const open = (item: HomeItem) => push(item.navigationValue as RouteName);

const openBillGroup = (item: HomeItem) =>
  push('BillPaymentInfoScreen', {
    title: titleOf(item),
    categoryCode: BILL_CATEGORIES[item.serviceTypeCode ?? ''],
  });

function openTopupItem(item: HomeItem) {
  const topUp = () =>
    push(item.navigationValue as RouteName, {
      title: t('product.title_mobile'),
      groupType: item.navigationValue === 'CardMobileScreen' ? '0' : '7',
      serviceTypeCode: item.serviceTypeCode,
      categoryCode: 'RG_MOB',
    });
  signInFirst(topUp, { homePayment: item });
}

/** Two entries pressed in a hurry open one screen. */
const PAUSE = 1000;

/** What a press on an entry of the home does, and what goes on after the sign-in that it asked for. */
export function useEntryActions(partnersFromBuiltIns: boolean) {
  const [ask, isBusy] = useAsk();
  /** The partner that the customer has been asked about. */
  const [partner, setPartner] = useState<HomeItem>();
  const accepted = useRef(Number.NEGATIVE_INFINITY);
  const passesGuard = () => {
    if (performance.now() - accepted.current < PAUSE) return false;
    accepted.current = performance.now();
    return true;
  };

  const page = usePartnerPage();
  function confirmPartnerConsent() {
    if (!partner) return;
    if (getState().application.isTimeout) page.closeConsent();
    const appName = nameOf(partner) || partnerTitle(partner, partnersFromBuiltIns);
    signInFirst(() => void page.open({ widgetId: partner.serviceTypeCode }, { appName }), { marketPlace: true });
  }

  const askForPartner = (item: HomeItem) => {
    setPartner(item);
    page.askConsent(partnerTitle(item, partnersFromBuiltIns));
  };

  const withoutCard = () => signInFirst(() => void openCash(ask));
  const PARTNER_WAYS: Record<string, (item: HomeItem) => void> = {
    ListCashScreen: withoutCard,
    ElectricPayment: openBillGroup,
    MarketPlacePayment: askForPartner,
    CardMobileScreen: openTopupItem,
    VETCScreen: openTopupItem,
    RechargeScreen: () => push('RechargeScreenV2'),
  };
  const MENU_WAYS: Record<string, (item: HomeItem) => void> = {
    ListCashScreen: withoutCard,
    ElectricPayment: openBillGroup,
    HistoryBillPayment: () => push('BillPaymentV2Screen'),
  };
  const go = (ways: typeof MENU_WAYS, item: HomeItem) => (ways[item.navigationValue ?? ''] ?? open)(item);

  function openPartnerItem(item: HomeItem) {
    if (!passesGuard()) return;
    reportEntry(item);
    go(PARTNER_WAYS, item);
  }

  function openHomeItem(item: HomeItem) {
    if (!isPage(item) && item.type === ITEM_TYPE.partner) return openPartnerItem(item);
    if (!passesGuard()) return;
    reportEntry(item);
    if (isPage(item)) {
      push('ekycWebview', { urlRequest: item.navigationValue || EBANKING, title: nameOf(item) });
      return;
    }
    go(MENU_WAYS, item);
  }

  return { openHomeItem, openPartnerItem, openTopupItem, confirmPartnerConsent, passesGuard, isBusy, page };
}
