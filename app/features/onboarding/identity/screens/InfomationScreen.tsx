/*
 * Shows customers their personal and sign-in data, with a coloured badge for the standing of their
 * identity record and a button that leads to the update page. The details come from the user state
 * in the store; the state of `load` is drawn on only while there is no person to show. `statusOf`
 * turns that person into the badge and, where something is due, a sentence saying so. On opening,
 * one effect reads the sign-in name from storage and starts two jobs it does not wait for. The two
 * tappable names share one counter, which leads to copying the push id.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { InfoRows } from '#/components/lists/InfoRows';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import { storeService } from '#/core/storage/storeService';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { userOperations } from '#/core/user/state';
import { Utils } from '#/core/utils';
import { identityBadgeOf } from '#/features/settings/identityBadge';
import { settingOperations } from '#/features/settings/state';
import { copyText } from '#/platform/clipboard';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { STATUS_COLLECTION_2345 } from '../outcomes';

/** What the bank knows of the customer; dates as it sends them. */
type Person = {
  onboardingCollectionStatus?: string;
  certExpirationDays?: number | null;
  /**
   * Despite its name, the page treats this as the day the card expires: it fills both the expiry
   * message and the row for the date of expiry.
   */
  certVerificationDate?: string;
  certIssuedDate?: string;
} & { [Fact in 'certCode' | 'cifAcctName' | 'mobile' | 'email' | 'address']?: string };

/**
 * A missing or empty date gives an empty string, so the converter is called only with a non-empty
 * value and the text never reads "undefined".
 */
const dateOf = (value?: string) => (value ? Utils.toStringServerDate(value) : '');

/**
 * Adds wording to what `identityBadgeOf` returns. The badge brings colour, picture and text key;
 * its `due` names the message to show, so its values have to match the keys of `messages`.
 */
function statusOf(person: Person) {
  // The bank has not said yet how far it has got.
  const onboardingCollectionStatus = person.onboardingCollectionStatus || STATUS_COLLECTION_2345.pendingCorvane;
  // The status stands after the spread so that the fallback replaces a missing or empty one in
  // `person`. In the other order the spread could put the missing value back.
  const badge = identityBadgeOf({ ...person, onboardingCollectionStatus });
  const messages = {
    update: t('update_info_2345.content_not_collected'),
    expiry: t('update_info_2345.days_expire_CCCD', { key: dateOf(person.certVerificationDate) }),
  };
  // With nothing due, `message` is the falsy `due` itself and the page leaves the line out. With
  // `due` as "expiry", it is the sentence with the formatted date in place of {key}.
  return { ...badge, message: badge.due && messages[badge.due] };
}

/** After so many taps on a name, support can have the customer copy what the phone is called by the push service. */
const HIDDEN_TAPS = 5;

