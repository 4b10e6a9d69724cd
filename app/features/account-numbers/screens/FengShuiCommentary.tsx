/*
 * Fetches a reading for a birthday, shows it, and offers account numbers that go with it. Data
 * runs in two stages: the wish from the route becomes the body of the first request, and the
 * reading that comes back supplies the keyword for the second. The list from that second lookup
 * feeds both the grid and the choice hook, which holds the picked number and takes the customer
 * further. If the list comes back empty, the page's button changes its job and leads to the search
 * screen instead. The same wish is handed on at each exit, so the later screens know whose birth
 * and which account they deal with.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Loaded } from '#/components/messages/Loaded';
import { FormPage } from '#/components/pages/FormPage';
import { useLoad, useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { zodiac_sign } from '../birth';
import { birthBody } from '../birthDate';
import { FactRow } from '../components/FactRow';
import { FengShuiEmptyList } from '../components/FengShuiEmptyList';
import { NumberGrid } from '../components/NumberGrid';
import { ZodiacSignBanner } from '../components/ZodiacSignBanner';
import type { AccountNumbersRoutes, FengShuiWish } from '../routes';
import { signName } from '../signs';
import { type FengShuiNumberRecord, type FengShuiSuggestionRecord, fengshuiOperations } from '../state/fengshui';
import { useNumberChoice } from '../useNumberChoice';

/**
 * The fixed half of the question for numbers. The keyword is added below once the reading is
 * known, so a change here affects each suggestion, whatever the birthday.
 */
const SUGGESTED = { length: '9', numberOfRecord: 6 };

/**
 * The wish decides which facts are shown, and the reading fills them in. With isHoros the sex and
 * three fields of the reading appear; otherwise the birthday and the sign, both worked out from
 * the date on the device.
 */
type ReadingProps = { wish: FengShuiWish; reading: FengShuiSuggestionRecord };

/** What the birthday says. */
const Reading = ({ wish: { isHoros, isMale, date }, reading }: ReadingProps) => (
  <View style={styles.reading}>
    <Text accessibilityRole="header" style={styles.heading}>
      {t('fengshui.title_account_ca')}
    </Text>
    {isHoros ? (
      <>
        <FactRow
          label={t('fengshui.title_sex')}
          value={t(isMale ? 'ekyc.login_info.male' : 'ekyc.login_info.Female')}
        />
        <FactRow label={t('fengshui.title_zodiac')} value={reading.namAmLich} />
        <FactRow label={t('fengshui.title_horos')} value={reading.cungMenh} />
        <FactRow label={t('fengshui.title_nguhanh')} value={reading.nguHanh} />
      </>
    ) : (
      <>
        <FactRow label={t('fengshui.birthday')} value={Utils.toStringServerDate(date)} />
        <FactRow label={t('fengshui.type_horos2')} value={signName(zodiac_sign(date))} />
        <ZodiacSignBanner date={date} />
      </>
    )}
    <Text accessibilityRole="header" style={styles.heading}>
      {t('fengshui.commentary')}
    </Text>
    <Image source={isHoros ? Images.luangiai : Images.zodiac} style={styles.picture} resizeMode="cover" />
    <Text style={styles.text}>{isHoros ? reading.tongQuan : reading.dacDiemTinhCach}</Text>
    <Text style={styles.lucky}>{`${t('fengshui.lucky')}${reading.soDep || reading.soMayMan || ''}`}</Text>
  </View>
);

/** What a birthday says about the numbers that suit it, and six of them. */
export default function FengShuiCommentary({ route }: ScreenProps<AccountNumbersRoutes['FengShuiCommentary']>) {
  const wish = route.params;
  const { isHoros } = wish;
  const suggested = useLoad(() => fengshuiOperations.suggestion(birthBody(wish)));
  // Null and undefined both count as no reading here, which is why the checks below test for truth
  // and not for one of the two.
  const reading = suggested.data as FengShuiSuggestionRecord | null | undefined;
  // Each kind of reading carries its keyword in a field of its own. It stays undefined until the
  // reading has come.
  const keyword = isHoros ? reading?.daySoDepGoiY : reading?.daySoGoiY;
  // The question depends on the first answer, so undefined is passed in its place until there is a
  // reading to take the keyword from.
  const numbers = useLookup(reading ? { ...SUGGESTED, keyword } : undefined, fengshuiOperations.findByKeyComment);
  // Undefined means no answer yet and is kept as it is; an answer of null becomes an empty list.
  // So null ends in the empty notice with its search button, while undefined leaves the loading or
  // failure message in place.
  const list = numbers.data === undefined ? undefined : ((numbers.data as FengShuiNumberRecord[] | null) ?? []);
  const choice = useNumberChoice(wish, list);

  // Carries the keyword along, and the search screen starts its field with it. Both the link
  // beside the list's title and the button of an empty list come here.
  const findMore = () => push('FengShuiFindAcc', { ...wish, keyword });
  // An undefined list compares as undefined === 0, which is false, so a list still on its way is
  // not taken for an empty one.
  const isEmpty = list?.length === 0;
  // The button has two states. With an empty list it can be pressed at once and opens the search;
  // otherwise it waits for a chosen number and then continues with that one.
  return (
    <FormPage
      title={t('fengshui.title_commentary')}
      subTitle=""
      topbar={{ homeAlert: true, homeAlerMess: t('fengshui.action_home') }}
      busy={choice.busy}
      button={isEmpty ? t('fengshui.action_find_number') : undefined}
      disabled={!isEmpty && !choice.chosen}
      onContinue={isEmpty ? findMore : choice.goOn}
    >
      {reading && <Reading wish={wish} reading={reading} />}
      {!reading && <Loaded from={suggested} failed={t('fengshui.not_loaded')} />}
      {!suggested.loading && (
        <View style={styles.head}>
          <Text accessibilityRole="header" style={styles.title}>
            {t('fengshui.title_list_acc')}
          </Text>
          {!isEmpty && (
            <Touchable onPress={findMore} style={styles.all}>
              <Text style={styles.allText}>{t('fengshui.all')}</Text>
            </Touchable>
          )}
        </View>
      )}
      {reading && !list && <Loaded from={numbers} failed={t('fengshui.not_loaded')} />}
      {!!list?.length && <NumberGrid list={list} chosen={choice.chosen} onChoose={choice.choose} />}
      {isEmpty && <FengShuiEmptyList isHoros={isHoros} />}
    </FormPage>
  );
}

/**
 * The title row has a least height of its own, so it keeps its room when an empty list leaves out
 * the link at its end.
 */
const styles = StyleSheet.create({
  reading: { paddingHorizontal: scaled(16) },
  heading: {
    paddingTop: scaled(16),
    paddingBottom: scaled(8),
    fontSize: 16,
    fontWeight: 'bold',
    color: Colors.text,
  },
  picture: { width: '100%', height: scaled(150), borderRadius: Corners.card },
  text: { paddingVertical: scaled(12), lineHeight: 22 },
  lucky: { fontWeight: 'bold' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingTop: scaled(12),
    paddingHorizontal: scaled(16),
  },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: Colors.text },
  all: { minWidth: 44, minHeight: 44, justifyContent: 'center' },
  allText: { fontWeight: 'bold', color: Colors.brand, textAlign: 'right' },
});
