import { AppsflyerTracker } from '#/analytics/AppsflyerTracker';
import type { CaptureFailure, CaptureStep } from './captureIdentity';

const VIEWS = {
  FRON: ['ONBOARDING_SCREENVIEW_FRONT_ID_UPLOAD', 'front_id_upload'],
  BACK: ['ONBOARDING_SCREENVIEW_BACK_ID_UPLOAD', 'back_id_upload'],
  SELF: ['ONBOARDING_SCREENVIEW_FACE_ID_VERIFY', 'face_id_verify'],
  MATC: undefined,
} as const;

/** The faces are compared where the customer's own was taken. */
export const screenOf = (step: CaptureStep) => (VIEWS[step] ?? VIEWS.SELF)[1];

/** Analytics counts the kit's cameras as screens. */
export function tellCapture(step: CaptureStep) {
  const [view, screen_name] = VIEWS[step] ?? [];
  if (view) AppsflyerTracker.logScreenViewEvent(view, { screen_name });
}

/** The customer has closed the camera and sees the guide again. */
export function tellGuide({ step, code }: CaptureFailure) {
  if (code !== 'sdk_canceled') return;
  const previous_screen_name = VIEWS[step]?.[1];
  AppsflyerTracker.logScreenViewEvent('ONBOARDING_SCREENVIEW_EKYC_GUIDANCE', {
    ...(previous_screen_name && { previous_screen_name }),
    screen_name: 'ekyc_guidance',
  });
}
