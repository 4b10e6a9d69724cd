import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { ChallengePage } from '#/flows/verification/ChallengePage';
import { useEnding } from '#/flows/verification/useEnding';
import type { ChosenNumberRoutes } from '../chosenNumberRoutes';
import { accountBTOperations, type PreparedNumber } from '../state/accountBT';

/** Where the customer proves the payment for the chosen number. */
export default function AccountPerfectVerify({ route }: ScreenProps<ChosenNumberRoutes['AccountPerfectVerify']>) {
  const { prepareData, again, accountNumber } = route.params;
  const { complete, busy } = useEnding();

  const buy = ({ tokenTransaction, sessionId }: PreparedNumber['data'] = {}, otpInput = '') =>
    complete(
      {
        request: () => accountBTOperations.accountCompleted({ tokenTransaction, sessionId, otpInput }),
        // Only an account that is open has one, however the answer looks.
        proof: (answer) => answer?.data?.tranSn,
        provesAll: true,
      },
      {
        result: (answer) => push('RegisterAccPerfectSuccess', { tranSn: answer?.data?.tranSn, accountNumber }),
        open: { at: 'accounts', facts: [{ label: t('chosen_number.number'), value: accountNumber }] },
      },
    );

  return <ChallengePage challenge={prepareData.data} again={again} busy={busy} onProof={buy} isBottomSubLayout />;
}
