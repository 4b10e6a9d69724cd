/*
 * Takes a customer's application to send money abroad from draft to approval, together with its
 * papers. A form is normalised by `stated`, checked by `problemOf` and handed in by `submitFile`;
 * papers are uploaded, wait in `arrived` and are then attached to a checklist entry. Lists and
 * details are worked out from the stored state and the clock, so an approval lapses without
 * anything being written. Orders and questions about them share these codes and routes and are
 * passed on to their own modules.
 */
import { isDeepStrictEqual } from 'node:util';
import {
  BUSINESS,
  ERROR_CODE,
  type ErrorCode,
  TTR_CHECKING_STATUS,
  wantsTransitCode,
} from '../../app/features/remittance/codes';
import { answers, type Body, books, Content, notYours, refuse, type SignedInCall, services, type Words } from '../call';
import { written } from '../clock';
import { type Foreign, rates } from '../exchange';
import { shown } from '../ledger';
import { isPurpose, papersFor } from '../remittancePapers';
import {
  type AnyApplication,
  applicationOf,
  applicationsOf,
  approvalEnds,
  forSenders,
  handIn,
  isFile,
  isOrder,
  isTracing,
  leftIn,
  newPaper,
  open,
  type Paper,
  papersEnd,
  type RemittanceFile,
  recordIn,
  type Stated,
  supplementEnds,
} from '../remittances';
import { settings } from '../settings';
import { swiftBankAt } from '../swiftBanks';
import { orderDetail, orderRow } from './remittanceOrders';
import { changeTracing, createTracing, sendTracing, tracingDetail, tracingRow } from './remittanceTracing';
import { isWorkingTime } from './transfers';

const LARGEST = 8_000_000;
const CLOSED: Words = ['Hồ sơ này không sửa được nữa', 'This can no longer be changed'];
export const moment = (at: number) => `${written(at, 'YYYY-MM-DDTHH:mm:ss')}+07:00`;

/** The service reports what it cannot accept as an answer of its own, with the part of the form that is wrong. */
export const declined = ({ say }: Pick<SignedInCall, 'say'>, words: Words, inputErrorCode?: ErrorCode) => ({
  code: -1,
  message: say(words),
  inputErrorCode,
});

/**
 * Blanks go before the cut, so that they do not use up the length: two blanks and AUD, cut to 3,
 * give AUD, while cutting first would leave A. Null and undefined become an empty string.
 */
const text = (value: unknown, most: number) =>
  String(value ?? '')
    .trim()
    .slice(0, most);

/**
 * Builds the whole record anew with the same keys each time, which lets `submitFile` compare it
 * with the stored one. A field that the phone leaves out is not filled from the old record, except
 * the e-mail address.
 */
function stated(body: Body, before?: Stated): Stated {
  const data = recordIn(body);
  // Zero, negative numbers and text that is no number fail `amount > 0` and end as undefined, so
  // later steps need only ask whether there is an amount.
  const amount = Number(data.amount);
  return {
    currency: text(data.currency, 3),
    purposeCode: text(data.purposeCode, 11),
    amount: amount > 0 ? amount : undefined,
    presenterIdentity: text(data.presenterIdentity, 15),
    presenterType: Number(data.presenterType) || 0,
    beneficiaryAccountNumber: text(data.beneficiaryAccountNumber, 34),
    beneficiaryBankCode: text(data.beneficiaryBankCode, 11),
    beneficiaryName: text(data.beneficiaryName, 35),
    beneficiaryAddress: text(data.beneficiaryAddress, 105),
    intermediaryBankCode: text(data.intermediaryBankCode, 11),
    paymentAccNo: text(data.paymentAccNo, 34),
    transitCode: text(data.transitCode, 10),
    remark: text(data.remark, 140),
    customerName: text(data.customerName, 35),
    customerAddress: text(data.customerAddress, 105),
    customerEmail: text(data.customerEmail, 100) || before?.customerEmail,
  };
}

type Problem = readonly [words: Words, part?: ErrorCode];

