import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { loginAppsflyerEvent, loginFirebaseEvent } from '#/analytics/businessEvents';
import { TextLink } from '#/components/basics/TextLink';
import { PinCode, type PinCodeHandle } from '#/components/codes/PinCode';
import { useBackKey } from '#/components/hooks/useNoWayBack';
import { usePause } from '#/components/hooks/usePause';
import { Page } from '#/components/pages/Page';
import { TopbarSpacer } from '#/components/pages/Topbar';
import { HAS_PIN } from '#/core/api/refusals';
import { TypeLogin } from '#/core/constants';
import { useCommand } from '#/core/hold';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { scaled } from '#/themes/scale';
import { settingOperations } from '../state';

type Props = {
  /** The first PIN stays and can be confirmed again or chosen anew; otherwise a mistake starts over. */
  keepsFirst?: boolean;
  onDone: () => void;
  /** The bank knows another PIN of this phone, whose answer got lost. */
  onOtherPin?: () => void;
  onLater: () => void;
};

function report(error?: 'undefine') {
  loginFirebaseEvent.customEvent({ type: TypeLogin.SETUP_PIN, error });
  loginAppsflyerEvent.customEvent({ type: TypeLogin.SETUP_PIN, error });
}

/** A sign-in PIN is chosen, entered once more, and kept by the bank. */
export function NewPin({ keepsFirst, onDone, onOtherPin, onLater }: Props) {
  const [first, setFirst] = useState('');
  const [error, setError] = useState('');
  const [command, busy] = useCommand();
  const activeCode = useSelector(({ user }) => user.activeCode);
  const pad = useRef<PinCodeHandle>(null);
  const pause = usePause();
  const began = useRef(0);
  useEffect(() => AppsflyerTracker.logScreenViewEvent('LOGIN_SCREENVIEW_PIN_SETUP', { screen_name: 'pin_setup' }), []);

  const startOver = () => {
    setFirst('');
    setError('');
    return pad.current?.newAttempt();
  };
  const canStartOver = Boolean(keepsFirst && first && !busy);
  useBackKey(startOver, canStartOver);

  const enter = async (pinCode: string) => {
    await pause(300);
    setError('');
    if (!first) {
      setFirst(pinCode);
      return pad.current?.newAttempt();
    }
    if (pinCode === first) {
      const kept = await command(settingOperations.setupPinCode({ activeCode, pinCode, oldPinCode: '' }), {
        repeatable: true,
        away: { done: t('setting.setup_pin_success') },
      });
      report(kept.ok ? undefined : 'undefine');
      if (!kept.ok) {
        if (kept.failure.code !== HAS_PIN) return pad.current?.newAttempt();
        onOtherPin?.();
        // Where there is no form to change it, the PIN that the bank knows can be entered from the beginning.
        return startOver();
      }
      AppsflyerTracker.logBizEvent('LOGIN_FIRST_PIN_SETUP_SUCCESS', { start_timestamp: began.current });
      Utils.toast(t('setting.setup_pin_success'));
      return onDone();
    }
    if (keepsFirst) {
      setError(t('setting.pin_not_match'));
      return pad.current?.newAttempt();
    }
    Utils.toast(t('setting.pin_not_match'));
    await startOver();
  };

  const typed = (length: number) => {
    if (length) began.current ||= Date.now();
  };
  const later = () => {
    AppsflyerTracker.logGestureEvent('LOGIN_PIN_SETUP_TAP_BUTTON_SETUP_LATER');
    loginAppsflyerEvent.customEvent({ type: TypeLogin.SETUP_PIN });
    onLater();
  };

  return (
    <Page
      title={t('setting.setup_pin_title')}
      disableLeftIcon={!canStartOver}
      onBack={startOver}
      disableRightIcon
      customRightWidget={<TopbarSpacer />}
    >
      <PinCode
        ref={pad}
        status="setup"
        sentenceTitle={t(first ? 'setting.setup_pin_confirm_desc' : 'setting.setup_pin_desc')}
        contentErr={error}
        loading={busy}
        getCurrentLength={typed}
        endProcess={enter}
      />
      <TextLink text={t('setting.setup_pin_later')} onPress={later} disabled={busy} style={styles.later} />
    </Page>
  );
}

const styles = StyleSheet.create({
  later: { marginBottom: scaled(20) },
});
