/*
 * Works out where a certificate stands and what to tell the customer about it. dealStatus boils
 * the codes spread over a deal down to one state, or undefined, and changeKindOf, checkTitle and
 * stepsOf start from that state. stepsOf also needs the deal it came from, for its dates and
 * amounts. resaleDay stands apart and compares dates only. Nothing is stored or fetched here.
 */
import { type TextKey, t } from '#/core/translator';
import {
  BondStatus,
  type ChangeKind,
  type DealState,
  DealStatus,
  IDSellType,
  ProductEarlySell,
  StatusOwn,
  StepStatus,
} from './codes';
import type { CDDealDetail } from './records';
import { day, gain, money, perYear } from './words';

export const isTradable = ({ productCode }: Pick<CDDealDetail, 'productCode'>) => productCode === ProductEarlySell;

/**
 * The order is the precedence, as the first match is taken. Changes that wait for an answer come
 * before confirmed ones: with 'P3D' on the date and 'PCP' on the buyer, the second entry wins over
 * the third.
 */
const CHANGES: readonly (readonly [DealState, 'changePayDate' | 'change3P', string])[] = [
  [DealStatus.changeDateNeedConfirm, 'changePayDate', 'PCD'],
  [DealStatus.change3PNeedConfirm, 'change3P', 'PCP'],
  [DealStatus.changeDateConfirmed, 'changePayDate', 'P3D'],
  [DealStatus.change3PConfirmed, 'change3P', 'P3P'],
];

/** Where a certificate stands in what is being done with it. */
export function dealStatus(deal: CDDealDetail): DealState | undefined {
  const { status, prePayDetail, changeProdDetail, payment } = deal;
  // A tradable certificate is settled inside this block, so changes, extensions and payments have
  // no say in its state.
  if (isTradable(deal)) {
    if (!prePayDetail) return DealStatus.paymentBasic;
    return prePayDetail.status === 'PT' ? DealStatus.canEarlySell : undefined;
  }
  // A change counts only while the certificate is owned; otherwise its codes are passed over and
  // the resale is looked at next.
  const change = CHANGES.find(([, field, code]) => status === StatusOwn.OWN && deal[field]?.statusTran === code);
  if (change) return change[0];
  if (prePayDetail?.status === 'PT') return DealStatus.buyFollowComplete;
  if (prePayDetail?.status === 'DT') return DealStatus.waitingPayment;
  // A resale with some other status ends here, so an extension or payment beside it is not
  // mistaken for the current matter.
  if (prePayDetail) return undefined;
  // An extension shuts out the payment in the same way: 'PG' beside a payment of 'S' gives
  // confirmSell, not confirmLeg1.
  if (changeProdDetail) return changeProdDetail.status === 'PG' ? DealStatus.confirmSell : undefined;
  // Has to come before the payment: a certificate not yet owned is waiting even when its payment
  // already says 'S'.
  if (status === StatusOwn.NOT_OWN) return DealStatus.notConfirmYet;
  if (payment?.statusTran === 'S') return DealStatus.confirmLeg1;
  return payment?.statusTran === 'A' ? DealStatus.confirmed : undefined;
}

/** The kind of the change that is proposed, while there is one. */
export const changeKindOf = (status?: DealState): ChangeKind | undefined => {
  // Waiting and confirmed stages give the same kind, so the tag and the lines stay as they are
  // after the answer.
  if (status === 'changeDateNeedConfirm' || status === 'changeDateConfirmed') return IDSellType.CHANGE_DATE;
  return status === 'change3PNeedConfirm' || status === 'change3PConfirmed' ? IDSellType.CHANGE_3P : undefined;
};

/**
 * The three resale states share one heading. States without an entry, such as confirmed, get none.
 */
