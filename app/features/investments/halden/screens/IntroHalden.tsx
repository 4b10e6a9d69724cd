/*
 * Shows either the programme's offer or the functions of a member, depending on haldenStatus in
 * the shared store. When the page gets the focus it asks the bank if the status is unknown or the
 * route carries reloadData, and it draws no content while it checks. A null status leads to the
 * offer, where agreeing to the terms unlocks the way to the registration. Any other known status
 * leads to the membership card, with boxes of functions below it for active and locked members.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { TermsContentViewer } from '#/components/documents/TermsContentViewer';
import { useAnswers } from '#/core/answers';
import { useAsk } from '#/core/ask';
import { pop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { OwnCorners, OwnType } from '#/themes/sizes';
import type { InvestmentsRoutes } from '../../routes';
import { getTitleHaldenStatus, HALDEN_STATUS } from '../codes';
import { HaldenBottomSheet, HaldenGoldButton, HaldenTermCheckbox, HaldenTopbar, NightCard } from '../components/gold';
import { showErrorMessages, showErrorMessagesByRes } from '../messages';
import { haldenOperations, useHaldenStore } from '../state';

type Params = InvestmentsRoutes['IntroHalden'];

/**
 * Passing pop as onClose matters here: without it some refusals would call openMembership, which
 * opens this very page again.
 */
const closePage = (problem: Parameters<typeof showErrorMessagesByRes>[0]) => showErrorMessagesByRes(problem, pop);

/** The programme's home: for members their functions, for everybody else what it offers. */
export default function IntroHalden({ route }: ScreenProps<Params>) {
  // Three cases are told apart: undefined means not known yet, null means no membership, and a
  // string is a membership's status.
  const { haldenStatus } = useHaldenStore().privateInfor;
  const { setParams } = useNavigation<{ setParams: (params: Params) => void }>();
  const [answerTo, isChecking] = useAnswers(closePage);
  // A ref changes at once and draws nothing anew, so a second focus during a running request sees
  // it and does not ask twice.
  const asked = useRef(false);
  const isUnknown = haldenStatus === undefined;

  // As an effect event it reads the current route params and status, although the focus callback
  // below is created just once.
  const visited = useEffectEvent(() => {
    if (!route.params?.reloadData && !isUnknown) return;
    if (asked.current) return;
    asked.current = true;
    // The wish to reload is used up as soon as the request starts. If it stayed, each later return
    // to the page would ask the bank again.
    setParams({ reloadData: null });
    void answerTo(haldenOperations.getHaldenInfo()).then(() => {
      asked.current = false;
    });
  });
  // The empty dependency list keeps the callback the same between renders, so it runs on focus and
  // not after each render.
  useFocusEffect(useCallback(() => visited(), []));

  // With the status unknown after a failed check, neither part is drawn, so a member is not shown
  // the offer by mistake.
  return (
    <View style={styles.page}>
      <HaldenTopbar title={t('halden.menuTitle')} />
      {!isChecking && !isUnknown && (
        <ScrollView contentContainerStyle={styles.content}>
          {haldenStatus === null ? <Offer /> : <Membership status={haldenStatus} />}
        </ScrollView>
      )}
      <Loader modalVisible={isChecking} />
    </View>
  );
}

/**
 * The number is part of the translation keys: 1 gives halden.paint_point_title_1 and
 * halden.paint_point_desc_1. A new point needs both texts as well as a picture.
 */
const POINTS = [
  [1, 'icon_trust'],
  [2, 'icon_hight_rate'],
  [3, 'icon_loan'],
] as const;

/**
 * The tick for the terms lives in this component and does nothing but unlock the button; it is not
 * passed on to the registration.
 */
function Offer() {
  const { termContents } = useHaldenStore();
  const [ask] = useAsk();
  const [agreed, setAgreed] = useState(false);
  const [reads, setReads] = useState(false);
  // Both requests start when the offer appears, without waiting for each other. Their answers are
  // not looked at here, so a failure shows no message from this code.
  const opened = useEffectEvent(() => {
    // The registration asks again for what does not come.
    void ask(haldenOperations.getConfigHalden(), { tellsTimeout: true });
    void ask(haldenOperations.getTncContent(), { tellsTimeout: true });
  });
  useEffect(opened, []);
  const openTerms = async () => {
    // Terms already in the store open without a request.
    if (termContents.content) return setReads(true);
    const answer = await ask(haldenOperations.getTncContent(), { repeatable: true });
    // An answer without any content counts as a failure too, so the customer gets a toast instead
    // of an empty sheet. The sheet itself draws the terms from the store, not from this answer.
    if (answer.ok && answer.data.data?.termContents?.[0]?.content) setReads(true);
    else Utils.toast(t('application.not_loaded'));
  };
  return (
    <>
      <NightCard>
        <Text style={styles.name}>{t('halden.intro_name')}</Text>
        <Text style={styles.about}>{t('halden.intro_desc')}</Text>
        <HaldenTermCheckbox checked={agreed} onChecked={setAgreed} onTermPress={openTerms} />
        <HaldenGoldButton
          text={t('halden.register_btn')}
          width="100%"
          disabled={!agreed}
          onPress={() => push('RegisterHalden')}
          style={styles.inCard}
        />
      </NightCard>
      <Text accessibilityRole="header" style={styles.heading}>
        {t('halden.paint_point')}
      </Text>
      {POINTS.map(([number, picture]) => (
        <View key={number} style={styles.point}>
          <Image source={Images[picture]} resizeMode="contain" style={styles.pointPicture} />
          <View style={styles.fill}>
            <Text style={styles.pointTitle}>{t(`halden.paint_point_title_${number}`)}</Text>
            <Text style={styles.pointText}>{t(`halden.paint_point_desc_${number}`)}</Text>
          </View>
        </View>
      ))}
      <HaldenBottomSheet fixed visible={reads} title={t('halden.term_title')} onClose={() => setReads(false)}>
        <TermsContentViewer data={termContents} />
      </HaldenBottomSheet>
    </>
  );
}

