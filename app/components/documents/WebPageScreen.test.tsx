import { render } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { deeplinkHandler } from '#/core/deepLinks/handler';
import type { WebPageProps } from '#/platform/WebPage';
import WebPageScreen from './WebPageScreen';

let page: WebPageProps;
jest.mock('#/platform/WebPage', () => ({
  WebPage: (props: WebPageProps) => {
    page = props;
    return null;
  },
}));

const open = (urlRequest: string) =>
  render(<WebPageScreen route={{ key: '', name: '', params: { urlRequest, title: '' } }} />);

test('a page may be sent on until it shows, then it stays, and its app links open in the app', async () => {
  const handle = jest.spyOn(deeplinkHandler, 'handleDeeplink').mockImplementation();
  await open('https://offers.example');
  const allowed = (...addresses: string[]) => addresses.map((address) => page.allows?.(address));

  expect(allowed('https://offers.example/', 'https://www.offers.example/vi', 'http://offers.example/')).toEqual([
    true,
    true,
    false,
  ]);
  page.onLoad?.();
  expect(allowed('https://offers.example/', 'https://elsewhere.example/')).toEqual([true, false]);

  expect(allowed('https://open.bank.example.evil.example/x', 'https://open.bank.example/x')).toEqual([false, false]);
  expect(handle.mock.calls).toEqual([['https://open.bank.example/x']]);
});

test('a stranger to whom one of the bank’s own pages sends on opens in the browser', async () => {
  const browser = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await open('https://www.bank.example/go?to=https://evil.example/letter.pdf');
  expect(page.allows?.('https://gifts.bank.example/')).toBe(true);
  expect(page.allows?.('https://evil.example/')).toBe(false);
  expect(browser.mock.calls).toEqual([['https://evil.example/']]);
});
