import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { EventTracker } from '#/analytics/EventTracker';
import { InsiderService } from '#/analytics/services';
import { getState } from '#/core/store';

const METHODS = {
  password: { screen: 'password_biometric_verify', passed: 'LOGIN_PASSWORD_SUCCESS', refused: 'LOGIN_PASSWORD_FAIL' },
  biometric: {
    screen: 'password_biometric_verify',
    passed: 'LOGIN_BIOMETRIC_SUCCESS',
    refused: 'LOGIN_BIOMETRIC_FAIL',
  },
  pin: { screen: 'pin_verify', passed: 'LOGIN_PIN_SUCCESS', refused: 'LOGIN_PIN_FAIL' },
} as const;
export type SignInMethod = keyof typeof METHODS;

/** How a sign-in ended. One that stood in for another screen is over when that screen shows, and is not where it came from. */
export function logSignIn(method: SignInMethod, start_timestamp: number, standsIn: boolean, failure?: unknown) {
  const { screen, passed, refused } = METHODS[method];
  const login_info = { login_method: method, login_creattime: Date.now() };
  const data = { start_timestamp, login_info, screen_name: screen, ...AppsflyerTracker.createErrorInfo(failure) };
  AppsflyerTracker.logBizEvent(failure ? refused : passed, data, !standsIn);
  if (!failure) EventTracker.log('login_apprb_login_success', { dataCustom: { login_method: method } });
}

/** The phone has just become the customer's own, and the bank has told who that is. */
export function logFirstSignIn() {
  const cif = getState().user.cifNo;
  void InsiderService.idCallLogin();
  EventTracker.log('login_apprb_1stlogin_success', { dataCustom: { cif }, dataAttribute: { user_id: cif } });
}
