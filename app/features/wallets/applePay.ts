import { Image } from 'react-native';
import { CacheApiService } from '#/core/api/CacheApiService';
import { asyncFetchEdge } from '#/core/api/edge';
import { Config } from '#/core/config';
import { resourceHttp } from '#/core/house';
import { deviceModel, osName, osVersion } from '#/platform/device';
import { walletKit } from '#/platform/walletKit';

export type WalletCard = {
  cardId: string;
  /** The id under which the wallet's kit knows the card. */
  cardIdRaw: string;
  cardType: string;
  statusID: string;
  productType: string;
  productName: string;
  productCode: string;
  cardNumber: string;
  issContract: string;
  imageUrl: string;
  imageWithoutChip: string;
};
export type AddedWalletCard = {
  cardId: string;
  deviceId: string;
  deviceName: string;
  deviceType: string;
  tokenStatus: string;
};
export type WalletCardList = { eligibleCards?: WalletCard[]; addedCards?: AddedWalletCard[] };

const LOWEST_SYSTEM = [12, 5, 2];
/** Model numbers such as "iPhone7,1", read as decimals. */
const LOWEST_MODEL: Record<string, number> = { iPhone: 7.1, iPad: 4.7 };

const isAtLeast = (version: string, lowest: number[]) => {
  const parts = version.split('.').map(Number);
  const place = lowest.findIndex((part, index) => part !== (parts[index] ?? 0));
  return place < 0 || (parts[place] ?? 0) > lowest[place]!;
};

/** Whether this phone can take cards into its wallet. */
export function checkSupportedDevice(): boolean {
  const [, family = '', model = ''] = /^(iPhone|iPad)([\d,]+)$/.exec(deviceModel) ?? [];
  return (
    osName === 'ios' &&
    isAtLeast(osVersion, LOWEST_SYSTEM) &&
    Number(model.replace(',', '.')) >= (LOWEST_MODEL[family] ?? Number.POSITIVE_INFINITY)
  );
}

const asText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));
export function logFromD1(...values: unknown[]) {
  if (checkSupportedDevice()) walletKit.log(values.map(asText).join('. '));
}

export const getImgUrl = (path = '') => `${Config.API_URL_EDGE.replace(/\/$/, '')}/card/${path.replace(/^\//, '')}`;

const gateway = <Data>(
  request: 'getListApplePayCard' | 'getApiCheckStaff' | 'applePayFlag' | 'listCardNew',
  query = '',
) => asyncFetchEdge<Data>(resourceHttp[request].uri + query);

export const applePayCardCached = new CacheApiService(
  () => gateway<WalletCardList>('getListApplePayCard'),
  (list) => {
    for (const { imageWithoutChip } of list?.eligibleCards ?? [])
      Image.prefetch(getImgUrl(imageWithoutChip)).catch(() => {});
  },
);
export const appleCheckStaffCached = new CacheApiService(() => gateway('getApiCheckStaff'));
/** The bank's switch for cards in the phone's wallet. */
export const applePayFlagCached = new CacheApiService(() =>
  gateway<{ enable?: boolean }>('applePayFlag').then(
    (answer) => Boolean(answer?.data?.enable),
    () => false,
  ),
);
export const applePayCustomerCardCached = new CacheApiService((customer: string) =>
  gateway('listCardNew', `?cifNo=${encodeURIComponent(customer)}`),
);

type Consumer = { consumerId?: string; accessToken?: string };
/** Under whose name the wallet's kit knows the customer. */
export const getConsumerId = (cardId = '') =>
  asyncFetchEdge<Consumer>(resourceHttp.registerConsumerWithCardId.uri, { method: 'POST', body: { cardId } });

/** Forgets what was fetched for the customer. */
export function resetApplePayService() {
  logFromD1('Reset apple pay service');
  for (const cached of [applePayCardCached, appleCheckStaffCached, applePayFlagCached, applePayCustomerCardCached])
    cached.reset();
}
