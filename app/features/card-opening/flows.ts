import type { ApiAction } from '#/core/api/types';
import { type TextKey, Translator, t } from '#/core/translator';
import { common, Utils } from '#/core/utils';
import type { Prepared } from '#/features/accounts/state/records';
import { isTavro } from './product';
import type { CardForm, CardOrder, CreditWish, NewCard } from './records';
import { debitCardOperations } from './state/debitCard';
import { openCardOperations } from './state/opencard';

/** What proves an order, and whether the customer's account was opened from afar. */
type Proof = { otpInput?: string; tokenTransaction?: string; sessionId?: string; isEkyc: boolean };

type Orders = {
  prepare: (order: CardOrder, isEkyc: boolean) => ApiAction<Prepared>;
  complete: (order: CardOrder, proof: Proof) => ApiAction<NewCard>;
};

const QUESTION = 'TEN TRUONG HOC DAU TIEN CUA BAN';

const debit = (address: string): Orders => ({
  prepare: ({ itemCard, selectedAcc, question, refer, fullName, fromOpenAccount }, isEkyc) =>
    debitCardOperations.prepareCardProduct({
      cardCode: itemCard.cardCode,
      paymentAccount: fromOpenAccount
        ? (selectedAcc?.accountInString ?? selectedAcc?.indentifyNumber)
        : selectedAcc?.acctNo,
      secretQuestion: `${QUESTION} ?`,
      secretAnswer: question.trim(),
      cardForm: 'virtual',
      address,
      saleCode: refer ?? null,
      fullName,
      policyCode: isEkyc ? 'EKYC' : '',
    }),
  complete: ({ isSwitch }, proof) => debitCardOperations.completeCardProduct({ ...proof, isActive: isSwitch }),
});

const staff: Orders = {
  prepare: ({ itemCard, selectedAcc, question, refer, fullName, credit }) =>
    openCardOperations.getPrepareCardCredit({
      cardCode: itemCard.cardCode,
      paymentAccount: selectedAcc?.acctNo ?? '',
      secretQuestion: QUESTION,
      secretAnswer: question.trim(),
      cardForm: credit?.form,
      address: credit?.delivery?.branch?.subBranch ?? 'HO',
      saleCode: refer ?? '',
      fullName,
      maxLimit: credit?.maxLimit,
      currentLimit: credit?.amount,
      minMaxBilling: credit?.repayment === 'full' ? '1' : '0',
      language: Utils.convertLanguage(Translator.currentLocale()),
    }),
  complete: ({ itemCard, isSwitch, credit }, { isEkyc: _, ...proof }) =>
    openCardOperations.completeCardCredit({
      ...proof,
      isActive: isSwitch,
      branchCode: credit?.branchCode?.codeInCore ?? '0011',
      templateId: common.getImageColorId(credit?.colorCode),
      colorCode: credit?.form === 'physical' && isTavro(itemCard) ? (credit.colorCode ?? 'ORANGE') : null,
    }),
};

/** The bank decides on these applications later; what it is told is filed under its own numbers. */
const classic: Orders = {
  prepare: ({ selectedAcc, question, refer, credit }) => {
    const { securityName, conditions: _, ...application } = credit?.application ?? {};
    const isAutoDept = credit?.repayment !== 'none' && !!selectedAcc;
    return openCardOperations.prepareRegister({
      ...application,
      amountCredit: String(credit?.amount),
      rolloutAcctNo: isAutoDept ? selectedAcc.acctNo : null,
      subBranch: credit?.delivery?.branch?.subBranch,
      isAutoDept,
      scretQuestion: t('opencard.sec_question'),
      scretAnswer: Utils.clean_vietnamese(securityName || question),
      minOrMaxBilling: credit?.repayment === 'least' ? 0 : 1,
      saleCode: refer ?? '',
    });
  },
  complete: ({ refer }, { tokenTransaction, sessionId = '0', otpInput }) =>
    openCardOperations.completeRegister({ tokenTransaction, sessionId, otpInput, saleCode: refer ?? '' }),
};

type Flow = Orders & {
  title: TextKey;
  /** Who recommended the card: any code, or the number of somebody in sales. */
  referral?: 'validRefer' | 'validSaleCode';
  /** For credit cards: as what they can be made, and how they can be repaid. The first is chosen to begin with. */
  forms?: readonly CardForm[];
  repayments?: readonly CreditWish['repayment'][];
  /** The bank names no card yet when it takes the order, and lets a wrong code be typed again. */
  isApplication?: true;
};

/** In what the cards differ that can be ordered in the app. */
export const FLOWS = {
  international: {
    ...debit('HO'),
    title: 'international_debit_card.open_card_debit_pexrao',
    referral: 'validRefer',
    form: 'InitCardInfoDebit',
    confirm: 'ConfirmDebitCard',
    verify: 'VerifyOpenedDebit',
    result: 'SuccessCardOpenDebit',
  },
  domestic: {
    ...debit('home'),
    title: 'card_debit.open_card_debit',
    referral: 'validSaleCode',
    form: 'CreateDebitOnline',
    confirm: 'ConfirmDebitOnline',
    verify: 'VerifyDebitOnline',
    result: 'SuccessCardDebitOnline',
  },
  /** On the way to cash from an ATM. */
  cash: {
    ...debit('home'),
    title: 'card_debit.open_card_debit',
    form: 'CreateCardScreen',
    confirm: 'CardConfirmScreen',
    verify: 'VerifyDebitOnline',
    result: 'CreateCardSuccess',
  },
  staff: {
    ...staff,
    title: 'opencard.title',
    referral: 'validSaleCode',
    forms: ['virtual', 'physical'],
    repayments: ['least', 'full'],
    form: 'CreateCardCredit',
    confirm: 'ConfirmCardCredit',
    verify: 'VerifyCardCredit',
    result: 'SuccessCardCredit',
  },
  classic: {
    ...classic,
    title: 'opencard.title',
    referral: 'validRefer',
    forms: ['physical'],
    repayments: ['none', 'full', 'least'],
    isApplication: true,
    form: 'OpenCardInput',
    confirm: 'OpenCardCondition',
    verify: 'OpenCardVerify',
    result: 'OpenCardSuccess',
  },
} as const satisfies Record<string, Flow & Record<'form' | 'confirm' | 'verify' | 'result', string>>;

export type FlowName = keyof typeof FLOWS;
