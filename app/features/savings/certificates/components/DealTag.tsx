/*
 * Turns a deal's type code into a tag through a table. Sell types and customer types lead to the
 * same two tags.
 */
import { StatusTag } from '#/components/lists/StatusTag';
import { t } from '#/core/translator';
import { IDCustomerType, IDSellType } from '../codes';

const DATE = ['news', 'certificatesOfDeposit.deal.changeHoldDate'] as const;
const BUYER = ['refused', 'certificatesOfDeposit.deal.changeHold3p'] as const;
const OTHER = ['quiet', 'certificatesOfDeposit.deal.otherTransaction'] as const;
/**
 * The undefined in the value type makes the compiler ask for a fallback where a code is looked up.
 */
const TAGS: Record<string, typeof DATE | typeof BUYER | undefined> = {
  [IDSellType.CHANGE_DATE]: DATE,
  [IDCustomerType.CHANGE_DATE]: DATE,
  [IDSellType.CHANGE_3P]: BUYER,
  [IDCustomerType.CHANGE_3P]: BUYER,
};

/** Which kind of deal this is. */
export function DealTag({ idType = '' }: { idType?: string }) {
  const [kind, text] = TAGS[idType] ?? OTHER;
  return <StatusTag kind={kind} text={t(text)} />;
}
