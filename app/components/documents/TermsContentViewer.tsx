import { type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { HtmlView } from './HtmlView';
import { PdfView } from './PdfView';

export type TermsDocument = {
  /** "FILE": `content` is the address of a PDF file; "HTML": it is the text. */
  type?: string;
  content?: string;
  title?: string;
  code?: string;
};

type Props = {
  ref?: Ref<{ scrollEnd: () => void }>;
  data?: TermsDocument | null;
  style?: StyleProp<ViewStyle>;
  /** Whether the end is in view, each time that the reader moves. */
  scrollEndEvent?: (atEnd: boolean) => void;
  onPDFLoadComplete?: () => void;
};

/** One document of terms, which tells its owner when it has been read to the end. */
export function TermsContentViewer({ ref, data, style, scrollEndEvent, onPDFLoadComplete }: Props) {
  const file = useRef<{ toLastPage: () => void }>(null);
  const text = useRef<{ toEnd: () => void }>(null);
  const read = useRef({ page: 1, pages: 0 });

  const turnTo = (page: number) => {
    read.current.page = page;
    scrollEndEvent?.(page === read.current.pages);
  };
  const load = (pages: number) => {
    read.current = { page: 1, pages };
    onPDFLoadComplete?.();
    if (pages === 1) scrollEndEvent?.(true);
  };
  useImperativeHandle(ref, () => ({
    scrollEnd: () => {
      text.current?.toEnd();
      file.current?.toLastPage();
      const { page, pages } = read.current;
      if (file.current && page === pages) scrollEndEvent?.(true);
    },
  }));
  const { type, content } = data ?? {};
  if (type === 'FILE' && content) return <PdfView ref={file} uri={content} onLoad={load} onPage={turnTo} />;
  if (type !== 'HTML') return null;
  return (
    <View style={[{ flex: 1 }, style]}>
      {!!content && <HtmlView ref={text} html={content} onScroll={scrollEndEvent} style={{ flex: 1 }} />}
    </View>
  );
}
