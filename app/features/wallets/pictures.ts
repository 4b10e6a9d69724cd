import type { Images } from '#/themes/images';
import type { WalletCard } from './applePay';

/** Of the two schemes' pictures the one that looks like the customer's card. */
const byScheme =
  (master: keyof typeof Images, visa: keyof typeof Images) =>
  (card?: Pick<WalletCard, 'productType'>): keyof typeof Images =>
    card?.productType === 'VISA' ? visa : master;

export const introBanner = byScheme('applePayIntroBanner', 'applePayIntroBannerVisa');
export const paymentGuideBanner = byScheme('handTakeIphone', 'handTakeIphoneVisa');
export const introduceFloat = byScheme('instruction', 'instructionVisa');
