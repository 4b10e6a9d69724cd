import { useState } from 'react';
import { RefreshControl, StyleSheet } from 'react-native';
import { Rows } from '#/components/lists/Rows';
import { Loaded } from '#/components/messages/Loaded';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { ACCOUNT_TYPE, type ManagementStatus } from '../codes';
import { tell } from '../notices';
import type { QuillaManagementItem } from '../records';
import { quillaOperations } from '../state';
import { CancelPaymentModal } from './CancelPaymentModal';
import { EmptyAccountView } from './EmptyAccountView';
import { ManagementAccountCard } from './ManagementAccountCard';

const LISTS = {
  PENDING: quillaOperations.quillaGetListManagementAccountPending,
  SUCCESS: quillaOperations.quillaGetListManagementAccountSuccess,
  OVERDUE: quillaOperations.quillaGetListManagementAccountOverdue,
};

/** A number with its price as the payment takes it. */
function pay(item: QuillaManagementItem) {
  const { productType, accountType, standardAmount, standardTotalAmount, standardVAT, feeCode } = item;
  const isBirthAccount = productType === ACCOUNT_TYPE.TK_MIEN_PHI;
  if (isBirthAccount && item.isFlexi) return tell(t('quilla.haveFreeAccDes'), [['quilla.understood']]);
  const fee = { standardAmount, standardTotalAmount, standardVAT, feeCode };
  push('QuillaPaymentScreen', {
    accInfo: { ...item, fee, type: accountType },
    isRepayment: true,
    productType,
    isBirthAccount,
  });
}

/** The customer's numbers of one kind. */
export function HeldNumbers({ status }: { status: ManagementStatus }) {
  const [given, giveUp] = useState<QuillaManagementItem>();
  // Whoever comes back may have paid for one of them.
  const numbers = useLoad(() => LISTS[status]({ type: status }), { eachVisit: true });
  const { data, loading, retry } = numbers;

  const header = (
    <Loaded
      from={numbers}
      failed={t('quilla.not_loaded')}
      empty={
        <EmptyAccountView
          text={t('quilla.no_account_yet')}
          button={t('quilla.openAccount')}
          onPress={() => push('QuillaCategoriesScreen')}
        />
      }
    >
      {() => null}
    </Loaded>
  );
  return (
    <>
      <Rows
        data={data}
        keyExtractor={({ accountNo, createTime }) => accountNo + createTime}
        ListHeaderComponent={data?.length && !numbers.failure ? undefined : header}
        refreshControl={
          <RefreshControl refreshing={loading && !!data?.length} onRefresh={retry} tintColor={Colors.brand} />
        }
        contentContainerStyle={styles.rows}
        renderItem={({ item }) => (
          <ManagementAccountCard
            item={item}
            type={status}
            onPayment={() => pay(item)}
            onCancelPayment={() => giveUp(item)}
            onViewDetailItem={() => push('QuillaDetailScreen', { accInfo: item })}
          />
        )}
      />
      <CancelPaymentModal
        item={given}
        onClosePopup={() => giveUp(undefined)}
        onDone={() => {
          giveUp(undefined);
          retry();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ rows: { flexGrow: 1, gap: scaled(12), padding: scaled(16) } });
