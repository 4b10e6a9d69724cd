import { Image, StyleSheet, View } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { push } from '#/core/navigation';
import { openInbox } from '#/core/push/inbox';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { Corners } from '#/themes/sizes';

type ToolProps = { icon: IconName; label: string; onPress: () => void; count?: number };

const Tool = ({ icon, label, onPress, count = 0 }: ToolProps) => (
  <Touchable onPress={onPress} accessibilityLabel={label} style={styles.tool}>
    <View style={styles.circle}>
      <Icon name={icon} size={22} color={Colors.brand} />
    </View>
    {count > 0 && (
      <View style={styles.badge}>
        <Text style={styles.count}>{count > 99 ? '99+' : count}</Text>
      </View>
    )}
  </Touchable>
);

const openNotices = () => {
  AppsflyerTracker.logGestureEvent('NOTI_HOME_TAP_ICON_NOTIFICATION');
  void openInbox();
};

export function HomeHeader() {
  const unread = useSelector(({ application }) => application.countNotification);
  const fullName = useSelector(({ user }) => user.fullName);
  const notices = t('homeNew.notices');
  return (
    <>
      <View style={styles.row}>
        <Image source={Images.logo} style={styles.logo} resizeMode="contain" accessibilityIgnoresInvertColors />
        <Tool icon="icon-247" label={t('homeNew.support')} onPress={() => push('SupportCenterScreen')} />
        <Tool
          icon="icon-notification"
          label={unread > 0 ? `${notices}, ${t('homeNew.unread', { count: unread })}` : notices}
          count={unread}
          onPress={openNotices}
        />
      </View>
      <View style={styles.greeting}>
        <Text style={styles.welcome}>{t('main.welcome')}</Text>
        <Text accessibilityRole="header" numberOfLines={2} style={styles.name}>
          {fullName}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 56, paddingLeft: 20, paddingRight: 14 },
  logo: { width: 82, height: 28, marginRight: 'auto' },
  tool: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 38,
    height: 38,
    borderRadius: Corners.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white09,
  },
  badge: {
    position: 'absolute',
    top: 1,
    left: 26,
    minWidth: 18,
    paddingHorizontal: 4,
    borderRadius: Corners.round,
    backgroundColor: Colors.error,
  },
  count: { fontSize: 10, lineHeight: 18, textAlign: 'center', fontWeight: '600', color: Colors.white },
  greeting: { paddingHorizontal: 20, paddingTop: 4, paddingBottom: 14 },
  welcome: { fontSize: 14, color: Colors.neutral.color500 },
  name: { minHeight: 28, fontSize: 20, fontWeight: 'bold', color: Colors.text },
});
