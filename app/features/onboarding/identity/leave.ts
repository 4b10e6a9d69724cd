import { FirstLoginType } from '#/core/constants';
import { getPreviousScreenName, pop, resetTo } from '#/core/navigation';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { abandonFirstLogin } from '#/features/auth/firstLogin';

/** The update is part of a first sign-in: there is no home to go to yet. */
export const isFirstSignIn = () => getState().application.firstLogin === FirstLoginType.activeSms;

/** A first sign-in that is left half-way leaves no session behind. */
export const leaveUpdate = () => (isFirstSignIn() ? abandonFirstLogin() : resetTo('HomeScreen'));

export const leaveText = () => t(isFirstSignIn() ? 'update_info_2345.exit_btn' : 'update_info_2345.home');

/** Links lead into an opening past everything else, also on the phone of a customer. */
export const leaveOpening = () => resetTo(getState().application.isLogin ? 'MainScreen' : 'Welcome');

/** Back to where the opening was begun, if anything is left there. */
export const backOutOfOpening = () => (getPreviousScreenName() ? pop() : leaveOpening());
