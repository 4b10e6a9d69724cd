/*
 * Checks which helper is told of a refused transfer, and with which schedule, method and error.
 * Both helpers feed one mock that records the kind first, so each row proves the route as well as
 * the contents. `method` is left to its default, so the way it is derived is tested too.
 */
import type { Failure } from '#/core/api/types';
import { reportFailure } from './tracking';

/**
 * Jest lifts `jest.mock` above this line, and the `mock` prefix permits its factory to name the
 * variable, which is read only once a helper is called.
 */
const mockTold = jest.fn();
jest.mock('#/analytics/businessEvents', () => ({
  cashHandlingEventHelper: { customEvent: (facts: object) => mockTold('cash', facts) },
  qrPayEventHelper: { customEvent: (facts: object) => mockTold('QR', facts) },
}));

const failure: Failure = { status: '400', message: 'Over the limit', code: '', data: null, answered: true };
const proved = { securityType: 'SM' };
const trusted = { ...proved, isTrust: true };

test.each([
  ['planned, on its confirmation', 'N', { isNow: false }, 'cash', ['no', '', failure.message]],
  ['for now, trusted by the bank', 'N', { isNow: true, challenge: trusted }, 'cash', ['yes', '', failure.message]],
  ['from a payment code', 'A', { isNow: true, isQRTransfer: true }, 'QR', ['no', '', '']],
  [
    'from a payment code, after a proof',
    'A',
    { isNow: true, isQRTransfer: true, challenge: proved },
    'QR',
    ['no', 'SMS OTP', failure.message],
  ],
  ['planned, after a proof', 'N', { isNow: false, challenge: proved }, 'cash', ['', 'SMS OTP', failure.message]],
] as const)('a refused transfer %s is counted as such', (_, type, facts, kind, [schedule, method, error]) => {
  reportFailure({ type }, facts, failure);
  expect(mockTold).toHaveBeenLastCalledWith(kind, expect.objectContaining({ schedule, method, error, outcome: '400' }));
});
