import type { Failure } from '#/core/api/types';
import { Config } from '#/core/config';
import type { PaymentOrder } from '#/features/bills/records';
import { recorded } from '#/platform/recorder';
import type { TopUpFacts } from './order/records';
import { proofTracking, topUpTracking } from './tracking';

jest.mock('#/core/store', () => ({ getState: () => ({ application: { publicKey: 'key' }, user: { cif: '1' } }) }));
jest.mock('#/core/crypto', () => ({
  ...jest.requireActual('#/core/crypto'),
  RSA: { encrypt: async () => 'sealed' },
}));

const failure = { status: '400', message: 'Số dư không đủ' } as Failure;
const proved = (securityType: string, serviceTypeCode: TopUpFacts['serviceTypeCode'] = 'mobile') =>
  proofTracking({ title: 'Nạp tiền', serviceTypeCode } as TopUpFacts, securityType, 'refused', failure);
const ended = (isOpen: boolean, refusal?: Failure) =>
  topUpTracking.ended('Nạp tiền', 'Viettel', { request: {}, prepared: {} } as PaymentOrder, isOpen, refusal);

test.each<[string[], string, () => void]>([
  [['Naptien_SMS_fail'], 'refused after a code by SMS', () => proved('SM')],
  [['Naptien_SoftToken_fail'], 'refused after the soft token', () => proved('SO')],
  [['Naptien_biometric_fail'], 'refused after a finger', () => proved('FP')],
  [[], 'of a toll, which is counted apart', () => proved('SM', 'vetc')],
  [['Naptien_success'], 'done', () => ended(false)],
  [['Naptien_pending'], 'still under way', () => ended(true)],
  [['Naptien_fail'], 'refused', () => ended(false, failure)],
])('the business hears %j of a top-up that is %s', async (names, _, report) => {
  const live = 'https://bank.example/';
  process.env.EXPO_PUBLIC_LIVE_BANK_URL = live;
  Object.assign(Config, { API_URL: `${live}ZIVAVODiraza/` });
  const before = recorded().length;
  report();
  await new Promise((resolve) => setTimeout(resolve, 50));
  const told = recorded()
    .slice(before)
    .map(({ args }) => String(args[0]).split('mB_topup_event_')[1]);
  expect(told.filter(Boolean)).toEqual(names);
});
