import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { TermsContentViewer, type TermsDocument } from './TermsContentViewer';

type Props = {
  terms?: TermsDocument;
  hasRead: boolean;
  /** The end has been in view. */
  onRead: () => void;
  /** On the button that leads to the end. */
  toEnd: string;
};

/** Terms that the customer has to read to their end, and a short way there. */
export function TermsToRead({ terms, hasRead, onRead, toEnd }: Props) {
  /** A file has no end to go to before it is there. */
  const [isShown, setShown] = useState(false);
  const viewer = useRef<{ scrollEnd: () => void }>(null);
  return (
    <View style={styles.page}>
      <TermsContentViewer
        ref={viewer}
        data={terms}
        scrollEndEvent={(isEnd) => isEnd && onRead()}
        onPDFLoadComplete={() => setShown(true)}
      />
      {!!terms && !hasRead && (isShown || terms.type !== 'FILE') && (
        <Touchable onPress={() => viewer.current?.scrollEnd()} style={styles.toEnd}>
          <Text style={styles.text}>{toEnd}</Text>
          <Image source={Images.arrow_down} resizeMode="contain" style={styles.arrow} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  toEnd: {
    position: 'absolute',
    bottom: scaled(12),
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(8),
    minHeight: 44,
    paddingHorizontal: scaled(20),
    borderRadius: Corners.round,
    backgroundColor: Colors.gray1,
  },
  text: { fontWeight: '600', color: Colors.white },
  arrow: { width: 16, height: 16, tintColor: Colors.white },
});
