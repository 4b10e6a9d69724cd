import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { MessageBox } from '#/components/messages/MessageBox';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners, OwnType } from '#/themes/sizes';

type Props = { isVisible: boolean; onClose: () => void; onConfirm: () => void };

/** Using a voucher cannot be undone. */
export const ModalUseVoucher = ({ isVisible, onClose, onConfirm }: Props) => (
  <MessageBox
    visible={isVisible}
    inRow
    onDismiss={onClose}
    style={styles.card}
    buttons={[
      { text: t('loyalty_v2.close'), look: 'outlined', onPress: onClose },
      {
        text: t('loyalty_v2.title_confirm'),
        onPress: () => {
          onClose();
          onConfirm();
        },
      },
    ]}
  >
    <View style={styles.content}>
      <View style={styles.badge}>
        <Icon name="icon-loyaty" size={26} color={Colors.brand} />
      </View>
      <Text accessibilityRole="header" style={styles.title}>
        {t('loyalty_v2.use_voucher_title')}
      </Text>
      <Text style={styles.text}>
        {t('loyalty_v2.use_voucher_description')} {t('loyalty_v2.use_voucher_description_2')}
      </Text>
    </View>
  </MessageBox>
);

const styles = StyleSheet.create({
  card: { width: scaled(330) },
  content: { alignItems: 'center', paddingVertical: 8 },
  badge: {
    width: 56,
    height: 56,
    borderRadius: Corners.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.brandTint,
  },
  title: {
    marginTop: 16,
    fontSize: OwnType.rewardsTitle,
    lineHeight: 26,
    fontWeight: 'bold',
    color: Colors.title_blue,
  },
  text: { marginTop: 8, lineHeight: 22, textAlign: 'center', color: Colors.quiet },
});
