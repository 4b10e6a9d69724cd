/** Categories of the bank's catalogue. */
export const SERVICES_TYPE = {
  POSTPAID_MOBILE: 'BP_PPM',
  ELECTRIC: 'BP_ELE',
  WATER: 'BP_WAT',
  TELEVISION: 'BP_TLV',
  INTERNET: 'BP_ITN',
  HOME_PHONE: 'BP_HMP',
  TICKET: 'BP_TIK',
  INSURANCE_FINANCE: 'BP_INF',
  BP_TUITION: 'BP_TUT',
  ORTHER: 'ORTHER',
  MOBILE: 'RG_MOB',
  MOBILE_CARD: 'RB_MBC',
  TUITION: 'RG_TUT',
  VETC: 'RG_VETC',
  GAME: 'RG_GAM',
  PREPAID_CARD: 'RG_PPC',
} as const;

/** What a customer is known by there. */
export const codeLabel = (categoryCode?: string) =>
  categoryCode === SERVICES_TYPE.TICKET ? 'product.ticket_code' : 'product.customer_code';

export const PAYMENT_METHOD = { PAYMENT_METHOD_ACCT: 'ACCT', PAYMENT_METHOD_CARD: 'CREDIT' } as const;

export const BILL_PAYMENT_TYPE = { BILLING: 'BP', TOPUP: 'RG' } as const;

/** Television whose bills are offers: a customer pays one of them. */
export const serviceCodeKPlus = '160018';

/** The category whose bills can be paid automatically. */
export const serviceCodeElectric = SERVICES_TYPE.ELECTRIC;
