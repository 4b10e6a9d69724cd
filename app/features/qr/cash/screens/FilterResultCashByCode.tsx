import { View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { CashCodeList } from '../components/CashCodeList';
import type { CashRoutes } from '../routes';

export default function FilterResultCashByCode({ route }: ScreenProps<CashRoutes['FilterResultCashByCode']>) {
  return (
    <View style={{ flex: 1, backgroundColor: Colors.ground }}>
      <Topbar title={t('cash_by_code.result')} rightIcon={null} />
      <CashCodeList codes={route.params.lstSearch} empty={t('cash_by_code.list_empty')} />
    </View>
  );
}
