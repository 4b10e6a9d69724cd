// Walks one customer's road and types with the code of both phones, each beside a bank of its own.
import { spawn } from 'node:child_process';
import { end, startBank } from './servers.mjs';
import { env, root, setUp } from './setup.mjs';

async function walk(phone) {
  const bank = await startBank({ name: `road-${phone}` });
  const settings = { ...env, ON_PHONE: phone, EXPO_PUBLIC_BANK_URL: bank.address, EXPO_PUBLIC_USE_RN_FETCH: '1' };
  const jest = spawn('jest', ['--silent', '--runInBand', '--forceExit', ...process.argv.slice(2)], {
    cwd: root,
    env: settings,
    stdio: 'inherit',
  });
  const code = await new Promise((resolve) => jest.once('close', resolve));
  end(bank);
  return code === 0;
}

setUp();
const arrived = await Promise.all(['android', 'ios'].map(walk));
process.exitCode = arrived.every(Boolean) ? 0 : 1;
