/*
 * Checks that changing the password from an open session gives no answer about the old password
 * without a valid code, and that wrong guesses are counted.
 */
import { phoneOf } from '../testPhone';
import { MOST_FAILURES } from './auth';

test('an open session is no way to guess the password', async () => {
  const { bank, ask, code } = phoneOf('thuha');
  const customer = bank.customerNamed('thuha')!;
  customer.password = bank.seal('Cu@2026');
  const change = async (oldPassword: string, newPassword = 'Moi@2027', otp?: string) => {
    const { data } = await ask('makerTransaction');
    const { sessionId } = (await ask('sendOTP', { transaction: data.message })).data;
    return (await ask('changePassword', { sessionId, oldPassword, newPassword, otp: otp ?? code() })).code;
  };
  expect(await change('Cu@2026', 'Moi@2027', '0')).toBe(await change('wrong', 'Moi@2027', '0'));
  // Four characters and thirty digits make 34, above the limit of 32.
  expect(await change('Cu@2026', `Moi@${'2'.repeat(30)}`)).toBe('ST-002');
  for (let tries = 0; tries < MOST_FAILURES; tries++) expect(await change('wrong')).toBe('AU-001');
  expect(await change('Cu@2026')).toBe('AU-002');
  customer.passwordFailures = 0;
  // The six characters have no capital; é is neither a digit nor a to z, so it serves as the
  // something else.
  expect(await change('Cu@2026', 'a1é456')).toBeUndefined();
});
