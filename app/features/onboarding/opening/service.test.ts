import axios, { AxiosError } from 'axios';
import { t } from '#/core/translator';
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

test.each([
  ['silence', () => Promise.reject(new AxiosError('', 'ECONNABORTED')), false],
  ['a page of somebody on the way', async () => ({ status: 200, data: '<h1>Welcome</h1>' }), false],
  ['a bare word', async () => ({ status: 200, data: 'OK' }), true],
])('%s is told from a yes, and fails with nothing but words for the customer', async (_, answer, leadsOn) => {
  jest.spyOn(axios, 'request').mockImplementation(answer);
  const asked = NewEkycService.completeFaceAuth('1', 't').catch((error) => ({ ...error }));
  expect(await asked).toEqual(leadsOn ? null : { message: t('application.interrupted'), answered: false });
});
