import { useAsk } from '#/core/ask';
import { Config } from '#/core/config';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { ProductsPage } from '../components/ProductsPage';
import { offered } from '../product';
import type { CardProduct } from '../records';
import { openCardOperations } from '../state/opencard';

/** The credit cards that every customer can apply for. */
export default function OpenCardProducts() {
  const catalogue = useLoad(() => openCardOperations.getListInfo({}));
  const [ask, busy] = useAsk();
  const cards = offered(catalogue.data?.listCreditCardInfo).map((card) => ({
    ...card,
    cardImageUrl: Config.API_URL + (card.cardImageUrl ?? ''),
  }));
  const open = async (itemCard: CardProduct) => {
    const { creditCardMax, typeCreditCardMax, shortName, regNumber, securityName } = catalogue.data ?? {};
    const { cardCode, liabilityContract = null } = itemCard;
    const answer = await ask(openCardOperations.init({ cardCode, liabilityContract, creditCardMax }), {
      repeatable: true,
    });
    if (!answer.ok || !answer.data) return;
    const { accounts, terms, listProvince, ...application } = answer.data;
    push('OpenCardInput', {
      itemCard: { ...itemCard, maxLimit: creditCardMax },
      offer: {
        maxLimit: creditCardMax,
        typeCreditCardMax,
        paymentAccount: accounts,
        application: { ...application, shortName, regNumber, securityName, conditions: terms },
      },
    });
  };
  return (
    <ProductsPage
      title={t('opencard.title')}
      from={catalogue}
      cards={cards}
      none={t('card_credit.content_fail')}
      opening={busy}
      onOpen={open}
    />
  );
}
