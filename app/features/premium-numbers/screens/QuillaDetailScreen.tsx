import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { ActionTiles } from '#/components/buttons/ActionTiles';
import { QrCode } from '#/components/codes/QrCode';
import { useSavedPicture } from '#/components/hooks/useSavedPicture';
import { useVisit } from '#/components/hooks/useVisit';
import { Page } from '#/components/pages/Page';
import { FONT } from '#/core/constants';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { generateQR } from '#/features/qr/state/accountCode';
import { Colors } from '#/themes/colors';
import { Helpers } from '#/themes/helpers';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { Corners, OwnCorners } from '#/themes/sizes';
import type { PremiumNumbersRoutes } from '../routes';
import { formatSpaceAccNumber } from '../rules';

const GOLD = Colors.gold;
/** Of the picture among the customer's photos, on every phone. */
const KEPT = { width: 414, height: 737 };

/** A picture of the customer's own number, with the code that others pay into it with. */
export default function QuillaDetailScreen({ route }: ScreenProps<PremiumNumbersRoutes['QuillaDetailScreen']>) {
  const { accountNo, imageUrl } = route.params.accInfo;
  const owner = useSelector(({ user }) => user.cifAcctName || user.fullName);
  const [art, setArt] = useState<'loading' | 'there' | 'missing'>(imageUrl ? 'loading' : 'there');
  const { ref, save, share } = useSavedPicture('quilla.save_success', KEPT);
  useVisit(route.key, () => EventTracker.log('quilla_account_apprb_enter_screenview'));
  return (
    <Page isLogo>
      <ScrollView contentContainerStyle={styles.content}>
        <View ref={ref} collapsable={false} style={styles.paper}>
          <View style={styles.card}>
            <Image
              source={imageUrl ? { uri: imageUrl } : Images.default_quilla}
              resizeMode="stretch"
              onLoad={() => setArt('there')}
              onError={() => setArt('missing')}
              style={[StyleSheet.absoluteFill, Helpers.fullSize]}
            />
            {art === 'loading' ? (
              <LoadingMark />
            ) : (
              <>
                <Text style={[styles.ink, styles.owner]}>{owner}</Text>
                <Text style={[styles.ink, styles.number]}>{formatSpaceAccNumber(accountNo)}</Text>
                <View style={styles.code}>
                  <QrCode text={generateQR(accountNo)} size={scaled(148)} accessibilityLabel={t('quilla.qrAccount')} />
                </View>
              </>
            )}
          </View>
        </View>
      </ScrollView>
      {art === 'there' && (
        <View style={styles.actions}>
          <ActionTiles
            actions={[
              ['qr_share', t('quilla.share'), share],
              ['qr_save', t('quilla.saveImage'), save],
            ]}
          />
        </View>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingVertical: scaled(8) },
  /** A JPEG has no transparency: without it the corners would be black. */
  paper: { backgroundColor: Colors.white },
  card: {
    width: window.width - scaled(48),
    aspectRatio: 327 / 582,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaled(12),
    overflow: 'hidden',
    borderRadius: OwnCorners.keepsake,
    backgroundColor: Colors.black2,
  },
  ink: { color: GOLD, textAlign: 'center', fontFamily: FONT.GOTHAM_ROUNDED_BOLD },
  owner: { fontSize: 20 },
  number: { fontSize: 28 },
  code: { padding: scaled(8), borderRadius: Corners.card, backgroundColor: GOLD },
  actions: { paddingBottom: scaled(16) },
});
