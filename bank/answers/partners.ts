/*
 * Sells a fixed list of partner offers and takes the payment from the customer's account. The app
 * first gets a page address with a random visitor word in it, which stands for the customer from
 * then on. The page posts the chosen offer, an unpaid order is stored, and a signed link leads
 * back into the app. There the payment is prepared, verified and completed, and the order is
 * marked as paid. Orders and visitors are kept per bank, and the customer's `cif` ties the steps
 * together.
 */
import { randomInt, randomUUID } from 'node:crypto';
import type { Bank } from '../bank';
import {
  answers,
  books,
  type Call,
  Content,
  notYours,
  openServices,
  refuse,
  type SignedInCall,
  type Words,
} from '../call';
import { written } from '../clock';
import { available, type Booking, NO_MONEY, shown } from '../ledger';
import type { Customer } from '../people';
import { stepsFor } from '../verification';
import { benefitOf } from '../vouchers';
import { signatureOf } from './messenger';

/**
 * `service` is a Vietnamese and English pair, `units` is the full price in whole dong, and
 * `widget` is the group that the page's path selects by.
 */
type Offer = { id: string; widget: string; service: Words; supplier: string; units: number };

/** What the partners sell, in dong. */
const OFFERS: Offer[] = [
  {
    id: 'HAN-DAD',
    widget: 'airline',
    service: ['Hà Nội - Đà Nẵng', 'Hanoi - Da Nang'],
    supplier: 'Hai Au Air',
    units: 1_290_000,
  },
  {
    id: 'SGN-PQC',
    widget: 'airline',
    service: ['TP.HCM - Phú Quốc', 'Saigon - Phu Quoc'],
    supplier: 'Hai Au Air',
    units: 980_000,
  },
  {
    id: 'LOTTO',
    widget: 'vietlott',
    service: ['Vé số 6/45', 'Lottery ticket 6/45'],
    supplier: 'So May Man',
    units: 10_000,
  },
  {
    id: 'GAME100',
    widget: 'game',
    service: ['Thẻ game 100K', 'Game card 100K'],
    supplier: 'Binh Minh Games',
    units: 100_000,
  },
];

/**
 * `paid` is absent until the money has been booked. Its presence blocks a second payment and moves
 * the order into the page's list of paid orders.
 */
type Order = { cif: string; offer: Offer; paid?: Booking };

/** Which vouchers are good for it. */
const serviceCodeOf = ({ widget }: Offer) => widget.toUpperCase();

const orders = books(() => new Map<string, Order>());
/** Customers whom the bank has sent to the partners, by the word that it gave them on their way. */
const visitors = books(() => new Map<string, Customer>());

/**
 * An unknown bill and another customer's bill get the same refusal. This runs when a payment is
 * prepared and again when it is carried out, so of two payments prepared for one bill the second
 * ends in MP-001.
 */
function orderOf(bank: Bank, { cif }: Customer, billId: string): Order {
  const order = orders(bank).get(billId);
  if (order?.cif !== cif) throw notYours();
  if (order.paid) throw refuse(400, ['Đơn hàng này đã được thanh toán', 'This order has been paid'], 'MP-001');
  return order;
}

function prepare(call: SignedInCall) {
  const { bank, customer, text, say } = call;
  const billId = text('billId');
  const { offer } = orderOf(bank, customer, billId);
  // Compared as text with the full price, before any voucher: for the game card "100000" passes,
  // while "100,000" or the discounted price is refused.
  if (text('amount') !== String(offer.units)) throw notYours();
  // A function, because the voucher is looked at twice: here for the price and once more at the
  // moment of paying.
  const benefit = () => benefitOf(bank, customer, text('voucherCode'), serviceCodeOf(offer), offer.units);
  const { off } = benefit();
  const units = offer.units - off;
  const from = bank.payingAccountOf(customer, text('rolloutAccountNo'));
  // The balance has to cover what is left after the voucher. With 20,000 off the 100,000 game
  // card, 80,000 is enough.
  if (from.currency !== 'VND' || available(from) < units) throw refuse(400, NO_MONEY, 'LG-003');

  const remark = text('content').slice(0, 150);
  const { supplier: name } = offer;
  const pay = () => {
    const order = orderOf(bank, customer, billId);
    // Worked out again: the voucher may have been used in the meantime.
    const { spend } = benefit();
    // The legs cancel out: with 20,000 off 100,000 they are -80,000, -20,000 and +100,000. The
    // partner gets the full price, and the bank's voucher account carries the discount.
    const booking = bank.ledger.book(
      [
        [from.no, -units],
        [bank.ledger.own('vouchers'), -off],
        [bank.ledger.own('partners'), offer.units],
      ],
      {
        remark: remark || [`Thanh toan don hang ${billId}`, `Order ${billId}`],
        from: { no: from.no, name: customer.fullName },
        to: { no: billId, name },
      },
    );
    // Set only after the booking has gone through. If booking throws, the order stays unpaid and
    // the voucher is not spent.
    order.paid = booking;
    spend(from);
    return { paymentAmount: units, billId, ...facts(offer, say), transDate: written(booking.at, 'HH:mm DD/MM/YYYY') };
  };
  // The steps are chosen by the amount the customer really pays, after the discount.
  const steps = stepsFor(customer, units);
  const verification = bank.verifications.prepare(customer, 'partner order', steps, pay);
  return {
    ...bank.verifications.prepared(verification),
    isFaceNotRegistered: steps.includes('FACE_AUTHEN') && !customer.faceRegistered,
    invalidAuthMethod: false,
    preview: { ...facts(offer, say), billId, amount: shown(units, 'VND'), remark },
  };
}

