import { type Ref, useImperativeHandle, useRef } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

export type WebPageHandle = {
  /** Hands a text to the page, which hears it as a `message`. */
  post: (message: string) => void;
  /** Leaves entries in the page's storage that end with the page; only while it is still the host's own page. */
  leave: (entries: Record<string, string>) => void;
  reload: () => void;
};

export type WebPageProps = {
  ref?: Ref<WebPageHandle>;
  /** An address, or a page of our own, which never leads anywhere else. */
  source: { uri: string } | { html: string };
  /** Asked before the page goes to an address; only for the page itself, not for frames within it. */
  allows?: (address: string) => boolean;
  /** What the page says to the app. Another host's page, or one that came unprotected, is not heard. */
  onMessage?: (message: string, address: string) => void;
  /** Where the page has gone. */
  onAddress?: (address: string) => void;
  /** Loading has ended, also without success. */
  onLoad?: () => void;
  onLoadStart?: () => void;
  onError?: () => void;
  /** The page is as wide as the phone and cannot be zoomed, whatever it was made for. */
  isFitted?: boolean;
  /** The page around it scrolls: an iPhone's would keep every finger that moves over it. */
  isStill?: boolean;
  /** The page may use the camera and the microphone, which the app has been allowed to use. */
  isCall?: boolean;
  style?: StyleProp<ViewStyle>;
};

const FIT = `{
  const meta = document.createElement('meta');
  meta.name = 'viewport';
  meta.content = 'width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=0';
  document.head.append(meta);
} true;`;

const originOf = (address: string) => /^https:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase();

/**
 * Android hands camera and microphone to any page once the app has them; only a call's own host may ask for them. There
 * this reaches the page alone, on iPhones the frames in it too.
 */
const onlyCallsSeeAndHear = (
  host?: string,
) => `if (location.origin !== ${JSON.stringify(host ?? '')} && window.MediaDevices) {
  const refused = () => Promise.reject(new DOMException('', 'NotAllowedError'));
  Object.defineProperty(MediaDevices.prototype, 'getUserMedia', { value: refused });
  for (const older of ['getUserMedia', 'webkitGetUserMedia']) delete Navigator.prototype[older];
} true;`;

export function WebPage({
  ref,
  source,
  allows,
  onMessage,
  onAddress,
  onLoad,
  onLoadStart,
  onError,
  isFitted,
  isStill,
  isCall,
  style,
}: WebPageProps) {
  const view = useRef<WebView<object>>(null);
  useImperativeHandle(ref, () => ({
    post: (message) => view.current?.injectJavaScript(`window.postMessage(${JSON.stringify(message)}, '*'); true;`),
    leave: (entries) => {
      const origin = 'uri' in source && originOf(source.uri);
      if (!origin) return;
      const isHome = `location.origin === ${JSON.stringify(origin)}`;
      view.current?.injectJavaScript(`if (${isHome}) Object.assign(sessionStorage, ${JSON.stringify(entries)}); true;`);
    },
    reload: () => view.current?.reload(),
  }));
  const own = 'html' in source;
  /** A page of our own has no host: it is "about:blank", or "null" when it speaks. */
  const isItself = (address: string) =>
    own ? !address.includes('://') : !!originOf(address) && originOf(address) === originOf(source.uri);
  const mayGo = (address: string, isTopFrame?: boolean) =>
    own ? address.startsWith('about:') : isTopFrame === false || !allows || allows(address);
  return (
    <WebView<object>
      ref={view}
      source={source}
      // Every address goes through `allows`; those outside this list would open in the browser instead.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => mayGo(url, isTopFrame)}
      onMessage={({ nativeEvent }) => isItself(nativeEvent.url) && onMessage?.(nativeEvent.data, nativeEvent.url)}
      onNavigationStateChange={({ url }) => onAddress?.(url)}
      injectedJavaScriptBeforeContentLoaded={onlyCallsSeeAndHear(isCall && !own ? originOf(source.uri) : undefined)}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly={false}
      injectedJavaScript={isFitted ? FIT : undefined}
      onLoadStart={onLoadStart}
      onLoadEnd={onLoad}
      onError={onError}
      onHttpError={onError}
      setSupportMultipleWindows={false}
      scrollEnabled={!isStill}
      // Android would tell any page where the customer is, unasked.
      geolocationEnabled={false}
      // What a page keeps on an iPhone ends with it. Android would drop the cookies of the app's own requests too.
      incognito={Platform.OS === 'ios'}
      // Android gives a page camera and microphone only with this (`tools/phoneSettings.ts`).
      allowsProtectedMedia={!!isCall}
      mediaCapturePermissionGrantType={isCall ? 'grantIfSameHostElsePrompt' : 'prompt'}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      style={style}
    />
  );
}
