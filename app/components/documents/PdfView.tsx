import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spinner } from '#/components/basics/Spinner';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { t } from '#/core/translator';
import { WebPage, type WebPageHandle } from '#/platform/WebPage';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { forgetDocument, readDocument } from './documents';

type Props = {
  ref?: Ref<{ toLastPage: () => void }>;
  uri: string;
  /** How many times as wide as the screen its pages are at first. */
  zoom?: number;
  onLoad?: (pages: number) => void;
  onPage?: (page: number) => void;
  /** Whoever shows a file in little room says themselves that it could not be drawn. */
  onFail?: () => void;
  /** Asks for a new address: some of the bank's hold for minutes only. */
  onRetry?: () => void;
  style?: StyleProp<ViewStyle>;
};

type News = { ready?: true; outdated?: true; pages?: number; page?: number; error?: string };

/** Shows a PDF file. Links within it do not open. */
export const PdfView = (props: Props) => <Viewer key={props.uri} {...props} />;

function Viewer({ ref, uri, zoom, onLoad, onPage, onFail, onRetry, style }: Props) {
  const [attempt, setAttempt] = useState(0);
  const [viewer, setViewer] = useState('');
  const [state, setState] = useState<'loading' | 'shown' | 'failed' | 'outdated'>('loading');
  const page = useRef<WebPageHandle>(null);
  const post = (command: object) => page.current?.post(JSON.stringify(command));
  useImperativeHandle(ref, () => ({ toLastPage: () => post({ end: true }) }));

  const end = (how: 'failed' | 'outdated') => (onFail ? onFail() : setState(how));
  const fail = () => end('failed');
  useEffect(() => {
    import('#/assets/pdfViewer.json').then((found) => setViewer(found.page), fail);
  }, [attempt]);

  const hear = (message: string) => {
    const news: News = JSON.parse(message);
    if (news.ready)
      readDocument(uri).then((file) => post({ file, zoom, undrawn: t('application.page_not_drawn') }), fail);
    if (news.outdated) end('outdated');
    if (news.error) {
      forgetDocument(uri);
      fail();
    }
    if (news.page) onPage?.(news.page);
    if (news.pages) {
      setState('shown');
      onLoad?.(news.pages);
    }
  };
  const retry = () => {
    setState('loading');
    setAttempt(attempt + 1);
    onRetry?.();
  };
  if (state === 'failed' || state === 'outdated')
    return (
      <View style={[styles.frame, styles.failed, style]}>
        <Text accessibilityRole="alert" style={styles.message}>
          {t(state === 'failed' ? 'application.document_failed' : 'application.viewer_outdated')}
        </Text>
        <PillButton text={t('application.try_again')} onPress={retry} />
      </View>
    );
  return (
    <View style={[styles.frame, style]}>
      {!!viewer && (
        <WebPage
          key={attempt}
          ref={page}
          source={{ html: viewer }}
          onMessage={hear}
          onError={fail}
          style={styles.page}
        />
      )}
      {state === 'loading' && <Spinner style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: Colors.white },
  page: { flex: 1 },
  failed: { alignItems: 'center', justifyContent: 'center', gap: scaled(16), padding: scaled(24) },
  message: { textAlign: 'center' },
});
