import axios from 'axios';
import { NewEkycService } from './service';

const card = { encryptedData: 'sealed', requestId: '', deviceId: '', deviceName: '' };
const device = { applicationName: '', applicationVersion: '' };

test.each([
  ['a card without its number', () => NewEkycService.verifyNfcReadCard('1', { ...card, ...device }, 't'), {}, false],
  ['a registration without a record', () => NewEkycService.completeRegister('1', 't'), undefined, false],
  ['a registration', () => NewEkycService.completeRegister('1', 't'), {}, true],
  ['a step that brings nothing', () => NewEkycService.completeFaceAuth('1', 't'), undefined, true],
])('%s leads on only with what the next step needs', async (_, ask, data, leadsOn) => {
  jest.spyOn(axios, 'request').mockResolvedValue({ status: 200, data: { status: 200, data } });
  await (leadsOn ? expect(ask()).resolves.toEqual({ status: 200, data }) : expect(ask()).rejects.toEqual({}));
});
