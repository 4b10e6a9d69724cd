import { useEffect, useState } from 'react';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { AccountRow } from '../components/AccountRow';
import { CardFormPage } from '../components/CardFormPage';
import { ProductRow } from '../components/ProductRow';
import { FLOWS } from '../flows';
import type { CardHolder } from '../records';
import type { CardOpeningRoutes } from '../routes';
import { config } from '../rules';
import { debitCardOperations } from '../state/debitCard';
import { useCardForm } from '../useCardForm';

type Props = ScreenProps<CardOpeningRoutes['InitCardInfoDebit']>;

/** What a debit card still needs, once the card and its account are chosen. */
export default function DebitForm({ route }: Props) {
  const { account, itemCard, refer, fromOpenAccount } = route.params;
  const flow = route.name === 'CreateDebitOnline' ? 'domestic' : 'international';
  const { referral, confirm } = FLOWS[flow];
  const [holder, setHolder] = useState<CardHolder>();
  const [ask, loading] = useAsk();
  const load = async () => {
    const { cardCode } = itemCard;
    const answer = await ask(debitCardOperations.initCardProduct({ cardCode, paymentAccount: account.acctNo }), {
      repeatable: true,
    });
    if (answer.ok) setHolder(answer.data ?? {});
  };
  useEffect(() => void load(), []);

  const form = useCardForm({ holder, referral, refer, isSwitch: flow === 'domestic' });
  return (
    <CardFormPage
      flow={flow}
      form={form}
      terms={config.linkDK}
      ready
      waiting={loading}
      onRetry={holder || loading ? undefined : load}
      onContinue={() => push(confirm, { flow, itemCard, selectedAcc: account, fromOpenAccount, ...form.values })}
    >
      <AccountRow account={account} />
      <ProductRow product={itemCard} form="virtual" />
    </CardFormPage>
  );
}
