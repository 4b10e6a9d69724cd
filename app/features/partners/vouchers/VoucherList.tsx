import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { LongList } from '#/components/lists/LongList';
import { RetryNotice } from '#/components/messages/RetryNotice';
import type { Load } from '#/core/load';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';

const Empty = () => (
  <View style={styles.empty}>
    <Image source={Images.voucher_empty} style={styles.picture} resizeMode="contain" />
    <Text style={styles.title}>{t('evoucher.empty')}</Text>
    <Text style={styles.text}>{t('evoucher.descEmpty')}</Text>
  </View>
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
    if (from.failure) return <RetryNotice text={t('evoucher.load_failed')} onRetry={from.retry} />;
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
  empty: { alignItems: 'center', paddingTop: scaled(72), paddingHorizontal: scaled(32) },
  picture: { width: 180, height: 135, marginBottom: scaled(20) },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', textAlign: 'center' },
  text: { marginTop: scaled(8), fontSize: 14, lineHeight: 21, textAlign: 'center', color: Colors.quiet },
});
