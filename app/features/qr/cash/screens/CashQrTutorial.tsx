import { Image, ScrollView, StyleSheet } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { Steps } from '../components/Steps';

const STEPS = ['01', '02', '03', '04', '05', '06'] as const;

/** Brings out what matters in a step, wherever it stands there. */
const marked = (text: string, highlight: string) =>
  text.replace(new RegExp(highlight.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'), 'giu'), '<b>$&</b>');

/** What to do at the ATM, up to its code. */
export default function CashQrTutorial() {
  return (
    <Page ground title={t('cash_by_qr.cash_by_qr')}>
      <ScrollView contentContainerStyle={styles.card}>
        <Text style={styles.title}>{t('cash_by_qr.tutorial_cash_ATM')}</Text>
        <Image source={Images.cashByQR} resizeMode="contain" style={styles.picture} />
        <Steps
          steps={STEPS.map((step) => (
            <MarkedText key={step}>
              {marked(t(`cash_by_qr.tutorial_${step}`), t(`cash_by_qr.highlight_${step}`))}
            </MarkedText>
          ))}
        />
      </ScrollView>
      <ConfirmButton text={t('cash_by_qr.scan')} onPress={() => push('ScanQrScreen', { cashQr: true })} />
    </Page>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: scaled(16),
    margin: scaled(16),
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  title: { fontSize: 16, fontWeight: 'bold', color: Colors.brand },
  picture: { alignSelf: 'center', width: '100%', maxWidth: 310, height: scaled(190) },
});