/** The first thing that keeps a file from being sent. */
function problemOf({ bank, customer }: SignedInCall, { data, papers, wanted }: RemittanceFile): Problem | undefined {
  const receiving = swiftBankAt(data.beneficiaryBankCode);
  const { BENEFITS_BANK, BENEFITS_ACCOUNT, INTERMEDIARY_BANK, MONEY_AMOUNT, REMITTERS, TRANSFER_CONTENT } = ERROR_CODE;
  const account = bank.ledger.find(data.paymentAccNo);
  // Names the papers still lacking, in Vietnamese for 0 and in English for 1. One is lacking if
  // the purpose requires it or the bank has asked for it, and none is attached under its code.
  const missing = (language: 0 | 1) =>
    papersFor(data.purposeCode, (words) => words[language])
      .filter(
        ({ code, required }) =>
          (required || wanted.includes(code)) && !papers.some((paper) => paper.checklist === code),
      )
      .map(({ name }) => name)
      .join(', ');
  // The first row that holds is the one the customer hears, so their order decides which of
  // several faults comes up. The conditions of all rows are worked out before one is picked, which
  // is why later rows must cope with a bank or account that was not found, even where an earlier
  // row reports it.
  const problems: [boolean, Words, ErrorCode?][] = [
    [!isPurpose(data.purposeCode), ['Mục đích chuyển tiền không hợp lệ', 'This purpose is not known']],
    [!(data.currency in rates(bank)), ['Vui lòng chọn loại tiền', 'Please choose a currency'], MONEY_AMOUNT],
    [
      data.purposeCode.startsWith('CTO1') && !data.amount,
      ['Vui lòng nhập số tiền theo giấy tờ', 'Please enter the amount that your documents state'],
      MONEY_AMOUNT,
    ],
    [
      account?.owner !== customer.cif,
      ['Số tài khoản người chuyển không phải của Quý khách', "The remitter's account is not yours"],
      REMITTERS,
    ],
    [
      !data.customerName || !data.customerAddress,
      ['Thiếu thông tin người chuyển', 'The remitter is incomplete'],
      REMITTERS,
    ],
    [
      !!data.intermediaryBankCode && !swiftBankAt(data.intermediaryBankCode),
      ['Không tìm thấy ngân hàng trung gian', 'The intermediary bank is not known'],
      INTERMEDIARY_BANK,
    ],
    [!receiving, ['Không tìm thấy ngân hàng thụ hưởng', 'The beneficiary bank is not known'], BENEFITS_BANK],
    [
      wantsTransitCode(data.currency, receiving) && !receiving?.branches?.test(data.transitCode ?? ''),
      [
        `Số BSB hoặc Transit Code ${data.transitCode} không thuộc ngân hàng này`,
        `The BSB or transit code ${data.transitCode} does not belong to this bank`,
      ],
      BENEFITS_BANK,
    ],
    [
      !data.beneficiaryAccountNumber || !data.beneficiaryName || !data.beneficiaryAddress,
      ['Thiếu thông tin người thụ hưởng', 'The beneficiary is incomplete'],
      BENEFITS_ACCOUNT,
    ],
    [!data.remark, ['Vui lòng nhập nội dung chuyển tiền', 'Please say what the money is for'], TRANSFER_CONTENT],
    [missing(0) !== '', [`Hồ sơ còn thiếu: ${missing(0)}`, `Still missing: ${missing(1)}`]],
  ];
  const found = problems.find(([isWrong]) => isWrong);
  return found && [found[1], found[2]];
}

/**
 * Papers and approval run out on dates of their own. Neither date changes `state`, which stays at
 * approve, so code that cares about them must ask these two as well. At the exact moment of the
 * end both still hold.
 */
const isExpired = (one: RemittanceFile, now: number) => one.state === 'approve' && papersEnd(one) < now;
const isDormant = (one: RemittanceFile, now: number) => one.state === 'approve' && approvalEnds(one) < now;

function createFile(call: SignedInCall) {
  const { bank, customer, body } = call;
  const data = stated(body);
  // The purpose alone is checked, since it decides which papers are listed; the rest may be
  // incomplete until the draft is sent.
  if (!isPurpose(data.purposeCode))
    return declined(call, ['Mục đích chuyển tiền không hợp lệ', 'This purpose is not known']);
  const { code } = open<RemittanceFile>(bank, {
    type: BUSINESS.CREATE_DOC,
    cif: customer.cif,
    at: bank.clock.now(),
    papers: [],
    state: 'draft',
    data,
    answered: 0,
    wrong: [],
    wanted: [],
  });
  return { requestCode: code };
}

