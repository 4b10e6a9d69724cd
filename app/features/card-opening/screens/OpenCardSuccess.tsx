import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import { popToPop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { money } from '#/features/cards/card';
import type { CardOpeningRoutes } from '../routes';

/** The bank has an application now; whether there will be a card is its own to say. */
export default function OpenCardSuccess({ route }: ScreenProps<CardOpeningRoutes['OpenCardSuccess']>) {
  const { itemCard, credit } = route.params.order;
  return (
    <Success
      route={route}
      message={t('opencard.mess_succ')}
      showButton={false}
      disableLeftIcon
      buttonComfirm={<ConfirmButton text={t('overdraft.btn_end')} onPress={popToPop} />}
    >
      <ResultRow label={t('card_debit.type_card_debit')} value={itemCard.cardName} />
      <ResultRow label={t('opencard.request_limit')} value={money(credit?.amount)} />
    </Success>
  );
}
