/*
 * Lists the debit cards for one account and opens the form for the card that is tapped. Customers
 * who have just opened the account come with fromOpenAccount set: they cannot step back, leave for
 * the main screen instead, and have their account details and referral code fetched before the
 * form opens. For the others the account from the route goes on unchanged.
 */
import { useNoWayBack } from '#/components/hooks/useNoWayBack';
import { useAsk } from '#/core/ask';
import { useLoad } from '#/core/load';
import { push, resetTo } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { ProductsPage } from '../components/ProductsPage';
import { FLOWS } from '../flows';
import { offered } from '../product';
import type { CardProduct } from '../records';
import type { CardOpeningRoutes } from '../routes';
import { debitCardOperations } from '../state/debitCard';

type Props = ScreenProps<CardOpeningRoutes['CardListDebit']>;

/** The debit cards that can be linked to an account: all of them, or those for use at home. */
export default function DebitProducts({ route }: Props) {
  const { account, fromOpenAccount } = route.params;
  const { acctNo: paymentAccount } = account;
  const flow = route.name === 'DetailCardDebit' ? 'domestic' : 'international';
  const { title, form } = FLOWS[flow];
  const products = useLoad(() => debitCardOperations.getListCardProduct({ paymentAccount }));
  const [ask, busy] = useAsk();
  useNoWayBack(!!fromOpenAccount);

  // Without fromOpenAccount the form opens at once. With it a request comes first, and if that
  // fails the customer stays on the list and can tap again.
  const open = async (itemCard: CardProduct) => {
    if (!fromOpenAccount) return push(form, { account, itemCard });
    const answer = await ask(debitCardOperations.initCardProductCasa({ paymentAccount }), { repeatable: true });
    if (!answer.ok) return;
    const { selectedAcc, saleCode } = answer.data ?? {};
    // The number is set after the spread, so the card stays tied to the account of this screen
    // even if the answer holds no account or another number.
    const linked = { ...selectedAcc, acctNo: paymentAccount };
    // A missing code becomes an empty string and not the word "undefined"; a numeric 1234 becomes
    // "1234".
    push(form, { account: linked, itemCard, refer: String(saleCode ?? ''), fromOpenAccount });
  };
  // The domestic list keeps NAPAS cards alone, while the international one lets through whatever
  // is offered, NAPAS included.
  return (
    <ProductsPage
      title={t(title)}
      onBack={fromOpenAccount ? () => resetTo('MainScreen') : undefined}
      from={products}
      cards={offered(products.data).filter(({ supplier }) => flow === 'international' || supplier === 'NAPAS')}
      none={t('card_debit.none')}
      behindDots={flow === 'domestic'}
      share={flow === 'domestic' ? undefined : 0.6}
      opening={busy}
      onOpen={open}
    />
  );
}
