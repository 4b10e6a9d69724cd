/*
 * Opens, applies for and reissues cards through a simulated phone and checks what the bank keeps
 * afterwards. A test signs a customer in with phoneOf, calls answers by name with ask, and sends
 * the tokenTransaction of a prepared order back with code() to complete it; the card granted in
 * advance goes through a contract and a signature instead. Results are read from the answers,
 * listCardNew and the ledger. A second phone that is given the same bank shares its orders, so it
 * can try to finish what the first one began.
 */
import { COLOR_KEY_CARD } from '../../app/core/products';
import { phoneOf } from '../testPhone';
import { passIdentityCheck } from './cardOpeningReissue';

const MINE = '1001886601';
/**
 * An order that passes the checks, so that a test can spread one wrong field over it. The name
 * needs capitals in two or more words of 3 to 20 characters together, here 13; the answer needs at
 * least 6, here 7.
 */
const DEBIT = { cardCode: 'MDEBIT1', paymentAccount: MINE, fullName: 'NGUYEN THU HA', secretAnswer: 'HOA SEN' };

test('a proved order makes one debit card and takes its fee once', async () => {
  const { bank, ask, code } = phoneOf('thuha');
  // GOLD is no debit product, payingAccount turns down the other number, and the name has small
  // letters and an accent. The empty answer is refused because this customer has given none yet;
  // the end of the test sends the same and gets through.
  const refused: object[] = [
    { cardCode: 'GOLD' },
    { paymentAccount: '1002886601' },
    { fullName: 'Thu Hà' },
    { secretAnswer: '' },
  ];
  for (const wrong of refused) expect((await ask('prepareCardDebit', { ...DEBIT, ...wrong })).status).toBe(400);

  // Read after the refusals and before the proved order, so the subtraction below measures that
  // order alone.
  const { balance } = bank.ledger.find(MINE)!;
  const { tokenTransaction } = (await ask('prepareCardDebit', DEBIT)).data;
  const proof = { tokenTransaction, otpInput: code(), isActive: true };
  // Token and code are right, but the order is another customer's. Trying this before the owner
  // does shows that a stranger's failure does not use the order up.
  expect((await phoneOf('minhquan', bank).ask('completeCardDebit', proof)).status).toBe(400);
  const { data } = await ask('completeCardDebit', proof);
  expect(data.isActivated).toBe(true);
  expect((await ask('completeCardDebit', proof)).status).toBe(400);
  // 50,000 is the openFee of MDEBIT1, booked as the order is proved; the repeated completion above
  // must not book it again.
  expect(bank.ledger.find(MINE)!.balance).toBe(balance - 50_000);
  const cards: { cardId: string }[] = (await ask('listCardNew')).data;
  expect(cards).toHaveLength(3);
  expect(cards.find(({ cardId }) => cardId === data.cardId)).toMatchObject({ contractName: 'NGUYEN THU HA' });

  // The question has been answered: nobody is asked again, and an empty answer leaves the old one.
  expect((await ask('initCardDebit', DEBIT)).data.secretQuestion).toBeTruthy();
  expect((await ask('prepareCardDebit', { ...DEBIT, secretAnswer: '' })).status).toBe(200);
});

test('a fee that cannot be paid opens no card, and three international ones are enough', async () => {
  const { bank, ask, code } = phoneOf('thuha');
  // Gives back the status of the preparation, where a missing fee or one card too many is refused.
  // A prepared order is completed at once, so that its card counts in the next call.
  const open = async (cardCode: string) => {
    const { status, data } = await ask('prepareCardDebit', { ...DEBIT, cardCode });
    if (status === 200)
      await ask('completeCardDebit', { tokenTransaction: data.tokenTransaction, otpInput: code(), isActive: true });
    return status;
  };
  const account = bank.ledger.find(MINE)!;
  bank.ledger.book(
    [
      [MINE, -account.balance],
      [bank.ledger.own('shops'), account.balance],
    ],
    { remark: '' },
  );
  // MDEBIT1 costs 50,000 and stops at checkFee. VDEBIT1 below is free, and an emptied account
  // still covers a fee of 0.
  expect(await open('MDEBIT1')).toBe(400);
  // mayOpen finds 0, 1 and 2 cards for the first three orders and refuses the fourth, when it
  // finds 3.
  for (const status of [200, 200, 200, 400]) expect(await open('VDEBIT1')).toBe(status);
  expect((await ask('validateOpenDebitCard')).status).toBe(400);
  expect(await open('CARD_DUVA_VCCS')).toBe(200);
});

