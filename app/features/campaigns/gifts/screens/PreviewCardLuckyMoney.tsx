/*
 * Draws the chosen card with the prepared transfer's receiver and amount and the customer's own
 * greeting, then pushes the confirmation with the same params. Nothing is asked of the bank here,
 * and the order is passed on unchanged.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { TopbarNew } from '#/components/pages/Topbar';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { OwnCorners } from '#/themes/sizes';
import type { GiftOrder } from '../card';
import { GiftCard, isSmallPhone } from '../GiftCard';

/** The gift as its receiver will see it. */
export default function PreviewCardLuckyMoney({ route }: ScreenProps<GiftOrder>) {
  // The name and amount are taken from prepared, the same fields that the confirmation lists, so
  // the two screens agree.
  const { prepared, cardSelected: card, content } = route.params;
  // The medium preview is used on small phones and the normal one elsewhere. The confirmation is
  // pushed, so this preview stays in the stack under it.
  return (
    <View style={styles.page}>
      <TopbarNew title={t('lucky_money_2024.lucky_money')} />
      <ScrollView contentContainerStyle={styles.content}>
        <GiftCard
          card={card}
          picture={isSmallPhone ? card.linkCardPreviewMedium : card.linkCardPreview}
          name={prepared.lblBenefitName}
          amount={prepared.lblAmount}
          greeting={content}
          style={styles.card}
        />
      </ScrollView>
      <ConfirmButton
        text={t('lucky_money_2024.send_lucky_money')}
        onPress={() => push('LuckyMoneyConfirm', route.params)}
      />
    </View>
  );
}

/**
 * flexGrow lets short content fill the screen, while a longer card can still scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, padding: scaled(16) },
  card: { borderRadius: OwnCorners.greeting },
});
