/*
 * Draws one held paper, either as a picture or as a PDF, and offers another try when that fails.
 * Both ways build the download address from the paper and the current session token. A picture is
 * read into memory and drawn from a data URI, while a PDF's address goes straight to the PDF view.
 * Each way keeps its own failure flag, so one broken paper leaves its neighbours alone.
 */
import { useEffect, useState } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Spinner } from '#/components/basics/Spinner';
import { Touchable } from '#/components/basics/Touchable';
import { forgetDocument, readDocument } from '#/components/documents/documents';
import { PdfView } from '#/components/documents/PdfView';
import { HEAP_DATA } from '#/core/storage/storeService';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { ttrOperations } from '../state';

/** A paper of an application, as the bank holds it. */
export type HeldPaper = { requestCode: string; checklistCode: string; fileId: string; isPdf: boolean };

/** Made for every look: the address opens the paper only as long as the session lasts. */
export const addressOf = ({ requestCode, fileId, checklistCode }: HeldPaper) =>
  ttrOperations.downloadFile(requestCode, fileId, checklistCode, HEAP_DATA.tokenNo);

/**
 * `fit` and `style` reach pictures only; a PDF fills whatever box surrounds it.
 */
type Props = { paper: HeldPaper; fit?: 'cover' | 'contain'; style?: StyleProp<ImageStyle> };

const TryAgain = ({ onPress, style }: Pick<Props, 'style'> & { onPress: () => void }) => (
  <Touchable accessibilityLabel={t('application.try_again')} onPress={onPress} style={[styles.middle, style]}>
    <Icon name="icon-ttr-exchange" size={24} color={Colors.faint} />
  </Touchable>
);

/** Shows a picture without leaving it in the phone's own picture store: it may be a passport. */
function Picture({ paper, fit = 'cover', style }: Props) {
  const address = addressOf(paper);
  const [picture, setPicture] = useState<string>();
  // Its value is never shown. A retry uses the same address, so this number has to change for the
  // effect to run again.
  const [attempt, setAttempt] = useState(0);
  const [failed, setFailed] = useState(false);
  useEffect(() => {
    // Cleared when the address or attempt changes and on unmount, so that a late answer cannot put
    // an old picture in place of a newer one.
    let open = true;
    const show = (file: string) => open && setPicture(`data:image/jpeg;base64,${file}`);
    readDocument(address).then(show, () => open && setFailed(true));
    return () => {
      open = false;
    };
  }, [address, attempt]);
  // Asked before the picture itself, because a file that was read but cannot be drawn leaves both
  // `picture` and `failed` set.
  if (failed)
    return (
      <TryAgain
        style={style}
        onPress={() => {
          // Has to come before the attempt goes up, since the effect then reads this same address
          // again.
          forgetDocument(address);
          setFailed(false);
          setAttempt(attempt + 1);
        }}
      />
    );
  if (!picture)
    return (
      <View style={[styles.middle, style]}>
        <Spinner />
      </View>
    );
  return (
    <Image source={{ uri: picture }} resizeMode={fit} onError={() => setFailed(true)} style={[styles.fill, style]} />
  );
}

/**
 * Needs no attempt counter: a failure takes the PDF view off the screen, and clearing the flag
 * mounts a fresh one that starts over. Touches pass through the view, so a press on the page
 * reaches the tile around it.
 */
function FirstPage({ paper }: Props) {
  const [failed, setFailed] = useState(false);
  if (failed) return <TryAgain onPress={() => setFailed(false)} />;
  return (
    <View pointerEvents="none" style={styles.fill}>
      <PdfView uri={addressOf(paper)} onFail={() => setFailed(true)} />
    </View>
  );
}

/**
 * Picks between two components instead of branching inside one, so that each keeps its own hooks
 * in a fixed order.
 */
export const PaperPicture = (props: Props) => (props.paper.isPdf ? <FirstPage {...props} /> : <Picture {...props} />);

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  middle: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
});
