import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { EventTracker } from '#/analytics/EventTracker';
import { MenuItem } from '#/components/lists/MenuItem';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch } from '#/core/store';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import type { TransferRoutes } from '../routes';

/** The ways to send money from one account. */
export default function TransferScreen({ route }: ScreenProps<TransferRoutes['TransferScreen']>) {
  const from = { acctNo: route.params?.acctNo };
  useEffect(() => EventTracker.log('cash_screen_selection'), []);
  const sellCurrency = () => {
    // A sale begins with a fresh account and rate.
    dispatch({ type: 'ttr/RESET_DATA_WHEN_FINISH' });
    push('SellFxTransferScreen', from);
  };
  const entries = [
    [t('transfer.internal_transfer'), () => push('InternalTransfer', from)],
    [t('transfer.interbank_transfer'), () => push('InterbankTransfer', from)],
    [t('transfer.stock_transfer'), () => push('StockTransfer', from)],
    [t('transfer.manager_transfer'), () => push('ManagerTransfer')],
    [t('ttr.selling_foreign_currency'), sellCurrency],
    [t('transfer.manager_benefit'), () => push('ManagerBenefit')],
  ] as const;
  return (
    <Page ground title={t('transfer.title')}>
      <ScrollView>
        {entries.map(([text, onPress]) => (
          <MenuItem key={text} text={text} leftColor={Colors.yellow} onPress={onPress} />
        ))}
      </ScrollView>
    </Page>
  );
}
