import { act, render, waitFor } from '@testing-library/react-native';
import { session } from '#/core/session';
import { storeService } from '#/core/storage/storeService';
import type { VerificationFlow } from '#/flows/verification/AuthVerification';
import { SecurityType } from '#/flows/verification/codes';
import { Verify } from '#/flows/verification/Verify';
import { AuthStepFingerprint } from './AuthStepFingerprint';

jest.mock('#/platform/biometrics', () => ({ hasBiometrics: async () => true }));
jest.spyOn(storeService, 'hasFPVerifyKey').mockResolvedValue(true);
const asked = jest.spyOn(storeService, 'openFPVerifyKey').mockResolvedValue({ result: 'cancelled' });

const none = () => {};
const flow = { cache: { challenge: 'sign this' }, options: {} } as VerificationFlow;
const step = { authVerificationDetailId: '', onCompleted: none, onFailed: none, onResetPin: none };

test.each([
  ['a payment', <Verify key="payment" data={{ securityType: SecurityType.BIOMETRIC }} onComplete={none} />],
  ['a step', <AuthStepFingerprint key="step" {...step} flow={flow} />],
])('whoever was away is asked for the finger of %s only where its page is still there', async (_, page) => {
  const pass = () => act(() => new Promise<void>((done) => setTimeout(done, 50)));
  for (const isLocked of [true, false]) {
    asked.mockClear();
    session.onBackground();
    const { unmount } = await render(page);
    await pass();
    if (isLocked) await unmount();
    expect(asked).not.toHaveBeenCalled();
    await act(() => session.onActive());
    await pass();
    await waitFor(() => expect(asked).toHaveBeenCalledTimes(isLocked ? 0 : 1));
  }
});
