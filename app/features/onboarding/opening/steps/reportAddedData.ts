/*
 * Reports the outcome of the form with the newcomer's added data. One event goes out in both cases
 * with its status; then a failure sends a business event with the error, and a success sends the
 * entered facts for tracking. The presence of a truthy error alone decides between them.
 */
import { EventTracker } from '#/analytics/EventTracker';
import { TrackingDispatcher } from '#/analytics/TrackingDispatcher';
import { Config } from '#/core/config';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';

/**
 * What the form hands over; the branch and the previous screen may be missing.
 */
type Entered = {
  previous_screen_name?: string;
  source: string;
  range: string;
  occupation: string;
  position: string;
  email: string;
  referralCode: string;
  programCode: string;
  branch?: string;
};

/** What a newcomer has told of themselves, and whether the bank took it. */
export function reportAddedData({ previous_screen_name, email, referralCode, ...entered }: Entered, error?: unknown) {
  const eventName = 'onboarding_add_info_inputform';
  const screen_name = 'NewEkycAddDataInfo';
  const place = { screen_name, previous_screen_name };
  const button = { object_type: 'BUTTON', object_name: t('newEkyc.verifyInfo.submit') } as const;
  // Shared by both outcomes, so the success and error reports carry the same names and cleaned
  // texts.
  const facts = {
    source_salary: Utils.clean_vietnamese(entered.source),
    salary_range: Utils.clean_vietnamese(entered.range),
    email,
    referral_code: referralCode,
  };
  const referral_program = entered.programCode;
  const status = error ? 'FAIL' : 'SUCCESS';
  EventTracker.log(eventName, {
    data: { ...place, ...button, status, object_id: 'id_NewEkycSetupDataInfo', errContent: error },
  });
  // Returns here, so a failed attempt does not also reach the success event below.
  if (error) {
    const data = {
      ...button,
      status: 'ERROR',
      timestamp: Date.now(),
      screen_name,
      customer_info: { ...facts, referral_program },
      error_info: TrackingDispatcher.getErrorData(error),
    } as const;
    return TrackingDispatcher.logBizEventError({ type: Config.EVENT_TRACKING.NEW_EKYC, eventName, data });
  }
  // Occupation and position go out on success only; the error report leaves them out.
  const work = { occupation: entered.occupation, position_title: entered.position };
  EventTracker.log('onboarding_add_info_inputform_success', {
    data: place,
    dataCustom: { ...facts, ...work, referral_program, branch_name: Utils.clean_vietnamese(entered.branch) },
    dataAttribute: { ...facts, ...work },
  });
}
