import type { TransferConfirm } from '#/features/transfers/records';

type CardColors = { background?: string; title?: string; amount?: string; greeting?: string };

/** A card that a gift of money can be dressed in. */
export type GreetingCard = {
  id: string | number;
  status?: unknown;
  linkCard?: string;
  linkCardThumbnail?: string;
  linkCardPreview?: string;
  /** For small phones. */
  linkCardPreviewMedium?: string;
  linkCardComplete?: string;
  linkCardCompleteMedium?: string;
  props?: { color?: CardColors; greetings?: readonly string[] };
};

/** A gift as the history and its notice know it. */
export type LuckyMoneyHistoryRecord = {
  sender: string;
  receiver?: string;
  amount: number | string;
  createdAt?: string;
  greeting: string;
  /** Where thanks can go. */
  fromAcc: string;
  imageConfig?: GreetingCard;
};

/** The gift on its way from the form to its end. */
export type GiftOrder = {
  /** What the bank has prepared, whatever is prepared after it. */
  prepared: TransferConfirm;
  fromAcc: { acctNo: string; alias?: string };
  fromAccName?: string;
  /** Number of the virtual account that stands for the one that pays. */
  identifyNumber?: string | null;
  amountInWord: string;
  isNow: boolean;
  toBenefitAcc: string;
  content: string;
  cardSelected: GreetingCard;
};
