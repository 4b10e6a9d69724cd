/*
 * Shows the choices made for a replacement card and asks the bank to prepare the replacement when
 * the customer confirms. The form of the card decides which rows appear: a physical one has an
 * address and two fees, a virtual one says whether it will be switched on. A prepared answer is
 * passed with the order to the verification screen.
 */
import { FormPage } from '#/components/pages/FormPage';
import { ResultRow } from '#/components/results/ResultFrame';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { money } from '#/features/cards/card';
import { NewCard } from '../components/NewCard';
import { addressText, isMinimum, prepareReissue } from '../reissue';
import type { CardOpeningRoutes } from '../routes';

/** All that the customer has chosen for the new card, before it is made. */
export default function ConfirmCardCreditSceen({ route }: ScreenProps<CardOpeningRoutes['ConfirmCardCreditSceen']>) {
  // The route's params are the order itself; this screen only reads them, so any change has to be
  // made on an earlier screen.
  const order = route.params;
  const { itemCard, form, colorCode, account, delivery, deliveryFee, replacementFee } = order;
  // Anything other than 'physical' is shown as a virtual card, in the form row as well as in the
  // choice of the rows below it.
  const isPhysical = form === 'physical';
  // There is a single request here, so the busy flag of useAsk is enough and the screen keeps none
  // of its own.
  const [ask, busy] = useAsk();
  const confirm = async () => {
    const answer = await ask(prepareReissue(order), { repeatable: true });
    // A failed answer, or one without data, leaves the customer here to confirm again. The order's
    // fields are spread out side by side with `prepared`, which comes last and so would win over a
    // field of the same name in the order.
    if (answer.ok && answer.data) push('VerifyOpenCard', { ...order, prepared: answer.data });
  };
  return (
    <FormPage
      title={t('account.reissue_screen.title')}
      subTitle={t('account.reissue_screen.check')}
      busy={busy}
      onContinue={confirm}
    >
      <NewCard card={itemCard} form={form} colour={colorCode} />
      <ResultRow label={t('transfer.credit_card')} value={itemCard.title} />
      <ResultRow
        label={t('account.update_reissue_card.form')}
        value={t(isPhysical ? 'account.update_reissue_card.physical_card' : 'account.update_reissue_card.virtua_card')}
      />
      <ResultRow label={t('account.update_reissue_card.limit')} value={money(order.maxLimit)} />
      <ResultRow label={t('view_card.full_name_card')} value={order.fullName} />
      {!isPhysical && (
        <ResultRow
          label={t('account.update_reissue_card.text_note_active')}
          value={t(order.isSwitch ? 'card_debit.exist' : 'card_debit.not_exist')}
        />
      )}
      <ResultRow
        label={t('view_account_card.auto_deduction')}
        value={t(isMinimum(order.payment) ? 'view_account_card.min_balance' : 'view_account_card.full_balance')}
      />
      <ResultRow label={t('view_account_card.account_auto_deduction')} value={account?.accountInString} />
      {isPhysical && (
        <>
          <ResultRow label={t('account.update_reissue_card.address_card')} value={addressText(delivery)} />
          <ResultRow label={t('account.update_reissue_card.price_supply_card')} value={money(deliveryFee)} />
          <ResultRow label={t('account.update_reissue_card.price_reissue_card')} value={money(replacementFee)} />
        </>
      )}
    </FormPage>
  );
}
