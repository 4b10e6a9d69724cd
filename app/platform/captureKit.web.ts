import type { CaptureAccess, CaptureKit, CardCapture, FaceMatch, SelfieCapture } from './captureKit';
import { uniqueId } from './device';

/**
 * What goes wrong next, once: "front:image_too_blur", "back:not_in_same_card", "selfie:closed_eye,closed_eye",
 * "match:unmatched", or "front:sdk_canceled" for a failure of the kit itself.
 */
function trouble(step: string): string | undefined {
  const [at, code] = (localStorage.getItem('phone.capture') ?? '').split(/:(.*)/);
  if (at !== step) return undefined;
  localStorage.removeItem('phone.capture');
  return code;
}
/** Of the kit, and not of what it sees. */
const FAILURES = ['sdk_canceled', 'permission_missing_error', 'network_error', 'timeout_error', 'rate_limit_exception'];

let access: CaptureAccess | undefined;

async function ask<Answer>(step: string, body: object = {}): Promise<Answer> {
  const response = await fetch(`${access?.endpoint}/capture/${step}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ accessKey: access?.accessKeyId, deviceId: uniqueId(), ...body }),
  });
  const { data, message, code } = await response.json();
  if (!data) throw Object.assign(new Error(message), { code });
  return data;
}
const verdict = (error?: string) => ({ isGood: !error, error });
const seen = (step: string) => {
  const code = trouble(step);
  if (code && FAILURES.includes(code)) throw Object.assign(new Error(code), { code });
  return code;
};
const begin = async (given: CaptureAccess) => {
  access = given;
};

/** The development bank's identity service stands for the vendor's: it knows who holds which card before the phone. */
export const captureKit: CaptureKit = {
  initializeWithConfig: begin,
  initialize: (accessKeyId, accessKeySecret, endpoint) =>
    begin({ languageCode: 'vi', accessKeyId, accessKeySecret, endpoint }),
  getCardTypes: async () => ['vn.national_id'],
  async startIdCapturing({ cardSide }): Promise<CardCapture> {
    const code = seen(cardSide);
    const holder = localStorage.getItem('phone.chip') ?? '';
    const { image, ...cardInfoResult } = await ask<{ requestId: string; infos: []; image: object }>(cardSide, {
      holder,
    });
    return {
      idSanityResult: verdict(code),
      idTamperingResult: verdict(),
      cardInfoResult,
      [cardSide === 'front' ? 'idFrontImage' : 'idBackImage']: image,
    };
  },
  async startSelfieCapturing(): Promise<SelfieCapture> {
    const code = seen('selfie');
    const { image, requestId } = await ask<{ requestId: string; image: object }>('selfie');
    return {
      selfieSanityResult: verdict(code === 'is_live_false' ? undefined : code),
      livenessResult: { isLive: code !== 'is_live_false', requestId },
      selfieImages: Array.from({ length: 4 }, () => ({ frontal_image: image })),
    };
  },
  async matchFace(selfieId, cardId): Promise<FaceMatch> {
    const matchResult = seen('match');
    const answer = await ask<FaceMatch>('match', { selfieId, cardId });
    return matchResult ? { ...answer, matchResult, score: 0.3 } : answer;
  },
};
