/*
 * Presents five reasons for buying and, on the button, runs the checks that lead to the purchase
 * form. The three requests run one after another, and each must succeed before the next is sent. A
 * refusal in the first opens an alert, one in the second opens the biometrics sheet. No result is
 * kept: the next press starts from the first check.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import type { IconName } from '#/components/basics/Icon';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { PillButton } from '#/components/buttons/Button';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { Sheet } from '#/components/sheets/Sheet';
import { saysYes } from '#/core/answers';
import { navigate, popN, push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { saysNo, showErrorMessagesByRes, useAnswers } from '../answers';
import { AmountType } from '../codes';
import { Point } from '../components/Point';
import { certificatesOfDepositOperations as operations } from '../operations';

/**
 * Each number completes two translation keys and serves as the React key: 3 gives intro.subTitle3
 * and intro.description3. The const assertion keeps the numbers as literals, and satisfies checks
 * the icon names without widening them.
 */
const GOOD = [
  ['calendar', 1],
  ['icon-tietkiem', 2],
  ['icon_bond', 3],
  ['rosette', 4],
  ['shield', 5],
] as const satisfies readonly (readonly [IconName, number])[];

/**
 * Touches outside are disabled, so the customer leaves by one of the two buttons, and both lead
 * away from this screen.
 */
const refuseCustomer = () =>
  Utils.showActionAlert({
    message: t('certificatesOfDeposit.AML_not_allow'),
    actionTex1: t('certificatesOfDeposit.find_branch'),
    action1: () => push('ATMScreen'),
    actionTex2: t('certificatesOfDeposit.close'),
    action2: () => navigate('SaveScreen'),
    disableTouchOutSide: true,
  });

/** Why customers buy certificates, and whether this one may. */
export default function CDIntroScreen() {
  const [wantsBiometrics, setWantsBiometrics] = useState(false);
  // One flag covers all three requests of goOn and shows on the button.
  const [answerTo, busy] = useAnswers();

  // An empty answer from any request ends the run without a further step here.
  const goOn = async () => {
    const origin = await answerTo(operations.checkAML(), 'SaveScreen');
    if (!origin) return;
    // The answer is read three ways: a clear no refuses the customer, a clear yes goes on, and
    // anything else, such as an absent field, is reported as an error. Testing only for no would
    // let an unknown answer through.
    if (saysNo(origin.isPass)) return refuseCustomer();
    if (!saysYes(origin.isPass)) return showErrorMessagesByRes(undefined, 'SaveScreen');
    const face = await answerTo(operations.checkCollectedSTH(), 'SaveScreen');
    if (!face) return;
    // The same three ways as above, but a no can be remedied, so it opens the sheet instead of
    // turning the customer away.
    if (saysNo(face.collected)) return setWantsBiometrics(true);
    if (!saysYes(face.collected)) return showErrorMessagesByRes(undefined, 'SaveScreen');
    // An answer that is truthy but not a list becomes an empty list, so the form always receives
    // an array.
    const terms = await answerTo(operations.availableTerms(AmountType.buy), 'SaveScreen');
    if (terms) push('CDRegisterBuyScreen', { termList: Array.isArray(terms) ? terms : [] });
  };

  return (
    <Page title={t('certificatesOfDeposit.title')}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={Images.intro} resizeMode="contain" style={styles.picture} />
        <Text accessibilityRole="header" style={styles.heading}>
          {t('certificatesOfDeposit.intro.title')}
        </Text>
        {GOOD.map(([icon, number]) => (
          <Point
            key={number}
            icon={icon}
            title={t(`certificatesOfDeposit.intro.subTitle${number}`)}
            text={t(`certificatesOfDeposit.intro.description${number}`)}
          />
        ))}
      </ScrollView>
      <ConfirmButton text={t('certificatesOfDeposit.intro.nextButton')} loading={busy} onPress={goOn} />
      <Sheet
        visible={wantsBiometrics}
        title={t('certificatesOfDeposit.validateBiometrics.title')}
        onClose={() => setWantsBiometrics(false)}
      >
        <CDBiometricsNotice
          continued={() => {
            // Closed before leaving, because this screen stays beneath the new one and would
            // otherwise still show the sheet on return.
            setWantsBiometrics(false);
            push('OnboardingUpdateInfo2345');
          }}
          doItLater={() => {
            setWantsBiometrics(false);
            // Goes back two screens, past the one beneath this one. Merely closing the sheet, by
            // contrast, stays here.
            popN(2);
          }}
        />
      </Sheet>
    </Page>
  );
}

/** The law wants the customer's face beside the papers before money goes into certificates. */
const CDBiometricsNotice = ({ continued, doItLater }: { continued: () => void; doItLater: () => void }) => (
  <ScrollView contentContainerStyle={styles.notice}>
    <Image source={Images.confirm_st1} resizeMode="contain" style={styles.noticePicture} />
    <Text style={styles.noticeText}>{t('certificatesOfDeposit.validateBiometrics.description')}</Text>
    <View style={styles.warning}>
      <Image source={Images.confirm_st2} resizeMode="contain" style={styles.warningPicture} />
      <MarkedText style={styles.fill}>{t('certificatesOfDeposit.validateBiometrics.warning')}</MarkedText>
    </View>
    <PillButton text={t('certificatesOfDeposit.STH_online')} width={window.width - scaled(40)} onPress={continued} />
    <TextLink text={t('certificatesOfDeposit.doItLater')} onPress={doItLater} />
  </ScrollView>
);

/**
 * In the warning row fill gives the text the width beside the fixed picture, so it wraps there.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: scaled(20), paddingBottom: scaled(24), gap: scaled(16) },
  picture: { alignSelf: 'center', width: scaled(110), height: scaled(110), marginTop: scaled(8) },
  heading: { fontSize: 16, lineHeight: 26, fontWeight: 'bold', textAlign: 'center', color: Colors.brand },
  notice: { gap: scaled(16), padding: scaled(20) },
  noticePicture: { alignSelf: 'center', width: scaled(130), height: scaled(130) },
  noticeText: { textAlign: 'center', lineHeight: 22 },
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    padding: scaled(12),
    borderRadius: Corners.card,
    backgroundColor: Colors.ground,
  },
  warningPicture: { width: scaled(90), height: scaled(80) },
});
