const SCREENS: Partial<Record<string, string>> = {
  BP_PPM: 'MobilePaymentInputScreen',
  BP_ELE: 'bill_electric',
  BP_WAT: 'bill_water',
  BP_TLV: 'bill_tv',
  BP_ITN: 'bill_internet',
  BP_HMP: 'bill_landline',
  BP_TIK: 'bill_ticket',
  BP_INF: 'bill_insuarance_finance',
};

/** What the older catalogue and its reports call a category of today. */
export const MappingScreen = (categoryCode: string) => SCREENS[categoryCode] ?? '';
