/*
 * Sends the analytics event for an opening that failed, with the phone number and e-mail held in
 * trackingDataCache. The error details are spread last, so they win where a key repeats.
 */
import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import { trackingDataCache } from '#/analytics/trackingDataCache';
import type { Failure } from '#/core/api/types';

/** The bank opens no account for this newcomer. */
export function reportFailedOpening(failure: Failure) {
  const { mobile_no, email_id } = trackingDataCache.ON_BOARDING_DATA;
  AppsflyerTracker.logBizEvent('ONBOARDING_CREATE_ACCOUNT_FAIL', {
    screen_name: 'account_fail',
    account_created_time: Date.now(),
    customer_info: { mobile_no, email_id },
    ...AppsflyerTracker.createErrorInfo(failure),
  });
}
