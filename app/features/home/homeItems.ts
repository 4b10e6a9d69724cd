import type { IconName } from '#/components/basics/Icon';
import { getState } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { Images } from '#/themes/images';

/** One entry of the home: the bank describes its own by names and a drawing's address, the app by a title and a glyph. */
export type HomeItem = {
  id?: string | number;
  type?: string;
  status?: number;
  priority?: number;
  nameEn?: string;
  nameVn?: string;
  /** Address of a drawing, or one of the app's own pictures. */
  fileUrl?: string | number;
  navigationValue?: string;
  /** Kind of bill or top-up, or the partner's own code at the market place. */
  serviceTypeCode?: string;
  title?: TextKey;
  icon?: IconName | number;
  logTabEvent?: () => void;
};

export type HomeConfiguration = { homeItems?: readonly HomeItem[] | null };

export const ITEM_TYPE = { menu: 'MENU', partner: 'PARTNER' } as const;
/** The bank may call its kinds of places as it likes: an address is a web page, anything else a screen of the app. */
export const isPage = ({ navigationValue }: HomeItem) => !navigationValue || /^http/i.test(navigationValue);

/** Places in the partner list with a name of their own. */
const FLIGHTS = 3;
const LOTTERY = 4;
const GAMES = 7;
const PLACES_OF_APP = [FLIGHTS, 5];
const PARTNER_TITLES: Record<number, TextKey> = {
  [FLIGHTS]: 'market_place.air_line_ticket',
  [LOTTERY]: 'market_place.vietlott',
  [GAMES]: 'market_place.game_card',
};

type Own = [title: TextKey, icon: IconName | number, route: string, code?: string, priority?: number];

const own = ([title, icon, navigationValue, serviceTypeCode, priority]: Own): HomeItem => ({
  id: title,
  title,
  icon,
  navigationValue,
  serviceTypeCode,
  priority,
});

const builtInMenu = () =>
  (
    [
      ['product.transfer', 'home_chuyenkhoan_new', 'TransferScreen'],
      ['homeNew.scan_qr', 'home_qr_new', 'ScanQrScreen'],
      ['product.billing', 'home_thanhtoan_new', 'BillPaymentV2Screen'],
      ['product.topup', 'home_naptien_new', 'RechargeScreen'],
      ['product.saving', 'home_tietkiem_new', 'SaveScreen'],
      ['product.card', 'home_the_new', 'CreditScreen'],
      ['insurence.main_menu', 'icon-baohiem', 'InsuranceScreen'],
      ['homeNew.soft_token', 'home_softtoken_new', 'SoftTokenScreen'],
    ] satisfies Own[]
  ).map(own);

const ownPartners = (): Own[] => [
  ['market_place.air_line_ticket', Images.service_flight, 'MarketPlacePayment', 'airline', FLIGHTS],
  ['market_place.vietlott', Images.service_lottery, 'MarketPlacePayment', 'vietlott', LOTTERY],
];

const builtInPartners = () =>
  (
    [
      ['product.service_list.electric', 'dien', 'ElectricPayment', 'electricity', 1],
      ['product.service_list.water', 'nuoc', 'ElectricPayment', 'water', 2],
      ...ownPartners(),
      ['product.service_list.internet', 'internet', 'ElectricPayment', 'internet', 5],
      ['product.service_list.television', 'truyenhinh', 'ElectricPayment', 'tv', 6],
      ['market_place.game_card', 'napgame', 'MarketPlacePayment', 'game', GAMES],
      ['homeNew.phone_card', 'icon-didong', 'CardMobileScreen', 'mobile', 8],
    ] satisfies Own[]
  ).map(own);

/** The app's own partner entries among the bank's. */
const extraPartners = () =>
  ownPartners()
    .map(own)
    .map((item): HomeItem => ({ ...item, type: ITEM_TYPE.partner, status: 1, fileUrl: item.icon }));

export type HomeLists = {
  menu: readonly HomeItem[];
  partners: readonly HomeItem[];
  menuFromBuiltIns: boolean;
  partnersFromBuiltIns: boolean;
};

const byPriority = (a: HomeItem, b: HomeItem) => Number(a.priority) - Number(b.priority);

const isWritten = (value: unknown) => !value || typeof value !== 'object';
/** The bank's entries that can be drawn. The phone keeps what the bank once sent, however it looked. */
export function entriesOf(configuration?: HomeConfiguration | null): HomeItem[] {
  const { homeItems } = configuration ?? {};
  return (Array.isArray(homeItems) ? homeItems : []).filter(
    (item?: HomeItem | null) => item && [item.nameEn, item.nameVn, item.fileUrl].every(isWritten),
  );
}

/** Sorts the bank's entries into the home's two lists; each falls back to the app's own when it would be empty. */
export function homeListsOf(configuration?: HomeConfiguration | null): HomeLists {
  const shown = entriesOf(configuration).filter(({ status }) => Number(status) === 1);
  const menu = shown.filter(({ type }) => type === ITEM_TYPE.menu).sort(byPriority);
  const partners = shown.filter(({ type }) => type === ITEM_TYPE.partner);
  const merged = partners
    .filter(({ priority }) => !PLACES_OF_APP.includes(Number(priority)))
    .map((item) => (Number(item.priority) === LOTTERY ? { ...item, priority: 6 } : item))
    .concat(extraPartners())
    .sort(byPriority);
  return {
    menu: menu.length ? menu : builtInMenu(),
    menuFromBuiltIns: !menu.length,
    partners: partners.length ? merged : builtInPartners(),
    partnersFromBuiltIns: !partners.length,
  };
}

export const nameOf = ({ nameEn, nameVn }: HomeItem) =>
  (getState().application.language === 'en' ? nameEn : nameVn) ?? '';

/** What an entry of the service menu is called. */
export const titleOf = (item: HomeItem) => (item.title ? t(item.title) : nameOf(item));

/** What a partner is called; some places have a name whatever the bank calls them. */
export function partnerTitle(item: HomeItem, fromBuiltIns: boolean) {
  const title = fromBuiltIns ? item.title : PARTNER_TITLES[Number(item.priority)];
  return title ? t(title) : nameOf(item);
}
