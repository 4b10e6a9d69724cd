/*
 * Lets the customer pick one of their cards for Google Pay. The list from the accounts feature is
 * loaded, each entry is passed through withPictures, and the result goes to ChooseCard together
 * with the rest of the load state. A press hands the whole card to useGooglePayCard, which asks
 * the phone's wallet about it and decides which screen or message follows.
 */
import { useLoad } from '#/core/load';
import { t } from '#/core/translator';
import { accountOperations } from '#/features/accounts/state/account';
import { Images } from '#/themes/images';
import type { WalletCard } from '../applePay';
import { withPictures } from '../cardList';
import { ChooseCard } from '../components/ChooseCard';
import { useGooglePayCard } from '../useGooglePayCard';

export default function ListCardAddWallet() {
  // A card may have been locked or woken since the customer was here.
  const { data, ...load } = useLoad(accountOperations.getListCardGgPay, { eachVisit: true });
  // Called without isDetail, so a card that is woken on the way goes on to DetailAddCard and not
  // to IntroGooglePay.
  const [choose, busy] = useGooglePayCard();
  // While nothing has been loaded this stays undefined, which keeps "no answer yet" apart from "no
  // cards". An answer whose own data is null or missing becomes an empty list, so map has an array
  // to work on.
  const cards = data && ((data.data ?? []) as WalletCard[]).map(withPictures);
  // The load state is spread first and data is put back as the mapped cards, since data was taken
  // out of load above. The promise of choose is dropped on purpose: its outcome shows through busy
  // and navigation, not through a return value.
  return (
    <ChooseCard
      wallet="google_pay"
      title={t('google_pay.add_wallet_gg')}
      heading={t('google_pay.message_des_list')}
      picture={Images.image_list_card_add}
      listTitle={t('google_pay.choose_add_card')}
      from={{ ...load, data: cards }}
      busy={busy}
      onChoose={(card) => void choose(card)}
    />
  );
}
