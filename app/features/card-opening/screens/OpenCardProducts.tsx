import { useState } from 'react';
import { useAsk } from '#/core/ask';
import { Config } from '#/core/config';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { ProductsPage } from '../components/ProductsPage';
import type { CardProduct, ClassicCatalogue } from '../records';
import { openCardOperations } from '../state/opencard';

/** The credit cards that every customer can apply for. */
export default function OpenCardProducts() {
  const [catalogue, setCatalogue] = useState<ClassicCatalogue>({});
  const [ask, busy] = useAsk();
  const load = async () => {
    const answer = await ask(openCardOperations.getListInfo({}), { repeatable: true });
    if (!answer.ok) return undefined;
    setCatalogue(answer.data ?? {});
    const products = answer.data?.listCreditCardInfo ?? [];
    return products.map((product) => ({ ...product, cardImageUrl: Config.API_URL + (product.cardImageUrl ?? '') }));
  };
  const open = async (itemCard: CardProduct) => {
    const { creditCardMax, shortName, regNumber, securityName } = catalogue;
    const { cardCode, liabilityContract = null } = itemCard;
    const answer = await ask(openCardOperations.init({ cardCode, liabilityContract, creditCardMax }), {
      repeatable: true,
    });
    if (!answer.ok || !answer.data) return;
    const { accounts, terms, listProvince, ...application } = answer.data;
    push('OpenCardInput', {
      itemCard,
      offer: {
        maxLimit: creditCardMax,
        paymentAccount: accounts,
        application: { ...application, shortName, regNumber, securityName, conditions: terms },
      },
    });
  };
  return (
    <ProductsPage
      title={t('opencard.title')}
      load={load}
      none={t('card_credit.content_fail')}
      opening={busy}
      onOpen={open}
    />
  );
}