test('staff get a credit card with the limit that they asked for, within what the bank grants', async () => {
  // VTRAVEL1 starts at 100 million and staff may have up to 200 million, so 120 million is
  // granted; the maxLimit sent along has no say in that. Address 111 is the first ward of the
  // first district of the first province.
  const order = {
    cardCode: 'VTRAVEL1',
    paymentAccount: '1006886601',
    fullName: 'DANG HOAI NAM',
    secretAnswer: 'HOA SEN',
    cardForm: 'physical',
    address: '111',
    currentLimit: 120_000_000,
    maxLimit: 900_000_000,
  };
  expect((await phoneOf('thuha').ask('listCardCredit')).status).toBe(400);
  const { bank, ask, code } = phoneOf('hoainam');
  for (const wrong of [{ currentLimit: 300_000_000 }, { currentLimit: 50_000_000 }, { address: 'somewhere' }])
    expect((await ask('prepareCardCredit', { ...order, ...wrong })).status).toBe(400);
  const { tokenTransaction } = (await ask('prepareCardCredit', order)).data;
  const proof = { tokenTransaction, otpInput: code(), templateId: COLOR_KEY_CARD.BLUE, isActive: true };
  const { data } = await ask('completeCardCredit', proof);
  // isActive was sent as true, but handOver leaves a physical card inactive until its holder has
  // received it.
  expect(data.isActivated).toBe(false);
  const cards: { cardId: string }[] = (await ask('listCardNew')).data;
  expect(cards.find(({ cardId }) => cardId === data.cardId)).toMatchObject({
    creditLimit: 120_000_000,
    image: COLOR_KEY_CARD.BLUE,
  });
  // The issuing fee of 100,000 is owed on the card's own account and earned on the bank's, so the
  // two entries cancel out.
  expect(bank.ledger.total('VND')).toBe(0);
});

test('an application is its applicant’s own and makes one card', async () => {
  const { bank, ask, code } = phoneOf('thuha');
  const { tranSn } = (await ask('creditCardInit', { cardCode: 'VTAVRO1' })).data;
  const application = { tranSn, amountCredit: '20000000', subBranch: '111', scretAnswer: 'HOA SEN' };
  expect((await phoneOf('minhquan', bank).ask('creditCardPrepare', application)).status).toBe(400);
  // 60 million is over the most that can be applied for, an empty branch is no ward, and no
  // application has the number 1. None of these ends the application, which is prepared properly
  // right after.
  for (const wrong of [{ amountCredit: '60000000' }, { subBranch: '' }, { tranSn: '1' }])
    expect((await ask('creditCardPrepare', { ...application, ...wrong })).status).toBe(400);
  const { tokenTransaction } = (await ask('creditCardPrepare', application)).data;
  expect((await ask('creditCardComplete', { tokenTransaction, otpInput: code() })).status).toBe(200);
  // Making the card has deleted the application, so its number is no longer known.
  expect((await ask('creditCardPrepare', application)).status).toBe(400);
  expect((await ask('listCardNew')).data).toHaveLength(3);
});

const GRANTED = {
  cardCode: 'VTAVRO1',
  paymentAccount: MINE,
  fullName: 'NGUYEN THU HA',
  secretAnswer: 'HOA SEN',
  cardForm: 'virtual',
  address: 'HO',
  currentLimit: 45_000_000,
  maxLimit: 900_000_000,
};

