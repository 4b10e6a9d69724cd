import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { MenuItem } from '#/components/lists/MenuItem';
import { Sheet } from '#/components/sheets/Sheet';
import { Config } from '#/core/config';
import { callHotline } from '#/core/hotline';
import { t } from '#/core/translator';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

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

const HotlineSheet = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <Sheet visible={visible} title={t('account.card_payment.world_elite_card.call_qzb_center')} onClose={onClose}>
    {NUMBERS.map((phone) => (
      <MenuItem
        key={phone}
        icon="icon-hotline"
        text={t('account.card_payment.world_elite_card.call', { phone })}
        onPress={() => {
          onClose();
          callHotline(undefined, phone);
        }}
      />
    ))}
  </Sheet>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: scaled(16), paddingTop: scaled(32) },
  picture: { width: scaled(180), height: scaled(130) },
  text: { lineHeight: scaled(21), textAlign: 'center' },
});
