import type { AllOf } from '#/core/house';
import { coreRequests } from '#/core/requests';
import { accountNumbersRequests } from '#/features/account-numbers/requests';
import { accountsRequests } from '#/features/accounts/requests';
import { authRequests } from '#/features/auth/requests';
import { billsRequests } from '#/features/bills/requests';
import { campaignsRequests } from '#/features/campaigns/requests';
import { cardOpeningRequests } from '#/features/card-opening/requests';
import { homeRequests } from '#/features/home/requests';
import { investmentsRequests } from '#/features/investments/requests';
import { onboardingRequests } from '#/features/onboarding/requests';
import { overdraftsRequests } from '#/features/overdrafts/requests';
import { partnersRequests } from '#/features/partners/requests';
import { premiumNumbersRequests } from '#/features/premium-numbers/requests';
import { qrRequests } from '#/features/qr/requests';
import { remittanceRequests } from '#/features/remittance/requests';
import { rewardsRequests } from '#/features/rewards/requests';
import { certificatesRequests } from '#/features/savings/certificates/requests';
import { savingsRequests } from '#/features/savings/requests';
import { settingsRequests } from '#/features/settings/requests';
import { supportRequests } from '#/features/support/requests';
import { topupRequests } from '#/features/topup/requests';
import { transfersRequests } from '#/features/transfers/requests';
import { walletsRequests } from '#/features/wallets/requests';

/** A feature adds its own list in `features/<name>/requests.ts` and one line here. */
export const requests = [
  () => coreRequests,
  () => settingsRequests,
  () => homeRequests,
  () => accountNumbersRequests,
  () => accountsRequests,
  () => authRequests,
  () => billsRequests,
  () => campaignsRequests,
  () => cardOpeningRequests,
  () => certificatesRequests,
  () => investmentsRequests,
  () => onboardingRequests,
  () => overdraftsRequests,
  () => partnersRequests,
  () => premiumNumbersRequests,
  () => qrRequests,
  () => remittanceRequests,
  () => rewardsRequests,
  () => savingsRequests,
  () => supportRequests,
  () => topupRequests,
  () => transfersRequests,
  () => walletsRequests,
] as const;

type All = AllOf<typeof requests>;

/** For the bank, which answers them all. */
export const allRequests = () => Object.assign({}, ...requests.map((table) => table())) as All;

declare module '#/core/house' {
  interface Requests extends All {}
}
