import { type ViewerRoutes, viewerRoutes } from '#/components/documents/viewerRoutes';
import { type ComponentRoutes, componentRoutes } from '#/components/results/routes';
import type { Routes } from '#/core/routes';
import { type AccountNumbersRoutes, accountNumbersRoutes } from '#/features/account-numbers/routes';
import { type ChosenNumberRoutes, chosenNumberRoutes } from '#/features/accounts/chosenNumberRoutes';
import { type AccountsRoutes, accountsRoutes } from '#/features/accounts/routes';
import { type AuthRoutes, authRoutes } from '#/features/auth/routes';
import { type InsuranceRoutes, insuranceRoutes } from '#/features/bills/insurance/routes';
import { type BillsRoutes, billsRoutes } from '#/features/bills/routes';
import { type CampaignsRoutes, campaignsRoutes } from '#/features/campaigns/routes';
import { type CardOpeningRoutes, cardOpeningRoutes } from '#/features/card-opening/routes';
import { type CardLoyaltyRoutes, cardLoyaltyRoutes } from '#/features/cards/loyalty/routes';
import { type CardsRoutes, cardsRoutes } from '#/features/cards/routes';
import { type DevRoutes, devRoutes } from '#/features/dev/routes';
import { type HomeRoutes, homeRoutes } from '#/features/home/routes';
import { type InvestmentsRoutes, investmentsRoutes } from '#/features/investments/routes';
import { type FirstAccountRoutes, firstAccountRoutes } from '#/features/onboarding/first-account/routes';
import { type IdentityRoutes, identityRoutes } from '#/features/onboarding/identity/routes';
import { type OpeningRoutes, openingRoutes } from '#/features/onboarding/opening/routes';
import { type RegisterRoutes, registerRoutes } from '#/features/onboarding/register/routes';
import { type OnboardingRoutes, onboardingRoutes } from '#/features/onboarding/routes';
import { type LoansRoutes, loansRoutes } from '#/features/overdrafts/loans/routes';
import { type OverdraftsRoutes, overdraftsRoutes } from '#/features/overdrafts/routes';
import { type PlusRoutes, plusRoutes } from '#/features/partners/plus/routes';
import { type PartnersRoutes, partnersRoutes } from '#/features/partners/routes';
import { type VoucherRoutes, voucherRoutes } from '#/features/partners/vouchers/routes';
import { type PremiumNumbersRoutes, premiumNumbersRoutes } from '#/features/premium-numbers/routes';
import { type CashRoutes, cashRoutes } from '#/features/qr/cash/routes';
import { type QrRoutes, qrRoutes } from '#/features/qr/routes';
import { type RemittanceRoutes, remittanceRoutes } from '#/features/remittance/routes';
import { type RewardsRoutes, rewardsRoutes } from '#/features/rewards/routes';
import { type CertificatesRoutes, certificatesRoutes } from '#/features/savings/certificates/routes';
import { type SavingsRoutes, savingsRoutes } from '#/features/savings/routes';
import { type SettingsRoutes, settingsRoutes } from '#/features/settings/routes';
import { type SharingRoutes, sharingRoutes } from '#/features/settings/sharing/routes';
import { type SmsRoutes, smsRoutes } from '#/features/settings/sms/routes';
import { type SupportCentreRoutes, supportCentreRoutes } from '#/features/support/centreRoutes';
import { type SupportRoutes, supportRoutes } from '#/features/support/routes';
import { type TopupRoutes, topupRoutes } from '#/features/topup/routes';
import { type InterbankRoutes, interbankRoutes } from '#/features/transfers/interbankRoutes';
import { type TransferRoutes, transferRoutes } from '#/features/transfers/routes';
import { type ScheduleRoutes, scheduleRoutes } from '#/features/transfers/scheduleRoutes';
import { type WalletsRoutes, walletsRoutes } from '#/features/wallets/routes';

type All = ComponentRoutes &
  AccountNumbersRoutes &
  AccountsRoutes &
  ChosenNumberRoutes &
  AuthRoutes &
  BillsRoutes &
  InsuranceRoutes &
  CampaignsRoutes &
  CardsRoutes &
  CardOpeningRoutes &
  CardLoyaltyRoutes &
  DevRoutes &
  HomeRoutes &
  IdentityRoutes &
  InvestmentsRoutes &
  OnboardingRoutes &
  OpeningRoutes &
  FirstAccountRoutes &
  RegisterRoutes &
  CashRoutes &
  OverdraftsRoutes &
  LoansRoutes &
  PartnersRoutes &
  PlusRoutes &
  PremiumNumbersRoutes &
  QrRoutes &
  RemittanceRoutes &
  RewardsRoutes &
  SavingsRoutes &
  CertificatesRoutes &
  SettingsRoutes &
  SharingRoutes &
  SmsRoutes &
  SupportRoutes &
  SupportCentreRoutes &
  TopupRoutes &
  InterbankRoutes &
  ScheduleRoutes &
  TransferRoutes &
  VoucherRoutes &
  WalletsRoutes &
  ViewerRoutes;

/** Every screen by its route name. A feature adds `features/<name>/routes.ts` and one line in each of these lists. */
export const routes: Routes<All> = {
  ...componentRoutes,
  ...accountNumbersRoutes,
  ...accountsRoutes,
  ...chosenNumberRoutes,
  ...authRoutes,
  ...billsRoutes,
  ...insuranceRoutes,
  ...campaignsRoutes,
  ...cardsRoutes,
  ...cardOpeningRoutes,
  ...cardLoyaltyRoutes,
  ...devRoutes,
  ...homeRoutes,
  ...identityRoutes,
  ...investmentsRoutes,
  ...onboardingRoutes,
  ...openingRoutes,
  ...firstAccountRoutes,
  ...registerRoutes,
  ...cashRoutes,
  ...overdraftsRoutes,
  ...loansRoutes,
  ...partnersRoutes,
  ...plusRoutes,
  ...premiumNumbersRoutes,
  ...qrRoutes,
  ...remittanceRoutes,
  ...rewardsRoutes,
  ...savingsRoutes,
  ...certificatesRoutes,
  ...settingsRoutes,
  ...sharingRoutes,
  ...smsRoutes,
  ...supportRoutes,
  ...supportCentreRoutes,
  ...topupRoutes,
  ...interbankRoutes,
  ...scheduleRoutes,
  ...transferRoutes,
  ...voucherRoutes,
  ...walletsRoutes,
  ...viewerRoutes,
};

declare module '#/core/house' {
  interface RouteParams extends All {}
}
