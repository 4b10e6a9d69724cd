import type { ImageSourcePropType } from 'react-native';
import type { SelectableAccount } from '#/components/accounts/SelectAccount';
import type { CreditItem } from '#/features/cards/card';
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
  /** The app's own picture of a card that the customer has. */
  picture?: ImageSourcePropType;
  openFee?: number | string | null;
  annualFee?: number | string | null;
  /** Where the fee is explained that is not one amount. */
  annualFeeUrl?: string | null;
  /** The smallest credit limit that it can have. */
  limitMin?: number;
  cashBackDesc?: string | null;
  /** Under which of the customer's contracts it runs. */
  liabilityContract?: string | null;
  /** By which the bank is asked for its fees, where they do not stand here. */
  cardContractId?: string;
  creditProductCode?: string;
  /** How much the customer can owe on it. */
  maxLimit?: number;
};

/** Cards on offer, and up to what limit the customer can have one. */
export type CardCatalogue = { cardInfoList?: CardProduct[]; maxLimit?: number };

type Fee = { feeBase?: number | string | null };
export type CardFees = { issuanceFee?: Fee | null; annualFee?: Fee | null };

/** One field of an identity card beside what the bank has on record. */
export type IdentityCheck = { field: string; value?: string | null; status?: boolean };

/** What the bank knows of the customer's identity card. */
export type IdentityRecord = Partial<Record<IdentityField, string | null>> & { cardholderName?: string };
export type IdentityField = 'certName' | 'certCode' | 'gender' | 'certIssuedDate' | 'certIssuedPlace';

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
export type LinkedAccount = SelectableAccount & {
  indentifyNumber?: string | null;
  productType?: string;
  status?: string;
};

/** What the bank knows of whom a card is for. */
export type CardHolder = {
  fullName?: string;
  cardholderName?: string;
  /** There is one: no answer is asked for again. */
  secretQuestion?: string | null;
};

/** The branch of whoever recommended a card. */
export type ReceivingBranch = { name: string; codeInCore?: string };

/** Of what a credit card can be made. */
export type CreditCardInitResult = {
  cardCode?: string;
  maxLimit?: number;
  /** "1": the highest limit is proposed. */
  typeCreditCardMax?: string;
  paymentAccount?: LinkedAccount[];
  cardColorTemplate?: CardColourChoice[];
  /** Provinces with branches. */
  listProvince?: Place[];
  /** Branches that can be named beside a sale code. */
  listBranch?: ReceivingBranch[];
  /** Address of the terms. */
  terms?: string;
  deliveryFee?: number;
  replacementFee?: number;
  application?: Application;
  /** Whom it is for, where the bank says so with the card. */
  holder?: CardHolder;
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
  typeCreditCardMax?: string;
};

export type NewCard = { cardId?: string; isActivated?: boolean };
/** What a signed contract has brought: the answer says for itself how it ended. */
export type IssuedCard = NewCard & { status?: number | string; data?: { cardId?: string; active?: boolean } };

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
  branchCode?: ReceivingBranch;
  application?: Application;
  /** What sending plastic costs, and making it anew. */
  deliveryFee?: number;
  replacementFee?: number;
};

/** Whom the bank can ask for the customer, and who is related to one of its own people. */
export type Contact = {
  fullName: string;
  phoneNumber: string;
  email: string;
  relationship: string;
  isShareholder: boolean;
  rpFullName?: string;
  rpRelationship?: string;
  rpNationality?: string;
  rpIdentification?: string;
};

/** What is signed on the phone: the contract, the terms that belong to it, and the number of the order. */
export type Contract = { contractContent?: string; termMappingId?: string; tranSn?: string };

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
  relationInfo?: Contact;
  /** The card in whose place the new one comes. */
  replaces?: CreditItem;
  /** The account has only just been opened. */
  fromOpenAccount?: boolean;
  /** The ATM's code that the customer goes on with. */
  qrCode?: string;
};
