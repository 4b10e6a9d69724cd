import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { StatusTag } from '#/components/lists/StatusTag';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { INVESTMENT_STATUS } from '../state';

/** Whether a purchase still waits for the issuer. */
export function InvestmentStatusBadge({ dealStatus }: { dealStatus?: string }) {
  if (!dealStatus) return null;
  const isWaiting = dealStatus === INVESTMENT_STATUS.WAITING;
  return (
    <StatusTag
      kind={isWaiting ? 'running' : 'done'}
      text={t(isWaiting ? 'investmentBond.wait_accept' : 'investmentBond.success')}
    />
  );
}

/** The head of a page; with an icon and an amount it is that of a list. */
export const InvestmentBand = ({ title, amount }: { title: TextKey; amount?: string }) => (
  <LinearGradient colors={Colors.headerGradient} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.band}>
    {amount !== undefined && <Icon name="icon_bond" size={scaled(40)} color={Colors.white} />}
    <Text accessibilityRole="header" style={styles.bandTitle}>
      {t(title)}
    </Text>
    {!!amount && (
      <Text numberOfLines={1} style={styles.bandAmount}>
        {amount}
      </Text>
    )}
  </LinearGradient>
);

export const RateNote = () => (
  <View style={styles.note}>
    <Image source={Images.icn_info} style={styles.noteIcon} />
    <Text style={styles.noteText}>{t('investmentBond.descriptionHistory')}</Text>
  </View>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(8),
    minHeight: scaled(56),
    paddingHorizontal: scaled(16),
    borderTopLeftRadius: Corners.card,
    borderTopRightRadius: Corners.card,
  },
  bandTitle: { flex: 1, fontWeight: 'bold', color: Colors.white },
  bandAmount: { flexShrink: 0, fontSize: 16, fontWeight: 'bold', color: Colors.white },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(8),
    padding: scaled(12),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  noteIcon: { width: 20, height: 20 },
  noteText: { flex: 1, fontSize: 14, lineHeight: 18, color: Colors.quiet },
});
