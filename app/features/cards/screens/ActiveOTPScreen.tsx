import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { CARD_STATUS } from '../codes/cardDetail';
import { CardProof } from '../components/CardProof';
import type { CardsRoutes } from '../routes';
import { changeStatus, statusChanged } from '../status';

/** Where the customer proves that a new card is to be activated. */
export default function ActiveOTPScreen({ route }: ScreenProps<CardsRoutes['ActiveOTPScreen']>) {
  const { creditItem, verifyCard } = route.params;
  return (
    <CardProof
      verifyCard={verifyCard}
      request={(proof) => changeStatus(creditItem, proof, CARD_STATUS.CARD_OK)}
      changed={() => statusChanged(creditItem)}
      done={t('cards.activated')}
    />
  );
}
