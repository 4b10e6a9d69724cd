import { Image } from 'react-native';
import { CacheApiService } from '#/core/api/CacheApiService';
import { asyncFetchEdge } from '#/core/api/edge';
import { Config } from '#/core/config';
import { resourceHttp } from '#/core/house';
import { type Consumer, type WalletCardKitStatus, walletKit } from '#/platform/walletKit';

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

/** Whether this iPhone or iPad can take cards into its wallet. */
export function checkSupportedDevice(): boolean {
  const { system, version, model } = walletKit.phone();
  const [, family = '', number = ''] = /^(iPhone|iPad)([\d,]+)$/.exec(model) ?? [];
  return (
    system === 'ios' &&
    walletKit.isThere() &&
    isAtLeast(version, LOWEST_SYSTEM) &&
    Number(number.replace(',', '.')) >= (LOWEST_MODEL[family] ?? Number.POSITIVE_INFINITY)
  );
}

/** The kit's log leaves the app. An error may carry the request with its token, so only what names it goes along. */
function asText(value: unknown) {
  if (typeof value === 'string') return value;
  if (!(value instanceof Error)) return JSON.stringify(value);
  const { status, code, message } = value as Error & { status?: unknown; code?: unknown };
  return JSON.stringify({ status, code, message });
}
export function logFromD1(...values: unknown[]) {
  if (checkSupportedDevice()) walletKit.log(values.map(asText).join('. '));
}

export const getImgUrl = (path?: string | null) =>
  `${Config.API_URL_EDGE.replace(/\/$/, '')}/card/${(path ?? '').replace(/^\//, '')}`;

const gateway = <Data>(request: 'getListApplePayCard' | 'getApiCheckStaff' | 'applePayFlag') =>
  asyncFetchEdge<Data>(resourceHttp[request].uri);

export const applePayCardCached = new CacheApiService(
  () => gateway<WalletCardList>('getListApplePayCard'),
  (list) => {
    for (const { imageWithoutChip } of list?.eligibleCards ?? [])
      Image.prefetch(getImgUrl(imageWithoutChip)).catch(() => {});
  },
);
export const appleCheckStaffCached = new CacheApiService(() => gateway<{ data?: unknown }>('getApiCheckStaff'));
/** The bank's switch for cards in the phone's wallet. Without an answer it is neither on nor off. */
export const applePayFlagCached = new CacheApiService(async () => {
  const answer = await gateway<{ enable?: boolean }>('applePayFlag');
  return answer && Boolean(answer.data?.enable);
});
/** Undefined while nobody knows. */
export const checkIsApplePayAllowed = async () => checkSupportedDevice() && applePayFlagCached.fetchWithCache();

const PATIENCE = 30_000;
/** The kit may never call back: then it gave no answer. Adding a card has no such end, as the customer acts in it. */
export async function inTime<Answer>(answer: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The wallet gave no answer')), PATIENCE);
  });
  return Promise.race([answer, tooLate]).finally(() => clearTimeout(timer));
}

/** The wallet's kit acts for the customer from then on. */
export async function signInToKit({ cardId }: Pick<WalletCard, 'cardId'>) {
  const consumer = await getConsumerId(cardId);
  if (!consumer?.data?.consumerId) throw new Error('The bank named no consumer');
  await inTime(walletKit.signIn(consumer.data));
}
/** Under whose name the wallet's kit knows the customer. */
export const getConsumerId = (cardId: string) =>
  asyncFetchEdge<Consumer>(resourceHttp.registerConsumerWithCardId.uri, { method: 'POST', body: { cardId } });

/** What this phone's wallet says of a card. */
export async function handleCheckCardStatus(card: WalletCard): Promise<WalletCardKitStatus> {
  try {
    await signInToKit(card);
    return (await inTime(walletKit.statusOf(card.cardIdRaw))) ?? {};
  } catch (error) {
    logFromD1('[ERROR] Handle check card status', error);
    throw error;
  }
}

/** What was found out for one customer, also of single cards. */
export const keptForCustomer = new Set<{ reset: () => void }>([
  applePayCardCached,
  appleCheckStaffCached,
  applePayFlagCached,
]);
export function resetApplePayService() {
  logFromD1('Reset apple pay service');
  for (const kept of keptForCustomer) kept.reset();
}
