import type { ApiAction } from '#/core/api/types';
import type { TextKey } from '#/core/translator';
import { Translator } from '#/core/translator';
import { common, Utils } from '#/core/utils';
import type { Prepared } from '#/features/accounts/state/records';
import { isTavro } from './product';
import type { CardOrder, NewCard } from './records';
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
      minMaxBilling: credit?.minAuto ? '0' : '1',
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

type Flow = Orders & {
  title: TextKey;
  /** Who recommended the card: any code, or the number of somebody in sales. */
  referral?: 'validRefer' | 'validSaleCode';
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
    form: 'CreateCardCredit',
    confirm: 'ConfirmCardCredit',
    verify: 'VerifyCardCredit',
    result: 'SuccessCardCredit',
  },
} as const satisfies Record<string, Flow & Record<'form' | 'confirm' | 'verify' | 'result', string>>;

export type FlowName = keyof typeof FLOWS;
