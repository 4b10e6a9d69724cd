import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { followLink } from '#/components/basics/MarkedText';
import { Translator } from '#/core/translator';
import { randomId } from '#/platform/random';
import { WebPage, type WebPageHandle } from '#/platform/WebPage';
import { Colors } from '#/themes/colors';
import { Metrics } from '#/themes/metrics';
import { font } from '#/themes/scale';
import { typefaceRules } from '#/themes/typefaces';

/** Some texts exist in Vietnamese alone, and a screen reader has to know with which voice it reads. */
const languageOf = (html: string) => (/\s(và|của|được)\s/i.test(html) ? 'vi' : Translator.locale);

const pageOf = (html: string, faces: string, nonce: string) => `<!doctype html>
<html lang="${languageOf(html)}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src https: data:; font-src data:; style-src 'unsafe-inline'; script-src 'nonce-${nonce}'; form-action 'none'">
<style>
  ${faces}
  * { font-family: 'Open Sans', system-ui, sans-serif !important; }
  body { display: flow-root; margin: 0 ${Metrics.normal}px; font-size: ${font(15)}px; line-height: 1.5; color: ${Colors.textBlack}; overflow-wrap: anywhere; }
  * { text-align: left !important; }
  p { margin: 0; padding: 8px 0; }
  a { color: ${Colors.primary3}; }
  img, table { max-width: 100%; }
</style>
<body>
<script nonce="${nonce}">
  // Read as a document of its own, the text runs no script. What could lead to another page by itself is taken out.
  const text = new DOMParser().parseFromString(${JSON.stringify(html).replaceAll('<', '\\u003c')}, 'text/html');
  for (const one of text.querySelectorAll('meta, base')) one.remove();
  document.head.append(...text.head.childNodes);
  document.body.replaceWith(text.body);

  const tell = (news) => {
    const text = JSON.stringify(news);
    window.ReactNativeWebView ? window.ReactNativeWebView.postMessage(text) : parent.postMessage(text, '*');
  };
  // A text that is not laid out yet has no height, and no end that anybody could have read.
  const report = () =>
    document.body.offsetHeight && tell({ end: innerHeight + scrollY >= document.documentElement.scrollHeight - 20 });
  addEventListener('scroll', report, { passive: true });
  addEventListener('resize', report);
  new ResizeObserver(() => {
    tell({ height: document.body.offsetHeight });
    report();
  }).observe(document.body);
  addEventListener('message', () => scrollTo({ top: document.documentElement.scrollHeight, behavior: 'smooth' }));
  addEventListener('click', (event) => {
    const link = event.target.closest('a, [href]');
    if (!link) return;
    event.preventDefault();
    tell({ link: link.getAttribute('href') });
  });
</script>`;

type Props = {
  ref?: Ref<{ toEnd: () => void }>;
  html: string;
  /** Whether the reader has reached the end; told while scrolling, and at once for a text that needs none. */
  onScroll?: (atEnd: boolean) => void;
  /** In place of opening a link outside the app. */
  onLink?: (link: string) => void;
  /** As high as its text, for a place that scrolls by itself. */
  fits?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A text from the bank with its own headings, lists and links. */
export function HtmlView({ ref, html, onScroll, onLink = followLink, fits, style }: Props) {
  const [height, setHeight] = useState(1);
  const [faces, setFaces] = useState<string>();
  const [nonce] = useState(randomId);
  useEffect(() => {
    // The words matter more than their face; once drawn they stay as they are.
    const draw = (rules = '') => setFaces((drawn) => drawn ?? rules);
    typefaceRules().then(draw);
    const timer = setTimeout(draw, 1000);
    return () => clearTimeout(timer);
  }, []);
  const page = useRef<WebPageHandle>(null);
  // A page that is still loading hears nothing.
  const toEnd = useRef(false);
  const goToEnd = () => page.current?.post('end');
  useImperativeHandle(ref, () => ({
    toEnd: () => {
      toEnd.current = true;
      goToEnd();
    },
  }));
  const hear = (message: string) => {
    const { end, link, height }: { end?: boolean; link?: string; height?: number } = JSON.parse(message);
    if (fits && height) setHeight(Math.ceil(height));
    if (end !== undefined) onScroll?.(end);
    if (link) onLink(link);
  };
  const text = faces !== undefined && (
    <WebPage
      ref={page}
      isStill={fits}
      source={{ html: pageOf(html, faces, nonce) }}
      onMessage={hear}
      onLoad={() => toEnd.current && goToEnd()}
      style={fits ? undefined : style}
    />
  );
  if (fits) return <View style={[style, { height }]}>{text}</View>;
  return text || <View style={style} />;
}