const HEADINGS: Partial<Record<DealState, TextKey>> = {
  notConfirmYet: 'certificatesOfDeposit.deal.buyWaiting',
  confirmSell: 'certificatesOfDeposit.deal.extendTitle',
  buyFollowComplete: 'certificatesOfDeposit.deal.sellWaiting',
  waitingPayment: 'certificatesOfDeposit.deal.sellWaiting',
  canEarlySell: 'certificatesOfDeposit.deal.sellWaiting',
};
/** What the progress is about; nothing for one that the customer has to open. */
export const checkTitle = (status?: DealState) => status && HEADINGS[status];

/**
 * A reason without an entry gives undefined, which means there is no note to show.
 */
const NOTES: Record<string, TextKey | undefined> = {
  [BondStatus.FAIL_PAYMENT]: 'certificatesOfDeposit.deal.basicDealDescription',
  [BondStatus.FAIL_EG]: 'certificatesOfDeposit.deal.basicDealNoComplete',
};
/** Why a tradable certificate was not paid out as agreed. */
export const checkRenderBondNote = ({ bondReason = '' }: CDDealDetail) => NOTES[bondReason];

/**
 * Infers Key first so that the inner condition runs over the keys one by one; it then keeps what
 * follows the prefix. A misspelt step name is thus caught by the compiler.
 */
type Word = TextKey extends infer Key ? (Key extends `certificatesOfDeposit.deal.${infer Name}` ? Name : never) : never;
const word = (name: Word) => t(`certificatesOfDeposit.deal.${name}` as TextKey);

export type Step = {
  title: string;
  status: keyof typeof StepStatus;
  /**
   * Where strong is set too, this ends in a colon and a space so that the two read as one line.
   */
  content?: string;
  /** What matters in the content. */
  strong?: string;
  /**
   * Finished lines of label, colon and value.
   */
  moreInfo?: readonly string[];
  /** The customer is asked to confirm here. */
  showBtnConfirm?: boolean;
};
type Details = Omit<Step, 'title' | 'status'>;

/** Steps in their order; the customer stands at the one with this number. */
const inOrder = (current: number, ...steps: readonly (readonly [title: Word, details?: Details])[]): Step[] =>
  steps.map(([title, details], index) => {
    // Counting starts at 0: with current 1 and three steps, the first is passed, the second is in
    // process and the third waits.
    const status = index < current ? StepStatus.passed : index > current ? StepStatus.waiting : StepStatus.processing;
    // Details cannot carry a title or status, so spreading them last overwrites neither.
    return { title: word(title), status, ...details };
  });
const lines = (...facts: (readonly [label: Word, value: string])[]): Details => ({
  moreInfo: facts.map(([label, value]) => `${word(label)}: ${value}`),
});