const facts = ({ service, supplier }: Offer, say: Call['say']) => ({
  categoryName: say(service),
  serviceName: supplier,
});

export const partnersAnswers = answers({
  marketPlacePartnerInfo: ({ bank, customer, address, text, english }) => {
    const visitor = randomUUID();
    // The page is opened without a signed-in call, so this word is what leads back to the
    // customer. It is not used up by the first visit, because the page posts its order with the
    // same word.
    visitors(bank).set(visitor, customer);
    return `${address}/edge/partners/${text('widgetId') || 'all'}?visitor=${visitor}&lang=${english ? 'en' : 'vi'}`;
  },
  marketPlacePrepare: prepare,
  // Uses the same purpose text under which `prepare` registered the payment, and looks the
  // verification up for this customer.
  marketPlaceComplete: ({ bank, customer, text }) =>
    bank.verifications.settle(
      'partner order',
      bank.verifications.find(text('tokenTransaction'), customer),
      '',
      'COMPLETE',
    ),
});

function visitorOf({ bank, text }: Call): Customer {
  const customer = visitors(bank).get(text('visitor'));
  if (!customer) throw notYours();
  return customer;
}

/**
 * 1290000 becomes "1,290,000&nbsp;VND"; the hard space keeps the amount and its currency on one
 * line.
 */
const inDong = (units: number) => `${units.toLocaleString('en')}&nbsp;VND`;

/** The partners' page, which in life stands with the partners. It speaks to the app as theirs do. */
function page(call: Call) {
  const { bank, path, say } = call;
  const { cif, fullName } = visitorOf(call);
  // `all` is what the address holds when the app named no widget. A widget that no offer has gives
  // an empty list, not an error.
  const offers = OFFERS.filter(({ widget }) => path.widget === 'all' || path.widget === widget);
  const bought = [...orders(bank)].filter(([, order]) => order.cif === cif && order.paid);
  const row = (title: string, text: string, end: string) => `<li><div><b>${title}</b><br>${text}</div>${end}</li>`;
  // The script posts to its own address, so the visitor word in the query goes along and the order
  // finds its customer. A click on something without a value is ignored. The link goes to the app
  // through the web view's bridge, or to the parent window where there is none.
  return `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Partners</title>
<style>body{font:14px/1.5 system-ui;margin:0;padding:16px;background:#f2f2f2}ul{list-style:none;padding:0}
li{display:flex;align-items:center;justify-content:space-between;gap:12px;padding:14px;margin:8px 0;border-radius:12px;
background:#fff}button{font:inherit;padding:10px 16px;border:0;border-radius:2em;background:#058baa;color:#fff;white-space:nowrap}</style>
<h3>${say(['Xin chào', 'Hello'])} ${fullName}</h3>
<ul>${offers.map((one) => row(say(one.service), `${one.supplier}<br>${inDong(one.units)}`, `<button value="${one.id}">${say(['Đặt mua', 'Order'])}</button>`)).join('')}</ul>
<h4>${say(['Đơn hàng đã thanh toán', 'Paid orders'])}</h4>
<ul>${bought.map(([billId, { offer }]) => row(say(offer.service), billId, inDong(offer.units))).join('') || say(['Chưa có đơn hàng nào', 'None yet'])}</ul>
<script>
const tell = (text) => window.ReactNativeWebView ? ReactNativeWebView.postMessage(text) : parent.postMessage(text, '*');
addEventListener('click', async ({ target }) => {
  if (!target.value) return;
  const order = await fetch(location.href, { method: 'POST', body: new URLSearchParams({ offer: target.value }) });
  const { data } = await order.json();
  tell(JSON.stringify({ type: 'DEEPLINK', data }));
});
</script>`;
}

/** The link that asks the app for an order's payment. The partner signs it, so that nobody can change it on its way. */
function linkTo(billId: string, offer: Offer, say: Call['say']) {
  const { widget, service, supplier, units } = offer;
  // The amount is the full price, because `prepare` compares it with the offer before it takes a
  // voucher off.
  const order = {
    billId,
    amount: units,
    categoryCode: widget,
    categoryName: say(service),
    serviceCode: serviceCodeOf(offer),
    serviceName: supplier,
    content: `Thanh toan don hang ${billId}`,
  };
  // The signature is made over the encoded text, exactly as it stands in the link. Encoding it
  // only after signing would give a link that its signature does not fit.
  const query = { source: 'MarketPlace', qrContent: encodeURIComponent(JSON.stringify(order)) };
  return `qzbwexla://applink?source=${query.source}&qrContent=${query.qrContent}&signature=${signatureOf(query)}`;
}

export const partnersOpenServices = openServices({
  'GET partners/{widget}': (call) => new Content('text/html; charset=utf-8', page(call)),
  'POST partners/{widget}': (call) => {
    const { bank, text, say } = call;
    const { cif } = visitorOf(call);
    // The page sends only an id, so the price comes from the bank's own list.
    const offer = OFFERS.find(({ id }) => id === text('offer'));
    if (!offer) throw notYours();
    // The upper bound is exclusive, so the number has eight digits, from 10,000,000 to 99,999,998.
    const billId = `DH${randomInt(10_000_000, 99_999_999)}`;
    orders(bank).set(billId, { cif, offer });
    return { deeplink: linkTo(billId, offer, say) };
  },
});
