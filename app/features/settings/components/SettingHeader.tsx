import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Avatar } from '#/components/basics/Avatar';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { push } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { identityBadgeOf } from '../identityBadge';

/** Who is signed in, and how the bank stands to their papers. */
export function SettingHeader({ onSignIn }: { onSignIn: () => void }) {
  const { top } = useSafeAreaInsets();
  const isLocked = useSelector(({ application }) => application.isTimeout);
  const user = useSelector((state) => state.user);
  const [isResting, setIsResting] = useState(false);
  const badge = user.dataPerson && identityBadgeOf(user.dataPerson);

  const openInformation = () => {
    setIsResting(true);
    setTimeout(() => setIsResting(false), 1000);
    push('InfomationScreen');
  };
  return (
    <View style={[styles.head, { paddingTop: top + 16 }]}>
      <StatusBar style="dark" />
      <Avatar size={56} user={user} />
      <View style={styles.middle}>
        <Touchable hitSlop={4} onPress={openInformation} style={styles.who}>
          <Text numberOfLines={2} style={styles.name}>
            {user.fullName}
          </Text>
          <Text style={styles.more}>{t('update_info_2345.title_information_user')}</Text>
        </Touchable>
        {isLocked && (
          <Touchable onPress={onSignIn} style={styles.signIn}>
            <Text style={styles.signInText}>{t('action.action_login')}</Text>
          </Touchable>
        )}
        {!isLocked && badge && (
          <Touchable hitSlop={8} onPress={openInformation} style={[styles.badge, { backgroundColor: badge.color }]}>
            <Image source={Images[badge.picture]} style={styles.mark} />
            <Text style={styles.badgeText}>{t(badge.text)}</Text>
          </Touchable>
        )}
        {!isLocked && !badge && <View style={styles.place} />}
      </View>
      <Touchable
        onPress={openInformation}
        disabled={isResting}
        // The name beside it leads there too, and says so.
        aria-hidden
        tabIndex={-1}
        style={styles.arrow}
      >
        <Image source={Images.icnRightSetting} style={styles.mark} resizeMode="contain" />
      </Touchable>
    </View>
  );
}

const BADGE = 28;

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingLeft: scaled(16),
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
    backgroundColor: Colors.white,
  },
  middle: { flex: 1, alignItems: 'flex-start', gap: 8 },
  who: { maxWidth: '100%' },
  name: { fontSize: 16, fontWeight: 'bold', lineHeight: 22, color: Colors.grayBlack },
  more: { fontSize: 14, lineHeight: 18, color: Colors.quiet },
  signIn: {
    width: 170,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.brand,
  },
  signInText: { fontWeight: 'bold', color: Colors.white },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: BADGE,
    paddingHorizontal: 10,
    borderRadius: BADGE,
  },
  badgeText: { fontSize: 12, fontWeight: 'bold', color: Colors.white },
  mark: { width: 16, height: 16 },
  place: { height: BADGE },
  arrow: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center' },
});
