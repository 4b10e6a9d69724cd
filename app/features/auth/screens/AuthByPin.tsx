/*
 * Asks for the login PIN and hands it to `useSignInAgain`, which runs the sign-in and reports
 * refusals back. On mount it checks that this phone has a PIN at all, and otherwise turns the PIN
 * login off. A locked PIN turns the whole screen into AuthScreen with the reason shown there;
 * other refusals are a toast and a fresh attempt on the pad.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useScreenView } from '#/analytics/useScreenView';
import { TextLink } from '#/components/basics/TextLink';
import { PinCode, type PinCodeHandle } from '#/components/codes/PinCode';
import { Page } from '#/components/pages/Page';
import { TopbarSpacer } from '#/components/pages/Topbar';
import { PIN_LOCKED } from '#/core/api/refusals';
import { replace } from '#/core/navigation';
import { storeService } from '#/core/storage/storeService';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { settingOperations } from '#/features/settings/state';
import { scaled } from '#/themes/scale';
import { named, type SignInRoute, turnBack, useSignInAgain } from '../signInAgain';
import { loginOperations } from '../state';
import AuthScreen from './AuthScreen';

/** Signs the remembered customer in again by the PIN of four digits. */
export default function AuthByPin({ route }: { route: SignInRoute }) {
  const { name, params } = route;
  // Once set it is not cleared here: from then on this screen renders the password form instead of
  // the pad.
  const [whyNoPin, setWhyNoPin] = useState<string>();
  const { busy, signIn, typed, standsIn, insideTabs } = useSignInAgain(route, ({ code, message }) =>
    code === PIN_LOCKED ? setWhyNoPin(message) : Utils.toast(message),
  );
  // The pad keeps the typed digits itself, so a new attempt has to be started through its handle.
  const pad = useRef<PinCodeHandle>(null);
  useScreenView('LOGIN_SCREENVIEW_PIN_VERIFY', 'pin_verify');

  // The customer may have chosen the PIN on another phone: it does not open this one.
  const checkPin = useEffectEvent(async () => {
    // A PIN that cannot be read is there.
    if (await storeService.getPinCode().catch(() => true)) return;
    dispatch(settingOperations.turnOffLoginPin());
    // Where this screen stands in for another route, replacing it would lose that route, so only
    // the setting is changed.
    if (!standsIn) replace('AuthScreen', params);
  });
  // The empty list runs the check once per mount; the effect event still reads the current
  // `params` and `standsIn`.
  useEffect(() => void checkPin(), []);

  const enter = async (pinCode: string) => {
    const isIn = await signIn(
      'pin',
      named((body) => loginOperations.authUserByPin({ ...body, pinCode })),
    );
    // Runs after a refusal too, when the pad may already have given way to AuthScreen, hence the
    // optional call.
    if (!isIn) pad.current?.newAttempt();
  };
  // Must stay below the hooks: React needs the same hooks in the same order on each render.
  if (whyNoPin) return <AuthScreen route={route} told={whyNoPin} />;

  // When standing in, the route's own name and params are passed on as the next screen, so the
  // place the customer was heading for is not lost. Otherwise the params already say it and go on
  // unchanged.
  const byPassword = () => replace('AuthScreen', standsIn ? { nextSceen: name, nextParams: params } : params);

  return (
    <Page
      title={t('vefiry.title')}
      onBack={turnBack}
      disableLeftIcon={insideTabs}
      disableRightIcon={insideTabs}
      customRightWidget={insideTabs && <TopbarSpacer />}
    >
      <PinCode
        ref={pad}
        status="enter"
        sentenceTitle={t('vefiry.enter_pin')}
        loading={busy}
        getCurrentLength={typed}
        endProcess={enter}
      />
      {!insideTabs && <TextLink text={t('login.login_pass')} onPress={byPassword} style={styles.link} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  link: { marginBottom: scaled(20) },
});
