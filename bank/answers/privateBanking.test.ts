/*
 * Tests the protection of savings through the requests that a phone sends. The helper member
 * registers a customer, trying the refusals on the way, and returns settle and free, which reduce
 * a whole exchange to one code or status. Each test begins with its own call of it.
 */
import { phoneOf } from '../testPhone';

const SAVING = '1001888801';
const ANSWERS: Record<string, string> = { SQ01: 'KimDong', SQ03: 'HoaMai', SQ06: 'DeMen!' };
/**
 * The suffix spoils every answer at once. A code without an answer yields the text "undefined",
 * which has the form of an answer, so SQ99 is refused for its question alone.
 */
const given = (codes: string[], wrong = '') =>
  codes.map((questionCode) => ({ questionCode, answer: ANSWERS[questionCode] + wrong }));

async function member() {
  const phone = phoneOf('thuha');
  const { ask } = phone;
  const { termMappingId } = (await ask('prepareRegisterHalden')).data;
  const register = (qaMaps: object[]) => ask('completeRegisterHalden', { termMappingId, qaMaps });
  const all = given(Object.keys(ANSWERS));
  expect((await register(all)).status).toBe(400);
  await ask('tncConfirm', { status: 'AGREED' }, termMappingId);
  // No answers, one too few, a question given twice (which counts once), and an unknown question.
  // None of these uses up the registration, so the right answers still succeed afterwards.
  for (const wrong of [[], all.slice(1), [all[0]!, all[0]!, all[1]!], given(['SQ01', 'SQ03', 'SQ99'])])
    expect((await register(wrong)).status).toBe(400);
  expect((await register(all)).status).toBe(200);
  expect((await ask('getHaldenInfo')).data.haldenStatus).toBe('ACTV');

  const settle = async () =>
    (await ask('createSettlementOnline', { fdAcc: SAVING, bnfAcc: '1001886601', isFullSettle: true })).code;
  // Gives the refusal of the first step if there is one, then that of the answers, and otherwise
  // the status of the completion.
  const free = async (wrong?: string) => {
    const { data, code } = await ask('prepareTurnOffHalden', { receiptNos: [SAVING] });
    if (!data) return code;
    const { transactionHistoryId, questionAttributes } = data;
    const answers = given(
      questionAttributes.map(({ code }: { code: string }) => code),
      wrong,
    );
    const answered = await ask('answerQuestionHalden', { transactionHistoryId, answers });
    const completed = await ask('completeTurnOffHalden', { transactionHistoryId });
    return answered.code ?? completed.status;
  };
  return { ...phone, settle, free };
}

test('a protected saving is settled only after its owner has given the right answers', async () => {
  const { bank, ask, settle, free } = await member();
  const other = phoneOf('minhquan', bank);
  // The other customer has not joined, which is enough for a refusal.
  expect((await other.ask('turnOnHalden', { receiptNos: [SAVING] })).status).toBe(400);
  // This only prepares a settlement, so the saving is still there for the later attempts.
  expect(await settle()).toBeUndefined();
  expect((await ask('turnOnHalden', { receiptNos: [SAVING] })).status).toBe(200);
  expect(await settle()).toBe('EB-016');
  expect(await free('?')).toBe('SQC-021');
  expect(await settle()).toBe('EB-016');
  expect(await free()).toBe(200);
  expect(await settle()).toBeUndefined();
});

test('who goes back and begins again is asked the same questions, until they have been answered', async () => {
  const { ask, free } = await member();
  await ask('turnOnHalden', { receiptNos: [SAVING] });
  const questions = async () =>
    (await ask('prepareTurnOffHalden', { receiptNos: [SAVING] })).data.questionAttributes as object[];
  const first = await questions();
  expect(await free('?')).toBe('SQC-021');
  // One of three questions is left out at random. A fresh draw would repeat the first in one case
  // of three, so ten equal rounds by luck are about 1 in 59,000.
  for (let time = 0; time < 10; time++) expect(await questions()).toEqual(first);
});

test('a settlement that was prepared before the protection no longer goes through', async () => {
  const { ask, code } = await member();
  const order = { fdAcc: SAVING, bnfAcc: '1001886601', isFullSettle: true };
  const { tokenTransaction } = (await ask('createSettlementOnline', order)).data;
  await ask('turnOnHalden', { receiptNos: [SAVING] });
  expect((await ask('completeSettlementOnline', { tokenTransaction, otpInput: code() })).code).toBe('EB-016');
});

test('three wrong answers lock the programme, and right ones no longer open it', async () => {
  const { ask, settle, free } = await member();
  await ask('turnOnHalden', { receiptNos: [SAVING] });
  // The calls run in order. The fourth has the right answers but is already refused when it asks
  // for the questions.
  expect([await free('?'), await free('?'), await free('?'), await free()]).toEqual([
    'SQC-021',
    'SQC-021',
    'SQC-025',
    'SQC-025',
  ]);
  expect((await ask('getHaldenInfo')).data.haldenStatus).toBe('LCKD');
  expect(await settle()).toBe('EB-016');
});
