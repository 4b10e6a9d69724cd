import { popToPop, push, type RouteName } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { CardItem } from './records';

/** The card line that ATMs pay out from without the card itself. */
const LINE = 'CARD_DUVA_VCCS';
const STATUS = { usable: '14', closed: '109', asleep: ['64', '176'] } as const;

type Cards = readonly CardItem[] | null | undefined;

const cashCardsOf = (cards: Cards) =>
  (cards ?? []).filter(
    ({ type, creditProductCode, statusCode }) =>
      type === 'virtual' && creditProductCode === LINE && statusCode !== STATUS.closed,
  );

/** The card that a withdrawal without a card goes through; of several the newest. */
export const usableCashCard = (cards: Cards) =>
  cashCardsOf(cards).findLast(({ statusCode }) => statusCode === STATUS.usable);

/** A card as its own screens take it. */
const creditItemOf = (card: CardItem) => ({
  ...card,
  title: card.cardName,
  content: card.cardNo,
  amount: card.availableBalance,
  creditProductCode: card.creditProductCode ?? '',
});

const overFirstScreen = (name: RouteName, params: object) => {
  popToPop();
  push(...([name, params] as unknown as Parameters<typeof push>));
};

/**
 * Lets a customer with a usable card go on to the withdrawal, and the others to what they lack. `closed` hears of those
 * who go nowhere.
 */
export function checkCardStatus(cards: Cards, qrCode: string, closed: () => void) {
  const offer = (message: string, actionTex1: string, action1: () => void) =>
    Utils.showActionAlert({
      message,
      actionTex1,
      action1,
      actionTex2: t('qrcode.close'),
      action2: closed,
      disableTouchOutSide: true,
    });
  const mine = cashCardsOf(cards);
  if (!mine.length)
    return offer(t('qrcode.create_card_message'), t('qrcode.create_card'), () => push('CreateCardScreen', { qrCode }));
  if (usableCashCard(mine)) return overFirstScreen('CashByQr', { qrCode });
  const asleep = mine.find(({ statusCode }) => (STATUS.asleep as readonly string[]).includes(statusCode));
  if (asleep)
    return offer(t('qrcode.active_card_message', { card: asleep.cardNo }), t('qrcode.active_card'), () =>
      offer(t('qrcode.active_continue'), t('qrcode.continue'), () =>
        overFirstScreen('CreditAcountScreen', { creditItem: creditItemOf(asleep) }),
      ),
    );
  Utils.showActionAlert({
    message: t('qrcode.card_unavailable'),
    actionTex1: t('qrcode.close'),
    action1: closed,
    showAction2: false,
    disableTouchOutSide: true,
  });
}
