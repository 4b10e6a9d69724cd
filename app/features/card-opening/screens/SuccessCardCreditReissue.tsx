import { ResultMessage } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { NewCard } from '../components/NewCard';
import type { CardOpeningRoutes } from '../routes';

/** The new card, and what the customer has to do before it works. */
export default function SuccessCardCreditReissue({
  route,
}: ScreenProps<CardOpeningRoutes['SuccessCardCreditReissue']>) {
  const { order, completeCard } = route.params;
  const { itemCard, form, colorCode } = order;
  const next = completeCard?.isActivated
    ? 'card_credit.title_success_number'
    : form === 'virtual'
      ? 'card_credit.success_no_active_number'
      : 'card_credit.success_no_active';
  return (
    <Success
      route={route}
      message={t('card_credit.open_success')}
      showButton={false}
      redoTransaction="CreditScreen"
      textButton={t('card_credit.detail_card')}
    >
      <NewCard card={itemCard} form={form} colour={colorCode} />
      <ResultMessage>{t(next)}</ResultMessage>
    </Success>
  );
}
