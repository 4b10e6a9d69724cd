import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { MessageBox } from '#/components/messages/MessageBox';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners, OwnType } from '#/themes/sizes';
import { LinearGradientButton } from './LinearGradientButton';

export type RewardsNotice = readonly [title: TextKey, message: string];
type Props = { notice?: RewardsNotice; onClose: () => void };

/** Why a way in the programme is closed to the customer. */
export const RewardsNoticeModal = ({ notice, onClose }: Props) => (
  <MessageBox visible={Boolean(notice)} fromBelow onDismiss={onClose} onPressCard={onClose} style={styles.card}>
    <View style={styles.badge}>
      <Image source={Images.ic_not_enough_point} style={styles.picture} />
    </View>
    {notice && (
      <>
        <Text accessibilityRole="header" style={styles.title}>
          {t(notice[0])}
        </Text>
        <Text style={styles.message}>{notice[1]}</Text>
      </>
    )}
    <LinearGradientButton title={t('action.action_close')} onClick={onClose} />
  </MessageBox>
);

const styles = StyleSheet.create({
  card: { width: scaled(330) },
  badge: {
    width: 48,
    height: 48,
    borderRadius: Corners.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.badgeRing,
  },
  picture: { width: 22, height: 22 },
  title: {
    marginTop: 16,
    fontSize: OwnType.rewardsTitle,
    lineHeight: 26,
    fontWeight: 'bold',
    color: Colors.title_blue,
  },
  message: { marginTop: 8, marginBottom: 20, lineHeight: 22, color: Colors.quiet },
});
