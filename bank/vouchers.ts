/*
 * Gives every customer the same set of vouchers and money grants, lists them, and turns them into
 * a discount, cash back or a payment. The two tables count days from the bank's start; `wallets`
 * copies them for each customer with real dates, and the exported functions all work on those
 * copies. A payment asks `benefitOf` what a code is worth and calls the returned `spend` once it
 * is made, while `collect` checks and pays in one step. After that only `used` changes, and
 * `statusOf` derives the status from it and the clock.
 */
import type { Bank } from './bank';
import { books, type Call, refuse, type Words } from './call';
import { DAY, endOfDay, startOfDay } from './clock';
import type { Account } from './ledger';
import type { Customer } from './people';

/** The discount leaves the price; cash back is paid in once the whole price has been paid. */
type Method = 'DISCOUNT' | 'CASH_BACK';

type Offer = {
  /** The payments that it is good for: a family of suppliers, a partner's service, transfers within the bank or fast ones. */
  services: string;
  name: Words;
  content: Words;
  discountMethod: Method;
  /** "FIXED" is a sum in dong, "PERCENTAGE" a share of the payment that ends at `discountMaxAmount`. */
  discountType: 'FIXED' | 'PERCENTAGE';
  /**
   * Dong for "FIXED", whole percent for "PERCENTAGE": 3 means 3%, since `benefitOf` divides by
   * 100.
   */
  discountValue: number;
  /**
   * Caps both types, so a "FIXED" offer is paid in full only if this is no smaller than its value.
   */
  discountMaxAmount: number;
  /**
   * Compared with the payment before any discount; a payment of exactly this sum qualifies.
   */
  paymentMinAmount: number;
  /** Days from the bank's first day. */
  from: number;
  until: number;
};

/** What every customer is given one of. */
const OFFERS: Record<string, Offer> = {
  HOADON20: {
    services: 'BILL',
    name: ['Giảm 20,000 VND khi thanh toán hoá đơn', '20,000 VND off your bill'],
    content: ['Áp dụng cho mọi hoá đơn', 'For every bill'],
    discountMethod: 'DISCOUNT',
    discountType: 'FIXED',
    discountValue: 20_000,
    discountMaxAmount: 20_000,
    paymentMinAmount: 100_000,
    from: -10,
    until: 45,
  },
  HOAHD3: {
    services: 'BILL',
    name: ['Hoàn 3% khi thanh toán hoá đơn', '3% of your bill back'],
    content: ['Áp dụng cho mọi hoá đơn', 'For every bill'],
    discountMethod: 'CASH_BACK',
    discountType: 'PERCENTAGE',
    discountValue: 3,
    discountMaxAmount: 30_000,
    paymentMinAmount: 50_000,
    from: -10,
    until: 20,
  },
  NAPTIEN5: {
    services: 'TOPUP',
    name: ['Giảm 5% khi nạp tiền điện thoại', '5% off your top-up'],
    content: ['Áp dụng cho mọi nhà mạng', 'For every carrier'],
    discountMethod: 'DISCOUNT',
    discountType: 'PERCENTAGE',
    discountValue: 5,
    discountMaxAmount: 15_000,
    paymentMinAmount: 50_000,
    from: -30,
    until: 60,
  },
  GAME10: {
    services: 'GAME',
    name: ['Giảm 10,000 VND khi mua thẻ game', '10,000 VND off a game card'],
    content: ['Áp dụng cho đơn hàng của đối tác', "For orders on our partners' pages"],
    discountMethod: 'DISCOUNT',
    discountType: 'FIXED',
    discountValue: 10_000,
    discountMaxAmount: 10_000,
    paymentMinAmount: 50_000,
    from: -3,
    until: 27,
  },
  QRNOIBO20: {
    services: 'IMT',
    name: ['Hoàn 20,000 VND khi chuyển tiền bằng VietQR', '20,000 VND back on a VietQR transfer'],
    content: ['Chuyển tiền trong ngân hàng', 'Transfers within the bank'],
    discountMethod: 'CASH_BACK',
    discountType: 'FIXED',
    discountValue: 20_000,
    discountMaxAmount: 20_000,
    paymentMinAmount: 200_000,
    from: -10,
    until: 35,
  },
  QR247: {
    services: 'CK247',
    name: ['Hoàn 1% khi chuyển nhanh 24/7 bằng VietQR', '1% back on a fast VietQR transfer'],
    content: ['Chuyển nhanh đến ngân hàng khác', 'Fast transfers to other banks'],
    discountMethod: 'CASH_BACK',
    discountType: 'PERCENTAGE',
    discountValue: 1,
    discountMaxAmount: 10_000,
    paymentMinAmount: 20_000,
    from: -10,
    until: 25,
  },
  RUTTIEN0: {
    services: 'CASH_BY_QR',
    name: ['Hoàn phí rút tiền bằng mã QR', 'The fee of a cash withdrawal back'],
    content: ['Rút tiền tại ATM của mọi ngân hàng', 'At ATMs of all banks'],
    discountMethod: 'CASH_BACK',
    discountType: 'FIXED',
    discountValue: 3_300,
    discountMaxAmount: 3_300,
    paymentMinAmount: 50_000,
    from: -10,
    until: 45,
  },
  QRTHANGSAU: {
    services: 'IMT,CK247',
    name: ['Hoàn 50,000 VND khi chuyển tiền bằng VietQR', '50,000 VND back on a VietQR transfer'],
    content: ['Mọi giao dịch VietQR', 'Every VietQR transfer'],
    discountMethod: 'CASH_BACK',
    discountType: 'FIXED',
    discountValue: 50_000,
    discountMaxAmount: 50_000,
    paymentMinAmount: 500_000,
    from: 15,
    until: 46,
  },
};

