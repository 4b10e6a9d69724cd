import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { useEnding } from '#/flows/verification/useEnding';
import { Verify } from '#/flows/verification/Verify';
import type { ChosenNumberRoutes } from '../chosenNumberRoutes';
import { accountBTOperations } from '../state/accountBT';

/** Where the customer proves the payment for the chosen number. */
export default function AccountPerfectVerify({ route }: ScreenProps<ChosenNumberRoutes['AccountPerfectVerify']>) {
  const { prepareData, accountNumber } = route.params;
  const { tokenTransaction, sessionId } = prepareData.data ?? {};
  const { complete, busy } = useEnding();

  const buy = (otpInput = '') =>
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

  return (
    <Page title={t('application.verify')} isBottomSubLayout>
      <Verify data={prepareData.data} loading={busy} onComplete={buy} />
    </Page>
  );
}
