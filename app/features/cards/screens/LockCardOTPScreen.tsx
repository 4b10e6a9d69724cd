import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { CARD_STATUS } from '../codes/cardDetail';
import { CardProof } from '../components/CardProof';
import type { CardsRoutes } from '../routes';
import { changeStatus, statusChanged } from '../status';

const NOT_SET_UP = 'Chưa kích hoạt Soft Token';

/** Where the customer proves that a card is to be locked, or unlocked again. */
export default function LockCardOTPScreen({ route }: ScreenProps<CardsRoutes['LockCardOTPScreen']>) {
  const { creditItem, verifyCard, again, status, reason } = route.params;
  const unlocks = status === CARD_STATUS.UNLOCK;
  const tellNotSetUp = () =>
    AppsflyerTracker.logBizEvent('CREDIT_PAYMENT_UNLOCK_CREDITCARD_FAIL', {
      screen_name: 'soft_token_txn_verify',
      error_info: { error_data: NOT_SET_UP, error_message: NOT_SET_UP },
    });
  return (
    <CardProof
      verifyCard={verifyCard}
      isUrgent={!unlocks}
      again={again}
      request={(proof) => changeStatus(creditItem, proof, status, reason)}
      changed={() => statusChanged(creditItem)}
      done={t(
        unlocks ? 'cards.unlocked' : reason === CARD_STATUS.LOCK_CARD_LOST ? 'cards.locked_lost' : 'cards.locked',
      )}
      callbackNotSetupSoftToken={unlocks ? tellNotSetUp : undefined}
    />
  );
}
