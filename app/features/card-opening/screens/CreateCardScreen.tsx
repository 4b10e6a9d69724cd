/*
 * Opens a card for cash withdrawal by QR code, on an account that the customer picks. Each step
 * feeds the next: the accounts are loaded, the shown account decides which products are looked up,
 * the product found decides the holder's details, and those fill the form. Picking another account
 * runs through the chain again from the products on. The QR code is not used here but carried
 * along to the confirmation screen.
 */
import { useState } from 'react';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { EmptyState } from '#/components/messages/EmptyState';
import { LookupNote } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useLoad, useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { isLinkable } from '#/features/cards/card';
import { transferOperations } from '#/features/transfers/state/transfer';
import { useShownAccount } from '#/flows/useShownAccount';
import { CardFormPage } from '../components/CardFormPage';
import { ProductRow } from '../components/ProductRow';
import { FLOWS } from '../flows';
import { offered } from '../product';
import type { CardOpeningRoutes } from '../routes';
import { config } from '../rules';
import { debitCardOperations } from '../state/debitCard';
import { useCardForm } from '../useCardForm';

/** A card for ATMs that pay out by QR code, for a customer who stands before one without it. */
export default function CreateCardScreen({ route }: ScreenProps<CardOpeningRoutes['CreateCardScreen']>) {
  const { qrCode } = route.params;
  const [picked, setPicked] = useState<string>();
  // The result serves to tell how the loading stands; the accounts themselves are read from the
  // store below.
  const loaded = useLoad(transferOperations.getRolloutAcc);
  // The filter stands outside the selector, so the selector returns the store's own list and not a
  // new array at each call.
  const accounts = useSelector(({ transfer }) => transfer.rolloutAcc).filter(isLinkable);
  const account = useShownAccount(accounts, picked);
  const paymentAccount = account?.acctNo;

  // What one account can have says nothing about another.
  const products = useLookup(account && { paymentAccount }, debitCardOperations.getListCardProduct);
  // If several NAPAS cards are on offer, the last in the list is taken. There is none while the
  // products are missing or when the account can have no such card.
  const itemCard = offered(products.data).findLast(({ supplier }) => supplier === 'NAPAS');
  // Waits for a product, since the request needs its code. Until these details arrive the button
  // is disabled.
  const holder = useLookup(
    itemCard && { cardCode: itemCard.cardCode, paymentAccount },
    debitCardOperations.initCardProduct,
  );
  const form = useCardForm('cash', { holder: holder.data });
  // The test against undefined tells a list still loading from one that came back without a usable
  // account. Without it the empty state would show before the answer is in.
  if (loaded.data !== undefined && !accounts.length)
    return (
      <Page title={t(FLOWS.cash.title)}>
        <EmptyState
          title={t('international_debit_card.not_has_valid_account_title')}
          text={t('international_debit_card.not_has_valid_account_des')}
        />
      </Page>
    );
  // The note follows the chain: it reports on the products until they are there, then on the
  // holder's details. A missing card is likewise announced only after the products have arrived.
  return (
    <CardFormPage
      form={form}
      terms={config.linkDK}
      loads={[loaded]}
      disabled={!holder.data}
      works="atOnce"
      onContinue={() =>
        itemCard && push('CardConfirmScreen', { flow: 'cash', itemCard, selectedAcc: account, qrCode, ...form.values })
      }
    >
      <SelectAccount
        quiet
        data={accounts}
        accountSelected={account}
        title={t('card_debit.account_link')}
        changeFromAccount={setPicked}
        isSingleAccount={accounts.length === 1}
      />
      <LookupNote from={products.data ? holder : products} />
      {itemCard && <ProductRow product={itemCard} form="virtual" />}
      {products.data && !itemCard && <EmptyState text={t('card_debit.none')} />}
    </CardFormPage>
  );
}
