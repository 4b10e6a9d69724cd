/*
 * Lets the newcomer choose a password and a second sign-in method, with the phone number as the
 * fixed user name. NewSignIn collects both and calls submit, which completes the setting at the
 * service, saves the returned user on this device and then sets up the chosen method. The step
 * completes from the callback given to useSecondMethod, not from submit itself. Each attempt
 * passes through log, whose events depend on whether an error was given.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { InsiderService } from '#/analytics/services';
import { TrackingDispatcher } from '#/analytics/TrackingDispatcher';
import { Text } from '#/components/basics/Text';
import { FieldFrame } from '#/components/fields/EntryField';
import { Config } from '#/core/config';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { saveActiveUser } from '#/features/auth/firstLogin';
import { settingOperations } from '#/features/settings/state';
import { NewSignIn, type SecondMethod, useSecondMethod } from '#/flows/NewSignIn';
import { deviceName, uniqueId } from '#/platform/device';
import { scaled } from '#/themes/scale';
import { NewEkycService } from '../service';
import type { NewEkycStepError, NewEkycStepProps } from '../step';

const screen_name = 'NewEkycSetupDataInfo';
const VIEW = {
  type: Config.EVENT_TRACKING.NEW_EKYC,
  eventName: 'onboarding_change_password_screenview',
  data: { screen_name },
} as const;

/** How the newcomer will sign in. With it the account is theirs, and so is this phone. */
export function NewEkycSetupDataInfo(props: NewEkycStepProps) {
  const { cacheData, onCompleted, onFailed, preScreen: previous_screen_name } = props;
  const { id, token, sdt = '', userData } = cacheData;
  const [busy, setBusy] = useState(false);
  // The arrow function drops whatever arguments the hook may pass, so that nothing is taken for
  // data to be cached.
  const setUp = useSecondMethod(settingOperations.getPrivateKeyFP, () => onCompleted());

  // Identifies the customer to the analytics service from the cached userData; where that is
  // missing, cif, email and nId go out undefined.
  const open = useEffectEvent(() => {
    const { cifNumber: cif, email, icNumber: nId } = userData ?? {};
    void InsiderService.idCallLogin({ cif, mobile_no: Utils.convertToVietnamPhone(sdt), email, nId });
    EventTracker.log(VIEW.eventName, { data: { screen_name, previous_screen_name } });
  });
  // The cleanup logs the view that the start call began timing, so both need the same event name.
  useEffect(() => {
    open();
    TrackingDispatcher.startTimeByEventName(VIEW.eventName);
    return () => TrackingDispatcher.logScreenViewEvent(VIEW);
  }, []);

  // A truthy error means failure. Success sends a second event with the customer's cif, while
  // failure sends a business event with the error's details.
  const log = (login_method: SecondMethod, cif?: string, error?: unknown) => {
    const eventName = 'onboarding_change_password_tap_button_continue';
    const place = { screen_name, previous_screen_name };
    const button = { object_type: 'BUTTON', object_name: t('newEkyc.verifyInfo.submit') } as const;
    const status = error ? 'FAIL' : 'SUCCESS';
    EventTracker.log(eventName, {
      data: { ...place, ...button, status, object_id: 'id_OpenAccountSelect', errContent: error },
    });
    if (!error)
      return EventTracker.log('onboarding_change_password_tap_button_api', {
        data: place,
        dataCustom: { method_login: login_method, cif, login_method },
        dataAttribute: { user_id: cif },
      });
    const error_info = TrackingDispatcher.getErrorData(error);
    const data = { ...button, status: 'ERROR', timestamp: Date.now(), screen_name, error_info } as const;
    TrackingDispatcher.logBizEventError({
      type: VIEW.type,
      eventName,
      data: { ...data, customer_info: { login_method, cif } },
    });
  };

  // The order matters: the second method is set up only after the service has accepted the
  // password and the user has been saved. A failure in either returns before setUp.
  const submit = async (password: string, method: SecondMethod) => {
    setBusy(true);
    try {
      const body = { userName: sdt, password, deviceName, deviceId: uniqueId() };
      const user = (await NewEkycService.completeSetting(id, body, token))?.data;
      await saveActiveUser(user ?? {}, sdt);
      // The cif comes from the fresh answer here; the catch branch has no such answer and uses the
      // cached one.
      log(method, user?.userInfo?.cif);
    } catch (error) {
      // Busy is lifted only on failure. After a success it stays on while the second method is
      // being set up.
      setBusy(false);
      // The empty object stands in for a thrown null or undefined, which log would otherwise count
      // as a success.
      log(method, userData?.cifNumber, error ?? {});
      return onFailed(error as NewEkycStepError);
    }
    await setUp(method);
  };

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <NewSignIn busy={busy} onSubmit={submit}>
        <FieldFrame label={t('newEkyc.setupDataInfo.username')}>
          <Text style={styles.name}>{sdt}</Text>
        </FieldFrame>
      </NewSignIn>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: scaled(20) },
  name: { paddingHorizontal: scaled(16), fontSize: 16, fontWeight: 'bold' },
});
