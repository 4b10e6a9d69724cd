import { StyleSheet, View } from 'react-native';
import { Secret } from '#/components/basics/Secret';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { ResultAmount, ResultRow } from '#/components/results/ResultFrame';
import { Success } from '#/components/results/Success';
import { push, replace } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { CashRoutes } from '../routes';

/** The new code. */
export default function CreateSuccessCashByCode({ route }: ScreenProps<CashRoutes['CreateSuccessCashByCode']>) {
  const { account, amount, phone, dateTo, cashCode } = route.params;
  return (
    <Success
      route={route}
      message={t('cash_by_code.create_success')}
      showButton={false}
      buttonComfirm={
        <ConfirmButton
          text={t('cash_by_code.create_success_complete')}
          onPress={() => replace('ManagerListCashByCode')}
        />
      }
    >
      <View style={styles.code}>
        <Text style={styles.quiet}>{t('cash_by_code.cash_code')}</Text>
        <Secret>
          <Text style={styles.digits}>{Utils.fomartCode(cashCode) || '-'}</Text>
        </Secret>
        <Text style={styles.quiet}>{t('cash_by_code.create_success_des')}</Text>
      </View>
      <ResultAmount label={t('cash_by_code.cash_amount')} value={amount} />
      <ResultRow label={t('cash_by_code.create_success_phone_cash')} value={phone} />
      <ResultRow label={t('cash_by_code.account')} value={accountText(account)} />
      <ResultRow label={t('cash_by_code.date_expired')} value={Utils.toDisplayStringDateWithTime(dateTo)} />
      <TextLink text={t('cash_by_code.create_success_tutorial')} onPress={() => push('TutorialCashByCode')} />
    </Success>
  );
}

const styles = StyleSheet.create({
  code: { alignItems: 'center', gap: scaled(6), marginHorizontal: scaled(24), marginBottom: scaled(12) },
  digits: { fontSize: 28, fontWeight: 'bold', color: Colors.brand },
  quiet: { color: Colors.quiet, textAlign: 'center' },
});
