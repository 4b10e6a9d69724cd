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
  const close = () => setOpen(false);
  const call = (phone: string) => () => {
    close();
    callHotline(undefined, phone);
  };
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
      <Sheet visible={open} title={t('account.card_payment.world_elite_card.call_qzb_center')} onClose={close}>
        {NUMBERS.map((phone) => (
          <MenuItem
            key={phone}
            icon="icon-hotline"
            text={t('account.card_payment.world_elite_card.call', { phone })}
            onPress={call(phone)}
          />
        ))}
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: scaled(16), paddingTop: scaled(32) },
  picture: { width: scaled(180), height: scaled(130) },
  text: { lineHeight: scaled(21), textAlign: 'center' },
});
