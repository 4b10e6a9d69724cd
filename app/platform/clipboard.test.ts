import { copySecret, copyText } from './clipboard';

let mockText = '';
jest.mock('./device', () => ({ osName: 'android' }));
jest.mock('expo-clipboard', () => ({
  getStringAsync: async () => mockText,
  setStringAsync: async (text: string) => {
    mockText = text;
  },
}));

test('a secret leaves the clipboard after a minute, and what was copied since stays', async () => {
  jest.useFakeTimers();
  await copySecret('5243');
  await jest.advanceTimersByTimeAsync(59_000);
  expect(mockText).toBe('5243');
  await jest.advanceTimersByTimeAsync(3_000);
  expect(mockText).toBe('');

  await copySecret('5243');
  await copyText('1001886601');
  await jest.advanceTimersByTimeAsync(62_000);
  expect(mockText).toBe('1001886601');
});
