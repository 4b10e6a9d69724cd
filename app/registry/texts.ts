import { componentTexts } from '#/components/texts';
import type { AllOf } from '#/core/house';
import { coreTexts } from '#/core/texts';
import { accountNumbersTexts } from '#/features/account-numbers/texts';
import { accountsTexts } from '#/features/accounts/texts';
import { authTexts } from '#/features/auth/texts';
import { billNoteTexts } from '#/features/bills/catalogue/texts';
import { insuranceTexts } from '#/features/bills/insurance/texts';
import { billsTexts } from '#/features/bills/texts';
import { campaignsTexts } from '#/features/campaigns/texts';
import { cardOpeningTexts } from '#/features/card-opening/texts';
import { cardLoyaltyTexts } from '#/features/cards/loyalty/texts';
import { cardsTexts } from '#/features/cards/texts';
import { atmTexts } from '#/features/home/atm/texts';
import { inboxTexts } from '#/features/home/inbox/texts';
import { staffTexts } from '#/features/home/staff/texts';
import { homeTexts } from '#/features/home/texts';
import { investmentsTexts } from '#/features/investments/texts';
import { captureTexts } from '#/features/onboarding/capture/texts';
import { firstAccountTexts } from '#/features/onboarding/first-account/texts';
import { identityTexts } from '#/features/onboarding/identity/texts';
import { openingTexts } from '#/features/onboarding/opening/texts';
import { registerTexts } from '#/features/onboarding/register/texts';
import { onboardingTexts } from '#/features/onboarding/texts';
import { loansTexts } from '#/features/overdrafts/loans/texts';
import { overdraftsTexts } from '#/features/overdrafts/texts';
import { plusTexts } from '#/features/partners/plus/texts';
import { partnersTexts } from '#/features/partners/texts';
import { voucherTexts } from '#/features/partners/vouchers/texts';
import { premiumNumbersTexts } from '#/features/premium-numbers/texts';
import { cashTexts } from '#/features/qr/cash/texts';
import { qrTexts } from '#/features/qr/texts';
import { remittanceTexts } from '#/features/remittance/texts';
import { rewardsTexts } from '#/features/rewards/texts';
import { certificatesTexts } from '#/features/savings/certificates/texts';
import { savingsTexts } from '#/features/savings/texts';
import { sharingTexts } from '#/features/settings/sharing/texts';
import { smsTexts } from '#/features/settings/sms/texts';
import { settingsTexts } from '#/features/settings/texts';
import { supportCentreTexts } from '#/features/support/centreTexts';
import { supportTexts } from '#/features/support/texts';
import { topupTexts } from '#/features/topup/texts';
import { interbankTexts } from '#/features/transfers/interbankTexts';
import { scheduleTexts } from '#/features/transfers/scheduleTexts';
import { transfersTexts } from '#/features/transfers/texts';
import { walletsTexts } from '#/features/wallets/texts';

/**
 * Every text of the app: key -> Vietnamese, English. A feature adds `features/<name>/texts.ts` and one line here.
 * The few that show nowhere were agreed with the rest, and stay.
 */
export const texts = [
  () => componentTexts,
  () => coreTexts,
  () => onboardingTexts,
  () => homeTexts,
  () => partnersTexts,
  () => campaignsTexts,
  () => authTexts,
  () => accountNumbersTexts,
  () => accountsTexts,
  () => atmTexts,
  () => billNoteTexts,
  () => billsTexts,
  () => captureTexts,
  () => cardLoyaltyTexts,
  () => cardOpeningTexts,
  () => cardsTexts,
  () => cashTexts,
  () => certificatesTexts,
  () => firstAccountTexts,
  () => identityTexts,
  () => inboxTexts,
  () => insuranceTexts,
  () => interbankTexts,
  () => investmentsTexts,
  () => loansTexts,
  () => openingTexts,
  () => overdraftsTexts,
  () => plusTexts,
  () => premiumNumbersTexts,
  () => qrTexts,
  () => registerTexts,
  () => remittanceTexts,
  () => rewardsTexts,
  () => savingsTexts,
  () => scheduleTexts,
  () => settingsTexts,
  () => sharingTexts,
  () => smsTexts,
  () => staffTexts,
  () => supportCentreTexts,
  () => supportTexts,
  () => topupTexts,
  () => transfersTexts,
  () => voucherTexts,
  () => walletsTexts,
] as const;

type All = AllOf<typeof texts>;
declare module '#/core/house' {
  interface Texts extends All {}
}
