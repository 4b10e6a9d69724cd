import type { ApiAction } from '#/core/api/types';
import { type TextKey, Translator, t } from '#/core/translator';
import { common, Utils } from '#/core/utils';
import type { Prepared } from '#/features/accounts/state/records';
import { isTavro } from './product';
import type { CardForm, CardOrder, Contract, CreditWish, DeliveryAddress, IssuedCard } from './records';
import { addressText, isSubCard } from './reissue';
import type { ANSWER_FAULTS } from './rules';
import { debitCardOperations } from './state/debitCard';
import { openCardOperations } from './state/opencard';
import { preApproveOperations } from './state/preApprove';

/** What proves an order, and whether the customer's account was opened from afar. */
type Proof = {
  otpInput?: string;
  tokenTransaction?: string;
  sessionId?: string;
  isEkyc?: boolean;
  authVerificationId?: string;
  tranSn?: string;
};

type Orders = {
  prepare: (order: CardOrder, isEkyc: boolean) => ApiAction<Prepared & Contract>;
  complete: (order: CardOrder, proof: Proof) => ApiAction<IssuedCard>;
};

const QUESTION = 'TEN TRUONG HOC DAU TIEN CUA BAN';

const debit = (address: string): Orders => ({
  prepare: ({ itemCard, selectedAcc, question, refer, fullName, fromOpenAccount }, isEkyc) =>
    debitCardOperations.prepareCardProduct({
      cardCode: itemCard.cardCode,
      paymentAccount:
        (fromOpenAccount && (selectedAcc?.accountInString ?? selectedAcc?.indentifyNumber)) || selectedAcc?.acctNo,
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
      language: language(),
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
    const { securityName, cardCode, liabilityContract, tranSn, shortName, regNumber } = credit?.application ?? {};
    const isAutoDept = credit?.repayment !== 'none' && !!selectedAcc;
    return openCardOperations.prepareRegister({
      cardCode,
      liabilityContract,
      tranSn,
      shortName,
      regNumber,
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
  complete: ({ refer }, { tokenTransaction, sessionId, otpInput }) =>
    openCardOperations.completeRegister({
      tokenTransaction,
      sessionId: sessionId || '0',
      otpInput,
      saleCode: refer ?? '',
    }),
};

export const language = () => Utils.convertLanguage(Translator.currentLocale());

/** The card system knows its colours by one name, whatever the customer reads. */
const COLOUR_NAMES: Record<string, string | undefined> = {
  PINK: 'Hồng',
  BLUE: 'Xanh dương',
  YELLOW: 'Vàng',
  GREEN: 'Xanh lá',
};

/** Branches have codes; an address is written without accents. */
const placeCode = (delivery?: DeliveryAddress) =>
  delivery ? (delivery.branch?.subBranch ?? Utils.clean_vietnamese(addressText(delivery))) : 'HO';

/** Granted before it was asked for, and signed on the phone. */
const preApproved: Orders = {
  prepare: ({ itemCard, selectedAcc, question, refer, fullName, credit, relationInfo }) =>
    preApproveOperations.prepareIssuanceCard({
      cardCode: itemCard.cardCode,
      paymentAccount: selectedAcc?.acctNo ?? '',
      secretQuestion: QUESTION,
      secretAnswer: question.trim(),
      cardForm: credit?.form,
      address: placeCode(credit?.delivery),
      receiveAddress: addressText(credit?.delivery) || null,
      receiveAtBranch: !!credit?.delivery?.branch?.subBranch,
      saleCode: refer ?? '',
      fullName,
      maxLimit: credit?.maxLimit,
      currentLimit: credit?.amount,
      minMaxBilling: credit?.repayment === 'full' ? '1' : '0',
      language: language(),
      cardColor: isTavro(itemCard) ? (COLOUR_NAMES[credit?.colorCode ?? ''] ?? 'Cam') : '',
      // Whether there is a relative shows in the relative's own fields.
      contactInfo: { ...relationInfo, isShareholder: undefined, infoType: 'FAMILY' },
      isCardApproval: false,
    }),
  complete: ({ itemCard, isSwitch, question, credit }, { authVerificationId, tranSn }) =>
    preApproveOperations.completeCardIssuance({
      authVerificationId,
      tranSn,
      isActive: isSwitch,
      branchCode: credit?.delivery?.branch?.subBranch ?? 'VN0099000',
      templateId: common.getImageColorId(credit?.colorCode),
      cardColor: isTavro(itemCard) ? credit?.colorCode : '',
      secretAnswer: question.trim() || null,
    }),
};

/** In the place of a card that the customer has. */
const reissue: Orders = {
  prepare: ({ itemCard, selectedAcc, isSwitch, replaces, credit }) => {
    const isPhysical = credit?.form === 'physical';
    const isPosted = credit?.delivery?.target === 'address';
    const paymentAccount = (replaces && !isSubCard(replaces) && selectedAcc?.acctNo) || replaces?.rbsNumber;
    return openCardOperations.getPrepareCardReissueCredit({
      contractIdentifier: replaces?.cardId,
      cardCode: itemCard.cardCode,
      templateId: common.getImageColorId(credit?.colorCode),
      cardColor: credit?.colorCode,
      cardForm: credit?.form,
      isChargeFeeDelivery: isPhysical,
      isChargeFee: isPhysical,
      address: isPosted ? placeCode(credit?.delivery).toLowerCase() : placeCode(credit?.delivery),
      minMaxBilling: credit?.repayment === 'full',
      paymentAccount,
      isActive: isSwitch,
      isChangeRbsNumber: paymentAccount !== replaces?.rbsNumber,
      language: language(),
    });
  },
  complete: (_, { isEkyc, ...proof }) => openCardOperations.completeReissueCardCredit(proof),
};

/** Where the customer sees the new card: when it works, when it should but doesn't, and when it is still to be activated. */
type Shown = Record<
  'active' | 'failed' | 'waiting',
  'CreditAcountScreen' | 'LimitAndTransactionV2Screen' | 'CreditScreen'
>;

type Flow = Orders & {
  title: TextKey;
  /** The name on the card is the one that stood on the old one, or the one that the bank knows. Else the form has it. */
  name?: 'kept' | 'known';
  /** What the card takes as answer to its security question. */
  answer: keyof typeof ANSWER_FAULTS;
  /** Who recommended the card: any code, the number of somebody in sales, or whatever the customer was told. */
  referral?: 'validRefer' | 'validSaleCode' | 'any';
  /** Where the terms are agreed to, if not on the form. */
  terms?: 'summary' | 'contract';
  /** For credit cards: as what they can be made, and how they can be repaid. The first is chosen to begin with. */
  forms?: readonly CardForm[];
  repayments?: readonly CreditWish['repayment'][];
  /** Where its colour is chosen, and where it goes. */
  colours?: 'ChooseColorCard' | 'ChooseColorCardPreApprove' | 'ChooseColorCardScreen';
  places?: 'OpenCardBranch' | 'ManagementBranchAndAddressPreApprove' | 'ManagementBranchAndAddress';
  /** The bank names no card yet when it takes the order, and lets a wrong code be typed again. */
  isApplication?: true;
  /** What the bank's answer has to bring before the customer can go on. */
  needs?: readonly (keyof Contract)[];
  /** A code of fewer digits is told, and taken all the same. */
  takesAnyReferral?: true;
  /** What the bank has refused can only be cleared up with its people. */
  needsBranch?: true;
  shows?: Shown;
};

const SHOWN: Shown = { active: 'CreditAcountScreen', failed: 'CreditScreen', waiting: 'CreditScreen' };

/** In what the cards differ that can be ordered in the app. */
export const FLOWS = {
  international: {
    ...debit('HO'),
    title: 'international_debit_card.open_card_debit_pexrao',
    answer: 'words',
    referral: 'validRefer',
    needsBranch: true,
    form: 'InitCardInfoDebit',
    confirm: 'ConfirmDebitCard',
    verify: 'VerifyOpenedDebit',
    result: 'SuccessCardOpenDebit',
  },
  domestic: {
    ...debit('home'),
    title: 'card_debit.open_card_debit',
    answer: 'text',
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
    answer: 'text',
    form: 'CreateCardScreen',
    confirm: 'CardConfirmScreen',
    verify: 'VerifyDebitOnline',
    result: 'CreateCardSuccess',
  },
  staff: {
    ...staff,
    title: 'opencard.title',
    answer: 'text',
    referral: 'validSaleCode',
    forms: ['virtual', 'physical'],
    repayments: ['least', 'full'],
    colours: 'ChooseColorCard',
    places: 'OpenCardBranch',
    form: 'CreateCardCredit',
    confirm: 'ConfirmCardCredit',
    verify: 'VerifyCardCredit',
    result: 'SuccessCardCredit',
  },
  classic: {
    ...classic,
    title: 'opencard.title',
    name: 'known',
    answer: 'any',
    referral: 'any',
    terms: 'summary',
    forms: ['physical'],
    repayments: ['none', 'full', 'least'],
    places: 'OpenCardBranch',
    isApplication: true,
    form: 'OpenCardInput',
    confirm: 'OpenCardCondition',
    verify: 'OpenCardVerify',
    result: 'OpenCardSuccess',
  },
  preApproved: {
    ...preApproved,
    title: 'pre_approve.open_card_for_pre_approve.screen_title',
    answer: 'words',
    terms: 'contract',
    referral: 'validSaleCode',
    takesAnyReferral: true,
    forms: ['virtual', 'physical'],
    repayments: ['least', 'full'],
    needs: ['contractContent', 'termMappingId', 'tranSn'],
    shows: { active: 'LimitAndTransactionV2Screen', failed: 'CreditAcountScreen', waiting: 'CreditAcountScreen' },
    colours: 'ChooseColorCardPreApprove',
    places: 'ManagementBranchAndAddressPreApprove',
    form: 'InitCardInfoForm',
    confirm: 'ConfirmCardInfo',
    verify: 'PreviewContractApprove',
    result: 'CreateCardSuccessFully',
  },
  reissue: {
    ...reissue,
    title: 'account.reissue_screen.title',
    name: 'kept',
    answer: 'any',
    repayments: ['least', 'full'],
    shows: { ...SHOWN, waiting: 'CreditAcountScreen' },
    colours: 'ChooseColorCardScreen',
    places: 'ManagementBranchAndAddress',
    form: 'UpdateCardInfo',
    confirm: 'ConfirmCardCreditSceen',
    verify: 'VerifyOpenCard',
    result: 'SuccessCardCreditReissue',
  },
} as const satisfies Record<string, Flow & Record<'form' | 'confirm' | 'verify' | 'result', string>>;

export type FlowName = keyof typeof FLOWS;
/** With what only some of them have. */
export const flowOf = (name: FlowName): Flow & { shows: Shown } => ({ shows: SHOWN, ...FLOWS[name] });
