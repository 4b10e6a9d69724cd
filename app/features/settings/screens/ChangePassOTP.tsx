import { SECURITY_TYPE } from '#/core/application/state';
import { pop } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { storeService } from '#/core/storage/storeService';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { ChallengePage } from '#/flows/verification/ChallengePage';
import { useEnding } from '#/flows/verification/useEnding';
import { vendorId } from '#/platform/device';
import type { ChangePassOTPParams } from '../routes';
import { settingOperations } from '../state';

const SESSION_ENDED = '401';

export default function ChangePassOTP({ route }: ScreenProps<ChangePassOTPParams>) {
  const { oldPassword, newPassword, transaction, proof } = route.params;
  const { complete, busy } = useEnding();
  const { userName, loginSecurityType, securityTypeMB } = useSelector(({ user }) => user);

  /** Whoever does not use one now gets a new one when it is turned on. */
  const renewKey = async () => {
    if (![loginSecurityType, securityTypeMB].includes(SECURITY_TYPE.FP)) return;
    const username = (await storeService.getUserName()) || userName;
    dispatch(settingOperations.updatePrivateKeyFP({ username, password: newPassword }, { hideError: true }));
  };

  /** The bank drops the key with the old password, and nobody may know yet which one holds. */
  const forgetKey = () => storeService.setAuthBioKey(null);

  const change = async (asked: typeof proof, otp?: string) => {
    const body = { sessionId: asked?.sessionId, oldPassword, newPassword, otp, vendorId: await vendorId() };
    return complete(
      { request: () => settingOperations.changePass(body) },
      {
        words: { refused: t('setting.change_pass_refused') },
        result: () => {
          Utils.toast(t('setting.change_pass_success'));
          void renewKey();
        },
        leave: pop,
        changed: forgetKey,
        // The session ends with the old password. A phone may send the request twice by itself, and hears only this.
        takesRefusal: ({ status }) => {
          if (status !== SESSION_ENDED) return false;
          void forgetKey();
          Utils.showAlertClose(t('login.change_unknown'));
          return true;
        },
        open: { at: 'nowhere', unknown: t('login.change_unknown') },
      },
    );
  };

  return (
    <ChallengePage
      title={t('setting.change_pass')}
      challenge={proof}
      again={() => settingOperations.sendOtpChangePass({ transaction })}
      busy={busy}
      onProof={change}
    />
  );
}
