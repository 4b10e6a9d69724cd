import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '#/components/basics/Icon';
import { PictureGround } from '#/components/basics/PictureGround';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import type { ScreenProps } from '#/core/routes';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { LuckyMoneyResultParams } from '../../routes';
import { GiftCard, isSmallPhone } from '../GiftCard';
import { toEmptyGiftForm, toEvent, toHome } from '../roads';
import { useCardPicture } from '../useCardPicture';

const HIDDEN = { opacity: 0 };

/** The card that has been sent, and what the gift has earned. */
export default function SendLuckyMoney2024Success({ route }: ScreenProps<LuckyMoneyResultParams>) {
  const { cardSelected: card, content, egcCode, lblAmount, lblBenefitName } = route.params;
  const { top, bottom } = useSafeAreaInsets();
  const { ref, posing, share } = useCardPicture();
  if (!card) return <View />;

  const actions: [TextKey, () => void][] = [
    ['lucky_money_2024.button_home', toHome],
    ['lucky_money_2024.button_re_send', toEmptyGiftForm],
    ['lucky_money_2024.button_share', share],
  ];
  return (
    <ScrollView style={styles.page} contentContainerStyle={Helpers.mainStart}>
      <StatusBar style="dark" />
      <GiftCard
        ref={ref}
        card={card}
        picture={isSmallPhone ? card.linkCardCompleteMedium : card.linkCardComplete}
        headline={t('lucky_money_2024.send_success')}
        name={lblBenefitName}
        amount={lblAmount}
        greeting={content}
        style={{ minHeight: window.height, paddingTop: top + scaled(24), paddingBottom: bottom + scaled(16) }}
      >
        <View style={[styles.below, posing && HIDDEN]}>
          {!!egcCode && (
            <Touchable onPress={toEvent}>
              <PictureGround source={Images.bgCodeLucky} style={styles.code}>
                <Text style={styles.codeText}>
                  {`+01 ${t('lucky_money_2024.coupon_code')} `}
                  <Text style={styles.bold}>{egcCode}</Text>
                </Text>
                <Icon name="icon-detail" size={18} color={Colors.textBlack} />
              </PictureGround>
            </Touchable>
          )}
          <View style={styles.actions}>
            {actions.map(([text, onPress]) => (
              <Touchable key={text} onPress={onPress} style={styles.action}>
                <Text style={styles.actionText}>{t(text)}</Text>
              </Touchable>
            ))}
          </View>
        </View>
      </GiftCard>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  below: { alignSelf: 'stretch', gap: scaled(16), paddingHorizontal: scaled(16) },
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaled(8),
    minHeight: 52,
    borderRadius: Corners.card,
    overflow: 'hidden',
  },
  codeText: { color: Colors.textBlack },
  bold: { fontWeight: 'bold' },
  actions: { flexDirection: 'row', gap: scaled(8) },
  action: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scaled(4),
    borderRadius: Corners.round,
    backgroundColor: Colors.white,
  },
  actionText: { fontSize: 12, fontWeight: 'bold', textAlign: 'center', color: Colors.brand },
});
