/*
 * Activates the soft token on this phone and shows one of two pages for it: a code page when no
 * otherUuid came with the route, and a PIN pad when one did. Both lead into activate, which
 * differs only in the proof it sends. After success a first activation goes on to
 * SoftTokenChangePin and any other leaves the flow. When the outcome is unknown, beginAnew starts
 * a new activation and reopens this screen with its data.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PinCode, type PinCodeHandle } from '#/components/codes/PinCode';
import { Topbar } from '#/components/pages/Topbar';
import { isUndone } from '#/core/api/outcomes';
import { askBank, useAsk } from '#/core/ask';
import { useCommand } from '#/core/hold';
import { popToPop, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { getState, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { resetSoftTokenPin } from '#/flows/softToken/resetPin';
import { softTokenOperations } from '#/flows/softToken/state';
import { CodePage } from '#/flows/verification/CodePage';
import { ForgottenPin } from '#/flows/verification/ForgottenPin';
import { deviceName, uniqueId, vendorId } from '#/platform/device';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { AuthRoutes } from '../routes';

/** Sets up the soft token on this phone, with a code by SMS or with the PIN of the one on another phone. */
export default function SoftTokenOTP({ route }: ScreenProps<AuthRoutes['SoftTokenOTP']>) {
  const { otherUuid } = route.params ?? {};
  // State rather than a plain param, because each resend opens a new transaction and the code must
  // be sent with the latest tranId.
  const [tranId, setTranId] = useState(route.params?.tranId);
  const activeCode = useSelector(({ user }) => user.activeCode);
  const [ask] = useAsk();
  const [send, busy] = useCommand();
  const pad = useRef<PinCodeHandle>(null);

  // The spread puts exactly one proof into the body, either otpInput or pinSoftToken.
  const activate = async (proof: { otpInput: string } | { pinSoftToken: string }) => {
    const body = { UUID: uniqueId(), deviceName, tranId, activeCode, ...proof, vendorId: await vendorId() };
    const activated = await send(softTokenOperations.activeSoftToken(body), { tellsTimeout: true, tellsRefusal: true });
    if (!activated.ok) {
      // Readies the pad for another entry. On the code page no pad is mounted, so the ref is null
      // and this does nothing.
      void pad.current?.newAttempt();
      if (isUndone(activated.failure)) Utils.toast(activated.failure.message);
      else await beginAnew();
      return activated;
    }
    Utils.toast(t('softtoken.activeSuccessMsg'));
    // Read before the refresh on the next line starts, since fresh info could replace the action
    // that tells a first activation.
    const isFirst = getState().softtoken.info?.peekData?.action === 'none';
    void askBank(softTokenOperations.getSoftTokenInfo({ activeCode }), { tellsTimeout: true, tellsRefusal: true });
    if (isFirst) replace('SoftTokenChangePin', { peekData: 'none' });
    else popToPop();
  };

  const begin = async () => {
    const body = { activeCode, UUID: uniqueId(), vendorId: await vendorId() };
    return ask(softTokenOperations.sendOtpSoftToken(body), { repeatable: true });
  };
  // Reports success as a boolean and leaves the old tranId in place when the request fails.
  const resend = async () => {
    const sent = await begin();
    if (sent.ok) setTranId(sent.data?.tranId);
    return sent.ok;
  };
  /** The bank may have activated it, and only this phone's key has not come: then it asks for the PIN that it has sent. */
  const beginAnew = async () => {
    const sent = await begin();
    if (!sent.ok) return;
    // The new answer becomes the route params, so an otherUuid in it turns the reopened screen
    // into the PIN pad, even if this one asked for an SMS code.
    replace('SoftTokenOTP', sent.data);
    Utils.toast(t(otherUuid ? 'application.interrupted' : 'setting.activation_unknown'));
  };

  // Has to stay below all the hooks, which React needs to be called in the same order on both
  // pages.
  if (!otherUuid)
    return (
      <CodePage
        title={t('softtoken.activate')}
        text={t('softtoken.inputOTP')}
        resend={resend}
        onCode={(otpInput) => activate({ otpInput })}
      />
    );
  // The pad can finish an entry while a request is running, so endProcess sends nothing when busy.
  // The hint about the old phone's PIN is left out when otherUuid is this phone's own id.
  return (
    <View style={styles.page}>
      <Topbar title={t('softtoken.activate')} />
      <PinCode
        ref={pad}
        status="enter"
        sentenceTitle={t('softtoken.PINSTPlaceHolder')}
        subtitle={otherUuid === uniqueId() ? undefined : t('softtoken.old_pin')}
        loading={busy}
        endProcess={(pinSoftToken) => !busy && activate({ pinSoftToken })}
      />
      <ForgottenPin onPress={resetSoftTokenPin} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white, paddingBottom: scaled(24) },
});
