import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { AnimatedLoadingOverlay } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { CheckBox } from '#/components/fields/CheckBox';
import { Page } from '#/components/pages/Page';
import { popN } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { storeService } from '#/core/storage/storeService';
import { t } from '#/core/translator';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { useStockEnding } from '../ending/useStockEnding';
import type { ScheduleRoutes } from '../scheduleRoutes';

/** What a face check is for, before the one that a large transfer to a securities account wants. */
export default function StockFaceIntro({ route }: ScreenProps<ScheduleRoutes['StockFaceIntro']>) {
  const { prepared, dataTransfer } = route.params;
  const { authStr, ...order } = dataTransfer;
  const [hideNextTime, setHideNextTime] = useState(false);
  const { confirmOtp, busy } = useStockEnding(prepared);
  const start = () => {
    // The face check reads it before it explains itself.
    storeService.setHideIntroduceFaceAuthen(String(hideNextTime));
    return confirmOtp(order, authStr);
  };
  return (
    <Page title={t('stocktransfer.face_title')} onBack={() => popN(3)}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={Images.icSoftOTP} style={styles.picture} resizeMode="contain" accessibilityIgnoresInvertColors />
        <Text accessibilityRole="header" style={styles.title}>
          {t('stocktransfer.face_wanted')}
        </Text>
        <Text style={styles.text}>{t('stocktransfer.face_why')}</Text>
        <View style={styles.guide}>
          <Image source={Images.questionIcon} style={styles.mark} accessibilityIgnoresInvertColors />
          <Text>{t('stocktransfer.face_guide')}</Text>
        </View>
      </ScrollView>
      <View style={styles.choice}>
        <CheckBox
          isCheckNew
          checked={hideNextTime}
          onPress={() => setHideNextTime(!hideNextTime)}
          text={t('stocktransfer.face_hide')}
        />
      </View>
      <ConfirmButton text={t('transfer_new.transfer_confirm')} loading={busy} onPress={start} />
      {busy && <AnimatedLoadingOverlay />}
    </Page>
  );
}

const picture = window.width / 4.3;

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', padding: scaled(24), gap: scaled(20) },
  picture: { width: picture, height: picture },
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  text: { lineHeight: 22, textAlign: 'center' },
  guide: { flexDirection: 'row', alignItems: 'center', gap: scaled(8) },
  mark: { width: scaled(20), height: scaled(20) },
  choice: { paddingHorizontal: scaled(20) },
});
