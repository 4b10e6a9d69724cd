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
export const requests = {
  ...coreRequests,
  ...authRequests,
  ...homeRequests,
  ...accountsRequests,
  ...transfersRequests,
  ...qrRequests,
  ...billsRequests,
  ...topupRequests,
  ...cardOpeningRequests,
  ...walletsRequests,
  ...savingsRequests,
  ...certificatesRequests,
  ...overdraftsRequests,
  ...onboardingRequests,
  ...settingsRequests,
  ...supportRequests,
  ...remittanceRequests,
  ...accountNumbersRequests,
  ...premiumNumbersRequests,
  ...rewardsRequests,
  ...partnersRequests,
  ...campaignsRequests,
  ...investmentsRequests,
};

type All = typeof requests;
declare module '#/core/house' {
  interface Requests extends All {}
}
