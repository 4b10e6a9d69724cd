/*
 * Lets invited customers guard their online savings, so that freeing them takes answers to
 * security questions. To join, a customer is offered terms and, once these are agreed to, trades
 * them for a membership with sealed answers. Freeing takes three steps: prepareRelease picks the
 * questions and stores a release under a new id, checkAnswers marks it as passed, and
 * completeRelease takes the guard off the deposits. Members, pending registrations and releases
 * are kept by bank. A locked member can neither guard nor free anything.
 */
import { randomInt, randomUUID } from 'node:crypto';
import { hasAgreedOneself, offerTerms } from '../agreements';
import type { Bank } from '../bank';
import { answers, type Body, books, notYours, refuse, type SignedInCall, type Words } from '../call';
import { guardedDeposit, record } from '../deposits';
import type { Account } from '../ledger';
import type { Customer } from '../people';

/**
 * Answers are stored by code, so a code in use must stay. The place in the list gives the id that
 * the app sees, and inserting a question shifts the ids after it.
 */
const QUESTIONS: readonly (readonly [code: string, question: Words])[] = [
  ['SQ01', ['Trường tiểu học đầu tiên tên là gì?', 'What was the name of your first school?']],
  ['SQ02', ['Món ăn yêu thích nhất khi còn nhỏ?', 'What was your favourite dish as a child?']],
  ['SQ03', ['Người bạn thân nhất thời thơ ấu tên là gì?', 'Who was your best friend in childhood?']],
  ['SQ04', ['Con vật nuôi đầu tiên tên là gì?', 'What was your first pet called?']],
  ['SQ05', ['Thành phố nào muốn đến nhất?', 'Which city would you most like to visit?']],
  ['SQ06', ['Cuốn sách nào đã đọc nhiều lần nhất?', 'Which book have you read most often?']],
  ['SQ07', ['Biệt danh thời đi học là gì?', 'What was your nickname at school?']],
];
/** How many a member registers. All but one of them are asked when savings are to be freed. */
const REGISTERED = 3;
const TRIES = 3;
const MOST_AT_ONCE = 10;
/**
 * Fifteen minutes in milliseconds, counted from the preparation of a release.
 */
