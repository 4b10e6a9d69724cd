import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { virtualAccountsUnavailable } from '#/components/accounts/virtualAccountsUnavailable';
import { Text } from '#/components/basics/Text';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import type { Load } from '#/core/load';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import type { PaymentAccount } from '#/features/accounts/state/records';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { fengshuiSelectors } from '../rules';
import type { VirtualAccountRecord } from '../state/fengshui';
import { CopyableNumber, FactRow } from './FactRow';

const none = () => (
  <EmptyState
    text={t('manager_va.empty_desc')}
    picture={Images.va_empty}
    button={t('fengshui.register_style_account')}
    buttonIcon="virtual_account_add"
    onPress={virtualAccountsUnavailable}
  />
);

type CardProps = { data: VirtualAccountRecord; account: PaymentAccount };

const VirtualAccountCard = ({ data, account }: CardProps) => (
  <View style={styles.card}>
    <FactRow label={fengshuiSelectors.getAccountType(data.vaType)}>
      <CopyableNumber>{data.vaNumber}</CopyableNumber>
    </FactRow>
    <FactRow
      label={t('manager_va.status')}
      value={fengshuiSelectors.getStatus(data.status)}
      color={fengshuiSelectors.getStatusColor(data.status)}
    />
    <FactRow
      label={t('manager_va.detail')}
      value={t('manager_va.more')}
      spoken={`${t('manager_va.detail')} ${data.vaNumber}`}
      onPress={() => push('DetailAccountVa', { data, account })}
      bottomline={false}
    />
  </View>
);

type Props = {
  account?: PaymentAccount;
  found: Load<VirtualAccountRecord[]>;
  /** Whose virtual accounts these are, or the way to choose. */
  children: ReactNode;
};

export function VirtualAccountList({ account, found, children }: Props) {
  return (
    <Page ground title={t('manager_va.menu1')} subTitle={t('manager_va.info')}>
      {children}
      <Text accessibilityRole="header" style={styles.band}>
        {t('manager_va.title_list_acc')}
      </Text>
      <ScrollView contentContainerStyle={styles.list}>
        <Loaded from={found} failed={t('manager_va.not_loaded')} empty={none()}>
          {(list) =>
            account && list.map((data) => <VirtualAccountCard key={data.vaNumber} data={data} account={account} />)
          }
        </Loaded>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: scaled(16), paddingTop: scaled(16), fontWeight: 'bold', color: Colors.text },
  list: { padding: scaled(16), gap: scaled(12) },
  card: { paddingHorizontal: scaled(16), borderRadius: Corners.card, backgroundColor: Colors.white },
});
