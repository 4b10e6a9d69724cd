/*
 * Runs the face check in three stages: the service starts it, confirmOperation takes the newcomer
 * through it, and the service is told to complete it. The effect on mount and the button both call
 * startFaceCheck, which holds the loading state around check and passes thrown errors to onFailed.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LOG_TYPE } from '#/analytics/vocabularies';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { isRefusal } from '#/core/api/outcomes';
import { t } from '#/core/translator';
import { confirmOperation } from '#/flows/verification/confirmOperation';
import { NewEkycService } from '../service';
import type { NewEkycStepError, NewEkycStepProps } from '../step';

const FACE_CHECK = {
  hideBackHome: true,
  options: { isUrlOnboarding: true },
  stepConfig: {
    FACE_AUTHEN: {
      type: LOG_TYPE.APPSFLYER,
      logEventName: {
        face_authen_tap_button_start: 'onboarding_face_authen_tap_button_start',
        face_check_error: 'onboarding_face_check_error',
      },
    },
  },
} as const;

/** The newcomer's face beside the card. The check begins by itself; the button is for who has to begin it again. */
export function NewEkycVerifyFaceAuth({ cacheData, setLoading, onCompleted, onFailed }: NewEkycStepProps) {
  const { id, token } = cacheData;
  // Remembers a passed check across presses. If only the completing call failed, the next press
  // repeats that call and not the face check.
  const hasPassed = useRef(false);

  async function check() {
    if (!hasPassed.current) {
      const started = await NewEkycService.initFaceAuth(id, token);
      const end = await confirmOperation(started?.data?.authVerificationId, FACE_CHECK);
      // This end leaves the step open with no report from here; any other end but done closes the
      // whole flow without a message.
      if (end === 'notPossible') return;
      if (end !== 'done') return onFailed({ notShowMess: true, isEndFlow: true });
      hasPassed.current = true;
    }
    // The default answered: true comes before the spread, so a value carried by the error itself
    // wins.
    await NewEkycService.completeFaceAuth(id, token).then(
      () => onCompleted(),
      // Only a refusal ends the opening: where no answer came, the button asks for it again.
      (error) => onFailed({ ...error, isEndFlow: isRefusal({ answered: true, ...error }) }),
    );
  }
  const startFaceCheck = async () => {
    setLoading(true);
    await check()
      .catch((error: NewEkycStepError) => onFailed(error))
      .finally(() => setLoading(false));
  };
  const open = useEffectEvent(startFaceCheck);
  useEffect(() => void open(), []);

  return (
    <View style={styles.page}>
      <ConfirmButton text={t('newEkyc.verifyInfo.submit')} onPress={startFaceCheck} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'flex-end' } });
