/*
 * Shows a customer with a card granted in advance the details on record, then fetches what the
 * card form needs and opens that form. The customer comes from the store and the accounts from a
 * hook. Pressing the button asks for the card's terms and for the referral branches. Both answers
 * are merged with those details into a single offer, which travels to the form as a route
 * parameter.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { Text } from '#/components/basics/Text';
import { FormPage } from '#/components/pages/FormPage';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { IdentityRows, recordedAs } from '../components/IdentityRows';
import { FLOWS } from '../flows';
import { useIssuanceView } from '../issuanceEvents';
import type { CardOpeningRoutes } from '../routes';
import { preApproveOperations } from '../state/preApprove';
import { useCardAccounts } from '../useCardAccounts';

/** Whom the bank knows the customer as, before it is told what the card is to be like. */
export default function ConfirmCustomerInfoPreApprove({
  route,
}: ScreenProps<CardOpeningRoutes['ConfirmCustomerInfoPreApprove']>) {
  useIssuanceView(route.name);
  const { itemCard } = route.params;
  const customer = useSelector(({ preApprove }) => preApprove.customerInfoData);
  const { accounts } = useCardAccounts();
  const [ask] = useAsk();
  const [busy, setBusy] = useState(false);

  // The two requests start together, so the wait is as long as the slower one. They do not weigh
  // the same: without the card's terms nothing opens, while failed branches become an empty list.
  const open = async () => {
    setBusy(true);
    const [card, branches] = await Promise.all([
      ask(preApproveOperations.initCreditCardInfo(itemCard.cardCode), { repeatable: true }),
      // Without them nobody can name a branch; the card can be had all the same.
      ask(preApproveOperations.getReferralBranches(), { tellsTimeout: true, tellsRefusal: true }),
    ]);
    // Cleared before the answer is judged, so that a refused request leaves the button ready for
    // another try.
    setBusy(false);
    if (!card.ok) return;
    // The flag is taken out of the offer because the form gets a label, or null, in its place
    // under holder.
    const { isExistSecretQuestion, ...offer } = card.data ?? {};
    EventTracker.log('cardservice_cc_verify_personal_info_tap');
    // What follows the spread wins over fields of the same name in the answer, so the limit is
    // that of the chosen card. A customer missing from the store gives an empty full name.
    push(FLOWS.preApproved.form, {
      itemCard,
      offer: {
        ...offer,
        maxLimit: itemCard.maxLimit,
        paymentAccount: accounts,
        listBranch: (branches.ok && branches.data) || [],
        holder: {
          fullName: customer?.certName ?? '',
          cardholderName: customer?.cardholderName,
          secretQuestion: isExistSecretQuestion ? t('opencard.sec_question') : null,
        },
      },
    });
  };
  return (
    <FormPage
      title={t(FLOWS.preApproved.title)}
      subTitle={t('pre_approve.customer_info.sub_title')}
      busy={busy}
      button={t('application.title_confirm')}
      onContinue={open}
    >
      <Text style={styles.note}>{t('pre_approve.customer_info.message_success')}</Text>
      {customer && <IdentityRows checks={recordedAs(customer)} />}
    </FormPage>
  );
}

const styles = StyleSheet.create({ note: { margin: scaled(20), lineHeight: 21, textAlign: 'center' } });
