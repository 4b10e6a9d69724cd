import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { MenuItem } from '#/components/lists/MenuItem';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { useSharing } from '../useSharing';

export default function ShareNotiScreen() {
  const { shares } = useSharing();
  return (
    <Page ground title={t('share_noti.title')}>
      <Loaded from={shares} failed={t('share_noti.load_failed')}>
        {() => (
          <>
            <MenuItem
              text={t('share_noti.create_new')}
              icon="plus-circle"
              iconSize={28}
              onPress={() => push('CreateShareNotiInput')}
            />
            <MenuItem
              text={t('share_noti.manage_share_noti')}
              icon="noti-list"
              iconSize={28}
              onPress={() => push('ShareNotiManager')}
            />
            <View style={styles.info}>
              <Icon name="icon-interne" size={18} color={Colors.brand} />
              <Text style={styles.text}>{t('share_noti.info')}</Text>
            </View>
          </>
        )}
      </Loaded>
    </Page>
  );
}

const styles = StyleSheet.create({
  info: { flexDirection: 'row', gap: scaled(8), padding: scaled(16) },
  text: { flex: 1, fontSize: 14, lineHeight: scaled(20), color: Colors.quiet },
});
