/*
 * Shows one gift of the history from the record that comes in the route, without a request of its
 * own. The ref from useCardPicture goes to the card, and share from the same hook goes to the
 * lesser button, so the two must stay together.
 */
import { Page } from '#/components/pages/Page';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import type { CampaignsRoutes } from '../../routes';
import { CardButtons } from '../CardButtons';
import { LuckyMoneyCardView } from '../LuckyMoneyCardView';
import { toEmptyGiftForm, toGiftForm } from '../roads';
import { useCardPicture } from '../useCardPicture';

/** One gift of the history, as its card. */
export default function LuckyMoneyHistoryDetail({ route }: ScreenProps<CampaignsRoutes['LuckyMoneyHistoryDetail']>) {
  const { historyDetail: gift, fromScreen } = route.params;
  const { ref, share } = useCardPicture();
  // Decides both the name and the main button. A received gift shows its sender and opens a form
  // filled with that sender's account; any other fromScreen counts as sent, shows the receiver and
  // opens an empty form.
  const isReceived = fromScreen === 'HistoryReceived';
  return (
    <Page title={t('lucky_money_2024.lucky_money_detail')}>
      <LuckyMoneyCardView ref={ref} gift={gift} name={isReceived ? gift.sender : gift.receiver} />
      <CardButtons
        lesser={{ text: t('lucky_money_2024.button_share'), onPress: share }}
        main={
          isReceived
            ? { text: t('lucky_money_2024.lucky_money_back'), onPress: () => toGiftForm(gift.fromAcc, gift.sender) }
            : { text: t('lucky_money_2024.send_lucky_money_again'), onPress: toEmptyGiftForm }
        }
      />
    </Page>
  );
}
