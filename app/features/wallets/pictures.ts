import type { Images } from '#/themes/images';
import type { WalletCard } from './applePay';

/** Of the two schemes' pictures the one that looks like the customer's card. */
const byScheme =
  (master: keyof typeof Images, visa: keyof typeof Images) =>
  (card?: Pick<WalletCard, 'productType'>): keyof typeof Images =>
    card?.productType === 'VISA' ? visa : master;

export const applePayImages = {
  introBanner: byScheme('applePayIntroBanner', 'applePayIntroBannerVisa'),
  paymentGuideBanner: byScheme('handTakeIphone', 'handTakeIphoneVisa'),
  introduceFloat: byScheme('instruction', 'instructionVisa'),
};
