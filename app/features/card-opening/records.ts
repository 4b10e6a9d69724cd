import type { SelectableAccount } from '#/components/SelectAccount';
import type { FlowName } from './flows';

/** A card that the bank offers. */
export type CardProduct = {
  cardCode: string;
  cardName: string;
  /** Its scheme, for debit cards. */
  supplier?: string;
  /** Lines, points behind "•", or sections as JSON. */
  description?: string | null;
  descriptionEng?: string | null;
  /** The bank's page about it. */
  detailUrl?: string | null;
  /** Path of its picture at the card service. */
  cardImageUrl?: string | null;
  openFee?: number | string | null;
  annualFee?: number | string | null;
  /** Where the fee is explained that is not one amount. */
  annualFeeUrl?: string | null;
  /** The smallest credit limit that it can have. */
  limitMin?: number;
};

export type CardColourChoice = { colorCode?: string; value?: number };

/** A province, district, ward or branch. */
export type Place = {
  name?: string;
  code?: string;
  id?: string;
  branchName?: string;
  subBranch?: string;
};

/** Where a card is sent, or fetched. */
export type DeliveryAddress = {
  target?: string;
  provide?: Place | null;
  district?: Place | null;
  ward?: Place | null;
  branch?: Place | null;
  address?: string;
};

/** The account that a card draws on. */
export type LinkedAccount = SelectableAccount & { indentifyNumber?: string | null; productType?: string };

/** What the bank knows of whom a card is for. */
export type CardHolder = {
  fullName?: string;
  cardholderName?: string;
  /** There is one: no answer is asked for again. */
  secretQuestion?: string | null;
};

/** Of what a credit card can be made. */
export type CreditOffer = {
  cardCode?: string;
  maxLimit?: number;
  paymentAccount?: LinkedAccount[];
  cardColorTemplate?: CardColourChoice[];
  /** Provinces with branches. */
  listProvince?: Place[];
  /** Branches that can be named beside a sale code. */
  listBranch?: { name: string; codeInCore: string }[];
  /** Address of the terms. */
  terms?: string;
  deliveryFee?: number;
  replacementFee?: number;
};

export type NewCard = { cardId?: string; isActivated?: boolean };

export type CardForm = 'virtual' | 'physical';

/** What only credit cards have. */
export type CreditWish = {
  form: CardForm;
  /** In dong, and what the bank grants at most. */
  amount: number;
  maxLimit: number;
  colorCode?: string;
  /** The least that is owed is paid by itself, or all of it. */
  minAuto: boolean;
  delivery?: DeliveryAddress;
  /** The branch of whoever recommended the card. */
  branchCode?: { name: string; codeInCore: string };
};

/** Everything that the customer has chosen for a new card: it is shown, confirmed and sent as it stands here. */
export type CardOrder = {
  flow: FlowName;
  itemCard: CardProduct;
  /** Pays for what is bought with a debit card, and repays a credit card. */
  selectedAcc?: LinkedAccount;
  fullName: string;
  /** Answer to the card's security question; empty when there is one already. */
  question: string;
  /** The card is to work at once. */
  isSwitch: boolean;
  /** Code of whoever recommended the card. */
  refer?: string;
  credit?: CreditWish;
  /** The account has only just been opened. */
  fromOpenAccount?: boolean;
  /** The ATM's code that the customer goes on with. */
  qrCode?: string;
};