/** Sends a file to the bank. The same again changes nothing, also once the bank has agreed to it. */
function submitFile(call: SignedInCall, file: RemittanceFile, data = stated(call.body, file.data)) {
  const { bank } = call;
  const now = bank.clock.now();
  // A lapsed approval does not count as agreed, so such a file goes through the checks again and
  // can be handed in once more.
  const isAgreed = file.state === 'approve' && !isDormant(file, now);
  if (isAgreed && isDeepStrictEqual(data, file.data)) return { requestCode: file.code };
  if (isAgreed || file.state === 'expire') return declined(call, CLOSED);
  // The new data is checked in a copy, so a declined form leaves the stored file as it was.
  const problem = problemOf(call, { ...file, data });
  if (problem) return declined(call, ...problem);
  file.data = data;
  // A file already in process takes over the new data without being handed in a second time.
  if (file.state !== 'process') handIn(bank, file);
  return { requestCode: file.code };
}

/**
 * Status 2 is not listed because no state stands for it: `fileRow` gives it to an approval that
 * has lapsed.
 */
const STATUS = { draft: 0, process: 4, update: 3, approve: 1, expire: 5 };

function fileRow({ bank }: SignedInCall, file: RemittanceFile) {
  const now = bank.clock.now();
  const { data, state, answered, code, at } = file;
  // CTO1.01.002 gives the type CTO1 here and, from its first seven characters, the subtype
  // CTO1.01.
  const [type] = data.purposeCode.split('.');
  const isOver = isDormant(file, now);
  return {
    requestCode: code,
    type,
    subType: data.purposeCode.slice(0, 7),
    purposeCode: data.purposeCode,
    status: isOver ? 2 : STATUS[state],
    amount: data.amount,
    currency: data.currency,
    beneficiaryName: data.beneficiaryName,
    beneficiaryAccountNumber: data.beneficiaryAccountNumber,
    createdAt: moment(at),
    ...(state === 'approve' && {
      approvedTime: moment(answered),
      limitEndDate: written(approvalEnds(file), 'YYYY-MM-DD'),
      expiredDocument: isExpired(file, now),
      expiredApprove: isOver,
    }),
    ...((state === 'update' || state === 'expire') && {
      submitedAt: moment(answered),
      deadlineForSubmission: written(supplementEnds(file), 'YYYY-MM-DD'),
    }),
  };
}

export const attached = (papers: Paper[], code: string) =>
  papers
    .filter(({ checklist }) => checklist === code)
    .map(({ uuid, fileName, extension }) => ({ fileUuid: uuid, fileName, fileExtension: extension }));

/** What a returned file lists is what is missing; any other lists what was handed in. */
function listed(call: SignedInCall, file: RemittanceFile) {
  const all = papersFor(file.data.purposeCode, call.say);
  if (file.state === 'update')
    return all
      .filter(({ code }) => file.wanted.includes(code))
      .map((one) => ({ ...one, required: true, attachments: [] }));
  if (isExpired(file, call.bank.clock.now()))
    return all.filter(({ required }) => required).map((one) => ({ ...one, attachments: [] }));
  return all.map((one) => ({ ...one, attachments: attached(file.papers, one.code) }));
}

function fileDetail(call: SignedInCall, file: RemittanceFile) {
  const { bank, customer } = call;
  // The remitter's fields are taken out of the rest so that they go out under `customer`.
  const { customerName: name, customerAddress: address, customerEmail, ...data } = file.data;
  const { countryCode, countryName } = swiftBankAt(data.beneficiaryBankCode) ?? {};
  return {
    ...fileRow(call, file),
    ...data,
    beneficiaryBankCountryCode: countryCode,
    beneficiaryBankCountryName: countryName,
    customer: { name, address, emails: [customerEmail || customer.email] },
    checklist: listed(call, file),
    inputErrorCode: file.wrong.join(','),
    workingDay: isWorkingTime(bank.clock.now()),
    remainingAmount: data.currency in rates(bank) ? shown(leftIn(bank, file), data.currency as Foreign) : undefined,
  };
}

/**
 * A lapsed approval remains under APPLICATION_APPROVE, marked as expired in its row. A draft fits
 * none of these tabs, so `search` does not show it.
 */
const TAB: Record<string, (file: RemittanceFile) => boolean> = {
  APPLICATION_APPROVE: ({ state }) => state === 'approve',
  APPLICATION_ACTIVE: ({ state }) => state === 'approve',
  APPLICATION_UPDATE: ({ state }) => state === 'update',
  APPLICATION_PROCESS: ({ state }) => state === 'process',
  APPLICATION_EXPIRE: ({ state }) => state === 'expire',
};

