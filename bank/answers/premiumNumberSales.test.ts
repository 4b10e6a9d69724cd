/*
 * Tests the sale of premium numbers through the requests that a phone sends: payment from an
 * account, holding, payment by code, the free birthday number and registration by a newcomer.
 * `buyer` wraps one customer's phone with helpers that choose a number, prepare the purchase and
 * prove it. Two buyers on the same bank share its sales and its clock, which the tests about
 * rivals rely on.
 */
import { QRPay } from '../../app/features/qr/qrPay';
import { payableAt } from '../payableNumbers';
import { phoneOf } from '../testPhone';

/**
 * The account each user pays from. The keys are also the user names.
 */
const PAYERS = { thuha: '1001886601', minhquan: '1002886601', khanhlinh: '1005886601' };
type Who = keyof typeof PAYERS;
const HOUR = 3_600_000;

/**
 * Pass the bank of an earlier buyer when two customers have to compete for the same numbers.
 */
function buyer(userName: Who, bank?: ReturnType<typeof phoneOf>['bank']) {
  const phone = phoneOf(userName, bank);
  const { ask } = phone;
  const customer = phone.bank.customerNamed(userName)!;
  const balance = () => phone.bank.ledger.find(PAYERS[userName])!.balance;

  /** A free number with these digits, as the phone sends it back. */
  const pick = async (keyword = '6868', productType = 'TK_TU_CHON', length = 9) => {
    const { data } = await ask('quillaGetListAcc', { keyword, length, productType, size: 10, pageIndex: 0 });
    // Takes the first number found, so a search without results throws here. The fee's fields are
    // laid flat beside the number, because that is where the sale looks for `standardTotalAmount`.
    const { accountNo, fee, type } = data[0];
    return { productType, bAccountInfo: { accountNo, ...fee, type } };
  };
  const prepare = (wish: object) =>
    ask('quillaPrepair', { rolloutAccountNo: PAYERS[userName], paymentType: 'ACCT', ...wish });
  /** Prepares and proves, as far as the last request. */
  const prove = async (wish: object) => {
    const { data } = await prepare(wish);
    const { tokenTransaction, authVerificationId: verificationId } = data;
    // Marks the steps as passed directly on the bank's own verification, in place of entering a
    // code or showing a face.
    for (const step of phone.bank.verifications.find(tokenTransaction, customer).steps) step.passed = true;
    return { verificationId, tokenTransaction };
  };
  const held = async (type = 'PENDING') => (await ask('getListManagementAccount', { type })).data;
  return { ...phone, balance, pick, prepare, prove, held };
}

test('a number costs what the bank says, is paid once, and belongs to one customer', async () => {
  const { bank, ask, balance, pick, prepare, prove, held } = buyer('thuha');
  const other = buyer('minhquan', bank);
  const wish = await pick();
  const { accountNo: no, standardTotalAmount: price } = wish.bAccountInfo;
  const before = balance();
  // Each case changes one field of a good request: a false price, a product the number does not
  // belong to, and another customer's account. The last is noticed only after the number has been
  // put aside, so the number is already held for this customer from then on.
  for (const [lie, code] of [
    [{ bAccountInfo: { ...wish.bAccountInfo, standardTotalAmount: 1 } }, 'AC-045'],
    [{ productType: 'TK_MIEN_PHI' }, 'AC-046'],
    [{ rolloutAccountNo: PAYERS.minhquan }, 'CM-404'],
  ] as const)
    expect((await prepare({ ...wish, ...lie })).code).toBe(code);

  // A prepared purchase whose steps have not been passed cannot be completed.
  const unproved = (await prepare(wish)).data;
  const early = { verificationId: unproved.authVerificationId, tokenTransaction: unproved.tokenTransaction };
  expect((await ask('quillaComplete', early)).status).toBe(400);
  expect((await other.prepare(wish)).code).toBe('AC-046');

  const proof = await prove(wish);
  // Three wrong uses of good proofs: with the id of another verification, by another customer, and
  // for payment by code although it was given for payment from an account.
  expect((await ask('quillaComplete', { ...proof, verificationId: early.verificationId })).status).toBe(400);
  expect((await other.ask('quillaComplete', proof)).status).toBe(400);
  expect((await ask('quillaGenerateQR', await prove(wish))).status).toBe(400);
  // The proof still works although the same number was prepared again in between, because
  // preparing again updates the same sale.
  expect((await ask('quillaComplete', proof)).status).toBe(200);
  expect((await ask('quillaComplete', proof)).status).toBe(400);
  // Several attempts were made, and the price has left the account exactly once.
  expect(balance()).toBe(before - price);
  expect(bank.ledger.find(no)?.owner).toBe(bank.customerNamed('thuha')!.cif);
  expect((await held('SUCCESS'))[0]).toMatchObject({ accountNo: no, standardTotalAmount: price });
  expect((await other.pick()).bAccountInfo.accountNo).not.toBe(no);
});

