import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedLoadingOverlay } from '#/components/basics/Loading';
import { Topbar } from '#/components/pages/Topbar';
import { useAsk } from '#/core/ask';
import { popToPop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { resetSoftTokenPin } from '#/features/auth/softToken/resetPin';
import { Verify } from '#/features/auth/verification/Verify';
import { Colors } from '#/themes';
import type { SettingsRoutes } from '../routes';
import { type SettingProof, settingOperations } from '../state';

/** Another way to confirm transactions is itself confirmed with the one that holds so far. */
export default function ChangeVerifyTransaction({ route }: ScreenProps<SettingsRoutes['ChangeVerifyTransaction']>) {
  const securityType = route.params.type;
  const [proof, setProof] = useState<SettingProof | null>();
  const [ask, busy] = useAsk();

  const prepare = useEffectEvent(async () => {
    const prepared = await ask(settingOperations.makeTransaction(), { repeatable: true });
    if (!prepared.ok) return;
    const transaction = prepared.data?.message;
    const asked = await ask(settingOperations.sendOtpChangePass({ transaction }), { repeatable: true });
    if (asked.ok) setProof(asked.data);
  });
  useEffect(() => void prepare(), []);

  const change = async (otp?: string) => {
    const body = { securityType, sessionId: proof?.sessionId, otp };
    // A refused proof is spent: whoever goes on begins anew.
    setProof(undefined);
    if ((await ask(settingOperations.changeSecurityType(body), { repeatable: true })).ok) popToPop();
  };

  return (
    <View style={styles.page}>
      <Topbar title={t('application.verify')} />
      {proof && <Verify data={proof} loading={busy} onComplete={change} resetPin={resetSoftTokenPin} />}
      {busy && <AnimatedLoadingOverlay />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
