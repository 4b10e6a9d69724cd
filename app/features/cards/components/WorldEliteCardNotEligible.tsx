import { use, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Popup, useShut } from '#/components/sheets/Popup';
import { Config } from '#/core/config';
import { callHotline } from '#/core/hotline';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

const NUMBERS = [...new Set([Config.phoneNumber, Config.freePhoneNumber])];

/** For a card whose points cannot be exchanged: who knows why. */
export function WorldEliteCardNotEligible() {
  const [open, setOpen] = useState(false);
  return (
    <View style={styles.page}>
      <Image source={Images.cardFail} resizeMode="contain" style={styles.picture} />
      <MarkedText style={styles.text}>
        {t('account.card_payment.world_elite_card.text_des_card_fail', {
          phone: Config.phoneNumber,
          free: Config.freePhoneNumber,
        })}
      </MarkedText>
      <ConfirmButton text={t('account.card_payment.world_elite_card.call_qzb_center')} onPress={() => setOpen(true)} />
      <HotlineSheet visible={open} onClose={() => setOpen(false)} />
    </View>
  );
}

/** Boxes of their own over the dimmed screen: the numbers, and the way back. */
function HotlineSheet({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const shut = useShut();
  const bottom = use(SafeAreaInsetsContext)?.bottom;
  const translateY = shut.interpolate({ inputRange: [0, 1], outputRange: [0, window.height / 2] });
  const call = (phone: string) => {
    onClose();
    callHotline(undefined, phone);
  };
  return (
    <Popup visible={visible} shut={shut} align="flex-end" onBackdrop={onClose} onBack={onClose}>
      <Animated.View
        role="dialog"
        aria-modal
        aria-label={t('account.card_payment.world_elite_card.call_qzb_center')}
        style={[styles.sheet, { marginBottom: bottom, transform: [{ translateY }] }]}
      >
        <View style={styles.box}>
          {NUMBERS.map((phone, index) => (
            <Touchable key={phone} onPress={() => call(phone)} style={[styles.row, index > 0 && styles.line]}>
              <Image source={Images.icCallCenter} resizeMode="contain" style={styles.icon} />
              <Text>{t('account.card_payment.world_elite_card.call', { phone })}</Text>
            </Touchable>
          ))}
        </View>
        <Touchable onPress={onClose} style={[styles.box, styles.row, styles.cancel]}>
          <Text style={styles.cancelText}>{t('account.card_payment.world_elite_card.cancel')}</Text>
        </Touchable>
      </Animated.View>
    </Popup>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: scaled(16), paddingTop: scaled(32) },
  picture: { width: scaled(180), height: scaled(130) },
  text: { lineHeight: scaled(21), textAlign: 'center' },
  sheet: { width: '100%', gap: scaled(8), padding: scaled(12) },
  box: { borderRadius: Corners.card, backgroundColor: Colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(12), minHeight: 56, paddingHorizontal: scaled(16) },
  line: { borderTopWidth: 1, borderTopColor: Colors.line },
  icon: { width: 28, height: 28 },
  cancel: { justifyContent: 'center' },
  cancelText: { fontWeight: '600', color: Colors.brand },
});