/** The way of a certificate through what is being done with it. */
export function stepsOf(status: DealState | undefined, deal: CDDealDetail): Step[] {
  const { payment, prePayDetail: resale, changeProdDetail: extension, changePayDate, change3P } = deal;
  // This and the following helpers are functions, so only the texts for the state at hand are
  // built. The optional chaining lets a part be absent.
  const sale = () => lines(['buySide', deal.fullNameBuy ?? ''], ['dateBuy', day(payment?.payDate)]);
  const due = () => ({ content: `${word('money')}: `, strong: money(payment?.valueTT) });
  // Shows the expected gain, worked out from the resale amount and val, whereas paid shows the
  // resale amount itself.
  const asked = () =>
    lines(
      ['dateRegisterSell', day(resale?.requestDate)],
      ['yieldExpect', perYear(resale?.preInterestRate)],
      ['moneyExpect', money(gain(resale?.prePayAmount, resale?.val))],
    );
  // Only the label differs between the callers: a tradable certificate speaks of moneyRefund, the
  // others of money.
  const paid = (label: 'money' | 'moneyRefund') =>
    lines([label, money(resale?.prePayAmount)], ['dateTakeMoney', day(resale?.preExpectDate)]);
  const newDate = () =>
    lines(
      ['dateTake', day(changePayDate?.newPayDate)],
      ['yieldExpect', perYear(deal.interestRate)],
      ['moneyExpect', money(gain(changePayDate?.newPaymentValue, deal.investmentValue))],
    );
  const newBuyer = () => lines(['newBuyer', change3P?.newFullNameBuy ?? '']);
  // Takes either change, as only the due date is read. This is the one place that asks for a
  // confirm button, so just the two states that need the customer's answer show it.
  const decide = (change?: { dueDate?: string } | null): Details => ({
    content: `${word('confirmDate')}: `,
    strong: day(change?.dueDate),
    showBtnConfirm: true,
  });

  switch (status) {
    case 'notConfirmYet':
      return inOrder(1, ['registerBuy'], ['waitSellerAccept', { content: word('waitSellerDescription') }]);
    case 'confirmLeg1':
      return inOrder(1, ['registerSell', sale()], ['waitBuyAccept'], ['waitTakeMoney', due()]);
    // The same way as confirmLeg1, one step on: the middle title turns from waiting into accepted
    // and the current step moves from 1 to 2.
    case 'confirmed':
      return inOrder(2, ['registerSell', sale()], ['buyerAccept'], ['waitTakeMoney', due()]);
    case 'confirmSell':
      return inOrder(
        1,
        [
          'requestExtend',
          lines(
            ['dateTake', day(extension?.maturityDateGH)],
            ['newYield', perYear(extension?.interestRateGH)],
            ['newYieldExpect', money(gain(extension?.realValueGH, extension?.val))],
          ),
        ],
        ['waitBuyAccept', { content: word('newYieldDescription') }],
      );
    case 'buyFollowComplete':
      return inOrder(1, ['requestSellEarly', asked()], ['waitBuyAccept'], ['waitTakeMoney', paid('money')]);
    // Follows buyFollowComplete in the same manner, with the buyer's acceptance now behind.
    case 'waitingPayment':
      return inOrder(2, ['requestSellEarly', asked()], ['buyerAccept'], ['waitTakeMoney', paid('money')]);
    case 'canEarlySell':
      return inOrder(1, ['requestSellEarly', asked()], ['waitBuyAccept'], ['waitTakeMoney', paid('moneyRefund')]);
    case 'changeDateNeedConfirm':
      return inOrder(1, ['tranOccur', newDate()], ['yourConfirm', decide(changePayDate)], ['buyConfirm']);
    // Once confirmed, the second step loses its details and with them the button, and the third
    // becomes the current one.
    case 'changeDateConfirmed':
      return inOrder(2, ['tranOccur', newDate()], ['yourConfirm'], ['buyConfirm']);
    case 'change3PNeedConfirm':
      return inOrder(1, ['tranOccur', newBuyer()], ['yourConfirm', decide(change3P)], ['buyConfirm']);
    case 'change3PConfirmed':
      return inOrder(2, ['tranOccur', newBuyer()], ['yourConfirm'], ['buyConfirm']);
    default:
      // Reached without a state and for states that have no steps, paymentBasic among them.
      return [];
  }
}

/** From when, or until when, the customer may sell a certificate back early; nothing once that is over. */
export function resaleDay({ timeServer, enablePrepayFdate, enablePrepayTdate }: CDDealDetail) {
  // Turns '10/01/2026' into '2026-01-10', a form in which comparing text also compares dates. The
  // time of day falls away, so the last day counts to its end. Today comes from timeServer, not
  // from the device's clock.
  const [today, first, last] = [timeServer, enablePrepayFdate, enablePrepayTdate].map((date) =>
    day(date).split('/').reverse().join('-'),
  );
  // Nothing is told when one of the dates comes out empty, when the period ends before it starts,
  // or when it is over.
  if (!today || !first || !last || first > last || today > last) return undefined;
  // With a period from 10/01/2026 to 20/12/2026, the day before is told the start, and from 10/01
  // on the last day is told.
  return today < first
    ? (['certificatesOfDeposit.startDateCanSell', day(enablePrepayFdate)] as const)
    : (['certificatesOfDeposit.lastDateCanSell', day(enablePrepayTdate)] as const);
}