/**
 * NFD splits letters from their marks, which are then dropped. The letter đ does not split and
 * needs a replacement of its own: Nguyễn Đức becomes nguyen duc.
 */
const plain = (words: string) => words.normalize('NFD').replace(/\p{M}/gu, '').replace(/đ/gi, 'd').toLowerCase().trim();

/** One page of the customer's own applications, the newest first. */
function search(call: SignedInCall) {
  const { bank, customer, text } = call;
  const all = applicationsOf(bank, customer);
  const code = text('code');
  const name = plain(text('beneficiaryName'));
  // A date that is missing or unreadable parses to NaN, which leaves that end of the period open.
  const from = Date.parse(text('fromDate')) || 0;
  const to = Date.parse(text('toDate')) || Number.POSITIVE_INFINITY;
  // An order is matched by the data of the file it was made under. An empty purpose or name
  // matches everything, since a text starts with and contains the empty string.
  const isAsked = (one: { at: number }, { purposeCode, beneficiaryName }: Stated) =>
    one.at >= from &&
    one.at <= to &&
    purposeCode.startsWith(text('purposeCode')) &&
    plain(beneficiaryName).includes(name);
  const rows: object[] =
    code === 'APPLICATION_REMITTANCE'
      ? all.flatMap((one) => (isOrder(one) && isAsked(one, one.file.data) ? [orderRow(one)] : []))
      : code === 'APPLICATION_INVEST'
        ? all.flatMap((one) => (isFile(one) || isOrder(one) || !one.sent ? [] : [tracingRow(one)]))
        : all.flatMap((one) => (isFile(one) && TAB[code]?.(one) ? [fileRow(call, one)] : []));
  const first = Number(text('first')) || 0;
  // `totalRows` counts before the page is cut, so the phone can tell whether more follows. With
  // `first` 20 and `rows` 10, rows 20 to 29 are sent, counted from 0.
  return { items: rows.slice(first, first + (Number(text('rows')) || 20)), totalRows: rows.length };
}

const detailOf = (call: SignedInCall, one: AnyApplication) =>
  isFile(one) ? fileDetail(call, one) : isOrder(one) ? orderDetail(call, one) : tracingDetail(call, one);

/** Papers can be added and taken off until the bank has the application, and when it has given it back. */
function openToPapers({ bank, customer }: SignedInCall, code: string) {
  const one = applicationOf(bank, customer, code);
  // A lapsed approval is open as well, because it needs new papers before it can be sent again. An
  // order is neither a file nor a question and is refused.
  const isOpen = isFile(one)
    ? one.state === 'draft' || one.state === 'update' || isDormant(one, bank.clock.now())
    : isTracing(one) && (!one.sent || one.status === TTR_CHECKING_STATUS.NEED_RESPONSE);
  if (!isOpen) throw refuse(400, CLOSED, 'CT-020');
  return one;
}

/** Papers that have arrived and belong to nothing yet. */
const arrived = books(() => new Map<string, { cif: string; code: string; paper: Paper }>());

/**
 * The beginnings are written as characters of one byte each, which is why the content is read as
 * latin1 for the comparison.
 */
const KINDS = [
  { extension: 'pdf', begins: '%PDF' },
  { extension: 'jpg', begins: '\xff\xd8\xff' },
  { extension: 'jpg', begins: '\x89PNG' },
] as const;

async function takePaper(call: SignedInCall) {
  const { bank, customer, body, text } = call;
  if (text('module_code') !== 'chuyentien_qt' || text('api_key') !== settings.documentKey)
    throw refuse(403, ['Yêu cầu không hợp lệ', 'The request is not valid'], 'DO-001');
  // Owner and state are settled before the content is read, so a paper for a closed application
  // does not get as far as `arrived`.
  const { code } = openToPapers(call, text('module_app_id'));
  const file = body.files as File | undefined;
  // A field that is missing or plain text counts as empty content, fits none of the kinds and ends
  // in DO-002.
  const content = file && typeof file === 'object' ? Buffer.from(await file.arrayBuffer()) : Buffer.alloc(0);
  // What a file calls itself proves nothing.
  const kind = KINDS.find(({ begins }) => content.toString('latin1', 0, begins.length) === begins);
  if (!file || !kind)
    throw refuse(400, ['Chỉ nhận ảnh hoặc tệp PDF', 'Only pictures and PDF files are accepted'], 'DO-002');
  if (content.length > LARGEST) throw refuse(400, ['Tệp quá lớn', 'The file is too large'], 'DO-003');
  const paper = newPaper(file.name, kind.extension, content);
  // The owner and the application are kept with the paper, because attaching it is a separate
  // request that compares both.
  arrived(bank).set(paper.uuid, { cif: customer.cif, code, paper });
  const { uuid, fileName, extension } = paper;
  return { data: [{ uuid, fileName, fileId: uuid, fileExtension: extension }] };
}

