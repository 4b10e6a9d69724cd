import { render } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { WebPage, type WebPageProps } from './WebPage';

let view: WebViewProps;
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    view = props;
    return null;
  },
}));

const partner = { uri: 'https://partner.example/shop' };
const text = { html: '<p>Điều khoản</p>' };

test.each<[string, WebPageProps['source'], string, boolean, boolean]>([
  ['a text begins as itself on an iPhone', text, 'about:blank', true, true],
  ['a text speaks as nobody on Android', text, 'null', false, true],
  ['a text becomes no page of a stranger', text, 'https://evil.example/', false, false],
  ['a text becomes no page without protection', text, 'http://evil.example/', false, false],
  ['a partner leads through its own pages', partner, 'https://partner.example/pay', true, true],
  ['a partner leads on, and who comes next is not heard', partner, 'https://other.example/', true, false],
])('%s', async (_, source, url, mayGo, isHeard) => {
  const onMessage = jest.fn();
  await render(<WebPage source={source} onMessage={onMessage} />);
  expect(view.onShouldStartLoadWithRequest?.({ url } as never)).toBe(mayGo);
  view.onMessage?.({ nativeEvent: { url, data: 'hello' } } as never);
  expect(onMessage).toHaveBeenCalledTimes(isHeard ? 1 : 0);
});

test.each([
  ['https://partner.example', false, false],
  ['https://partner.example', true, true],
  ['https://other.example', true, false],
])('a page at %s, opened as a call: %s, sees and hears: %s', async (origin, isCall, sees) => {
  await render(<WebPage source={partner} isCall={isCall} />);
  const ask = async () => 'stream';
  const page = {
    location: { origin },
    MediaDevices: { prototype: { getUserMedia: ask } },
    Navigator: { prototype: { getUserMedia: ask, webkitGetUserMedia: ask } },
    DOMException: Error,
  };
  const start = new Function('window', ...Object.keys(page), view.injectedJavaScriptBeforeContentLoaded!);
  start(page, ...Object.values(page));
  expect(await page.MediaDevices.prototype.getUserMedia().catch(() => 'refused')).toBe(sees ? 'stream' : 'refused');
  expect(Object.keys(page.Navigator.prototype)).toHaveLength(sees ? 2 : 0);
});
