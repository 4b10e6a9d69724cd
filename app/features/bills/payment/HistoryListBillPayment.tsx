import { useState } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { SearchInput } from '#/components/fields/SearchInput';
import { SwipeRow } from '#/components/lists/SwipeRow';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { useAsk } from '#/core/ask';
import { keptIn, useLoad } from '#/core/load';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { SERVICES_TYPE } from '../constants';
import icons from '../icons';
import { productOperations } from '../state/product';
import type { RecentBillEntry } from '../types';
import { payAgain } from './payAgain';

const ACTION = 76;

type ActionProps = { icon: IconName; text: string; colour: string; onPress: () => void };
const Action = ({ icon, text, colour, onPress }: ActionProps) => (
  <Touchable onPress={onPress} style={[styles.action, { backgroundColor: colour }]}>
    <Icon name={icon} size={20} color={Colors.white} />
    <Text numberOfLines={2} style={styles.actionText}>
      {text}
    </Text>
  </Touchable>
);

/** Whom an entry was paid for. Of a card a list shows the two ends, as everywhere. */
const payeeOf = ({ categoryCode, contractNo = '' }: RecentBillEntry) =>
  categoryCode === SERVICES_TYPE.PREPAID_CARD ? contractNo.replace(/^(\d{6})\d+(\d{4})$/, '$1******$2') : contractNo;

/** What the customer has paid before, to pay it again or to take it off the list. */
export function HistoryListBillPayment({ typeModule }: { typeModule: 'BP' | 'RG' }) {
  const recent = useSelector(({ product }) => product.recentHistory[typeModule]);
  const [query, setQuery] = useState('');
  const [open, setOpen] = useState<string>();
  const [previewed, setPreviewed] = useState(false);
  const listed = useLoad(() => productOperations.getBillingHistory({ transType: typeModule, channel: 'MB' }));
  const [ask] = useAsk();

  const remove = (id: string) => {
    setOpen(undefined);
    Utils.showActionAlert({
      message: t('product.confirmDelete'),
      actionTex1: t('product.remove'),
      action1: () => void ask(productOperations.deleteRecentHistory(id), { repeatable: true }),
      actionTex2: t('product.back'),
    });
  };
  const pay = (entry: RecentBillEntry) => {
    setOpen(undefined);
    payAgain(entry, typeModule);
  };

  const sought = query.trim().toLowerCase();
  const found = recent?.filter(({ serviceName = '', contractNo = '' }) =>
    [serviceName, contractNo].some((text) => text.toLowerCase().includes(sought)),
  );
  const empty = (
    <Loaded
      from={keptIn(recent, listed)}
      failed={t('product.recent_failed')}
      empty={<EmptyState text={t('product.no_recent')} />}
    >
      {() => <EmptyState text={t('application.message_empty_result')} />}
    </Loaded>
  );
  return (
    <>
      {!!recent?.length && <SearchInput value={query} onChangeText={setQuery} autoCapitalize="none" />}
      <FlatList
        style={styles.list}
        data={found}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={<View style={styles.empty}>{empty}</View>}
        renderItem={({ item, index }) => {
          const { id, serviceName, receiverName, subGroupCode, categoryCode } = item;
          const glyph = icons.getServiceIcon(categoryCode);
          const logo = icons.getSupplierIcon(subGroupCode) ?? icons.getTopupServiceIcon(subGroupCode);
          const isOpen = open === id;
          const uncover = (shown: boolean) => setOpen(shown ? id : undefined);
          return (
            <SwipeRow
              width={2 * ACTION}
              open={isOpen}
              onOpen={uncover}
              preview={index === 0 && !previewed}
              onPreviewed={() => setPreviewed(true)}
              behind={
                <View style={styles.actions}>
                  <Action
                    icon="icon-chuyenkhoan"
                    text={t(typeModule === 'RG' ? 'product.recharge' : 'product.pay')}
                    colour={Colors.edit}
                    onPress={() => pay(item)}
                  />
                  <Action
                    icon="delete"
                    text={t('product.delete')}
                    colour={Colors.primary2}
                    onPress={() => remove(id)}
                  />
                </View>
              }
            >
              <View style={styles.row}>
                <Touchable onPress={() => pay(item)} style={styles.entry}>
                  <View style={styles.frame}>
                    {logo ? (
                      <Image source={logo} style={styles.logo} resizeMode="contain" />
                    ) : (
                      glyph && <Icon name={glyph} size={22} color={Colors.primary2} />
                    )}
                  </View>
                  <View style={styles.facts}>
                    <Text numberOfLines={1} style={styles.name}>
                      {serviceName}
                    </Text>
                    <Text numberOfLines={1} style={styles.holder}>
                      {[receiverName, payeeOf(item)].filter(Boolean).join(' • ')}
                    </Text>
                  </View>
                </Touchable>
                <Touchable
                  wait={0}
                  onPress={() => uncover(!isOpen)}
                  accessibilityLabel={t('spoken.icon-more')}
                  style={styles.more}
                >
                  <Image source={Images.more} style={styles.dots} resizeMode="contain" />
                </Touchable>
              </View>
            </SwipeRow>
          );
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  empty: { padding: scaled(32) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaled(16),
    backgroundColor: Colors.white,
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  entry: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaled(12), minHeight: scaled(64) },
  frame: {
    width: scaled(40),
    height: scaled(40),
    borderRadius: scaled(20),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.gray150,
    overflow: 'hidden',
  },
  logo: { width: '100%', height: '100%' },
  facts: { flex: 1, gap: scaled(2) },
  name: { fontWeight: 'bold' },
  holder: { fontSize: 14, color: Colors.gray2 },
  more: { width: 52, minHeight: 52, alignItems: 'center', justifyContent: 'center' },
  dots: { width: 20, height: 20 },
  actions: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  action: { width: ACTION, alignItems: 'center', justifyContent: 'center', gap: 4, padding: 4 },
  actionText: { fontSize: 12, color: Colors.white, textAlign: 'center' },
});