const LIFE = 15 * 60_000;
/** An answer as the app lets it be typed. */
const ANSWER = /^[\w!@#$%^&*()+\-=[\]{};':"\\|,.<>/?]{5,25}$/;

/** The programme is for customers whom the bank has asked to join. */
const INVITED = ['thuha', 'minhquan', 'duclong', 'hoainam'];

type Member = {
  status: 'ACTV' | 'LCKD';
  /** Sealed answers by the code of their question. */
  answers: Map<string, string>;
  /**
   * Failed rounds since the last right one, over all releases together; beginning a new release
   * does not reset it.
   */
  failures: number;
  /** Stays the same until it has been answered: who knows only some answers must not draw again. */
  asked?: string[];
};
/**
 * The deposits are the ledger's accounts as named at preparation, and completion changes their
 * facts directly. The flag passed is set by checkAnswers alone.
 */
type Release = { cif: string; deposits: Account[]; asked: string[]; passed?: boolean; until: number };

const members = books(() => new Map<string, Member>());
/** Terms that came with a registration which is not complete yet. */
const registrations = books(() => new Map<string, string>());
const releases = books(() => new Map<string, Release>());

const LOCKED: Words = [
  'Chương trình đang tạm khoá do Quý khách trả lời sai câu hỏi bảo mật quá số lần cho phép. Vui lòng đến chi nhánh gần nhất để mở khoá.',
  'The programme is locked after too many wrong answers. Please visit a branch to have it unlocked.',
];
const locked = () => refuse(400, LOCKED, 'SQC-025');

function activeMember({ bank, customer }: SignedInCall): Member {
  const member = members(bank).get(customer.cif);
  if (!member)
    throw refuse(
      400,
      ['Quý khách chưa đăng ký chương trình ngân hàng ưu tiên', 'You have not joined private banking yet'],
      'EB-015',
    );
  if (member.status === 'LCKD') throw locked();
  return member;
}

/** What lies at a counter is paid out there, to its owner in person. */
const depositsOf = (bank: Bank, { cif }: Customer) =>
  bank.ledger.ownedBy(cif).filter(({ kind, facts }) => kind === 'FD' && facts.online);

/** The customer's own savings that a request names, each of them inside the programme or outside. */
function named({ bank, customer, body }: SignedInCall, isGuarded: boolean): Account[] {
  // A single number or a list will do, and a number named twice counts once.
  const numbers = [...new Set([body.receiptNos].flat().map(String))];
  const own = depositsOf(bank, customer).filter((deposit) => guardedDeposit(deposit) === isGuarded);
  const found = own.filter(({ no }) => numbers.includes(no));
  // All or nothing: if one of three named savings is already in the other state, two are found for
  // three numbers and the whole request is refused.
  if (!found.length || found.length !== numbers.length || found.length > MOST_AT_ONCE) throw notYours();
  return found;
}

/**
 * The code must be one of QUESTIONS. Registration checks this, so the stored codes can be looked
 * up without a test.
 */
const questionRecord = ({ say }: SignedInCall, code: string) => {
  const index = QUESTIONS.findIndex(([one]) => one === code);
  return { id: index + 1, code, question: say(QUESTIONS[index]![1]) };
};

/**
 * Accepts a list, a lone entry or nothing. An entry that is null becomes an empty object, so that
 * taking it apart does not throw.
 */
const answersIn = (list: unknown) =>
  [list ?? []].flat().map((one) => {
    const { questionCode, answer } = (one ?? {}) as Body;
    return [String(questionCode), String(answer)] as const;
  });

function register({ bank, customer, text, body }: SignedInCall) {
  const { cif } = customer;
  const terms = text('termMappingId');
  if (members(bank).has(cif) || registrations(bank).get(cif) !== terms || !hasAgreedOneself(bank, customer, terms))
    throw notYours();
  // A map keeps one answer for each question, the last given. SQ01, SQ01, SQ03 thus has size 2 and
  // fails the count below.
  const given = new Map(answersIn(body.qaMaps));
  const isRight = [...given].every(([code, answer]) => QUESTIONS.some(([one]) => one === code) && ANSWER.test(answer));
  if (given.size !== REGISTERED || !isRight)
    throw refuse(
      400,
      ['Vui lòng chọn và trả lời đủ các câu hỏi bảo mật', 'Please choose and answer all security questions'],
      'SQC-010',
    );
  // Dropped only after all checks have passed, so a refused attempt can be repeated with the same
  // terms.
  registrations(bank).delete(cif);
  // Answers are later compared by their seals, so sealing the same text must give the same result
  // each time.
  const sealed = new Map([...given].map(([code, answer]) => [code, bank.seal(answer)]));
  members(bank).set(cif, { status: 'ACTV', answers: sealed, failures: 0 });
  return {};
}

const OVER: Words = [
  'Yêu cầu không còn hiệu lực. Quý khách vui lòng thực hiện lại từ đầu.',
  'This request is no longer valid. Please start again.',
];

function releaseOf({ bank, customer, text }: SignedInCall): Release {
  const release = releases(bank).get(text('transactionHistoryId'));
  // An unknown id, another customer's release and an expired one get the same refusal. An unknown
  // id already fails the first comparison, so until is read only from a release that exists.
  if (release?.cif !== customer.cif || release.until < bank.clock.now()) throw refuse(400, OVER, 'SQC-026');
  return release;
}

function prepareRelease(call: SignedInCall) {
  const { bank, customer } = call;
  const member = activeMember(call);
  const deposits = named(call, true);
  const codes = [...member.answers.keys()];
  const spared = randomInt(codes.length);
  // With SQ01, SQ03 and SQ06 registered and place 1 spared, SQ01 and SQ06 are asked. The new draw
  // is ignored while an earlier one stands.
  member.asked ??= codes.filter((_, place) => place !== spared);
  const transactionHistoryId = randomUUID();
  const until = bank.clock.now() + LIFE;
  // The release holds the list itself, so it stays complete when a right answer to another release
  // clears the member's.
  releases(bank).set(transactionHistoryId, { cif: customer.cif, deposits, asked: member.asked, until });
  return { transactionHistoryId, questionAttributes: member.asked.map((code) => questionRecord(call, code)) };
}

/** Wrong answers count for the customer, whatever they were given for. */
function checkAnswers(call: SignedInCall) {
  const { bank, body } = call;
  const member = activeMember(call);
  const release = releaseOf(call);
  const given = new Map(answersIn(body.answers));
  // All questions must be right together, and the refusal does not tell which one failed. A
  // missing answer is compared as empty text.
  if (release.asked.every((code) => bank.seal(given.get(code) ?? '') === member.answers.get(code))) {
    member.failures = 0;
    member.asked = undefined;
    release.passed = true;
    return {};
  }
  // The first failure leaves 2 tries and the second 1; the third locks the member and is answered
  // with the lock instead of a count.
  member.failures += 1;
  if (member.failures >= TRIES) {
    member.status = 'LCKD';
    throw locked();
  }
  const left = TRIES - member.failures;
  throw refuse(
    400,
    [
      `Câu trả lời chưa chính xác. Quý khách còn <b>${left} lần</b> thử.`,
      `That is not the right answer. You have <b>${left} more ${left === 1 ? 'try' : 'tries'}</b>.`,
    ],
    'SQC-021',
  );
}

function completeRelease(call: SignedInCall) {
  // Asked again here because wrong answers to another release may have locked the member after
  // this one was passed.
  activeMember(call);
  const release = releaseOf(call);
  if (!release.passed) throw refuse(400, OVER, 'SQC-026');
  // Removed so that the same id cannot free these savings again if they are guarded anew.
  releases(call.bank).delete(call.text('transactionHistoryId'));
  for (const { facts } of release.deposits) facts.guarded = false;
  return {};
}

export const privateBankingAnswers = answers({
  getHaldenInfo: ({ bank, customer }) => ({
    haldenStatus: members(bank).get(customer.cif)?.status ?? null,
    isPriority: INVITED.includes(customer.userName) ? 1 : 0,
  }),
  getConfigHalden: () => ({ numberQuestionRegister: REGISTERED }),
  getListQuestion: (call) => QUESTIONS.map(([code]) => questionRecord(call, code)),
  prepareRegisterHalden: ({ bank, customer }) => {
    if (members(bank).has(customer.cif) || !INVITED.includes(customer.userName)) throw notYours();
    const termMappingId = offerTerms(bank, customer);
    // Beginning again replaces the remembered terms, so only those offered last can complete the
    // registration.
    registrations(bank).set(customer.cif, termMappingId);
    return { termMappingId };
  },
  completeRegisterHalden: register,
  getListSavingHalden: ({ bank, customer }) =>
    depositsOf(bank, customer).map((deposit) => {
      const { receiptNo, alias, currentCashValue, term, termCode } = record(deposit, bank.clock.now());
      return { receiptNo, alias, principal: currentCashValue, term, termCode, haldenStatus: guardedDeposit(deposit) };
    }),
  turnOnHalden: (call) => {
    activeMember(call);
    // The whole selection is checked before the first saving is changed, so a refusal leaves none
    // of them guarded.
    for (const { facts } of named(call, false)) facts.guarded = true;
    return {};
  },
  prepareTurnOffHalden: prepareRelease,
  answerQuestionHalden: checkAnswers,
  completeTurnOffHalden: completeRelease,
});
