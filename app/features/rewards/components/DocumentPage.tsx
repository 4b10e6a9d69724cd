/*
 * Shows a PDF as a whole screen, from a load whose answer holds its address. Loaded hands the
 * answer to addressIn, and Paper draws the address found. An absent address and one that isTrusted
 * rejects both end in the same empty notice.
 */
import { StyleSheet, View } from 'react-native';
import { isTrusted } from '#/components/documents/documents';
import { PdfView } from '#/components/documents/PdfView';
import { Loaded } from '#/components/messages/Loaded';
import type { Load } from '#/core/load';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { Nothing, RewardsFrame } from './RewardsFrame';

/** A paper of the programme. It comes over a protected connection or not at all. */
export const Paper = ({ address, zoom }: { address?: string; zoom?: number }) =>
  address && isTrusted(address) ? (
    <View style={styles.paper}>
      <PdfView uri={address} zoom={zoom} />
    </View>
  ) : (
    <Nothing title={t('loyalty_v2.no_document')} text={t('lotusMiles.guideLotusEmptyDes')} />
  );

type Props<Answer> = {
  title: string;
  from: Load<Answer>;
  /**
   * Answers differ in where they keep the address, so each screen brings its own way to it.
   * Undefined is allowed and leads to the empty notice.
   */
  addressIn: (answer: Answer) => string | undefined;
  zoom?: number;
};

export const DocumentPage = <Answer,>({ title, from, addressIn, zoom }: Props<Answer>) => (
  <RewardsFrame title={title}>
    <Loaded from={from}>{(answer) => <Paper address={addressIn(answer)} zoom={zoom} />}</Loaded>
  </RewardsFrame>
);

/**
 * Clipping makes the pages follow the rounded corners, which they would otherwise cover.
 */
const styles = StyleSheet.create({
  paper: {
    flex: 1,
    marginHorizontal: scaled(16),
    marginBottom: scaled(24),
    borderRadius: Corners.card,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
});
