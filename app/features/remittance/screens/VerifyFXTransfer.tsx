/*
 * Takes the customer's code for a prepared sale of foreign currency and completes the sale with
 * it. ChallengePage holds the challenge and calls sell with it and the code; sell then hands the
 * request to complete together with what should follow a refusal, an open end or a success.
 */
import { amountText } from '#/components/fields/AmountLabel';
import { REFUSED_CODE } from '#/core/api/refusals';
import type { Failure } from '#/core/api/types';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { ChallengePage } from '#/flows/verification/ChallengePage';
import { refusalText, useEnding } from '#/flows/verification/useEnding';
import type { RemittanceRoutes } from '../routes';
import type { FxPrepareResult } from '../sale/sale';
import { accountName } from '../sale/sale';
import { ttrOperations } from '../state';

/** A sale takes one code; the bank's own words would ask for another. */
const reasonOf = (failure?: Failure) =>
  failure?.status === REFUSED_CODE ? `${t('ttr.sale_code_wrong')}\n\n${t('vefiry.not_paid')}` : refusalText(failure);

/** Where the customer proves a sale of foreign currency. */
export default function VerifyFXTransfer({ route }: ScreenProps<RemittanceRoutes['VerifyFXTransfer']>) {
  // The challenge is split off for ChallengePage. The rest holds the body for preparing again and
  // is passed on to the success screen.
  const { prepared, ...flow } = route.params;
  const { complete, busy } = useEnding();
  // The token and the session come from the challenge passed in, not from the route: after a
  // repeated preparation the route still holds the first one.
  const sell = ({ tokenTransaction, sessionId }: FxPrepareResult, otpInput?: string) =>
    complete(
      { request: () => ttrOperations.crossExchangeComplete({ otpInput, sessionId, tokenTransaction }) },
      {
        proof: null,
        oneCode: true,
        // The failure is turned into words here, so the next screen needs only a message.
        refused: (failure) => push('FailedFXScreen', { message: reasonOf(failure) }),
        open: {
          at: 'accounts',
          facts: [
            {
              label: t('ttr.amount_foreign_money'),
              value: amountText(flow.body.amount, flow.selectedAcc.currencyCode ?? 'USD'),
            },
            { label: t('ttr.to_account'), value: accountName(flow.selectedToAccount) },
          ],
        },
        result: () => push('SuccessFXTransferScreen', { ...flow, redoTransaction: 'TransferScreen' }),
      },
    );
  return (
    <ChallengePage
      challenge={prepared}
      // At the rate that the customer has seen, or not at all.
      again={() => ttrOperations.crossExchangePrepare(flow.body)}
      busy={busy}
      onProof={sell}
    />
  );
}
