import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { PinCode, type PinCodeHandle } from '#/components/codes/PinCode';
import { usePause } from '#/components/hooks/usePause';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { useLoad } from '#/core/load';
import { push, replace } from '#/core/navigation';
import { signInFirst } from '#/core/signInFirst';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { isSetUp, softTokenSelectors } from '#/flows/softToken/engine';
import { isElsewhere } from '#/flows/softToken/holder';
import { softTokenOperations } from '#/flows/softToken/state';
import { uniqueId, vendorId } from '#/platform/device';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

/** The soft token's home: a working one asks for its PIN, any other is set up from here. */
export default function SoftTokenScreen() {
  const activeCode = useSelector(({ user }) => user.activeCode);
  const info = useSelector(({ softtoken }) => softtoken.info);
  const [hasKey, setHasKey] = useState<boolean>();
  // What was known at the last visit is shown until the bank has answered. Whoever comes back may have a new PIN.
  const asked = useLoad(() => softTokenOperations.getSoftTokenInfo({ activeCode }), { eachVisit: true });
  useEffect(() => void isSetUp().then(setHasKey), [info]);

  return (
    <Page title={t('main.softtoken')}>
      {hasKey === undefined ? (
        <LoadingMark style={styles.checking} />
      ) : hasKey && !isElsewhere(info?.data?.status) ? (
        <PinGate />
      ) : !info && asked.data === undefined ? (
        <View style={styles.checking}>
          <Loaded from={asked} />
        </View>
      ) : (
        <Activation />
      )}
    </Page>
  );
}

function PinGate() {
  const pad = useRef<PinCodeHandle>(null);
  const pause = usePause();
  const enter = async (pin: string) => {
    await pause(300);
    const check = softTokenSelectors.comparePin(pin);
    await pad.current?.newAttempt();
    const { isPin, locked } = await check.catch(() => {
      Utils.toast(t('application.phone_locked'));
      return { isPin: false, locked: false };
    });
    if (isPin) replace('SoftTokenScanQr', { isProven: true });
    else if (locked) Utils.toast(t('softtoken.lock_softtoken'));
  };
  return (
    <View style={styles.gate}>
      <PinCode ref={pad} status="enter" sentenceTitle={t('softtoken.PINSTPlaceHolder')} endProcess={enter} />
      <TextLink text={t('softtoken.change_pin')} onPress={() => push('SoftTokenChangePin')} />
    </View>
  );
}

function Activation() {
  const activeCode = useSelector(({ user }) => user.activeCode);
  const info = useSelector(({ softtoken }) => softtoken.info);
  const [ask, busy] = useAsk();

  const ownWords = info?.peekData?.action === 'none' ? 'softtoken.desc_reactiveMSG' : 'softtoken.desc_activation';
  const description = info ? info.message || t(ownWords) : t('softtoken.desc_notregister');

  const begin = async () => {
    const body = { activeCode, UUID: uniqueId(), vendorId: await vendorId() };
    const sent = await ask(softTokenOperations.sendOtpSoftToken(body), { repeatable: true });
    if (sent.ok) replace('SoftTokenOTP', sent.data);
  };
  return (
    <>
      <ScrollView contentContainerStyle={styles.about}>
        <Image source={Images.icSoftOTP} style={styles.picture} resizeMode="contain" accessibilityIgnoresInvertColors />
        <Text style={styles.text}>{description}</Text>
      </ScrollView>
      <ConfirmButton loading={busy} onPress={() => signInFirst(begin)} />
    </>
  );
}

const styles = StyleSheet.create({
  checking: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  gate: { flex: 1, paddingBottom: scaled(24) },
  about: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: scaled(24), gap: scaled(24) },
  picture: { width: scaled(140), height: scaled(140) },
  text: { fontSize: 14, lineHeight: 24, textAlign: 'center' },
});
