import { useEffect, useState } from 'react';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { CardFormPage, Fault } from '../components/CardFormPage';
import { ProductRow } from '../components/ProductRow';
import type { CardHolder, CardProduct } from '../records';
import type { CardOpeningRoutes } from '../routes';
import { config } from '../rules';
import { debitCardOperations } from '../state/debitCard';
import { useCardAccounts } from '../useCardAccounts';
import { useCardForm } from '../useCardForm';

type Offer = { itemCard?: CardProduct; holder?: CardHolder };

/** A card for ATMs that pay out by QR code, for a customer who stands before one without it. */
export default function CreateCardScreen({ route }: ScreenProps<CardOpeningRoutes['CreateCardScreen']>) {
  const { qrCode } = route.params;
  const { accounts, load: loadAccounts, loading } = useCardAccounts();
  const [picked, setPicked] = useState<string>();
  /** What each account can have, as the bank said of that account. */
  const [offers, setOffers] = useState<Record<string, Offer>>({});
  const [ask, asking] = useAsk();

  const account = accounts.find(({ acctNo }) => acctNo === picked) ?? accounts[0];
  const { itemCard, holder } = offers[account?.acctNo ?? ''] ?? {};
  const known = !!account && account.acctNo in offers;
  const load = async () => {
    if (!account) return void loadAccounts();
    const { acctNo: paymentAccount } = account;
    const products = await ask(debitCardOperations.getListCardProduct({ paymentAccount }), { repeatable: true });
    if (!products.ok) return;
    const offered = products.data?.findLast(({ supplier }) => supplier === 'NAPAS');
    const keep = (offer: Offer) => setOffers((now) => ({ ...now, [paymentAccount]: offer }));
    if (!offered) return keep({});
    const { cardCode } = offered;
    const init = await ask(debitCardOperations.initCardProduct({ cardCode, paymentAccount }), { repeatable: true });
    if (init.ok) keep({ itemCard: offered, holder: init.data ?? {} });
  };
  useEffect(() => {
    if (!known) void load();
  }, [account?.acctNo]);

  const form = useCardForm({ holder });
  const waiting = loading || asking;
  return (
    <CardFormPage
      flow="cash"
      form={form}
      terms={config.linkDK}
      ready={!!itemCard}
      alwaysActive
      waiting={waiting}
      onRetry={known || waiting ? undefined : load}
      onContinue={() =>
        itemCard && push('CardConfirmScreen', { flow: 'cash', itemCard, selectedAcc: account, qrCode, ...form.values })
      }
    >
      <SelectAccount
        data={accounts}
        accountSelected={account}
        title={t('card_debit.account_link')}
        changeFromAccount={setPicked}
        isSingleAccount={accounts.length === 1}
      />
      {itemCard && <ProductRow product={itemCard} form="virtual" />}
      <Fault shown={known && !itemCard} text="card_debit.none" />
    </CardFormPage>
  );
}