/** How much can still leave under each file that the bank has agreed to. */
const limits = ({ bank, customer }: SignedInCall) => {
  const files = applicationsOf(bank, customer)
    .filter(isFile)
    .filter((file) => file.state === 'approve' && !isDormant(file, bank.clock.now()));
  const items = files.map((file) => ({
    requestCode: file.code,
    currency: file.data.currency,
    remainingAmount: shown(leftIn(bank, file), file.data.currency as Foreign),
  }));
  return { items, totalRows: items.length };
};

export const remittanceFilesAnswers = forSenders(
  answers({
    ttrLimitTransfer: limits,
    ttrApplicationCreate: (call) =>
      call.text('type') === BUSINESS.CHECKING_TYPE ? createTracing(call) : createFile(call),
    applicationSearch: search,
    ttrValidDoc: search,
    ttrGetTransferHistory: search,
    uploadTTRDocument: takePaper,
    attachFileChecklist: (call) => {
      const { bank, customer, text } = call;
      const one = openToPapers(call, text('requestCode'));
      const known = arrived(bank).get(text('fileId'));
      // This comes before the check of the owner because the first attachment has taken the paper
      // out of `arrived`. A repeated request would find nothing there and be refused.
      if (one.papers.some(({ uuid }) => uuid === text('fileId'))) return {};
      // An unknown id leaves `known` undefined, which fails the first comparison, so `known`
      // exists from here on.
      if (known?.cif !== customer.cif || known.code !== one.code) throw notYours();
      arrived(bank).delete(text('fileId'));
      // Phones write the letters of a file's own name otherwise when they send it.
      const fileName = text('name') || known.paper.fileName;
      one.papers.push({ ...known.paper, fileName, checklist: text('checklistCode') });
      return {};
    },
  }),
);

const APPLICATION = 'cross-exchange/v1/application/{code}';
const own = ({ bank, customer, path }: SignedInCall) => applicationOf(bank, customer, path.code ?? '');

/** Sends what the bank already holds; an order went out when it was confirmed. */
function submitHeld(call: SignedInCall) {
  const one = own(call);
  if (isOrder(one)) return orderDetail(call, one);
  const sent = isFile(one) ? submitFile(call, one, one.data) : sendTracing(call, one);
  // `submitFile` answers a success with `requestCode` and a refusal with `code`, so this key tells
  // them apart, and a file that was accepted is answered with its full detail.
  return 'code' in sent ? sent : detailOf(call, one);
}

export const remittanceServices = forSenders(
  services({
    'POST ttr/api/v1/application/{code}/submit': submitHeld,
    [`GET ${APPLICATION}`]: (call) => detailOf(call, own(call)),
    [`PUT ${APPLICATION}`]: (call) => {
      const one = own(call);
      if (isOrder(one)) throw notYours();
      return isFile(one) ? submitFile(call, one) : changeTracing(call, one);
    },
    [`GET ${APPLICATION}/checklist`]: ({ text, say }) => papersFor(text('code'), say),
    [`GET ${APPLICATION}/checklists`]: (call) => {
      const one = own(call);
      // What already has a paper drops out, so the phone gets what is still to be handed in.
      return isFile(one) ? listed(call, one).filter(({ attachments }) => !attachments.length) : [];
    },
    [`DELETE ${APPLICATION}/checklist/{checklist}/file/{file}`]: (call) => {
      const { code = '', checklist, file } = call.path;
      const one = openToPapers(call, code);
      // Both the id and the checklist code have to match. If no paper does, nothing changes and
      // the answer is the same, so the request can be repeated.
      one.papers = one.papers.filter((paper) => paper.uuid !== file || paper.checklist !== checklist);
      return {};
    },
    'GET cross-exchange/v1/document/download': ({ bank, customer, text }) => {
      const { papers } = applicationOf(bank, customer, text('requestCode'));
      const paper = papers.find(({ uuid }) => uuid === text('fileId'));
      if (!paper) throw notYours();
      return new Content(paper.extension === 'pdf' ? 'application/pdf' : 'image/jpeg', paper.content);
    },
  }),
);
