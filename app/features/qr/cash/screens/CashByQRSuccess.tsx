import { StyleSheet, View } from 'react-native';
import { Secret } from '#/components/basics/Secret';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { ResultAmount, ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import { navigate } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { OwnType } from '#/themes/sizes';
import type { CashRoutes } from '../routes';

/** The code that the ATM waits for. */
export default function CashByQRSuccess({ route }: ScreenProps<CashRoutes['CashByQRSuccess']>) {
  const { account, amount, limitFee, cashCode, voucher } = route.params;
  return (
    <Success
      route={route}
      message={t('qrcode.success_title')}
      showButton={false}
      disableLeftIcon
      buttonComfirm={<ConfirmButton text={t('qrcode.completed')} onPress={() => navigate('HomeScreen')} />}
    >
      <View style={styles.code}>
        <Secret>
          <Text style={styles.digits}>{Utils.fomartCashByQRCode(cashCode) || '-'}</Text>
        </Secret>
        <Text style={styles.quiet}>{t('qrcode.success_turtorial')}</Text>
      </View>
      <ResultAmount label={t('qrcode.amount')} value={amount} />
      <ResultRow label={t('qrcode.account')} value={account} />
      <ResultRow label={t('qrcode.fee')} value={<AmountLabel value={limitFee} currency="VND" />} />
      {!!voucher && (
        <ResultRow label={t('qrcode.voucher_cash')} value={<AmountLabel value={voucher} currency="VND" />} />
      )}
    </Success>
  );
}

const styles = StyleSheet.create({
  code: { alignItems: 'center', gap: scaled(6), marginHorizontal: scaled(24), marginBottom: scaled(12) },
  digits: { fontSize: OwnType.largeDigits, fontWeight: 'bold', color: Colors.brand },
  quiet: { color: Colors.quiet, textAlign: 'center' },
});
