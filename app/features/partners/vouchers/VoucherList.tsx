import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { LongList } from '#/components/lists/LongList';
import { EmptyState } from '#/components/messages/EmptyState';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { reasonIn } from '#/core/answers';
import type { Load } from '#/core/load';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

const Empty = () => (
  <EmptyState title={t('evoucher.empty')} text={t('evoucher.descEmpty')} picture={Images.voucher_empty} />
);

type Props<Voucher> = {
  vouchers: readonly Voucher[];
  from: Load<unknown>;
  rowHeight: number;
  children: (voucher: Voucher) => ReactNode;
};

/** Vouchers one below the other, and why there are none. */
export function VoucherList<Voucher>({ vouchers, from, rowHeight, children }: Props<Voucher>) {
  const footer = () => {
    if (from.loading) return <LoadingMark style={styles.waiting} />;
    if (from.failure)
      return <RetryNotice text={reasonIn(from.failure) ?? t('evoucher.load_failed')} onRetry={from.retry} />;
    return !vouchers.length && <Empty />;
  };
  return (
    <LongList
      // Both kinds come by themselves: no ticket may move while a finger is on its way to it.
      data={from.loading ? [] : vouchers}
      rowHeight={rowHeight}
      style={styles.list}
      header={<View style={styles.top} />}
      footer={footer()}
    >
      {children}
    </LongList>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Colors.ground },
  top: { height: scaled(16) },
  waiting: { alignSelf: 'center', marginTop: scaled(80) },
});
