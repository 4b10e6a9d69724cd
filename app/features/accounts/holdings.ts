import type {
  CardHistoryTransaction,
  CardItem,
  HistoryTransaction,
  PaymentAccount,
  SavingAccount,
} from './state/records';

type Held = { currencyCode: string };

/** Dong alone are added up; foreign money stands in its own row. One that is not known leaves no sum but `NaN`. */
export const inVnd = <Item extends Held>(list: readonly Item[], field: keyof Item) =>
  list.reduce((sum, item) => (item.currencyCode === 'VND' ? sum + Number(item[field]) : sum), 0);

/** Deposits opened online come first, those of a counter after them. */
export const savingRows = (deposits: readonly SavingAccount[]) =>
  [
    ...deposits.filter(({ category }) => category !== 'TQ'),
    ...deposits.filter(({ category }) => category === 'TQ'),
  ].map((deposit) => {
    const { alias, receiptNoInString, currentCashValue, currencyCode, category, acctType, haldenStatus } = deposit;
    const row = { deposit, title: alias, content: receiptNoInString, amount: currentCashValue, currencyCode, category };
    return category === 'TQ' ? row : { ...row, acctType, haldenStatus };
  });

/** A credit card as the card's own screen takes it. */
export const creditItem = (card: CardItem) => ({
  title: card.cardName,
  content: card.cardNo,
  amount: card.availableBalance,
  productionStatus: card.productionStatus,
  status: card.status,
  contractNumber: card.contractNumber,
  cardId: card.cardId,
  cardType: card.cardType,
  currencyCode: card.currencyCode,
  cardCode: card.cardCode,
  availableBalance: card.availableBalance,
  creditLimit: card.creditLimit,
  fi: card.fi,
  bonusPoint: card.bonusPoint,
  isActive: card.isActive,
  isVisaDining: card.isVisaDining,
  toTime: card.toTime,
  creditProductCode: card.creditProductCode ?? '',
  rbsNumber: card.rbsNumber,
  contractName: card.contractName,
  payment: card.payment,
  checkAvailable: card.checkAvailable,
  cardExpiredDate: card.cardExpiredDate,
  cardDateOpen: card.cardDateOpen,
  type: card.type,
  statusCode: card.statusCode,
  image: card.image ?? '',
  issContract: card.issContract,
});

/** A card's transaction as the page of one transaction takes it. */
export const cardTransaction = (row: CardHistoryTransaction, cardNo: string): HistoryTransaction => ({
  ...row,
  amount: row.transAmount,
  remark: row.transDetails,
  dcSign: row.transType === '+' ? 'C' : 'D',
  tranType: row.transType === '+' ? 'Ghi có' : 'Ghi nợ',
  requestSource: 'TTD',
  coreSn: `${row.transDate}-${row.transAmount}`,
  cardNumber: cardNo.replaceAll('-', ''),
});

const ALLOWED = 3;
/** Kinds of account, written in the fourth and fifth digit, that do not count. */
const UNCOUNTED = ['07', '31'];

/** A customer may hold only so many accounts before one with a chosen number. */
export const mayOpenLuckyNumber = (accounts: readonly Pick<PaymentAccount, 'acctNo'>[] = []) =>
  accounts.filter(({ acctNo }) => !UNCOUNTED.includes(acctNo.slice(3, 5))).length < ALLOWED;
