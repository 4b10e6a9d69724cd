import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { WebPageProps } from './WebPage';

/** Only a page from the app's own address says where it is. */
const addressIn = (frame: HTMLIFrameElement | null) => {
  try {
    return frame?.contentWindow?.location.href ?? '';
  } catch {
    return '';
  }
};

/** A browser lets nobody see where a foreign page in a frame goes, so `allows` is asked for the first address only. */
export function WebPage({ ref, source, allows, onMessage, onAddress, onError, isCall, style, ...page }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const own = 'html' in source;
  const left = useRef<string[]>([]);
  useImperativeHandle(ref, () => ({
    post: (message) => frame.current?.contentWindow?.postMessage(message, '*'),
    leave: (entries) => {
      try {
        Object.assign(frame.current!.contentWindow!.sessionStorage, entries);
        left.current = Object.keys(entries);
      } catch {
        // Another host's page has its storage for itself.
      }
    },
    reload: () => {
      if (frame.current && !own) frame.current.src = source.uri;
    },
  }));

  const hear = useEffectEvent((event: MessageEvent) => {
    const origin = own ? 'null' : new URL(source.uri, location.href).origin;
    if (event.source === frame.current?.contentWindow && event.origin === origin)
      onMessage?.(event.data, addressIn(frame.current) || `${event.origin}/`);
  });
  useEffect(() => {
    addEventListener('message', hear);
    page.onLoadStart?.();
    return () => {
      removeEventListener('message', hear);
      // A frame of the app's own address shares the app's storage, which outlives it.
      for (const name of left.current) sessionStorage.removeItem(name);
    };
  }, []);

  return (
    <iframe
      ref={frame}
      aria-label={document.documentElement.lang === 'en' ? 'Page' : 'Trang'}
      {...(own ? { srcDoc: source.html } : { src: !allows || allows(source.uri) ? source.uri : undefined })}
      sandbox={own ? 'allow-scripts' : 'allow-scripts allow-same-origin allow-forms allow-popups'}
      allow={isCall ? 'autoplay; camera; microphone' : 'autoplay'}
      onLoad={() => {
        onAddress?.(addressIn(frame.current));
        page.onLoad?.();
      }}
      onError={onError}
      style={{ flex: 1, width: '100%', height: '100%', border: 0, ...(StyleSheet.flatten(style) as object) }}
    />
  );
}
