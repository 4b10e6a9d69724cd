import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { amountText } from '#/components/fields/AmountLabel';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { reasonIn } from '#/core/answers';
import type { Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { useLoad } from '#/core/load';
import { pop, popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { useEnding } from '#/flows/verification/useEnding';
import { ApplicationStyles } from '#/themes/applicationStyles';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { LIMIT_NAMES, LimitItem } from '../components/LimitItem';
import { changedLimits, limitsToSend } from '../limits';
import type { ChangeLimitParams } from '../routes';
import { CHANNEL, type LimitRow, settingOperations } from '../state';

type Refused = { displayName?: string; messageError?: string };

/** One plain word on the first limit that cannot be had. */
function faultIn(failure: Failure) {
  const { data } = failure;
  const refused = Array.isArray(data) && (data as Refused[]).find(({ messageError }) => messageError);
  if (refused) return `${refused.displayName} : ${refused.messageError}`;
  return reasonIn(failure) ?? t('application.interrupted');
}

/** The limits that are new, as their owner reads them. */
const factsOf = (sent: readonly LimitRow[], before: readonly LimitRow[]) =>
  changedLimits(sent, before).map(({ row, limit }) => ({
    label: `${row.displayName}: ${t(LIMIT_NAMES[limit])}`,
    value: amountText(row[limit]),
  }));

type FormProps = { rows: readonly LimitRow[]; paramsRoute?: string };

function LimitForm({ rows, paramsRoute }: FormProps) {
  // A fresh list makes every row show the bank's amounts again.
  const [kept, setKept] = useState(rows);
  const [wished, setWished] = useState(rows);
  const isTouched = wished !== kept;
  const [ask, checking] = useAsk();
  const { complete, busy } = useEnding();
  const saving = checking || busy;
  const canRestore = isTouched && !saving;

  const restore = () => {
    const fresh = rows.map((row) => ({ ...row }));
    setKept(fresh);
    setWished(fresh);
  };
  const save = async () => {
    const present = await ask(settingOperations.getLimitTransaction(), { repeatable: true });
    if (!present.ok) return;
    const sent = limitsToSend(wished, kept, present.data ?? []);
    const body = { ...CHANNEL, limitTransfer: JSON.stringify(sent), upgradeGourpId: 0 };
    const checked = await ask(settingOperations.validLimitTransaction(body, { hideError: true }), {
      tellsTimeout: true,
    });
    if (!checked.ok) return checked.failure.status !== '401' && Utils.toast(faultIn(checked.failure));
    return complete(
      // A transfer that was stopped by its limit waits below, and goes out later.
      { request: () => settingOperations.setLimitTransaction(body), onlyProves: true },
      {
        words: { refused: t('setting.changelimit_refused') },
        result: () =>
          push('SuccessMess', {
            paramsMessage: t('setting.changelimit_success'),
            paramsRoute,
            facts: factsOf(sent, present.data ?? []),
          }),
        failed: () => ({ redoTransaction: 'ChangeLimit', redoParams: { paramsRoute } }),
        leave: paramsRoute === 'InterbankTransfer' ? pop : popToPop,
        open: {
          at: {
            name: 'setting.change_limit',
            see: 'setting.see_limits',
            open: () => push('ChangeLimit', { paramsRoute }),
          },
        },
      },
    );
  };

  return (
    <>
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
            onChangeValue={(place, changed) =>
              setWished((rows) => rows.map((one, at) => (at === place ? changed : one)))
            }
          />
        ))}
      </ScrollView>
      <View style={[ApplicationStyles.confirmContainer, styles.buttons]}>
        <PillButton
          text={t('setting.action_complete')}
          loading={saving}
          disabled={!isTouched}
          onPress={save}
          style={styles.button}
          textStyle={styles.capitals}
        />
        <PillButton
          text={t('setting.action_default')}
          disabled={!canRestore}
          onPress={restore}
          color={canRestore ? Colors.gray3 : Colors.gray150}
          style={styles.button}
          textStyle={styles.capitals}
        />
      </View>
    </>
  );
}

/** How much may leave the accounts by each kind of payment, within what the bank allows. */
export default function ChangeLimit({ route }: ScreenProps<ChangeLimitParams | undefined>) {
  const limits = useLoad(settingOperations.getLimitTransaction);
  return (
    <Page ground title={t('setting.change_limit')}>
      <Loaded from={limits} failed={t('setting.limits_failed')}>
        {(rows) => <LimitForm rows={rows} paramsRoute={route.params?.paramsRoute} />}
      </Loaded>
    </Page>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { padding: scaled(16), gap: scaled(12) },
  introduction: { color: Colors.quiet, lineHeight: 21 },
  buttons: { flexDirection: 'row', gap: scaled(12), paddingHorizontal: scaled(20) },
  button: { flex: 1, paddingHorizontal: scaled(8) },
  capitals: { textTransform: 'uppercase' },
});
