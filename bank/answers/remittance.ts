/*
 * Answers what a phone asks while a remittance form is being filled in: purposes, currencies,
 * terms, banks abroad and earlier beneficiaries. The first three come from fixed tables, put into
 * one language by `say`, while saved banks and beneficiaries are drawn from the customer's
 * approved files. Nothing is stored or changed here.
 */
import { TTR_CATEGORY_CODE } from '../../app/features/remittance/codes';
import { answers, type Words } from '../call';
import { guides } from '../remittancePapers';
import { applicationsOf, forSenders, isFile, type Stated } from '../remittances';
import { bankRecord, swiftBankAt, swiftBanksAt } from '../swiftBanks';

const CURRENCIES: [code: string, name: Words][] = [
  ['USD', ['Đô la Mỹ', 'US dollar']],
  ['EUR', ['Đồng Euro', 'Euro']],
  ['GBP', ['Bảng Anh', 'Pound sterling']],
  ['JPY', ['Yên Nhật', 'Japanese yen']],
  ['AUD', ['Đô la Úc', 'Australian dollar']],
  ['CAD', ['Đô la Canada', 'Canadian dollar']],
  ['SGD', ['Đô la Singapore', 'Singapore dollar']],
];

const PURPOSES: [code: string, name: Words][] = [
  [TTR_CATEGORY_CODE.TUITION, ['Học phí', 'Tuition']],
  [TTR_CATEGORY_CODE.SUBSISTENCE, ['Sinh hoạt phí', 'Living costs']],
  [TTR_CATEGORY_CODE.ALLOWANCE, ['Trợ cấp thân nhân', 'Support for relatives']],
];

const TERMS: Words = [
  `<p class="title">Điều khoản chuyển tiền quốc tế</p>
  <p class="content">1. Quý khách chuyển tiền đúng mục đích đã khai và chịu trách nhiệm về giấy tờ đã gửi.</p>
  <p class="content">2. Ngân hàng bán ngoại tệ theo tỷ giá đã báo khi Quý khách xác nhận lệnh.</p>
  <p class="content">3. Phí của ngân hàng nước ngoài có thể được trừ vào số tiền người thụ hưởng nhận được.</p>
  <p class="content">4. Lệnh đã gửi đi chỉ được sửa hoặc huỷ khi ngân hàng nước ngoài đồng ý.</p>`,
  `<p class="title">Terms for transfers abroad</p>
  <p class="content">1. You send money for the purpose that you have stated and answer for the documents that you hand in.</p>
  <p class="content">2. We sell foreign currency at the rate that you were shown when you confirmed the order.</p>
  <p class="content">3. Banks abroad may deduct their charges from what the beneficiary receives.</p>
  <p class="content">4. An order that has left can only be changed or recalled if the bank abroad agrees.</p>`,
];

/**
 * Keeps one item for each key. A Map holds a key at the place where it first came but with the
 * value that came last, so A1, B, A2 gives A2, B.
 */
const once = <Item>(items: Item[], keyOf: (item: Item) => unknown) => [
  ...new Map(items.map((item) => [keyOf(item), item])).values(),
];

export const remittanceAnswers = forSenders(
  answers({
    ttrCategorySearch: ({ text, say }) => {
      if (text('code') === 'ctqt_checklist_qna') return guides(say);
      // A code other than the two named here is answered with the purposes.
      const named = text('code') === 'ctqt_currency_mobile' ? CURRENCIES : PURPOSES;
      return named.map(([code, name], id) => ({ id, code, description: say(name) }));
    },
    ttrGetTermCondition: ({ say }) => [{ value: say(TERMS) }],
    bankInfoSwiftCode: ({ text }) => {
      const found = swiftBanksAt(text('bicCode'));
      // Without `rows`, or with 0 or something that is no number, ten banks at most are sent;
      // `totalRows` counts what was found before the cut.
      return { items: found.slice(0, Number(text('rows')) || 10).map(bankRecord), totalRows: found.length };
    },
    // Whom the customer has sent money to, as far as the bank has agreed to it.
    ttrGetSwiftCodeSaved: ({ bank, customer }) => {
      // A file stays in state approve after its approval has lapsed, so a bank used long ago is
      // still offered.
      const known = applicationsOf(bank, customer).flatMap((one) =>
        isFile(one) && one.state === 'approve' ? [one.data] : [],
      );
      return {
        items: once(known, (data) => data.beneficiaryBankCode).flatMap((data) => {
          // A code that the directory does not find is left out, so the list can be shorter than
          // the number of banks used.
          const found = swiftBankAt(data.beneficiaryBankCode);
          return found ? [bankRecord(found)] : [];
        }),
      };
    },
    ttrBeneficiary: ({ bank, customer }) => {
      const known = applicationsOf(bank, customer).flatMap((one) =>
        isFile(one) && one.state === 'approve' ? [one.data] : [],
      );
      const record = (data: Stated) => ({
        accountNumber: data.beneficiaryAccountNumber,
        account: { number: data.beneficiaryAccountNumber },
        name: data.beneficiaryName,
        address: data.beneficiaryAddress,
      });
      // Two files for the same account number make one entry, even if the names differ.
      return { items: once(known, (data) => data.beneficiaryAccountNumber).map(record) };
    },
  }),
);
