import { useEffect, useEffectEvent, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Topbar } from '#/components/pages/Topbar';
import type { Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { pop, popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { ApplicationStyles } from '#/themes/applicationStyles';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { LimitItem } from '../components/LimitItem';
import type { SettingsRoutes } from '../routes';
import { type LimitRow, settingOperations } from '../state';

const CHANNEL = { channelCode: 'MB' };

type Refused = { displayName?: string; messageError?: string };

/** One plain word on the first limit that cannot be had. */
function faultIn({ data, message, answered }: Failure) {
  const refused = Array.isArray(data) && (data as Refused[]).find(({ messageError }) => messageError);
  if (refused) return `${refused.displayName} : ${refused.messageError}`;
  return (answered && message) || t('application.interrupted');
}

/** How much may leave the accounts by each kind of payment, within what the bank allows. */
export default function ChangeLimit({ route }: ScreenProps<SettingsRoutes['ChangeLimit']>) {
  const { paramsRoute } = route.params ?? {};
  // What the bank holds; a fresh list makes every row show its amounts again.
  const [kept, setKept] = useState<LimitRow[]>(() => getState()?.setting.limitDataComplete ?? []);
  const [wished, setWished] = useState(kept);
  const [failed, setFailed] = useState(false);
  const [saving, setSaving] = useState(false);
  const [isTouched, setIsTouched] = useState(false);
  const [ask] = useAsk();

  const show = (rows: LimitRow[]) => {
    const fresh = rows.map((row) => ({ ...row }));
    setKept(fresh);
    setWished(fresh);
  };
  const load = async () => {
    setFailed(false);
    const answer = await ask(settingOperations.getLimitTransaction(CHANNEL), { repeatable: true });
    if (answer.ok) show(answer.data ?? []);
    else setFailed(true);
  };
  const open = useEffectEvent(load);
  useEffect(() => void open(), []);

  const send = async () => {
    const body = { ...CHANNEL, limitTransfer: JSON.stringify(wished), upgradeGourpId: 0 };
    const checked = await ask(settingOperations.validLimitTransaction(body, { hideError: true }), {
      tellsTimeout: true,
    });
    if (!checked.ok) return checked.failure.status !== '401' && Utils.toast(faultIn(checked.failure));

    const saved = await ask(settingOperations.setLimitTransaction(body), { repeatable: true });
    // Without an answer the limits may be set or not; sending them once more does no harm.
    if (!saved.ok && !saved.failure.answered) return;
    if (saved.ok && paramsRoute === 'InterbankTransfer') pop();
    else popToPop();
    if (saved.ok) push('SuccessMess', { paramsMessage: t('setting.changelimit_success'), paramsRoute });
    else push('Failed', { message: saved.failure.message, redoTransaction: 'ChangeLimit' });
  };
  const complete = async () => {
    setSaving(true);
    await send();
    setSaving(false);
  };

  return (
    <View style={styles.page}>
      <Topbar title={t('setting.change_limit')} />
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        <ScrollView
          style={styles.fill}
          pointerEvents={saving ? 'none' : 'auto'}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
        >
          <Text style={styles.introduction}>{t('setting.desc_change_limit')}</Text>
          {kept.map((row, index) => (
            <LimitItem
              key={row.displayName}
              item={row}
              index={index}
              onChangeValue={(place, changed) => {
                setIsTouched(true);
                setWished((rows) => rows.map((one, at) => (at === place ? changed : one)));
              }}
            />
          ))}
          {!kept.length && !failed && <LoadingMark style={styles.waiting} />}
          {!kept.length && failed && <RetryNotice text={t('setting.limits_failed')} onRetry={load} />}
        </ScrollView>
        {!!kept.length && (
          <View style={[ApplicationStyles.confirmContainer, styles.buttons]}>
            <PillButton
              text={t('setting.action_complete')}
              loading={saving}
              disabled={!isTouched}
              onPress={complete}
              style={styles.button}
              textStyle={styles.capitals}
            />
            <PillButton
              text={t('setting.action_default')}
              disabled={saving}
              onPress={() => show(kept)}
              color={Colors.gray3}
              style={styles.button}
              textStyle={styles.capitals}
            />
          </View>
        )}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.mainBg },
  fill: { flex: 1 },
  list: { padding: scaled(16), gap: scaled(12) },
  introduction: { color: Colors.gray2, lineHeight: 21 },
  waiting: { alignSelf: 'center', marginTop: scaled(40) },
  buttons: { flexDirection: 'row', gap: scaled(12), paddingHorizontal: scaled(20) },
  button: { flex: 1, paddingHorizontal: scaled(8) },
  capitals: { textTransform: 'uppercase' },
});
