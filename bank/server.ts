import type { AddressInfo } from 'node:net';
import { parseArgs } from 'node:util';
import { createBank } from './http';
import { PEOPLE } from './people';
import { settings } from './settings';

// The bank's side for one machine: `npx tsx bank/server.ts --port 8140`. `--test` opens /test/... for tests and development.

const { port, host, test, quiet } = parseArgs({
  options: {
    port: { type: 'string', default: '8140' },
    host: { type: 'string', default: '127.0.0.1' },
    test: { type: 'boolean', default: process.env.NODE_ENV === 'development' },
    quiet: { type: 'boolean', default: false },
  },
}).values;

const log = (line: string) => {
  if (!quiet) console.log(line);
};

const bank = createBank({ test, host, log }).listen(Number(port), host, () => {
  const address = `http://localhost:${(bank.address() as AddressInfo).port}`;
  log(`The bank is open: ${address} · SMS codes: ${address}/sms${test ? ` · steering: ${address}/test/people` : ''}`);
  log(`Customers, all with the password ${settings.password} and the soft-token PIN ${settings.pin}:`);
  for (const { userName, fullName, about } of PEOPLE) log(`  ${userName.padEnd(10)} ${fullName} (${about})`);
});
