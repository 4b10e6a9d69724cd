/*
 * Runs `quoteOf` over a table of bank answers and compares the fee of the resulting quote.
 */
import type { FeeType } from '../codes';
import { quoteOf } from './money';

// An expected `undefined` means that there is no quote at all, because a quote has a stated fee.
// An expected 0 is a real quote, as for the free order.
test.each<[string, FeeType, string, object | null, number | undefined]>([
  ['fee and rate', 'OUR', 'VND', { exchangeRate: 17_000, fee: { sumDisplay: 5 } }, 5],
  ['a free order', 'SHA', 'VND', { exchangeRate: 17_000, fee: { sumDisplay: 0 } }, 0],
  ['no fee', 'OUR', 'VND', { exchangeRate: 17_000, fee: {} }, undefined],
  ['no fee, which the beneficiary pays', 'BEN', 'VND', { exchangeRate: 17_000 }, 0],
  ['no rate', 'BEN', 'VND', { fee: { sumDisplay: 5 } }, undefined],
  ['no rate for money of its own currency', 'OUR', 'AUD', { fee: { sumDisplay: 5 } }, 5],
  ['nothing', 'OUR', 'AUD', null, undefined],
])('of an answer with %s can be agreed to', (_, feeType, currencyCode, answer, fee) =>
  expect(quoteOf(answer, { feeType, from: { acctNo: '1', currencyCode } })?.fee.sumDisplay).toBe(fee),
);
