import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { PinCode, type PinCodeHandle } from '#/components/codes/PinCode';
import { Topbar } from '#/components/pages/Topbar';
import { askBank, useAsk } from '#/core/ask';
import { popToPop, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { getState, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { deviceName, uniqueId, vendorId } from '#/platform/device';
import { Colors } from '#/themes';
import { scaled } from '#/themes/scale';
import { LinkText } from '../components/LinkText';
import type { AuthRoutes } from '../routes';
import { resetSoftTokenPin } from '../softToken/resetPin';
import { softTokenOperations } from '../softToken/state';
import { CodePage } from '../verification/CodePage';

/** Sets up the soft token on this phone, with a code by SMS or with the PIN of the one on another phone. */
export default function SoftTokenOTP({ route }: ScreenProps<AuthRoutes['SoftTokenOTP']>) {
  const { tranId, otherUuid } = route.params ?? {};
  const activeCode = useSelector(({ user }) => user.activeCode);
  const [ask, busy] = useAsk();
  const pad = useRef<PinCodeHandle>(null);

  const activate = async (proof: { otpInput: string } | { pinSoftToken: string }) => {
    const body = { UUID: uniqueId(), deviceName, tranId, activeCode, ...proof, vendorId: await vendorId() };
    const activated = await ask(softTokenOperations.activeSoftToken(body), { repeatable: true });
    if (!activated.ok) return void pad.current?.newAttempt();
    Utils.showToast(t('softtoken.activeSuccessMsg'));
    const isFirst = getState()?.softtoken.info?.peekData?.action === 'none';
    void askBank(softTokenOperations.getSoftTokenInfo({ activeCode }), { repeatable: true });
    if (isFirst) replace('SoftTokenChangePin', { peekData: 'none' });
    else popToPop();
  };

  if (!otherUuid)
    return (
      <CodePage title={t('application.verify')} onCode={(otpInput) => activate({ otpInput })}>
        <Text style={styles.text}>{t('softtoken.inputOTP')}</Text>
      </CodePage>
    );
  return (
    <View style={styles.page}>
      <Topbar title={t('application.verify')} />
      <PinCode
        ref={pad}
        status="enter"
        sentenceTitle={t('softtoken.PINSTPlaceHolder')}
        loading={busy}
        endProcess={(pinSoftToken) => !busy && activate({ pinSoftToken })}
      />
      <LinkText text={t('softtoken.request_reset_pin')} onPress={resetSoftTokenPin} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white, paddingBottom: scaled(24) },
  text: { fontSize: 16, textAlign: 'center' },
});
