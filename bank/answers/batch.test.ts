import { Bank } from '../bank';
import { remarkFor } from '../ledger';
import { carryOut, checkOrders, type Order } from './transfers';

test('a transfer without words is booked with some of the bank; a list with a receiver who is gone pays nobody', () => {
  const bank = new Bank();
  const customer = bank.customerNamed('thuha')!;
  const from = bank.ledger.ownedBy(customer.cif)[0]!;
  const gone = bank.ledger.ownedBy(bank.customerNamed('minhquan')!.cif)[0]!;
  const order = { from, units: 1_000, remark: '', isOwn: false };
  const orders: Order[] = [
    { ...order, kind: 'A', to: { no: '190310027', name: 'HOANG VAN MAI', bank: 'NH Hai Au' } },
    { ...order, kind: 'N', to: { no: gone.no, name: 'Trần Minh Quân' } },
  ];
  const check = () => checkOrders(bank, customer, from, orders);
  expect(check).not.toThrow();
  // Whoever writes nothing still reads something in the history.
  expect(remarkFor({ english: false }, carryOut(bank, customer, orders[1]!))).toBe('Nguyen Thu Ha chuyen tien');
  gone.status = 'CLOS';
  expect(check).toThrow();
});
