import { Page } from '#/components/pages/Page';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { useEnding } from '#/flows/verification/useEnding';
import { Verify } from '#/flows/verification/Verify';
import { endsOf, pay, proofTracking } from '../repayment';
import type { CardsRoutes } from '../routes';

/** Where the customer proves a repayment. */
export default function AccountOTPScreen({ route }: ScreenProps<CardsRoutes['AccountOTPScreen']>) {
  const { cardPrePayApi, ...repayment } = route.params;
  const { sessionId, tokenTransaction, securityType } = cardPrePayApi;
  const { complete, busy } = useEnding();
  const prove = (otpInput?: string) =>
    complete(
      { request: () => pay({ sessionId, tokenTransaction, otpInput, toTime: repayment.toTime }) },
      endsOf(repayment, securityType),
    );
  return (
    <Page title={t('application.verify')}>
      <Verify {...proofTracking(repayment)} data={cardPrePayApi} loading={busy} onComplete={prove} />
    </Page>
  );
}