test('a card that was granted in advance is issued once, and only when its own contract was agreed to and signed', async () => {
  const { bank, ask } = phoneOf('thuha');
  const elsewhere = { cardForm: 'physical', address: 'somewhere' };
  for (const wrong of [
    { currentLimit: 200_000_000 },
    { cardCode: 'VTRAVEL1' },
    { paymentAccount: '1002886601' },
    elsewhere,
  ])
    expect((await ask('prepareIssuanceCard', { ...GRANTED, ...wrong })).status).toBe(400);

  const { tranSn, termMappingId } = (await ask('prepareIssuanceCard', GRANTED)).data;
  expect((await ask('makeTransPreApprove', { tranSn })).status).toBe(400);
  expect((await phoneOf('minhquan', bank).ask('confirmTermTNC', { status: 'AGREED' }, termMappingId)).status).toBe(400);
  await ask('confirmTermTNC', { status: 'AGREED' }, termMappingId, 'confirm');
  const { authVerificationId } = (await ask('makeTransPreApprove', { tranSn })).data;
  const signed = { tranSn, authVerificationId, templateId: COLOR_KEY_CARD.PINK, isActive: true };
  expect((await ask('completeCardIssuance', signed)).status).toBe(400);
  // Marks the first step of the signature as passed straight in the bank's record. The same body
  // is refused just before this and accepted just after.
  bank.verifications.find(authVerificationId, bank.customerNamed('thuha')).steps[0]!.passed = true;
  expect((await ask('completeCardIssuance', signed)).data).toMatchObject({ status: 200, data: { active: true } });
  expect(await ask('completeCardIssuance', signed)).toMatchObject({ status: 400, code: 'AT-060' });
  expect((await ask('listCardNew')).data).toHaveLength(3);
  expect((await ask('getCreditCardOpening')).code).toBe('CARD-0108');
});

test('a card is made anew for its proved holder alone, with one fee', async () => {
  const { bank, ask, code } = phoneOf('thuha');
  const customer = bank.customerNamed('thuha')!;
  const old = customer.cards.find(({ cardType }) => cardType === 'C')!;
  // Changes the bank's own record of the card. The name differs from the customer's, so the end of
  // the test can tell that the new card took it over from the old one.
  old.holder = 'NGUYEN T HA';
  const order = { contractIdentifier: old.cardId, cardForm: 'physical', address: '111', paymentAccount: old.rbsNumber };
  // What the phone says of a card that nobody has seen proves nothing.
  const { certCode, gender, issueDate: certIssuedDate } = customer;
  const { xrequestId: requestId } = (await ask('getOCRToken')).data;
  const said = { requestId, certCode, gender, certIssuedDate, certName: 'NGUYEN THU HA' };
  const checks: { status: boolean }[] = (await ask('verifyCustomerInfoV2', said)).data;
  expect(checks.some(({ status }) => status)).toBe(false);
  expect((await ask('prepareCardReissueCredit', order)).status).toBe(400);

  passIdentityCheck(bank, customer);
  const balance = () => bank.ledger.find(old.rbsNumber)!.balance;
  const before = balance();
  const { tokenTransaction } = (await ask('prepareCardReissueCredit', order)).data;
  const proof = { tokenTransaction, otpInput: code() };
  expect((await ask('completeReissueCreditCard', proof)).status).toBe(200);
  expect((await ask('completeReissueCreditCard', proof)).status).toBe(400);
  expect(balance()).toBe(before - 80_000);
  const cards: { contractName: string }[] = (await ask('listCardNew')).data;
  expect(cards.map(({ contractName }) => contractName)).toEqual([expect.any(String), 'NGUYEN T HA']);
  expect((await ask('prepareCardReissueCredit', order)).status).toBe(400);
});
