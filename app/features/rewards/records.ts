/** One page of a list, as the programme's lists come. */
export type RewardsPage<Item> = { items: Item[]; number: number; totalPages: number; totalElements: number };

/** In the rewards programme's own way to write a moment. */
type Moment = string;

export type ContentType = 'HTML' | 'URI' | 'PDF' | 'TEXT';
export type RankContentItem = {
  content?: string;
  contentEn?: string;
  contentType?: ContentType;
  /** More about it, as JSON. */
  description?: string;
};

export type RankInfo = {
  /** All codes that stand for this rank. */
  code: string[];
  name: string;
  nameEn: string;
  iconUrl?: string;
  bannerUrl?: string;
  packageBenefits?: { benefits?: RankContentItem[] }[];
  criteria?: RankContentItem[];
};

export type Points = {
  totalPoint?: number;
  expiredPointBalance?: number;
  expiredDate?: Moment;
  pointTypeId?: string;
  cif?: string;
};

export type LoyaltyCategory = { id: string; code: string; name: string; nameEn?: string; image?: string };

/** A voucher as a list or a purchase gives it. */
export type VoucherRecord = {
  id?: string;
  voucherId?: string;
  /** Its title in the store, and as the customer has bought it. */
  name?: string;
  transactionName?: string;
  avatar?: string;
  image?: string;
  expiredDate?: Moment;
  pointPrice?: number;
  /** Only what the customer owns has one. */
  transactionId?: string;
  /** 1 used, 2 expired. */
  usageStatusConfirmed?: number;
  status?: number;
  dealCodes?: string[];
};

/** What a purchase gives. */
export type BoughtVoucher = VoucherRecord & {
  voucherName?: string;
  /** Kerno that were spent. */
  transactionAmount?: number;
  transactionDate?: Moment;
};

export type Shop = { name?: string; address?: string; locationName?: string };

export type VoucherDetailRecord = {
  name?: string;
  avatar?: string;
  galleries?: string[];
  pointPrice?: number;
  expiredDate?: Moment;
  startDate?: Moment;
  description?: string;
  condition?: string;
  productAddresses?: Shop[];
};

export type GuideStep = { content?: string; contentEn?: string; priority?: number };

/** One movement of Kerno. */
export type HistoryEntry = {
  id: string;
  transactionId?: string;
  transactionDate: Moment;
  /** 0 for earned Kerno. */
  transactionType?: number;
  transactionAmount?: number;
  transactionStatus?: number;
  transactionName?: string;
  /** The payment behind it: its dong, text, day and code. */
  originalAmount?: number;
  transDes?: string;
  postDate?: Moment;
  originalTranCode?: string;
};

/** A text that the programme keeps by code. */
export type FaqEntry = RankContentItem & { id?: string; name?: string; nameEn?: string };
export type FaqGroup = { name: string; nameEn?: string; children?: FaqEntry[] };
/** How Kerno are earned: the address of the paper about it. */
export type Mechanism = { data?: { criteria?: { content?: string }[] }[] };
export type Parameter = { value?: string; valueEn?: string };

/** How Kerno become a partner's miles. */
export type MilesExchangeConfig = {
  partnerCode: string;
  exchangeId: string;
  /** Kerno for one mile. */
  sourcePoint: number;
  targetPoint: number;
  /** The most miles that the customer may have now. */
  exchangeablePoint: number;
};
export type LotusMember = { fullname?: string; memberNumber?: string };
export type LotusGuideItem = FaqEntry & { priority?: number };
/** An exchange that the bank holds ready until the customer has proved it. */
export type MilesExchangeAuth = { authVerificationId: string; exchangeMilesTxnId: string };
export type MilesExchangeResult = {
  transactionAmount?: number;
  exchangePoint?: number;
  memberNo?: LotusMember;
  transactionId?: string;
};
