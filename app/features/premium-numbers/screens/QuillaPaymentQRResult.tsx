import { StyleSheet, View } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Topbar } from '#/components/pages/Topbar';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { PaymentCodeCard } from '../components/PaymentCodeCard';
import type { PremiumNumbersRoutes } from '../routes';
import { formatSpaceAccNumber } from '../rules';

/** The code that a customer's number is paid for with. */
export default function QuillaPaymentQRResult({ route }: ScreenProps<PremiumNumbersRoutes['QuillaPaymentQRResult']>) {
  const { accInfo, quillaGenerateQRComplete: code, quillaGenerateQRError: error } = route.params;
  return (
    <View style={styles.page}>
      <Topbar title={t('quilla.qrPayment')} disableLeftIcon />
      <PaymentCodeCard
        code={code?.info}
        amount={code?.standardTotalAmount || accInfo.fee.standardTotalAmount}
        expireTime={code?.expireTime ?? error?.expireTime}
        noCode="quilla.qrFail"
        save="quilla.downloadImage"
        notices={[t('quilla.qrDescription', { number: formatSpaceAccNumber(accInfo.accountNo) })]}
      />
      <ConfirmButton text={t('quilla.manageAccount')} onPress={() => push('QuillaManagementScreen')} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.ground } });
