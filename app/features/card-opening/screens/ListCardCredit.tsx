import { useAsk } from '#/core/ask';
import { popToPop, push } from '#/core/navigation';
import { t } from '#/core/translator';
import { ProductsPage } from '../components/ProductsPage';
import { callBank, findBranch, tellWays } from '../notices';
import type { CardProduct } from '../records';
import { openCardOperations } from '../state/opencard';

/** The credit cards that the bank offers to its own people. */
export default function ListCardCredit() {
  const [ask, busy] = useAsk();
  const load = async () => {
    const answer = await ask(openCardOperations.getListCardCredit(), { repeatable: true });
    if (answer.ok) return answer.data?.cardInfoList ?? [];
    const { answered, message } = answer.failure;
    if (answered && message) tellWays('', message, [callBank, findBranch], popToPop);
    return undefined;
  };
  const open = async (itemCard: CardProduct) => {
    const { cardCode } = itemCard;
    const answer = await ask(openCardOperations.getInitCardCredit({ cardCode }), { repeatable: true });
    if (answer.ok && answer.data) push('CreateCardCredit', { itemCard, offer: answer.data });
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