/**
 * `collect` finds a grant by `voucherName`, so no two grants may share one. A row with `used` set
 * starts out as already collected for every customer.
 */
type Grant = { voucherName: string; event: Words; amount: number; from: number; until: number; used?: boolean };

/** Money that programmes of the bank have given to every customer, who collects it. */
const GRANTS: Grant[] = [
  { voucherName: 'CHAOBAN', event: ['Chào bạn mới', 'Welcome'], amount: 50_000, from: -20, until: 40 },
  {
    voucherName: 'GIOITHIEU',
    event: ['Giới thiệu bạn bè', 'Invite your friends'],
    amount: 100_000,
    from: -6,
    until: 24,
  },
  {
    voucherName: 'TRUNGTHU',
    event: ['Vui Tết Trung thu', 'Mid-autumn festival'],
    amount: 30_000,
    from: -90,
    until: -12,
  },
  {
    voucherName: 'THEMOI',
    event: ['Mở thẻ lần đầu', 'Your first card'],
    amount: 20_000,
    from: -60,
    until: 9,
    used: true,
  },
];

type Voucher = Offer & Term & { id: string; code: string };

/**
 * Both ends are on the scale of `bank.clock.now()`. A missing `used` counts as not used.
 */
type Term = { start: number; end: number; used?: boolean };
type Wallet = { vouchers: Voucher[]; money: (Grant & Term)[] };

/** What is in each customer's hand; its codes are worth nothing in anybody else's. */
const wallets = books((bank) => {
  // Days count from the bank's start and not from now, so the dates stay put while the clock moves
  // on. With `from: 15` a voucher begins as NOT_ACTIVE; with `until: -12` it had expired before
  // the bank started.
  const termOf = ({ from, until }: Offer | Grant) => ({
    start: startOfDay(bank.began + from * DAY),
    end: endOfDay(bank.began + until * DAY),
  });
  // A wallet is made at a customer's first request and then kept: `used` lives on its objects, and
  // a fresh wallet would make spent vouchers good again.
  const kept = new Map<string, Wallet>();
  return ({ cif }: Customer): Wallet => {
    // The spreads copy each row, so marking one customer's voucher leaves the tables and the other
    // wallets alone. For HOADON20 and a `cif` of 123 the id is `123/HOADON20` and the code
    // `HOADON20-123`.
    const wallet = kept.get(cif) ?? {
      vouchers: Object.entries(OFFERS).map(([name, offer]) => ({
        ...offer,
        ...termOf(offer),
        id: `${cif}/${name}`,
        code: `${name}-${cif}`,
      })),
      money: GRANTS.map((grant) => ({ ...grant, ...termOf(grant) })),
    };
    kept.set(cif, wallet);
    return wallet;
  };
});

/**
 * Both sides are lists parted by commas, and one common entry is enough: an offer for `IMT,CK247`
 * is good when `CK247` is asked for. Entries must be equal to the letter, without spaces around
 * them; an empty request matches none of the offers.
 */
const isFor = ({ services }: Offer, asked: string) => {
  const wanted = asked.split(',');
  return services.split(',').some((service) => wanted.includes(service));
};

/**
 * The order matters: a voucher that was used stays USED after its end has passed. Both ends belong
 * to the term, so it is still ACTV when `now` equals `start` or `end`.
 */
const statusOf = ({ used, start, end }: Term, now: number) => {
  if (used) return 'USED';
  if (end < now) return 'EXPI';
  return start > now ? 'NOT_ACTIVE' : 'ACTV';
};

