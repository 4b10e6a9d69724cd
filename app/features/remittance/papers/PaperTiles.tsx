/*
 * Lays papers out as wrapping tiles and opens the one that is pressed. A PDF leaves for its own
 * screen, while a picture opens in the viewer mounted here, which receives all pictures of the
 * list so that the customer can page through them. Removal is left to the parent, which is told
 * the place in its own list. The tile for adding is a separate component that the parent can pass
 * as a child, so it flows on behind the last paper.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { ImageViewer, type ImageViewerHandle } from './ImageViewer';
import { addressOf, type HeldPaper, PaperPicture } from './PaperPicture';

type Props = {
  /** What the papers prove. */
  name: string;
  /**
   * The file ids serve as React keys, so they must differ within one list.
   */
  papers: readonly HeldPaper[];
  /**
   * Gets the place in `papers`, counted from 0 with PDFs included. Without this function the tiles
   * show no cross.
   */
  onRemove?: (place: number) => void;
  /** Behind the last paper. */
  children?: ReactNode;
};

/** The papers of one kind, three in a row; a press opens one. */
export function PaperTiles({ name, papers, onRemove, children }: Props) {
  const viewer = useRef<ImageViewerHandle>(null);
  // The viewer takes no PDFs, so the place among the tiles is not the place among the pictures.
  // For a PDF followed by pictures A and B, pressing B is place 2 here, but the viewer gets A and
  // B with start 1.
  const open = (paper: HeldPaper) => {
    // The address is made at the press, not when the tile is drawn, so it carries the token of
    // that moment.
    if (paper.isPdf) return push('PaperScreen', { title: name, item: { link: addressOf(paper) } });
    // Filtering keeps the very same objects, which is why `indexOf` can find the pressed paper in
    // the shorter list.
    const pictures = papers.filter(({ isPdf }) => !isPdf);
    viewer.current?.show(pictures, pictures.indexOf(paper));
  };
  return (
    <View style={styles.tiles}>
      {papers.map((paper, place) => {
        // People count from 1, so place 0 is spoken as number 1. The label of the cross is built
        // around this one and so names the same paper.
        const label = t('ttr.paper_of', { name, number: place + 1 });
        return (
          <View key={paper.fileId} style={styles.tile}>
            <Touchable onPress={() => open(paper)} accessibilityLabel={label} style={styles.paper}>
              <PaperPicture paper={paper} />
            </Touchable>
            {onRemove && (
              <Touchable
                onPress={() => onRemove(place)}
                hitSlop={8}
                accessibilityLabel={t('ttr.remove_paper', { name: label })}
                style={styles.remove}
              >
                <Icon name="icon-close" size={12} color={Colors.white} />
              </Touchable>
            )}
          </View>
        );
      })}
      {children}
      <ImageViewer ref={viewer} />
    </View>
  );
}

/** Adds a paper: over the whole width while there is none. */
export const AddTile = ({ name, alone, onPress }: { name: string; alone: boolean; onPress: () => void }) => (
  <Touchable
    onPress={onPress}
    accessibilityLabel={t('ttr.add_paper', { name })}
    style={[styles.add, alone ? styles.alone : styles.tile]}
  >
    <Icon name="icon-upload" size={22} color={Colors.brand} />
    <Text style={styles.addText}>{t('ttr.upload')}</Text>
  </Touchable>
);

/**
 * Three tiles of 31% take 93% of the row, and the two gaps share the remaining 7%. A wider tile or
 * gap can push the third one onto the next line.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: scaled(8) },
  tile: { width: '31%', aspectRatio: 0.95 },
  paper: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: Corners.card,
    borderWidth: 1,
    borderColor: Colors.line,
    backgroundColor: Colors.ground,
  },
  remove: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.veil,
  },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaled(4),
    borderRadius: Corners.card,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.brand,
  },
  alone: { width: '100%', height: 64, flexDirection: 'row', gap: scaled(8) },
  addText: { fontSize: 14, color: Colors.brand },
});
