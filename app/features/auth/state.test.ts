import { authRequests } from './requests';
import { login } from './state';

const meta = authRequests.loginByPin;
const after = (...actions: { type: string; payload?: unknown }[]) =>
  actions.reduce((state, action) => login.reducer(state, { ...action, meta }), login.initial);

test('a sign-in that the bank lets through takes the place of all that was there', () => {
  const state = after(
    { type: 'login/FORGOT_COMPLETED', payload: { sessionId: '7' } },
    { type: 'login/AUTH_USER_COMPLETED', payload: { cif: '1' } },
  );
  expect(state).toMatchObject({ authUser: true, trackingAuthUser: true, typeLogin: 'loginByPin', cif: '1' });
  expect([state.forgotUser, state.decreeConfirm]).toEqual([undefined, undefined]);
});

test('a consent that is wanted first is no sign-in, and no other notice undoes one', () => {
  const answer = { inforError: 'decreeConfirm' };
  expect(after({ type: 'login/AUTH_USER_FAILED', payload: answer })).toMatchObject({
    authUser: null,
    authError: true,
    authErrorMsg: answer,
    decreeConfirm: 'decreeConfirm',
  });
  const signedIn = { type: 'login/AUTH_USER_COMPLETED', payload: { cif: '1' } };
  const noticed = after(signedIn, { type: 'login/AUTH_USER_COMPLETED', payload: { inforError: 'other' } });
  expect(noticed).toMatchObject({ authUser: true, decreeConfirm: 'other' });
});