/** A customer's vouchers for some services, used or not. */
export const vouchersFor = ({ bank, say }: Call, customer: Customer, services: string, isUsed: boolean) =>
  wallets(bank)(customer)
    .vouchers.filter((voucher) => isFor(voucher, services) && Boolean(voucher.used) === isUsed)
    .map((voucher) => ({
      id: voucher.id,
      code: voucher.code,
      serviceUseKey: voucher.services,
      status: statusOf(voucher, bank.clock.now()),
      name: say(voucher.name),
      content: say(voucher.content),
      discountMethod: voucher.discountMethod,
      discountType: voucher.discountType,
      discountValue: voucher.discountValue,
      discountMaxAmount: voucher.discountMaxAmount,
      paymentMinAmount: voucher.paymentMinAmount,
      effectiveDate: voucher.start,
      expiredDate: voucher.end,
    }));

export type Benefit = {
  /** Comes off the price. */
  off: number;
  /** Is paid in after the payment. */
  back: number;
  /** Ends the voucher with the payment that it was for, and pays the cash back. */
  spend: (from: Account) => void;
};

/**
 * Lets a payment without a voucher call `spend` and subtract `off` like any other.
 */
const NOTHING: Benefit = { off: 0, back: 0, spend: () => {} };

/** What a voucher gives for a payment, in dong; refuses one that is not this customer's or not good for it. */
export function benefitOf(bank: Bank, customer: Customer, code: string, service: string, dong: number): Benefit {
  if (!code) return NOTHING;
  // Only this customer's wallet is searched, so somebody else's code is simply not found and gets
  // the same refusal as an expired one.
  const voucher = wallets(bank)(customer).vouchers.find((one) => one.code === code);
  const isGood = voucher && isFor(voucher, service) && statusOf(voucher, bank.clock.now()) === 'ACTV';
  if (!isGood || dong < voucher.paymentMinAmount)
    throw refuse(
      400,
      ['E-voucher không áp dụng được cho giao dịch này', 'This e-voucher cannot be used for this payment'],
      'EV-001',
    );
  const { discountType, discountValue, discountMaxAmount, discountMethod } = voucher;
  // Rounded down to whole dong: 3% of 50,050 is 1,501.5 and gives 1,501.
  const worth = discountType === 'FIXED' ? discountValue : Math.floor((dong * discountValue) / 100);
  // HOAHD3 on a bill of 2,000,000 is worth 60,000 and ends at its cap of 30,000. `dong` is in the
  // list so that a voucher never gives more than the payment itself.
  const sum = Math.min(worth, discountMaxAmount, dong);
  // The sum goes to one side only: either `off` or `back` is zero.
  const back = discountMethod === 'CASH_BACK' ? sum : 0;
  return {
    off: sum - back,
    back,
    // Nothing is marked before this runs, so asking for a benefit does not use the voucher up.
    spend: ({ no }) => {
      voucher.used = true;
      // A discount books nothing here, as it is already in the lower price. Cash back moves from
      // the bank's own account to the payer's, and the two entries add up to zero.
      if (back)
        bank.ledger.book(
          [
            [bank.ledger.own('vouchers'), -back],
            [no, back],
          ],
          {
            remark: [`Hoan tien e-voucher ${code}`, `Cashback of e-voucher ${code}`],
            to: { no, name: customer.fullName },
          },
        );
    },
  };
}

/**
 * Lists the grants that are collected, or those that are not; expired and future ones stay in and
 * differ by `status`. The default for `used` is needed because a missing one equals neither `true`
 * nor `false`.
 */
export const moneyFor = ({ bank, say }: Call, customer: Customer, isUsed: boolean) =>
  wallets(bank)(customer)
    .money.filter(({ used = false }) => used === isUsed)
    .map((grant) => ({
      status: statusOf(grant, bank.clock.now()),
      amount: grant.amount,
      eventName: say(grant.event),
      voucherName: grant.voucherName,
      fromGl: bank.ledger.own('vouchers'),
      createdTime: grant.start,
      expireTime: grant.end,
    }));

/** Pays a customer the money of a voucher, once. */
export function collect(bank: Bank, customer: Customer, voucherName: string, dong: number, to: Account) {
  const grant = wallets(bank)(customer).money.find((one) => one.voucherName === voucherName);
  // The caller must name the exact amount: CHAOBAN is paid for 50,000 and refused for any other
  // sum. A second attempt fails here too, because its status is then USED.
  if (!grant || grant.amount !== dong || statusOf(grant, bank.clock.now()) !== 'ACTV')
    throw refuse(400, ['E-voucher này không còn đổi được', 'This e-voucher can no longer be redeemed'], 'EV-002');
  bank.ledger.book(
    [
      [bank.ledger.own('vouchers'), -dong],
      [to.no, dong],
    ],
    {
      remark: [`Doi e-voucher ${voucherName}`, `E-voucher redeemed: ${voucherName}`],
      to: { no: to.no, name: customer.fullName },
    },
  );
  // Marked only after the booking, so a grant whose booking throws can still be collected.
  grant.used = true;
}
