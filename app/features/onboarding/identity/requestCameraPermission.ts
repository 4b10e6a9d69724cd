import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { askForCamera } from '#/platform/callPermission';
import { openAppSettings } from '#/platform/links';

/** The chip opens only to who can show what is printed on the card. */
export async function requestCameraPermission(): Promise<boolean> {
  const permission = await askForCamera();
  if (permission === 'blocked')
    Utils.confirm(t('ekyc.alert'), t('update_info_2345.suggest_camera_permission'), openAppSettings);
  if (permission === 'refused') Utils.toast(t('setting.alert_camera_permision'));
  return permission === 'granted';
}
