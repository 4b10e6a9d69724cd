import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useState } from 'react';
import { FlatList, RefreshControl, StyleSheet } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { RetryNotice } from '#/components/messages/RetryNotice';
import type { Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { ACCOUNT_TYPE, type ManagementStatus } from '../codes';
import { reasonOf, tell } from '../notices';
import type { QuillaManagementItem } from '../records';
import { quillaOperations } from '../state';
import { CancelPaymentModal } from './CancelPaymentModal';
import { EmptyAccountView } from './EmptyAccountView';
import { ManagementAccountCard } from './ManagementAccountCard';
import { NumberSkeleton } from './NumberSkeleton';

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
  const [list, setList] = useState<QuillaManagementItem[]>();
  const [failure, setFailure] = useState<Failure>();
  const [given, giveUp] = useState<QuillaManagementItem>();
  const [ask, loading] = useAsk();
  const load = async () => {
    setFailure(undefined);
    const answer = await ask(quillaOperations.getListManagementAccount({ type: status }), { tellsTimeout: true });
    if (answer.ok) setList(answer.data ?? []);
    else setFailure(answer.failure);
  };
  // Whoever comes back may have paid for one of them.
  const shown = useEffectEvent(load);
  useFocusEffect(useCallback(() => void shown(), []));

  const none = failure ? undefined : loading ? (
    <NumberSkeleton count={3} height={200} />
  ) : (
    <EmptyAccountView text={t('quilla.no_account_yet')}>
      <ConfirmButton text={t('quilla.openAccount')} onPress={() => push('QuillaCategoriesScreen')} />
    </EmptyAccountView>
  );
  return (
    <>
      <FlatList
        data={list}
        keyExtractor={({ accountNo, createTime }) => accountNo + createTime}
        ListHeaderComponent={failure && <RetryNotice text={reasonOf(failure)} onRetry={load} />}
        ListEmptyComponent={none}
        refreshControl={
          <RefreshControl refreshing={loading && !!list?.length} onRefresh={load} tintColor={Colors.primary2} />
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
        onClose={() => giveUp(undefined)}
        onDone={() => {
          giveUp(undefined);
          void load();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ rows: { flexGrow: 1, gap: scaled(12), padding: scaled(16) } });