export default function InfomationScreen() {
  const { dataPerson, fullName, cifNo } = useSelector(({ user }) => user);
  // The cast only tells the compiler which shape to expect. Nothing is checked at run time, so
  // each optional field has to be handled where it is used.
  const person = dataPerson as Person | null;
  const load = useLoad(userOperations.getNewInfoUser);
  const [loginName, setLoginName] = useState('');
  // A ref, because counting a tap needs no redraw. Both tappable names add to the same count, and
  // nothing sets it back while the screen stays mounted.
  const taps = useRef(0);

  // Neither the dispatch nor the storage write is awaited, so the sign-in name does not have to
  // wait for them. Until it has been read, and if there is none, the row shows an empty string.
  const open = useEffectEvent(async () => {
    dispatch(settingOperations.checkEkycVideoCall());
    void storeService.setVisibleUpgradeLimitBtn('');
    setLoginName((await storeService.getUserName()) ?? '');
  });
  // The empty list ties this to mounting, not to later renders. `void` drops the promise, because
  // an effect may return only a cleanup function or nothing.
  useEffect(() => void open(), []);

  const tap = async () => {
    // The first five taps only count: 0 becomes 1, and so on up to 5. The sixth finds 5, which is
    // no longer below the limit, and copies the push id; so does each tap after it.
    if (taps.current < HIDDEN_TAPS) taps.current += 1;
    else void copyText((await storeService.getPushId()) ?? '');
  };
  // The wrapper is kept out of accessibility and of the tab order, so the name is not offered as a
  // control although a tap on it counts. The default covers a name that is still undefined.
  const hidden = (name = '') => (
    <Pressable accessible={false} tabIndex={-1} onPress={tap} style={styles.tapped}>
      <Text style={styles.value}>{name}</Text>
    </Pressable>
  );

  // Stays null while there is no person, so `statusOf` never has to deal with a null one.
  const status = person && statusOf(person);
  // A person already in the store is shown whatever state `load` is in. Without one, `Loaded` gets
  // that state with `data` set to undefined, since the content is drawn here. The button stands
  // outside this choice, so an update can be started even when the details did not arrive. The
  // `!!` before the message keeps an empty string from being rendered directly in a `View`, which
  // React Native does not allow.
  return (
    <Page ground title={t('update_info_2345.title_information_user')}>
      {person && status ? (
        <ScrollView contentContainerStyle={styles.content}>
          <View style={[styles.card, styles.head]}>
            <Text accessibilityRole="header" style={styles.name}>
              {person.cifAcctName}
            </Text>
            <View style={[styles.badge, { backgroundColor: status.color }]}>
              <Image source={Images[status.picture]} style={styles.mark} />
              <Text style={styles.badgeText}>{t(status.text)}</Text>
            </View>
            {!!status.message && <Text style={styles.message}>{status.message}</Text>}
          </View>
          <Section title={t('update_info_2345.title_user_infomation')}>
            <InfoRows
              infos={[
                { label: t('update_info_2345.name'), content: hidden(fullName) },
                { label: t('update_info_2345.cccd_number'), content: person.certCode },
                { label: t('update_info_2345.date_create'), content: dateOf(person.certIssuedDate) },
                { label: t('update_info_2345.date_expired_cccd'), content: dateOf(person.certVerificationDate) },
              ]}
            />
          </Section>
          <Section title={t('update_info_2345.title_acct_info')}>
            <InfoRows
              infos={[
                { label: t('infomation.user_name'), content: hidden(loginName) },
                { label: t('infomation.cif_name'), content: cifNo },
                { label: t('infomation.phone'), content: person.mobile },
                { label: 'Email', content: person.email },
                { label: t('update_info_2345.address_info'), content: person.address },
              ]}
            />
          </Section>
        </ScrollView>
      ) : (
        <View style={styles.empty}>
          <Loaded from={{ ...load, data: undefined }} failed={t('application.message_error')} />
        </View>
      )}
      <ConfirmButton text={t('common-authen.update')} onPress={() => push('OnboardingUpdateInfo2345')} />
    </Page>
  );
}

/**
 * The card has no side padding of its own. The title brings its own, and the children have to see
 * to theirs.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * `head` is laid over `card` and names `paddingBottom` again for a reason: in React Native the
 * padding of a single side wins over `padding`, so without it the 6 from `card` would remain
 * instead of 16.
 */
const styles = StyleSheet.create({
  content: { padding: scaled(16), gap: scaled(12) },
  card: { paddingBottom: scaled(6), borderRadius: Corners.card, backgroundColor: Colors.white },
  head: { alignItems: 'flex-start', padding: scaled(16), paddingBottom: scaled(16), gap: scaled(10) },
  name: { fontSize: 16, fontWeight: 'bold', lineHeight: 26 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 28,
    paddingHorizontal: 10,
    borderRadius: Corners.round,
  },
  mark: { width: 16, height: 16 },
  badgeText: { fontSize: 12, fontWeight: 'bold', color: Colors.white },
  message: { lineHeight: 21, color: Colors.errorInput },
  title: { paddingTop: scaled(16), paddingHorizontal: scaled(16), fontSize: 16, fontWeight: '600' },
  tapped: { flexShrink: 0, maxWidth: '60%', minHeight: 32, justifyContent: 'center' },
  value: { fontSize: 14, fontWeight: 'bold', color: Colors.black, textAlign: 'right' },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
