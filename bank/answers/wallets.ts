import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import type { Bank } from '../bank';
import { answers, books, Content, notYours, openServices, Reply, refuse, type SignedInCall } from '../call';
import type { Card, Customer } from '../people';
import { cardOf, masked, STATES, settleCardChange } from './cards';

/** A card in the wallet of one phone. */
type Token = { cardId: string; deviceId: string; deviceName: string; deviceType: string; tokenStatus: 'ACTIVE' };

const tokens = books(() => new Map<string, Token[]>());
/** Whom the wallet kit acts for, by the token that the customer's phone has handed it. */
const consumers = books(() => new Map<string, Customer>());
/** Who wants to be called about a card, and where they asked. */
const advice = books(() => [] as { cif: string; source: string }[]);

const tokensOf = (bank: Bank, { cif }: Customer) => {
  const kept = tokens(bank);
  if (!kept.has(cif)) kept.set(cif, []);
  return kept.get(cif)!;
};

/** Wallets take cards that pay everywhere, and that their holder can wake. */
const fits = ({ scheme, status }: Card) => scheme !== 'NAPAS' && status !== 'LOST' && status !== 'OVERDUE';

const ART: readonly (readonly [line: string, art: string])[] = [
  ['WELITE', 'worldElite'],
  ['VTRAVEL', 'travel'],
  ['VDINING', 'dining'],
  ['VDEBIT', 'visaDebit'],
  ['MDEBIT', 'masterDebit'],
];
const OTHER_ART = { VISA: 'visaCredit', MASTER: 'masterCredit', NAPAS: 'localDebit' };
const artOf = ({ productCode, scheme }: Card) =>
  ART.find(([line]) => productCode.includes(line))?.[1] ?? OTHER_ART[scheme];
const PICTURES = new Set([...ART.map(([, art]) => art), ...Object.values(OTHER_ART)]);

const walletCard = (card: Card) => ({
  cardId: card.cardId,
  cardIdRaw: card.cardId,
  cardType: card.cardType === 'C' ? 'Credit' : 'Debit',
  statusID: STATES[card.status].statusCode,
  productType: card.scheme,
  productName: card.cardName,
  productCode: card.productCode,
  cardNumber: masked(card.cardNo),
  issContract: card.contractNumber,
  imageUrl: `/${artOf(card)}.webp`,
  imageWithoutChip: `/${artOf(card)}.webp`,
});

const stageOf = ({ cards }: Customer) => {
  if (!cards.length) return 'CARD_NULL';
  return cards.some(fits) ? 'OK' : 'CARD_INVALID';
};

const SOURCES = ['apple_pay', 'google_pay'];
const noSuchSource = () => refuse(400, ['Yêu cầu không hợp lệ', 'This request is not valid'], 'WL-001');

function askForAdvice({ bank, customer, text }: SignedInCall) {
  const source = text('source');
  if (!SOURCES.includes(source)) throw noSuchSource();
  advice(bank).push({ cif: customer.cif, source });
  return { source };
}

export const walletsAnswers = answers({
  applePayFlag: () => ({ enable: true }),
  getApiCheckStaff: ({ customer }) => ({ data: Boolean(customer.staffCode) }),
  getListApplePayCard: ({ bank, customer }) => ({
    eligibleCards: customer.cards.filter(fits).map(walletCard),
    addedCards: tokensOf(bank, customer),
  }),
  getListCardGgPay: ({ customer }) =>
    new Reply({ data: customer.cards.filter(fits).map(walletCard), processingStage: stageOf(customer) }),
  registerConsumerWithCardId: (call) => {
    cardOf(call, call.text('cardId'));
    const accessToken = randomUUID();
    consumers(call.bank).set(accessToken, call.customer);
    return { consumerId: call.customer.cif, accessToken, service: `${call.address}/edge/wallet-kit` };
  },
  cardVerifyOtp: (call) => {
    settleCardChange(call);
    return {};
  },
  dspDeal: askForAdvice,
});

/** The card schemes' side of a phone's wallet: it knows phones by the consumer's token and nothing else. */
export const walletsOpenServices = openServices({
  'GET card/{name}.webp': ({ path }) => {
    if (!PICTURES.has(path.name ?? '')) throw notYours();
    return new Content('image/webp', readFileSync(resolve(__dirname, `../../app/assets/cards/${path.name}@3x.webp`)));
  },
  'POST wallet-kit/status': ({ bank, text }) => {
    const customer = consumers(bank).get(text('accessToken'));
    if (!customer) throw notYours();
    const held = tokensOf(bank, customer).some(
      ({ cardId, deviceId }) => cardId === text('cardId') && deviceId === text('deviceId'),
    );
    return { held };
  },
  'POST wallet-kit/add': ({ bank, text }) => {
    const customer = consumers(bank).get(text('accessToken'));
    const card = customer?.cards.find(({ cardId }) => cardId === text('cardId'));
    if (!customer || !card || !fits(card) || card.status !== 'ACTIVE') throw notYours();
    const [deviceId, deviceName, deviceType] = [text('deviceId'), text('deviceName'), text('deviceType')];
    const held = tokensOf(bank, customer);
    if (!held.some((one) => one.cardId === card.cardId && one.deviceId === deviceId))
      held.push({ cardId: card.cardId, deviceId, deviceName, deviceType, tokenStatus: 'ACTIVE' });
    return {};
  },
});
