import { act, renderHook } from '@testing-library/react-native';
import { KINDS, useCatalogueBill } from './useCatalogueBill';

const VINAPHONE = { serviceId: 131, serviceName: 'Vinaphone' };
const MOBIFONE = { serviceId: 130, serviceName: 'Mobifone' };
const VIETTEL = { serviceId: 100028, serviceName: 'Viettel' };
const CARRIERS = [VINAPHONE, MOBIFONE, VIETTEL];

jest.mock('#/flows/keptForms', () => ({
  useEntered: (_: string, initial: unknown) => jest.requireActual('react').useState(initial),
}));
jest.mock('../payment/useSuppliers', () => ({ useSuppliers: () => ({}) }));
/** Whoever is asked about is owed 46,000. */
jest.mock('#/core/load', () => ({
  ...jest.requireActual('#/core/load'),
  useLookup: (question: unknown) => ({ data: question && [{ bill_no: '1', amount: 46_000 }], loading: false }),
}));

const formOf = async (route: string, start = {}) => {
  const { result } = await renderHook(() => useCatalogueBill(KINDS[route]!, { serviceList: CARRIERS, ...start }));
  return {
    now: () => result.current,
    does: (change: (form: typeof result.current) => void) => act(async () => change(result.current)),
  };
};

test('a phone bill that is paid again goes to the carrier of the number that stands there', async () => {
  const again = { contractNo: '0912345699', selectedService: VINAPHONE };
  const { now, does } = await formOf('MobilePaymentInputScreen', again);
  expect(now().payee.supplier).toBe(VINAPHONE);
  await does(({ payee }) => payee.setContractNo('0901234567'));
  expect(now().payee.supplier).toBe(MOBIFONE);
  await does(({ payee }) => payee.pickSupplier(VIETTEL));
  await does(({ payee }) => payee.setContractNo('0912345699'));
  expect(now().payee.supplier).toBe(VINAPHONE);
});

test.each(['FixedMobilePayment', 'TicketForm', 'MobilePaymentInputScreen'])(
  'what is owed never takes the place of an amount that was typed: %s',
  async (route) => {
    const { now, does } = await formOf(route);
    await does(({ payee, owed }) => {
      payee.setContractNo('0901234567');
      owed.type('30,000');
    });
    await does(({ payee }) => payee.enter());
    await does(({ payee }) => payee.pickSupplier(MOBIFONE));
    expect(now().owed).toMatchObject({ amount: 30_000, shown: '30,000' });
    await does(({ owed }) => owed.type(''));
    expect(now().owed).toMatchObject({ amount: 0, shown: '' });
    await does(({ payee }) => payee.pickSupplier(VINAPHONE));
    expect(now().owed.amount).toBe(46_000);
  },
);

test('a carrier that keeps the amount to itself is paid that amount, whatever was typed for another one', async () => {
  const { now, does } = await formOf('MobilePaymentInputScreen', { contractNo: '0901234567' });
  await does(({ owed }) => owed.type('30,000'));
  await does(({ payee }) => payee.setContractNo('0981234567'));
  expect(now().owed).toMatchObject({ amount: 46_000, isTyped: false, note: 'product.hide_amount' });
});
