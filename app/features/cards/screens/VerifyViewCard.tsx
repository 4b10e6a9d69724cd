import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { accountOperations } from '#/features/accounts/state/account';
import { reloadCards } from '../card';
import { CardProof } from '../components/CardProof';
import type { CardsRoutes } from '../routes';

/** Where the customer proves that a card's data is to be shown, or that it is to pay from another account. */
export default function VerifyViewCard({ route }: ScreenProps<CardsRoutes['VerifyViewCard']>) {
  const { params } = route;
  const { verifyCard } = params;
  if (params.isAccount)
    return (
      <CardProof
        verifyCard={verifyCard}
        request={(proof) =>
          accountOperations.viewInfoAccount({
            ...proof,
            contractNumber: params.dataInfoCard.contractNumber,
            rbsNumber: params.accountCache.acctNo,
          })
        }
        changed={reloadCards}
        done={t('view_account_card.link_account_success')}
      />
    );
  return (
    <CardProof
      verifyCard={verifyCard}
      request={(proof) =>
        accountOperations.viewInfoCard({ ...proof, contractNumber: params.creditItem.contractNumber })
      }
      onDone={(infoCard) => params.onSeen(infoCard ?? {})}
    />
  );
}
