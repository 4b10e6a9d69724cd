/*
 * Lays out a payment code with its amount, expiry and notices on one card, and offers to save that
 * card as a picture. Only what lies inside the view that carries `picture.ref` belongs to the
 * picture, so the download tile stands outside it. Without a code the card still shows the amount
 * and the expiry, but a message takes the place of the QR code and there is nothing to download.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { ActionTiles } from '#/components/buttons/ActionTiles';
import { QrCode } from '#/components/codes/QrCode';
import { amountText } from '#/components/fields/AmountLabel';
import { useSavedPicture } from '#/components/hooks/useSavedPicture';
import { ResultRow } from '#/components/results/ResultFrame';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { Corners } from '#/themes/sizes';

/**
 * Each notice serves as its own React key, so no two of them may have the same text.
 */
type Props = {
  /** What payers scan; absent when the bank could not make it. */
  code?: string;
  amount?: number;
  expireTime?: string;
  /**
   * Stands in the place of the QR code when `code` is absent or empty.
   */
  noCode: TextKey;
  /**
   * Label of the download tile, which is drawn only when there is a code.
   */
  save: TextKey;
  /** What payers and the customer should know. */
  notices: readonly string[];
};

/** A code that anybody can pay with the app of their own bank, and a picture of it to send them. */
export function PaymentCodeCard({ code, amount, expireTime, noCode, save, notices }: Props) {
  // The hook's ref and its `save` belong together: the ref has to stay on a mounted view, and
  // `collapsable={false}` there keeps Android from flattening that view away.
  const picture = useSavedPicture('quilla.save_success');
  // Leaves 140 of the window's width free and stops growing at `scaled(240)`. A window 350 wide
  // allows 210, and the box for a missing code, with its ratio of 1.4, is then 150 high.
  const size = Math.min(window.width - 140, scaled(240));
  const until = Utils.toDisplayStringDateWithTime(expireTime);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View ref={picture.ref} collapsable={false} style={styles.paper}>
        <View style={styles.card}>
          <Image source={Images.logo} resizeMode="contain" style={styles.logo} />
          {code ? (
            <QrCode text={code} size={size} accessibilityLabel={t('quilla.qrPayment')} />
          ) : (
            <View style={[styles.missing, { width: size }]}>
              <MarkedText style={styles.missingText}>{t(noCode)}</MarkedText>
            </View>
          )}
          <View accessible>
            <Text style={styles.label}>{t('quilla.amount')}</Text>
            <Text style={styles.amount}>{amountText(amount)}</Text>
          </View>
          <View style={styles.rows}>
            <ResultRow label={t('quilla.expireTime')} value={until} />
          </View>
          {notices.map((notice) => (
            <MarkedText key={notice} style={styles.notice} boldStyle={{ color: Colors.brand }}>
              {notice}
            </MarkedText>
          ))}
        </View>
      </View>
      {!!code && <ActionTiles actions={[['download', t(save), picture.save]]} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: scaled(16) },
  /** A JPEG has no transparency: without it the corners would be black. */
  paper: { backgroundColor: Colors.ground },
  card: {
    alignItems: 'center',
    gap: scaled(12),
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  logo: { width: 117, height: 28 },
  missing: { aspectRatio: 1.4, alignItems: 'center', justifyContent: 'center' },
  missingText: { lineHeight: 22, textAlign: 'center' },
  label: { fontSize: 14, textAlign: 'center', color: Colors.quiet },
  amount: { fontSize: 28, fontWeight: 'bold', textAlign: 'center', color: Colors.brand },
  rows: { alignSelf: 'stretch' },
  notice: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: Colors.quiet },
});
