/*
 * Loads one gift by the id in the route and shows one of three bodies: its card, a shimmer while
 * loading, or a panel with a retry. The buttons stay in place through all three. Sharing is
 * disabled until there is a gift, since no card is drawn before then, while the button for a gift
 * in return stays usable.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Shimmer, ShimmerBlock } from '#/components/basics/Shimmer';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Page } from '#/components/pages/Page';
import { reasonIn } from '#/core/answers';
import { useLoad } from '#/core/load';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { OwnCorners } from '#/themes/sizes';
import type { CampaignsRoutes } from '../../routes';
import { luckyMoney2024Operations } from '../../state/luckyMoney2024';
import { CardButtons } from '../CardButtons';
import { LuckyMoneyCardView } from '../LuckyMoneyCardView';
import { toGiftForm } from '../roads';
import { useCardPicture } from '../useCardPicture';

/** The gift that a notice tells of. Until it is here nobody is known to whom thanks could go. */
export default function LuckyMoneyNotifyDetail({ route }: ScreenProps<CampaignsRoutes['LuckyMoneyNotifyDetail']>) {
  const { notificationId } = route.params;
  // The notice's id is sent under the name tranId.
  const detail = useLoad(() => luckyMoney2024Operations.getLuckyMoneyNotifyDetail({ tranId: notificationId }));
  // An answer without a sender counts as no gift, so a request that succeeds can still end in the
  // retry panel. Past this line the sender is known to be filled.
  const gift = detail.data?.sender ? detail.data : undefined;
  const { ref, share } = useCardPicture();

  // The gift is tested before loading, so a gift already held stays on show even while loading is
  // true. The panel prefers the reason found in the failure and falls back to a general text.
  return (
    <Page title={t('lucky_money_2024.lucky_money_detail')}>
      {gift ? (
        <LuckyMoneyCardView ref={ref} gift={gift} name={gift.sender} />
      ) : detail.loading ? (
        <Shimmer style={styles.area}>
          <ShimmerBlock style={styles.panel} />
        </Shimmer>
      ) : (
        <View style={styles.area}>
          <View style={styles.panel}>
            <Image source={Images.icLoadCardFail} style={styles.failed} />
            <RetryNotice
              text={reasonIn(detail.failure) ?? t('lucky_money_2024.load_card_fail')}
              onRetry={detail.retry}
            />
          </View>
        </View>
      )}
      <CardButtons
        lesser={{ text: t('lucky_money_2024.button_share'), onPress: share, disabled: !gift }}
        main={{
          text: t('lucky_money_2024.lucky_money_back'),
          // Without a gift both arguments are undefined, and the form opens with no receiver
          // given.
          onPress: () => toGiftForm(gift?.fromAcc, gift?.sender),
        }}
      />
    </Page>
  );
}

/**
 * The shimmer and the failure share area and panel, so the box keeps its size and place when one
 * follows the other.
 */
const styles = StyleSheet.create({
  area: { flex: 1, padding: 16 },
  panel: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: OwnCorners.greeting,
    backgroundColor: Colors.ground,
  },
  failed: { width: 48, height: 48 },
});
