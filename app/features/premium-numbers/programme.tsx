import { TopbarSpacer } from '#/components/pages/Topbar';

const customer = {
  isNewcomer: false,
  /** Of every screen's header. */
  bar: {},
  search: 'QuillaAccListSearchScreen',
  readings: 'FengshuiAccListScreen',
  readingSearch: 'FengshuiAccListSearchScreen',
  payment: 'QuillaPaymentScreen',
  notFound: 'quilla.not_found_find_number',
  /** No more numbers are shown of one search. */
  most: 40,
} as const;

/** Whose first account is not open yet has no home to go to. */
const newcomer = {
  isNewcomer: true,
  bar: { disableRightIcon: true, customRightWidget: <TopbarSpacer /> },
  search: 'NtbQuillaSelectNumAcctSearchScreen',
  readings: 'NtbQuillaFengShuiListAccountScreen',
  readingSearch: 'NtbQuillaFengShuiListAccountSearchScreen',
  payment: 'NtbQuillaInfoPaymentScreen',
  notFound: 'quilla_ntb.cannot_find_appropriate_number',
  most: 30,
} as const;

export type Programme = typeof customer | typeof newcomer;

/** Customers and newcomers choose a number on the same screens, under routes of their own. */
export const programmeOf = (routeName: string): Programme => (routeName.startsWith('Ntb') ? newcomer : customer);
