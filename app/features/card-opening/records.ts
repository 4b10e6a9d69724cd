import type { SelectableAccount } from '#/components/accounts/SelectAccount';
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
  cashBackDesc?: string | null;
  /** Under which of the customer's contracts it runs. */
  liabilityContract?: string | null;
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
  application?: Application;
};

/** An application that the bank decides on: what it is filed under, and what the customer agrees to. */
export type Application = {
  cardCode?: string;
  liabilityContract?: string | null;
  tranSn?: string;
  shortName?: string;
  regNumber?: string;
  /** The answer to the security question, where there is one already. It is sent back and never shown. */
  securityName?: string | null;
  /** HTML. */
  conditions?: string;
};

/** What an application is made of; its terms are HTML. */
export type ClassicOffer = Application & { accounts?: LinkedAccount[]; terms?: string };

/** The cards that every customer can apply for, and up to what limit this one can. */
export type ClassicCatalogue = Pick<Application, 'shortName' | 'regNumber' | 'securityName'> & {
  listCreditCardInfo?: CardProduct[];
  creditCardMax?: number;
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
  /** What is paid by itself of what the card owes. */
  repayment: 'least' | 'full' | 'none';
  delivery?: DeliveryAddress;
  /** The branch of whoever recommended the card. */
  branchCode?: { name: string; codeInCore: string };
  application?: Application;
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
