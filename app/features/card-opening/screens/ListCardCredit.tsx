/*
 * Lists the credit cards for staff and opens the form for the one tapped, once its terms have been
 * fetched. The catalogue supplies both the cards and the highest limit that is sent along when
 * asking for those terms. If the catalogue is refused, an empty page stands in for the list.
 */
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { ProductsPage } from '../components/ProductsPage';
import { language } from '../flows';
import { offered } from '../product';
import type { CardProduct } from '../records';
import { openCardOperations } from '../state/opencard';
import { useRefusal } from '../useRefusal';

/** The credit cards that the bank offers to its own people. */
export default function ListCardCredit() {
  const catalogue = useLoad(() => openCardOperations.getListCardCredit({ language: language() }));
  const isRefused = useRefusal(catalogue, t('application.title_alert_notification'));
  const [ask, busy] = useAsk();
  const open = async (itemCard: CardProduct) => {
    const { cardCode } = itemCard;
    const { maxLimit } = catalogue.data ?? {};
    const answer = await ask(openCardOperations.getInitCardCredit({ cardCode, maxLimit }), { repeatable: true });
    // An answer that succeeds without data is treated like a failure, since the form cannot do
    // without an offer.
    if (!answer.ok || !answer.data) return;
    // The bank may order a card under another code than it offers it.
    push('CreateCardCredit', {
      itemCard: { ...itemCard, cardCode: answer.data.cardCode ?? cardCode },
      offer: answer.data,
    });
  };
  // This early return has to stay below the hooks, because React needs them called in the same
  // order at each render.
  if (isRefused) return <Page title={t('opencard.title')} subTitle={t('opencard.sub_title')} />;
  return (
    <ProductsPage
      title={t('opencard.title')}
      from={catalogue}
      cards={offered(catalogue.data?.cardInfoList)}
      none={t('card_credit.content_fail')}
      opening={busy}
      onOpen={open}
    />
  );
}
