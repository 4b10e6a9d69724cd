/*
 * Ties the names of the sign-in and soft token requests to the paths they are sent to, as one
 * table built by `requests`.
 */
import { requests } from '#/core/api/requestTable';

/**
 * The paths lie under `auth/` except that of `sendOTPOnly`, which belongs to `transfers/`.
 * `getSofTokenInfo` alone is marked `isNested`.
 */
export const authRequests = requests({
  activeService: { uri: 'auth/activeService' },
  activeSoftToken: { uri: 'auth/activeSoftToken' },
  changePinSoftToken: { uri: 'auth/changePinSoftToken' },
  checkForgotPassOTP: { uri: 'auth/checkForgotPassOTP' },
  forgotCompleteOTP: { uri: 'auth/forgotCompleteOTP' },
  forgotPassOTP: { uri: 'auth/forgotPassOTP' },
  getSofTokenInfo: { uri: 'auth/getSofTokenInfo', isNested: true },
  login: { uri: 'auth/login' },
  loginByBio: { uri: 'auth/loginByBio' },
  loginByPin: { uri: 'auth/loginByPin' },
  resetPinSoftToken: { uri: 'auth/resetPinSoftToken' },
  resetPinSoftTokenComplete: { uri: 'auth/resetPinSoftTokenComplete' },
  /** The code for any transaction that waits for one. */
  sendOTPOnly: { uri: 'transfers/sendOTPOnly' },
  sendOtpSoftToken: { uri: 'auth/sendOtpSoftToken' },
  sendSmsActive: { uri: 'auth/sendSmsActive' },
});
