/*
 * Builds the lucky money menu from a list of entries and pushes the route of the one that is
 * tapped. Two entries are fixed in the code. The store's campaign list decides the rest: one
 * switch adds the event's entry, and another puts a hot tag on it.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { TopbarNew } from '#/components/pages/Topbar';
import { push } from '#/core/navigation';
import { useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { anyIsOn } from '../../switches';

type Entry = {
  /**
   * One icon name from the app's own set; the arrow at the row's other end is the same for every
   * entry.
   */
  icon: IconName;
  title: TextKey;
  /**
   * Optional: an entry without it shows its title alone, with no empty line below.
   */
  about?: TextKey;
  /**
   * Also serves as the row's React key and as the test for the hot tag, so no two entries may
   * share a route.
   */
  route: 'SendLuckyMoney2024' | 'LuckyMoneyHistory2024' | 'EventLuckyMoney2024';
};

/**
 * Titles are held as keys and translated at each render, not once when the module loads.
 */
const ALWAYS: Entry[] = [
  {
    icon: 'lixi',
    title: 'lucky_money_2024.send_lucky_money',
    about: 'lucky_money_2024.send_lucky_money_des',
    route: 'SendLuckyMoney2024',
  },
  { icon: 'account_lichsu', title: 'lucky_money_2024.lucky_money_history', route: 'LuckyMoneyHistory2024' },
];
const EVENT: Entry = {
  icon: 'account_doiqua',
  title: 'lucky_money_2024.event_lucky_money',
  route: 'EventLuckyMoney2024',
};

/** Everything about lucky money this New Year. */
export default function LuckyMoney2024() {
  // Both switches are looked up in this one list, so a change to it in the store renders the menu
  // again.
  const campaigns = useSelector(({ application }) => application.configFloatButton);
  // Has no effect by itself: the tag is drawn inside the event's row, which needs the menu switch
  // below to be on.
  const isHot = anyIsOn(campaigns, 'BROK_SELU_DAMO_FOV_HOT');
  // The spread makes a new array and leaves ALWAYS as it was. With the switch on there are three
  // entries and the event is last; with it off there are two.
  const entries = anyIsOn(campaigns, 'MENU_BROK_SELU_DAMO_FOV') ? [...ALWAYS, EVENT] : ALWAYS;
  return (
    <View style={styles.page}>
      <TopbarNew title={t('lucky_money_2024.lucky_money')} />
      <ScrollView contentContainerStyle={styles.entries}>
        {entries.map(({ icon, title, about, route }) => (
          <Touchable key={route} onPress={() => push(route)} style={styles.entry}>
            <Icon name={icon} size={30} color={Colors.brand} />
            <View style={styles.words}>
              <Text style={styles.title}>{t(title)}</Text>
              {!!about && <Text style={styles.about}>{t(about)}</Text>}
            </View>
            <Icon name="icon-detail" size={20} color={Colors.brand} />
            {route === 'EventLuckyMoney2024' && isHot && <Image source={Images.icHotTag} style={styles.hot} />}
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The hot tag is positioned absolutely within its row, so it takes no room from the words or the
 * arrow.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  entries: { padding: scaled(16), gap: scaled(12) },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    minHeight: scaled(72),
    paddingHorizontal: scaled(16),
    paddingVertical: scaled(12),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  words: { flex: 1, gap: scaled(2) },
  title: { fontWeight: 'bold' },
  about: { fontSize: 14, color: Colors.quiet },
  hot: { position: 'absolute', top: 0, right: scaled(40), width: 34, height: 20, resizeMode: 'contain' },
});