/**
 * Returns a handler instead of showing the message at once, so it can be put into a row while the
 * boxes are being built.
 */
const tell = (message: 'halden_locked' | 'un_register_halden') => () =>
  showErrorMessages({ message: t(`halden.error_message.${message}`) });

/**
 * A row without press is drawn with a grey title. The arrow depends on leadsOn alone, not on
 * press.
 */
type Row = {
  title: 'halden.secret_advanced' | 'halden.coming_soon' | 'halden.faq' | 'halden.unregister';
  picture: 'icon_trust' | 'icon_coming_soon_orange' | 'icon_infor_soon_orange' | 'icon_unregister_soon_orange';
  press?: () => void;
  leadsOn?: boolean;
};

/**
 * Locking changes one row: saving protection then explains the lock instead of opening
 * SavingManagement. The const assertion keeps the headings and titles as exact translation keys,
 * while satisfies still checks the rows against Row.
 */
const boxesOf = (isLocked: boolean) =>
  [
    [
      'halden.saving_online',
      [
        {
          title: 'halden.secret_advanced',
          picture: 'icon_trust',
          press: isLocked ? tell('halden_locked') : () => push('SavingManagement'),
          leadsOn: true,
        },
      ],
    ],
    ['halden.transaction', [{ title: 'halden.coming_soon', picture: 'icon_coming_soon_orange' }]],
    [
      'halden.service_management',
      [
        { title: 'halden.faq', picture: 'icon_infor_soon_orange', press: () => push('ProductSupportScreen') },
        { title: 'halden.unregister', picture: 'icon_unregister_soon_orange', press: tell('un_register_halden') },
      ],
    ],
  ] as const satisfies readonly (readonly [string, readonly Row[]])[];

function Membership({ status }: { status?: string }) {
  const isLocked = status === HALDEN_STATUS.LOCKED;
  // A status that is neither active nor locked still gets the card with its badge, but no boxes of
  // functions.
  const isMember = isLocked || status === HALDEN_STATUS.ACTIVED;
  return (
    <>
      <NightCard>
        <Text style={styles.name}>{t('halden.intro_name')}</Text>
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{getTitleHaldenStatus(status)}</Text>
        </View>
      </NightCard>
      {isMember &&
        boxesOf(isLocked).map(([heading, rows]) => (
          <View key={heading} style={styles.box}>
            <Text accessibilityRole="header" style={styles.heading}>
              {t(heading)}
            </Text>
            {rows.map(({ title, picture, press, leadsOn }: Row) => (
              <Touchable key={title} onPress={press} style={styles.row}>
                <Image source={Images[picture]} resizeMode="contain" style={styles.rowPicture} />
                <Text style={[styles.rowTitle, !press && { color: Colors.gray300 }]}>{t(title)}</Text>
                {leadsOn && <Image source={Images.arrow_right_orange} style={styles.arrow} />}
              </Touchable>
            ))}
          </View>
        ))}
    </>
  );
}

/**
 * The style named fill gives the texts of a point the width that the picture leaves, so long lines
 * wrap beside it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  fill: { flex: 1 },
  content: { padding: scaled(16), gap: scaled(16), paddingBottom: scaled(32) },
  name: { fontSize: OwnType.programme, lineHeight: 48, fontWeight: 'bold', color: Colors.white },
  about: { fontSize: OwnType.programmeText, lineHeight: 20, color: Colors.white },
  inCard: { position: 'relative', backgroundColor: Colors.transparent, padding: 0, margin: 0 },
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: scaled(12),
    paddingVertical: scaled(4),
    borderRadius: OwnCorners.halden,
    backgroundColor: Colors.haldenBadge,
  },
  badgeText: { fontSize: 12, fontWeight: '600', color: Colors.haldenGradient[1] },
  heading: { fontSize: 16, fontWeight: 'bold', color: Colors.orangeVIP },
  point: { flexDirection: 'row', gap: scaled(12) },
  pointPicture: { width: 40, height: 40 },
  pointTitle: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.grayBlack },
  pointText: { lineHeight: 20, color: Colors.black3 },
  box: {
    padding: scaled(16),
    paddingBottom: scaled(4),
    borderRadius: OwnCorners.halden,
    backgroundColor: Colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(12), minHeight: 52 },
  rowPicture: { width: 24, height: 24 },
  rowTitle: { flex: 1, fontSize: 14, fontWeight: 'bold', color: Colors.textBlack },
  arrow: { width: 16, height: 16 },
});
