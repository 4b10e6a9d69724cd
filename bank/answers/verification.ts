import { openServices, refuse, type SignedInCall, services } from '../call';
import type { Verification } from '../verification';
import { checkHolder, isSoftTokenPin, NO_SOFT_TOKEN, WRONG_PIN } from './softToken';

type Asked = Pick<SignedInCall, 'bank' | 'body' | 'path' | 'text'> & Partial<Pick<SignedInCall, 'session'>>;

const stepOf = ({ steps }: Verification, id?: string) => {
  const step = steps.find((one) => one.id === id);
  if (!step) throw refuse(400, ['Không tìm thấy bước xác thực', 'There is no such step'], 'AT-038');
  return step;
};

const open = ({ steps }: Verification) => ({
  verifies: steps
    .filter(({ passed }) => !passed)
    .map(({ id, type, maxAttempt }) => ({ id, type, maxAttempt, status: 'PENDING' })),
});

const list = (value: unknown) => (Array.isArray(value) ? value.map(String) : []);

function send({ bank, body, path, session }: Asked, verification: Verification) {
  const step = stepOf(verification, path.step);
  const { who } = verification;
  if (step.type === 'FACE_AUTHEN') {
    step.shown = list((body.faceAuth as { faceIds?: unknown } | undefined)?.faceIds);
    return {};
  }
  if (step.type === 'SOFT_TOKEN') {
    if (!who.softToken || !session) throw refuse(400, NO_SOFT_TOKEN, 'AT-100');
    checkHolder(who.softToken, session.phone);
    const pin = String((body.softToken as { token?: unknown } | undefined)?.token);
    if (!isSoftTokenPin(bank, who.softToken, pin)) throw bank.verifications.failed(verification, step, WRONG_PIN);
  }
  if (step.type === 'FINGERPRINT' && (!session || who.fingerKey?.phone !== session.phone))
    throw refuse(
      400,
      [
        'Quý khách chưa cài đặt xác thực bằng sinh trắc học trên điện thoại này',
        'Confirming by fingerprint or face is not set up on this phone',
      ],
      'AT-111',
    );
  const { qrString, challenge } = bank.verifications.start(verification, step);
  return { softToken: { qrString }, fingerPrint: { challenge } };
}

function confirm({ bank, path, text }: Asked, verification: Verification) {
  bank.verifications.check(verification, stepOf(verification, path.step), text('input'));
  return {};
}

function faceAccess({ bank, path }: Asked, verification: Verification) {
  const step = stepOf(verification, path.step);
  if (step.type !== 'FACE_AUTHEN')
    throw refuse(400, ['Bước xác thực không hợp lệ', 'This step needs no face check'], 'AT-038');
  if (verification.who.faceRegistered === false)
    throw refuse(
      400,
      ['Quý khách cần cập nhật thông tin sinh trắc học trước', 'Please update your biometrics first'],
      'AT-055',
    );
  const { access } = bank.verifications.start(verification, step);
  return { accessKey: access, secretKey: access, xRequestId: verification.id, xRequestId2: step.id };
}

const ROOT = 'auth-transaction/client-api/v1';

export const verificationServices = services({
  [`GET ${ROOT}/auth-verification/{id}`]: ({ bank, customer, path }) =>
    open(bank.verifications.find(path.id!, customer)),
  [`POST ${ROOT}/auth-verification/{id}/send/{step}`]: (call) =>
    send(call, call.bank.verifications.find(call.path.id!, call.customer)),
  [`POST ${ROOT}/auth-verification/{id}/confirm/{step}`]: (call) =>
    confirm(call, call.bank.verifications.find(call.path.id!, call.customer)),
  [`POST ${ROOT}/auth-verification/trusting-social/{id}/token/{step}`]: (call) =>
    faceAccess(call, call.bank.verifications.find(call.path.id!, call.customer)),
  'GET customer/v1/customer/biometrics-collection-status': ({ customer }) => ({ collected: customer.faceRegistered }),
});

/** The same for people who cannot sign in yet, and the service that takes the pictures of a face. */
export const verificationOpenServices = openServices({
  [`GET ${ROOT}/public/auth-verification/{id}`]: ({ bank, path }) => open(bank.verifications.find(path.id!)),
  [`POST ${ROOT}/public/auth-verification/{id}/send/{step}`]: (call) =>
    send(call, call.bank.verifications.find(call.path.id!)),
  [`POST ${ROOT}/public/auth-verification/{id}/confirm/{step}`]: (call) =>
    confirm(call, call.bank.verifications.find(call.path.id!)),
  [`POST ${ROOT}/public/auth-verification/trusting-social/{id}/token/{step}`]: (call) =>
    faceAccess(call, call.bank.verifications.find(call.path.id!)),
  'POST identity/face': ({ bank, text }) => {
    const face = bank.verifications.takeFace(text('accessKey'));
    if (!face)
      throw refuse(
        403,
        ['Phiên chụp khuôn mặt không hợp lệ', 'This face capture is not valid'],
        'access_denied_exception',
      );
    return { imageId: face, frameIds: [face] };
  },
});
