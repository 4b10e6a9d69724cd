import { Config } from './config';
import { t } from './translator';
import { Utils } from './utils';

/** Calls the bank, once the customer has seen the number. */
export const callHotline = (title = t('action.action_call_center'), phone = Config.phoneNumber) =>
  Utils.confirm(title, phone, () => void Utils.phoneCall(phone));

/** The same people, on a line that costs the customer nothing where the bank has one. */
export const callSupport = () => callHotline(undefined, Config.freePhoneNumber);
