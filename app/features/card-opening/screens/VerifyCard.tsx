import type { Failure } from '#/core/api/types';
import { pop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { reloadCards } from '#/features/cards/card';
import { handleApplePayAfterCreateCard } from '#/features/wallets/extension';
import { ChallengePage } from '#/flows/verification/ChallengePage';
import { useEnding } from '#/flows/verification/useEnding';
import { FLOWS, flowOf } from '../flows';
import { openOf, tellRefused, wordsOf } from '../notices';
import type { CardOrder, NewCard } from '../records';
import type { CardOpeningRoutes } from '../routes';

/** Back to where the order can be given anew, with everything that was filled in. */
const backToOrder = (order: CardOrder) => (failure: Failure) => {
  pop();
  tellRefused(failure, order);
  return true;
};

/** Where the customer proves an order. */
export default function VerifyCard({ route }: ScreenProps<CardOpeningRoutes['VerifyOpenedDebit']>) {
  const { order, prepared, isEkyc } = route.params;
  const flow = FLOWS[order.flow];
  const { isApplication } = flowOf(order.flow);
  const { complete, busy } = useEnding();
  const mobile = useSelector(({ user }) => user.mobile);

  const open = ({ tokenTransaction, sessionId }: typeof prepared, otpInput?: string) =>
    complete<NewCard>(
      {
        request: () => flow.complete(order, { otpInput, tokenTransaction, sessionId, isEkyc }),
      },
      {
        proof: isApplication ? undefined : (answer) => answer?.cardId,
        oneCode: !isApplication,
        takesRefusal: isApplication ? undefined : backToOrder(order),
        changed: () => void reloadCards(),
        result: (completeCard) => {
          void handleApplePayAfterCreateCard();
          push(flow.result, { order, completeCard: completeCard ?? {} });
        },
        open: openOf(order),
        words: wordsOf(order),
      },
    );
  return (
    <ChallengePage
      challenge={prepared}
      again={() => flow.prepare(order, isEkyc)}
      busy={busy}
      onProof={open}
      desOtp={t('card_debit.send_otp_card_debit', { phone: Utils.encodeNumber(mobile) })}
    />
  );
}
