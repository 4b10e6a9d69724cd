/*
 * Lays out the event's rules as one scrolling card with texts, a prize table and a button to the
 * full rules. The wording and the prizes are fixed in the code, while the dates come from two
 * campaign entries in the store. Each dated block is drawn only when its dates turn into text, so
 * the rest of the page does not depend on the configuration. The full rules open through a link
 * held in Config.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Topbar, TopbarSpacer } from '#/components/pages/Topbar';
import { Config } from '#/core/config';
import { useSelector } from '#/core/store';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { openLink } from '#/platform/links';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { Corners, OwnCorners } from '#/themes/sizes';
import { frameOf } from '../../switches';

/**
 * The first two places are translation keys, and the count is printed as written. The name also
 * serves as the row's React key, so each prize needs its own.
 */
const PRIZES: [name: TextKey, about: TextKey, count: string][] = [
  ['lucky_money_2024.title_lucky_slot1', 'lucky_money_2024.description_lucky_slot1', '1'],
  ['lucky_money_2024.title_lucky_slot2', 'lucky_money_2024.description_lucky_slot2', '2'],
  ['lucky_money_2024.title_lucky_slot3', 'lucky_money_2024.description_lucky_slot3', '5'],
];

const Divider = () => <View style={styles.divider} />;
/**
 * Takes a key, not finished text, which lets the type check that the translation exists. Texts
 * that need another style or a parameter use Text directly.
 */
const Words = ({ text }: { text: TextKey }) => <Text style={styles.text}>{t(text)}</Text>;

/** The event's rules in short. Dates that the bank has not set are left out. */
export default function RegulationsLuckyMoney2024() {
  // Both lookups below read this one list, and the dates are worked out again whenever it changes
  // in the store.
  const campaigns = useSelector(({ application }) => application.configFloatButton);
  // May be undefined when no entry matches; the optional chaining below then gives two undefined
  // dates.
  const campaign = frameOf(campaigns, 'BROK_DAMO_FOV');
  // The order is start, then end, and join prints them that way. Both must give text for the block
  // to appear, so a campaign with just one date shows no period rather than half of one.
  const period = [campaign?.fromDate, campaign?.toDate].map(Utils.toStringServerDate);
  // The draw has an entry of its own, and its fromDate is the day that is shown. When that gives
  // no text, the whole sentence about the draw is left out, not just the date.
  const drawn = Utils.toStringServerDate(frameOf(campaigns, 'DRAW_BROK_DAMO_FOV')?.fromDate);
  // The table's widths must add up to 100% in each row. The header has 72 + 28 and a prize has 28
  // + 44 + 28, so the header's first cell spans the prize's name and description (28 + 44 = 72)
  // and the count columns line up. A change to one width needs a matching change in the other
  // rows. The warning takes one name on ios and the other on every other platform.
  return (
    <View style={styles.page}>
      <Topbar
        title={t('lucky_money_2024.regulations_title')}
        background={Colors.primary3}
        tint={Colors.white}
        disableRightIcon
        customRightWidget={<TopbarSpacer />}
      />
      <ScrollView style={styles.card} contentContainerStyle={styles.content}>
        <Text style={styles.title}>{t('lucky_money_2024.regulations_sub_title').toUpperCase()}</Text>
        {period.every(Boolean) && (
          <View>
            <Words text="lucky_money_2024.time_active_event" />
            <Text style={styles.strong}>{period.join(' - ')}</Text>
          </View>
        )}
        <Words text="lucky_money_2024.regulations_info1" />
        <Image source={Images.icEventLuckyMoney2024} resizeMode="contain" style={styles.picture} />
        <Divider />
        <Words text="lucky_money_2024.regulations_info2" />
        <Text style={[styles.text, styles.italic]}>{t('lucky_money_2024.regulations_info3')}</Text>
        <View style={styles.table}>
          <View style={styles.row}>
            <Text style={[styles.cell, styles.bold, { width: '72%' }]}>{t('lucky_money_2024.lucky_money_prizes')}</Text>
            <Text style={[styles.cell, styles.bold, { width: '28%' }]}>
              {t('lucky_money_2024.lucky_money_prizes_number')}
            </Text>
          </View>
          {PRIZES.map(([name, about, count]) => (
            <View key={name} style={styles.row}>
              <Text style={[styles.cell, styles.bold, { width: '28%' }]}>{t(name)}</Text>
              <Text style={[styles.cell, { width: '44%' }]}>{t(about)}</Text>
              <Text style={[styles.cell, { width: '28%' }]}>{count}</Text>
            </View>
          ))}
        </View>
        <Image source={Images.imageGoldRegulations} style={styles.gold} />
        {!!drawn && (
          <Text style={styles.text}>
            {`${t('lucky_money_2024.regulations_info4')} `}
            <Text style={styles.bold}>{drawn}</Text>
          </Text>
        )}
        <Words text="lucky_money_2024.regulations_info5" />
        <Divider />
        <Text style={styles.strong}>
          {t('lucky_money_2024.regulations_warning', { platforms: Platform.OS === 'ios' ? 'Apple' : 'Google' })}
        </Text>
        <Touchable onPress={() => void openLink(Config.URL_LUCKY_MONEY_RULES)}>
          <LinearGradient
            colors={Colors.buttonPrimary}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.button}
          >
            <Text style={styles.buttonText}>{t('lucky_money_2024.regulations_button_detail')}</Text>
          </LinearGradient>
        </Touchable>
      </ScrollView>
    </View>
  );
}

/**
 * The room left inside the card: a side margin of 16 and a padding of 24, on both sides, make 80.
 * A change to either needs a change here, or the gold picture no longer fits the width.
 */
const WIDTH = window.width - scaled(80);

/**
 * The gold picture gets its height from its width at 14 to 31, so a WIDTH of 310 gives 140, and
 * stretch fills that box exactly. Cells have borders of 0.5 so that two neighbours together draw a
 * line of 1, like the table's frame. The table hides its overflow to keep the square cells inside
 * its rounded corners.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.primary3 },
  card: { flex: 1, margin: scaled(16), marginTop: 0, borderRadius: Corners.card, backgroundColor: Colors.white },
  content: { gap: scaled(16), padding: scaled(24) },
  title: { fontSize: 20, fontWeight: 'bold', textAlign: 'center', color: Colors.brand },
  text: { lineHeight: scaled(21), textAlign: 'center' },
  strong: { lineHeight: scaled(21), fontWeight: 'bold', textAlign: 'center' },
  bold: { fontWeight: 'bold' },
  italic: { fontStyle: 'italic' },
  picture: { alignSelf: 'center', height: 128 },
  divider: { alignSelf: 'center', width: 48, height: 2, backgroundColor: Colors.brand },
  table: { borderWidth: 1, borderColor: Colors.line, borderRadius: Corners.card, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  cell: {
    paddingVertical: scaled(8),
    paddingHorizontal: scaled(4),
    borderWidth: 0.5,
    borderColor: Colors.line,
    fontSize: 14,
    lineHeight: scaled(18),
    textAlign: 'center',
    textAlignVertical: 'center',
  },
  gold: { alignSelf: 'center', width: WIDTH, height: (WIDTH * 14) / 31, resizeMode: 'stretch' },
  button: { minHeight: 52, alignItems: 'center', justifyContent: 'center', borderRadius: OwnCorners.greeting },
  buttonText: { fontWeight: 'bold', color: Colors.white },
});