test('a number is kept for who lacks the money, until they give it up or the time is over', async () => {
  const { bank, ask, pick, prepare, prove, held } = buyer('thuha');
  const other = buyer('minhquan', bank);
  const wish = await pick();
  const { accountNo } = wish.bAccountInfo;
  const proof = await prove(wish);
  // The floor is raised after the proof, so the money is missing only when the fee is booked. The
  // refusal then has to say until when the number is kept.
  bank.ledger.find(PAYERS.thuha)!.floor = 1_000_000_000;
  expect(await ask('quillaComplete', proof)).toMatchObject({ status: 400, data: [{ expireTime: expect.any(String) }] });
  // Refused for lack of money, yet the number stays put aside, because holding comes before the
  // look at the balance.
  expect((await prepare(wish)).code).toBe('AC-039');
  expect(await held()).toMatchObject([{ accountNo }]);
  expect((await other.ask('unHoldAccount', { accountNumber: accountNo })).status).toBe(400);
  expect((await other.prepare(wish)).code).toBe('AC-046');
  expect((await ask('unHoldAccount', { accountNumber: accountNo })).status).toBe(200);
  expect(await held()).toEqual([]);

  // After the release this is a new hold, with four full hours from now.
  expect((await prepare(wish)).code).toBe('AC-039');
  // One millisecond past the hold: the number moves from the pending list to the overdue one, and
  // the other customer can take it.
  bank.clock.forward(4 * HOUR + 1);
  expect([await held(), await held('OVERDUE')]).toMatchObject([[], [{ accountNo }]]);
  expect((await other.prepare(wish)).status).toBe(200);
});

test('anybody pays for a number by its code, with exactly its price', async () => {
  const { bank, ask, pick, prove, held } = buyer('thuha');
  const payer = buyer('minhquan', bank);
  /** Sends money to the number in a code, as any transfer does. */
  const pay = async (info: string, units: number) => {
    const no = new QRPay(info).consumer.bankNumber!;
    const { account } = payableAt(bank, no)!;
    const from = { no: PAYERS.minhquan, name: '' };
    const legs = [
      [from.no, -units],
      [account.no, units],
    ] as const;
    bank.ledger.book(legs, { remark: '', from, to: { no, name: '' } });
    await ask('quillaValidate');
    // Defined as long as the code can still be paid, undefined once it has been settled.
    return payableAt(bank, no);
  };
  const codeFor = async (wish: object) =>
    (await ask('quillaGenerateQR', await prove({ ...wish, paymentType: 'QR' }))).data;

  const first = await pick('6868');
  const second = await pick('7979');
  // Both codes are made before either is paid. The first payment opens an account and takes the
  // last room, after which a second number could not be prepared.
  const { info, standardTotalAmount: price } = await codeFor(first);
  const other = await codeFor(second);
  const before = payer.balance();
  expect((await payer.ask('parseQrData', { qrData: info })).data).toMatchObject({
    service: 'NAPAS',
    amount: price,
  });
  // One dong too little is sent back: the payer's balance is as before, and the code stays open
  // for the right amount.
  expect(await pay(info, price - 1)).toBeDefined();
  expect(payer.balance()).toBe(before);
  expect(await pay(info, price)).toBeUndefined();
  expect(payer.balance()).toBe(before - price);
  // The payment itself opened the account; the buyer sent no further request.
  expect(bank.ledger.find(first.bAccountInfo.accountNo)).toBeDefined();

  // There is no room for another account: the number is theirs all the same, and a branch opens it.
  await pay(other.info, other.standardTotalAmount);
  bank.clock.forward(5 * HOUR);
  // Five hours are more than a hold lasts, but a number that has been paid for does not run out.
  expect(await held()).toMatchObject([{ accountNo: second.bAccountInfo.accountNo, paymentStatus: '1' }]);
  expect(bank.ledger.find(bank.ledger.own('collected'))!.balance).toBe(0);
});

test('a birthday is free for whose it is, once', async () => {
  const { ask, balance, pick, prove, prepare } = buyer('thuha');
  const before = balance();
  const search = { productType: 'TK_MIEN_PHI', length: 10 };
  // Somebody else's date finds nothing. The number chosen next ends in 12041991, the customer's
  // own birthday written as day, month and year.
  expect((await ask('quillaGetListAcc', { ...search, keyword: '6830091988' })).data).toEqual([]);
  const wish = await pick('6812041991', 'TK_MIEN_PHI', 10);
  expect((await ask('quillaComplete', await prove(wish))).status).toBe(200);
  expect(balance()).toBe(before);
  const next = await pick('8612041991', 'TK_MIEN_PHI', 10);
  // A second number with the same birthday is still offered but cannot be prepared. AC-017 comes
  // from `hold`; the checks that run before it may refuse first.
  expect((await prepare(next)).code).toMatch(/AC-0(17|27)/);
});

test('a newcomer registers the same number again, and another one cannot', async () => {
  const { bank, ask, pick } = buyer('khanhlinh');
  const wish = await pick();
  await ask('quillaNtbRegister', wish);
  const { data: hold } = await ask('quillaCheckHoldBeautyAccount');
  expect(hold).toMatchObject({ isHold: 'Y', accountNo: wish.bAccountInfo.accountNo });
  // Registering again gives a new token for the same sale, so the later answer is the one to go on
  // with.
  const { data } = await ask('quillaNtbRegister', wish);
  expect((await ask('quillaNtbGenerateQr', { ...data, tokenTransaction: '' })).status).toBe(400);
  expect((await ask('quillaNtbGenerateQr', data)).data).toMatchObject({ amount: hold.standardTotalAmount });
  expect((await buyer('thuha', bank).ask('quillaNtbRegister', wish)).code).toBe('AC-046');
});
