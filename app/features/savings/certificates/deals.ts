import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getMessageByCode, showErrorMessagesByRes, useAnswers } from './answers';
import { AmountType, SortType, type SortValue, Tab3PType, type TransactionKind, TransactionType } from './codes';
import { certificatesOfDepositOperations as operations } from './operations';
import type { Deal } from './records';

export const MOST_CHOSEN = 100;

const LISTS = {
  [TransactionType.sell]: operations.getTransSell,
  [TransactionType.buyBack]: operations.getTransBuy,
  [TransactionType.buyBackEarly]: operations.getTransBuyEarly,
};
export const ORDERS = {
  [TransactionType.sell]: Tab3PType.BATCH_SELL,
  [TransactionType.buyBack]: Tab3PType.BATCH_BUYBACK,
  [TransactionType.buyBackEarly]: Tab3PType.BATCH_BUY_BEFORE_MATURITY,
};

const { buy, buyChange3P, buyChangeDate, extend, fullPayment } = AmountType;
const BOUGHT: readonly (string | undefined)[] = [buy, buyChange3P, buyChangeDate];

/** A deal about a certificate of the customer's own. */
export const isOwn = (type: TransactionKind, deal?: Deal) => type === 'sell' && deal?.customerType === 'KH';
/** Deals that end or go on tell the new day and the rate of the whole time. */
export const isEnding = ({ idType }: Deal) => idType === extend || idType === fullPayment;

/** What a deal moves, by the list that it stands in. */
export function amountOf(type: TransactionKind, { idType, ...deal }: Deal) {
  if (type === 'sell') return deal.investmentValue;
  if (type === 'buyBackEarly') return deal.realValueTT;
  if (BOUGHT.includes(idType)) return deal.realValue;
  return idType === extend ? deal.realValueEx : 0;
}

/** Whole dong only: a fraction of each amount is dropped. */
export const sumOf = (type: TransactionKind, deals: readonly Deal[]) =>
  deals.reduce((sum, deal) => sum + Math.trunc(Number(amountOf(type, deal))), 0);

/** The deals of one list, page by page, and those that the customer has chosen. */
export function useDeals(type: TransactionKind) {
  const [deals, setDeals] = useState<readonly Deal[]>([]);
  const [total, setTotal] = useState(0);
  const [page, setPage] = useState(0);
  const [asked, setAsked] = useState(1);
  const [sort, setSort] = useState<SortValue>(SortType.farToNear);
  const [chosen, setChosen] = useState<ReadonlySet<string>>(new Set());
  const [problem, setProblem] = useState('');
  const [answerTo, loading] = useAnswers();
  const turn = useRef(0);

  /** Nothing stays chosen when the list begins anew: the bank may have changed it. */
  const load = async (next = 1, by = sort) => {
    if (next === 1) setChosen(new Set());
    setAsked(next);
    setProblem('');
    turn.current += 1;
    const own = turn.current;
    const answer = await answerTo(LISTS[type](by, next), undefined, (failure) => {
      if (own !== turn.current) return;
      setProblem(getMessageByCode(failure));
      if (deals.length) showErrorMessagesByRes(failure);
    });
    // The list has begun anew meanwhile.
    if (!answer || own !== turn.current) return;
    const { content, totalElements = 0 } = answer;
    const found = content ?? [];
    // A deal that has come meanwhile moves others on to the next page, where they stand once more.
    const isNew = ({ id }: Deal) => next === 1 || !deals.some((deal) => deal.id === id);
    const all = [...(next === 1 ? [] : deals), ...found.filter(isNew)];
    setDeals(all);
    // An empty page is the last one, whatever the bank has counted.
    setTotal(found.length ? Math.max(totalElements, all.length) : all.length);
    setPage(next);
  };
  const opened = useEffectEvent(() => void load());
  useEffect(opened, []);

  const choose = ({ id }: Deal) => {
    const next = new Set(chosen);
    if (!next.delete(id)) next.add(id);
    if (next.size > MOST_CHOSEN) return false;
    setChosen(next);
    return true;
  };
  const isAll = chosen.size > 0 && chosen.size === Math.min(deals.length, MOST_CHOSEN);
  return {
    deals,
    total,
    sort,
    loading,
    /** The list begins anew. */
    renewing: loading && asked === 1,
    problem,
    reload: () => load(),
    more: () => {
      if (!loading && deals.length < total) void load(page + 1);
    },
    sortBy(by: SortValue) {
      setSort(by);
      void load(1, by);
    },
    isChosen: ({ id }: Deal) => chosen.has(id),
    chosen: deals.filter(({ id }) => chosen.has(id)),
    /** False when no more can be chosen. */
    choose,
    isAll,
    chooseAll: () => setChosen(new Set(isAll ? [] : deals.slice(0, MOST_CHOSEN).map(({ id }) => id))),
  };
}
