/*
 * Shows how the customer's details compared with those on record, and lets the reissue of a card
 * go on or sends the customer back. The verdict is worked out from the route's parameters at each
 * render, so the screen loads nothing and keeps no state. With a match the card is handed on to
 * the reissue form; without one the button returns to the screen before.
 */
import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { FormPage } from '#/components/pages/FormPage';
import { pop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { IdentityRows, isSamePerson } from '../components/IdentityRows';
import { FLOWS } from '../flows';
import type { CardOpeningRoutes } from '../routes';

/** Whether whoever asks for a card to be made anew is its holder. */
export default function ConfirmCustomerInfo({ route }: ScreenProps<CardOpeningRoutes['ConfirmCustomerInfo']>) {
  const { itemCard, verifyCustomer } = route.params;
  // One verdict picks the button's label, its action and the note, so the three cannot contradict
  // each other. A missing list goes to isSamePerson as it is, while the rows get an empty list.
  const allMatched = isSamePerson(verifyCustomer);
  return (
    <FormPage
      title={t(FLOWS.reissue.title)}
      subTitle={t('account.confirm_create_card.sub_title')}
      busy={false}
      button={t(allMatched ? 'application.title_confirm' : 'application.try_again')}
      onContinue={() => (allMatched ? push(FLOWS.reissue.form, { itemCard }) : pop())}
    >
      <Text style={styles.note}>
        {t(allMatched ? 'account.confirm_create_card.message_success' : 'account.confirm_create_card.message_failed')}
      </Text>
      <IdentityRows checks={verifyCustomer ?? []} />
    </FormPage>
  );
}

const styles = StyleSheet.create({ note: { margin: scaled(20), lineHeight: 21, textAlign: 'center' } });
