import { viewerRoutes } from '#/components/documents/viewerRoutes';
import { componentRoutes } from '#/components/results/routes';
import type { ParamsOf } from '#/core/routes';
import { accountNumbersRoutes } from '#/features/account-numbers/routes';
import { chosenNumberRoutes } from '#/features/accounts/chosenNumberRoutes';
import { accountsRoutes } from '#/features/accounts/routes';
import { authRoutes } from '#/features/auth/routes';
import { insuranceRoutes } from '#/features/bills/insurance/routes';
import { billsRoutes } from '#/features/bills/routes';
import { campaignsRoutes } from '#/features/campaigns/routes';
import { cardOpeningRoutes } from '#/features/card-opening/routes';
import { cardLoyaltyRoutes } from '#/features/cards/loyalty/routes';
import { cardsRoutes } from '#/features/cards/routes';
import { devRoutes } from '#/features/dev/routes';
import { homeRoutes } from '#/features/home/routes';
import { investmentsRoutes } from '#/features/investments/routes';
import { firstAccountRoutes } from '#/features/onboarding/first-account/routes';
import { identityRoutes } from '#/features/onboarding/identity/routes';
import { openingRoutes } from '#/features/onboarding/opening/routes';
import { registerRoutes } from '#/features/onboarding/register/routes';
import { onboardingRoutes } from '#/features/onboarding/routes';
import { loansRoutes } from '#/features/overdrafts/loans/routes';
import { overdraftsRoutes } from '#/features/overdrafts/routes';
import { plusRoutes } from '#/features/partners/plus/routes';
import { partnersRoutes } from '#/features/partners/routes';
import { voucherRoutes } from '#/features/partners/vouchers/routes';
import { premiumNumbersRoutes } from '#/features/premium-numbers/routes';
import { cashRoutes } from '#/features/qr/cash/routes';
import { qrRoutes } from '#/features/qr/routes';
import { remittanceRoutes } from '#/features/remittance/routes';
import { rewardsRoutes } from '#/features/rewards/routes';
import { certificatesRoutes } from '#/features/savings/certificates/routes';
import { savingsRoutes } from '#/features/savings/routes';
import { settingsRoutes } from '#/features/settings/routes';
import { sharingRoutes } from '#/features/settings/sharing/routes';
import { smsRoutes } from '#/features/settings/sms/routes';
import { supportCentreRoutes } from '#/features/support/centreRoutes';
import { supportRoutes } from '#/features/support/routes';
import { topupRoutes } from '#/features/topup/routes';
import { interbankRoutes } from '#/features/transfers/interbankRoutes';
import { transferRoutes } from '#/features/transfers/routes';
import { scheduleRoutes } from '#/features/transfers/scheduleRoutes';
import { walletsRoutes } from '#/features/wallets/routes';

/** Every screen by its route name. A feature adds `features/<name>/routes.ts` and one line here. */
export const routes = [
  () => onboardingRoutes,
  () => homeRoutes,
  () => accountsRoutes,
  () => plusRoutes,
  () => settingsRoutes,
  () => accountNumbersRoutes,
  () => authRoutes,
  () => billsRoutes,
  () => campaignsRoutes,
  () => cardLoyaltyRoutes,
  () => cardOpeningRoutes,
  () => cardsRoutes,
  () => cashRoutes,
  () => certificatesRoutes,
  () => chosenNumberRoutes,
  () => componentRoutes,
  () => devRoutes,
  () => firstAccountRoutes,
  () => identityRoutes,
  () => insuranceRoutes,
  () => interbankRoutes,
  () => investmentsRoutes,
  () => loansRoutes,
  () => openingRoutes,
  () => overdraftsRoutes,
  () => partnersRoutes,
  () => premiumNumbersRoutes,
  () => qrRoutes,
  () => registerRoutes,
  () => remittanceRoutes,
  () => rewardsRoutes,
  () => savingsRoutes,
  () => scheduleRoutes,
  () => sharingRoutes,
  () => smsRoutes,
  () => supportCentreRoutes,
  () => supportRoutes,
  () => topupRoutes,
  () => transferRoutes,
  () => viewerRoutes,
  () => voucherRoutes,
  () => walletsRoutes,
] as const;

type All = ParamsOf<typeof routes>;
declare module '#/core/house' {
  interface RouteParams extends All {}
}
