import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ActionTiles } from '#/components/buttons/ActionTiles';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { QrCode } from '#/components/codes/QrCode';
import { FormRow } from '#/components/fields/FormRow';
import { useSavedPicture } from '#/components/hooks/useSavedPicture';
import { LookupNote } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { SelectEvent } from '#/components/pickers/SelectEvent';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { userOperations } from '#/core/user/state';
import { Utils } from '#/core/utils';
import { shareLink } from '#/platform/share';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

type Programme = { eventCode: string };

const copy = (text: string) => void Utils.copy(text).then(() => Utils.toast(t('qzbplus.copied')));
const copyIcon = <Icon name="copy" size={20} color={Colors.brand} />;

/** The link of this customer, for this programme. Until there is one, friends are sent to the bank's own pages. */
function useInvitation(customer: string | null | undefined, eventCode: string) {
  const [link, setLink] = useState(process.env.EXPO_PUBLIC_WEB_SITE ?? '');
  useEffect(() => {
    let isWanted = true;
    void Utils.buildLink(customer, eventCode).then((built) => isWanted && built && setLink(built));
    return () => {
      isWanted = false;
    };
  }, [customer, eventCode]);
  return link;
}

/** What a customer sends to friends who might want an account. */
export default function IntroduceScreen() {
  const { cifNo, fullName, listEventCodeComplete } = useSelector(({ user }) => user);
  const [eventCode, setEventCode] = useState('');
  const card = useSavedPicture();
  const link = useInvitation(cifNo, eventCode);
  const none = t('employee.notApplyEvent');
  const offered = Array.isArray(listEventCodeComplete) ? (listEventCodeComplete as Programme[]) : [];

  const programmes = useLoad(userOperations.getEventCode);
  useEffect(() => {
    // Who the customer is stands here already; the newest of it comes by itself.
    dispatch(userOperations.getInfoUser(undefined, { hideError: true }));
    EventTracker.log('invite_friend_enter_screenview', { data: { screen_name: 'IntroduceScreen' } });
  }, []);

  const actions: [IconName, string, () => void][] = [
    ['noti-list', t('list_referral.list_referral'), () => push('ReferralListEkyc')],
    ['qr_save', t('list_referral.save'), card.save],
  ];
  return (
    <Page title={t('product.introduce')}>
      <ScrollView style={styles.fill} contentContainerStyle={styles.content}>
        <View ref={card.ref} collapsable={false} style={styles.card}>
          <Image source={Images.logo} resizeMode="contain" style={styles.logo} />
          <Text accessibilityRole="header" style={styles.title}>
            {t('list_referral.title_referral')}
          </Text>
          <Text style={[styles.words, styles.paragraph]}>
            {t('list_referral.des1_referral')}{' '}
            <Text style={[styles.words, styles.strong]}>{t('list_referral.des2_referral')}</Text>{' '}
            {t('list_referral.des3_referral')}
          </Text>
          <View style={styles.code}>
            <QrCode text={link} size={scaled(160)} color={Colors.primary} accessibilityLabel={t('qzbplus.qr')} />
          </View>
          <Touchable
            onPress={() => copy(link)}
            accessibilityLabel={`${t('qzbplus.copy')}: ${link}`}
            style={styles.link}
          >
            <Text numberOfLines={1} style={styles.fill}>
              {link}
            </Text>
            {copyIcon}
          </Touchable>
          <View style={styles.rows}>
            <FormRow bottomline title={t('qzbplus.accName')} content={fullName ?? ''} />
            <FormRow
              bottomline
              title={t('qzbplus.introduceCode')}
              content={cifNo ?? ''}
              right={copyIcon}
              onPress={() => copy(cifNo ?? '')}
            />
            <SelectEvent
              isSearch
              title={t('employee.eventCode')}
              subTitle={t('employee.selectEventCode')}
              icon="icon-ttr-down"
              event={eventCode}
              data={offered.length ? [{ eventCode: none }, ...offered] : []}
              selectItem={(picked) => setEventCode(picked.eventCode === none ? '' : picked.eventCode)}
              disabled={!offered.length && !!programmes.failure}
            />
            {!!programmes.failure && <LookupNote from={programmes} failed={t('application.list_not_loaded')} />}
          </View>
        </View>
        <ActionTiles actions={actions} />
      </ScrollView>
      <ConfirmButton text={t('qzbplus.share')} onPress={() => void shareLink(link)} />
    </Page>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingBottom: scaled(16) },
  card: { alignItems: 'center', paddingTop: scaled(16), backgroundColor: Colors.white },
  logo: { width: 150, height: 50 },
  title: { marginTop: scaled(12), fontSize: 16, lineHeight: 26, fontWeight: 'bold', textAlign: 'center' },
  words: { fontSize: 14, lineHeight: 21, textAlign: 'center', color: Colors.quiet },
  paragraph: { marginTop: scaled(4), marginHorizontal: scaled(24) },
  strong: { fontWeight: '600', color: Colors.text },
  code: {
    width: scaled(198),
    height: scaled(198),
    marginVertical: scaled(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.card,
    borderWidth: 1,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: scaled(8),
    minHeight: 44,
    marginHorizontal: scaled(16),
    paddingHorizontal: scaled(12),
    borderRadius: Corners.card,
    backgroundColor: Colors.ground,
  },
  rows: { alignSelf: 'stretch', marginTop: scaled(8) },
});
