import { userOperations } from '#/core/user/state';
import { deviceModel, deviceName, osName, osVersion, uniqueId } from '#/platform/device';
import { lastPosition } from '#/platform/location';
import { pushToken } from '#/platform/push';
import { dispatch } from './store';

/** Tells the bank how to reach this phone before anybody has signed in on it. */
export async function registerDevice() {
  const position = lastPosition();
  const deviceTokenInfo = {
    deviceId: uniqueId(),
    deviceName,
    osVersion,
    // Some phones have no push service.
    pushToken: await pushToken().catch(() => ''),
    ip: '',
    location: position ? `${position.latitude},${position.longitude}` : '',
    osName,
    deviceModel,
  };
  dispatch(userOperations.registerDeviceToken(deviceTokenInfo));
}
