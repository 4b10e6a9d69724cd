/*
 * Replaces the password during a first sign-in and then carries that sign-in on to the choice of a
 * second sign-in method. NewSignIn collects the new password and the method, and submit sends the
 * password together with the current one. Order matters from there: the change must succeed, then
 * completeFirstLogin runs, then the customer is remembered, and setUp comes last with MainScreen
 * as its way out. When the outcome of the change is unknown, or the session has ended, the first
 * login is abandoned instead.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { PasswordField } from '#/components/fields/EntryField';
import { Page } from '#/components/pages/Page';
import { TopbarSpacer } from '#/components/pages/Topbar';
import { isUndone } from '#/core/api/outcomes';
import { useCommand } from '#/core/hold';
import { resetTo } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { settingOperations } from '#/features/settings/state';
import { NewSignIn, type SecondMethod, useSecondMethod } from '#/flows/NewSignIn';
import { uniqueId, vendorId } from '#/platform/device';
import { scaled } from '#/themes/scale';
import { abandonFirstLogin, completeFirstLogin, rememberCustomer } from '../firstLogin';
import type { AuthRoutes } from '../routes';

/**
 * Compared with strict equality below, so it has to stay a string like the failure's status.
 */
const SESSION_ENDED = '401';

/** A first sign-in, an old or a weak password: the bank lets the customer in only with a new one. */
export default function FirstChangePass({ route }: ScreenProps<AuthRoutes['FirstChangePass']>) {
  // Without params hasNone is undefined: the field for the current password then shows, and the
  // form is not ready until it is filled.
  const { isEkycNotSettingAuthen: hasNone, authVerificationId } = route.params ?? {};
  const [current, setCurrent] = useState('');
  const [send, busy] = useCommand();
  const activeCode = useSelector(({ user }) => user.activeCode);
  const setUp = useSecondMethod(settingOperations.getPrivateKeyFP, () => resetTo('MainScreen'));

  const submit = async (newPassword: string, method: SecondMethod) => {
    // With hasNone there was no field to type in, so null goes out instead of the empty string
    // that the state still holds.
    const body = {
      oldPassword: hasNone ? null : current,
      newPassword,
      otp: '1',
      sessionId: '0',
      uiid: uniqueId(),
      activeCode,
      isFirst: true,
      vendorId: await vendorId(),
    };
    const changed = await send(settingOperations.changePass(body), {
      tellsTimeout: true,
      away: { unknown: t('login.change_unknown') },
    });
    if (!changed.ok) {
      const { failure } = changed;
      // An undone change leaves the customer on the form for another try. A 401 goes on to the
      // alert even when undone, because a retry could not succeed in a session that is over.
      if (isUndone(failure) && failure.status !== SESSION_ENDED) return;
      // Without a refusal nobody knows which password holds now, nor when the session has ended: it does so with the old
      // one, and a phone may send a request twice by itself. Signing in tells.
      Utils.alert(t('application.title_alert_notification'), t('login.change_unknown'));
      return abandonFirstLogin();
    }
    // The call is made in both cases, but its answer counts only with an authVerificationId: a
    // falsy one then abandons the login. Without an id nothing waits for it.
    const completed = completeFirstLogin(authVerificationId);
    if (authVerificationId && !(await completed)) return abandonFirstLogin();
    rememberCustomer();
    await setUp(method);
  };

  return (
    <Page title={t('setting.change_pass')} disableLeftIcon disableRightIcon customRightWidget={<TopbarSpacer />}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Text style={styles.why}>{t('login.change_first')}</Text>
        <NewSignIn ready={hasNone || !!current} busy={busy} onSubmit={submit}>
          {!hasNone && (
            <PasswordField
              toggles
              label={t('newEkyc.setupDataInfo.currentPass')}
              placeholder={t('newEkyc.setupDataInfo.currentPassPlaceholder')}
              value={current}
              onChangeText={setCurrent}
            />
          )}
        </NewSignIn>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: scaled(20), gap: scaled(18) },
  why: { fontSize: 16, lineHeight: 24 },
});
