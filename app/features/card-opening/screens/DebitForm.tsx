/*
 * Gathers what is left to fill in for a debit card, domestic or international depending on the
 * route's name. It loads the holder's details for the chosen card and account, lets useCardForm
 * turn them into form values, and passes these with the route's own parameters to the confirmation
 * screen of the flow.
 */
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { AccountRow } from '../components/AccountRow';
import { CardFormPage } from '../components/CardFormPage';
import { ProductRow } from '../components/ProductRow';
import { FLOWS } from '../flows';
import type { CardOpeningRoutes } from '../routes';
import { config } from '../rules';
import { debitCardOperations } from '../state/debitCard';
import { useCardForm } from '../useCardForm';

type Props = ScreenProps<CardOpeningRoutes['InitCardInfoDebit']>;

/** What a debit card still needs, once the card and its account are chosen. */
export default function DebitForm({ route }: Props) {
  const { account, itemCard, refer, fromOpenAccount } = route.params;
  const flow = route.name === 'CreateDebitOnline' ? 'domestic' : 'international';
  const { confirm } = FLOWS[flow];
  const holder = useLoad(() =>
    debitCardOperations.initCardProduct({ cardCode: itemCard.cardCode, paymentAccount: account.acctNo }),
  );
  // The holder is undefined until loaded, so the form has to cope with details that arrive later.
  // The switch starts on for a domestic card and off for an international one.
  const form = useCardForm(flow, { holder: holder.data, refer, isSwitch: flow === 'domestic' });
  return (
    <CardFormPage
      form={form}
      terms={config.linkDK}
      loads={[holder]}
      onContinue={() => push(confirm, { flow, itemCard, selectedAcc: account, fromOpenAccount, ...form.values })}
    >
      <AccountRow account={account} />
      <ProductRow product={itemCard} form="virtual" />
    </CardFormPage>
  );
}
