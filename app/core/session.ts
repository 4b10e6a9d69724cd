import { setBadge } from '#/platform/badge';
import { isInVendorCamera } from '#/platform/vendorCamera';
import { appOperations } from './application/state';
import { Config } from './config';
import { eventBus } from './eventBus';
import { navigationRef, popToPop } from './navigation';
import { storeService } from './storage/storeService';
import { dispatch, getState } from './store';
import { tracking } from './tracking';

/** What a link has opened in this run stays on the stack when the session locks; it only asks for sign-in. */
let openedByLink = false;
export const keepStackForLink = () => {
  openedByLink = true;
};

/** The ways to a first account. */
const OPENINGS = ['NewEkyc', 'Register'];
/** While nobody has an account on this phone there is nothing to lock, only what has been filled in to lose. */
export function isOpeningAccount() {
  const { userName, activeCode } = getState().user ?? {};
  if (userName || activeCode || !navigationRef.isReady()) return false;
  return navigationRef.getRootState()!.routes.some(({ name }) => OPENINGS.includes(name));
}

export const session = {
  onBackground() {
    void storeService.setSessionTime();
    // The home asks the bank for its pop-ups anew at the next visit.
    dispatch({ type: 'notification/GET_POPUP_T24_RESET' });
  },
  onInactive() {
    void storeService.setSessionTime();
    const { countNotification = 0 } = getState().application ?? {};
    void storeService.setBadge(String(countNotification));
    void setBadge(countNotification);
  },
  /** Locks the session after too long a time away. */
  async onActive() {
    tracking.cameToFront?.();
    void storeService.setConfirmDecree13('2');
    const away = await storeService.getSessionTime();
    if (away <= Config.SREEN_TIMEOUT || isOpeningAccount() || isInVendorCamera()) return;
    tracking.sessionExpired?.();
    eventBus.emit(Config.EVENT_NAMES.session_locked);
    if (!openedByLink) {
      popToPop();
      eventBus.emit(Config.EVENT_NAMES.user_home);
    }
    dispatch(appOperations.logout());
  },
};
