import { Bank } from '../bank';
import type { SignedInCall } from '../call';
import { DAY } from '../clock';
import { activate } from './auth';
import { identityAnswers, identityOpenServices } from './identity';

const PHONE = 'phone-of-thuha';

function at() {
  const bank = new Bank();
  const thuha = bank.customerNamed('thuha')!;
  Object.assign(thuha, { certExpires: '2025-01-05', firstLoginSteps: ['IDENTITY', 'FACE_AUTHEN'] });
  activate(bank, thuha, PHONE);
  const call = (rest: string[], body: Record<string, string>, as = 'thuha') =>
    ({
      bank,
      customer: bank.customerNamed(as)!,
      session: { phone: PHONE },
      rest,
      text: (field: string) => body[field] ?? '',
      say: ([vi]: string[]) => vi,
    }) as unknown as SignedInCall;
  const begin = () => (identityAnswers.biometricsCollection!(call([], {})) as { id: string }).id;
  const touch = (holder = '', deviceId = PHONE) =>
    identityOpenServices['POST identity/chip']!(call([], { holder, deviceId })) as { encryptedData: string };
  const read = (id: string, chip: { encryptedData: string }, as?: string) =>
    identityAnswers.biometricsCollection!(call([id, 'read-card'], chip, as));
  const confirm = (id: string) => identityAnswers.biometricsCollectionConfirm!(call([id], {}));
  return { bank, thuha, begin, touch, read, confirm };
}

test('only the customer’s own card, read once on their phone and in time, changes what the bank knows', () => {
  const { bank, thuha, begin, touch, read, confirm } = at();
  const id = begin();
  expect(() => read(id, touch('minhquan'))).toThrow('does not match');
  expect(() => read(id, touch('thuha', 'another phone'))).toThrow('Only part');
  expect(() => read(id, touch(), 'minhquan')).toThrow('too long');
  expect(() => confirm(id)).toThrow();
  const chip = touch();
  expect(read(id, chip)).toMatchObject({ id, keyModifies: ['dateOfIssuance', 'dateOfExpiry'] });
  expect(() => read(id, chip)).toThrow('Only part');
  bank.clock.forward(DAY);
  expect(() => confirm(id)).toThrow('too long');
  expect(thuha.certExpires).toBe('2025-01-05');

  const next = begin();
  read(next, touch());
  confirm(next);
  confirm(next);
  expect(thuha).toMatchObject({ firstLoginSteps: ['FACE_AUTHEN'], faceRegistered: true });
  expect(thuha.phones.get(PHONE)).toMatchObject({ wantsIdentity: false, wantsFace: true });
  expect(begin).toThrow('latest data');
});
