/*
 * Keeps the daily limit and the on/off switch of each card channel, reads them out in two shapes
 * and changes them. A card gets its starting limits when they are first read, and later calls
 * share that same stored object. Changes are checked in full, then confirmed, and written last.
 */
import { answers, books, refuse, type SignedInCall, type Words } from '../call';
import type { Card } from '../people';
import { cardOf, settleCardChange } from './cards';

const CHANNELS = {
  ECOM: 'EP',
  ATM_VNM: 'ATM_TXT',
  ATM_INT: 'ATM_TXT_INT',
  POS_VNM: 'POS_TXT',
  POS_INT: 'POS_TXT_INT',
  CONTACTLESS_VNM: 'CTL_TXT',
  CONTACTLESS_INT: 'CTL_TXT_INT',
} as const;
type Channel = keyof typeof CHANNELS;
const channels = Object.keys(CHANNELS) as Channel[];
/**
 * The highest amount that can be set, itself allowed. It is also shown as available where the
 * amount is 0.
 */
const MOST_A_DAY = 100_000_000;

type Limits = Record<Channel, { on: boolean; amount: number }>;
const limitBook = books(() => new Map<string, Limits>());

function limitsOf({ bank }: SignedInCall, { cardId, cardType }: Card): Limits {
  // Type D cards start with 20,000,000 on every channel, others only on the ATM and contactless
  // ones and with 0 elsewhere. Channels ending in _INT start switched off.
  const isLimited = (name: Channel) => cardType === 'D' || /^(ATM|CONTACTLESS)/.test(name);
  const book = limitBook(bank);
  if (!book.has(cardId))
    book.set(
      cardId,
      Object.fromEntries(
        channels.map((name) => [name, { on: !name.endsWith('_INT'), amount: isLimited(name) ? 20_000_000 : 0 }]),
      ) as Limits,
    );
  // Hands out the stored object and not a copy; setLimits relies on this when it writes to it.
  return book.get(cardId)!;
}

const LIMITS_REFUSED: Words = ['Thay đổi hạn mức không hợp lệ', 'These limits cannot be set'];

function setLimits(call: SignedInCall) {
  const { body, text } = call;
  const limits = limitsOf(call, cardOf(call, text('cardId') || text('contractNumber')));
  // Takes one code, a list of codes or both; empty ones are dropped.
  const codes = [text('eventCode'), ...((body.eventCodes as string[] | undefined) ?? [])].filter(Boolean);
  const switches = codes.map((code) => {
    // Compares whole codes, because ATM_TXT is also the beginning of ATM_TXT_INT.
    const channel = channels.find((name) => [`ON_${CHANNELS[name]}`, `OFF_${CHANNELS[name]}`].includes(code));
    if (!channel) throw refuse(400, LIMITS_REFUSED, 'CD-002');
    return [channel, code.startsWith('ON_')] as const;
  });
  const wished = (body.cardUsageLimits as { usageCode: Channel; amountSetup: number }[] | undefined) ?? [];
  const isPossible = wished.every(
    ({ usageCode, amountSetup }) => channels.includes(usageCode) && amountSetup >= 0 && amountSetup <= MOST_A_DAY,
  );
  if (!isPossible) throw refuse(400, LIMITS_REFUSED, 'CD-002');
  // Stands after all checks and before the first write, so a refusal here leaves the limits as
  // they were.
  settleCardChange(call);
  for (const [channel, on] of switches) limits[channel].on = on;
  // The comparisons above also let an amount through as text, so it is turned into a number before
  // it is stored.
  for (const { usageCode, amountSetup } of wished) limits[usageCode].amount = Number(amountSetup);
  return {};
}

export const cardLimitsAnswers = answers({
  cardLimitStatus: (call) => {
    const { ATM_VNM, POS_VNM, CONTACTLESS_VNM, ECOM } = limitsOf(call, cardOf(call, call.text('contractNumber')));
    return {
      classifier: 'DA_NHAN_DIEN',
      isTransactionCompleted: true,
      atm: ATM_VNM.on,
      atmLimits: ATM_VNM.amount,
      pos: POS_VNM.on,
      posLimits: POS_VNM.amount,
      contactLess: CONTACTLESS_VNM.on,
      contactLessLimits: CONTACTLESS_VNM.amount,
      ecom: ECOM.on,
      ecomLimits: ECOM.amount,
    };
  },
  initProcessCardEvent: (call) => {
    const limits = limitsOf(call, cardOf(call, call.text('cardId')));
    return {
      classifier: 'DA_NHAN_DIEN',
      isTransactionCompleted: true,
      eventCard: channels.map((transactionType) => {
        // The event code is the one that would flip the present state: an ATM_VNM that is on
        // offers OFF_ATM_TXT.
        const { on, amount } = limits[transactionType];
        return {
          transactionType,
          status: on ? 'ON' : 'OFF',
          amountSetup: amount,
          amountAvailable: amount || MOST_A_DAY,
          maxAmount: MOST_A_DAY,
          eventCode: `${on ? 'OFF' : 'ON'}_${CHANNELS[transactionType]}`,
          usageCode: transactionType,
        };
      }),
    };
  },
  settingLimitInCard: setLimits,
  completeProcessCardEventV2: setLimits,
});
