/*
 * Lets the customer pick a card for Apple Pay. The cards come from useAppleCardList and are drawn
 * by ChooseCard, while useApplePayCard decides what a press leads to: a notice, an offer to wake
 * the card, or ApplePayCardDetails.
 */
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Images } from '#/themes/images';
import { ChooseCard } from '../components/ChooseCard';
import { useApplePayCard } from '../useApplePayCard';
import { useAppleCardList } from '../useWalletLists';

export default function ValidCardListForApplePay() {
  // Passed on whole as from, so the list and its load state reach ChooseCard together.
  const cards = useAppleCardList();
  // No openAdded is given, so a card that this phone already pays with brings up the notice of
  // useApplePayCard and the customer stays on this list.
  const [choose, busy] = useApplePayCard({ open: (card) => push('ApplePayCardDetails', { card }) });
  // Just the cardId of the pressed row is handed on. choose fetches the card anew by that id, so
  // the next screen opens with the fetched card and not with the row, which may be out of date.
  return (
    <ChooseCard
      wallet="apple_pay_intro"
      title={t('valid_card_list_for_apple_pay.screen_title')}
      heading={t('valid_card_list_for_apple_pay.screen_description')}
      picture={Images.imgIphoneApplePay}
      listTitle={t('valid_card_list_for_apple_pay.list_card_text_title')}
      from={cards}
      busy={busy}
      onChoose={({ cardId }) => void choose(cardId)}
    />
  );
}
