import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { useCopy } from '#/components/hooks/useCopy';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { KindTabs } from '#/components/pages/KindTabs';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { ShareNotiFilterSheet } from '../components/ShareNotiFilterSheet';
import { ShareNotiListItem } from '../components/ShareNotiListItem';
import { everything, filtered, type ShareFilter, type ShareType, sharesOf } from '../filter';
import type { ShareNotiManagerParams } from '../routes';
import type { ShareNotiOverview } from '../state';
import { useShareChange } from '../useShareChange';
import { useSharing } from '../useSharing';

const Empty = ({ type }: { type: ShareType }) => (
  <EmptyState
    icon="noti-empty"
    text={t(type === 1 ? 'share_noti.empty_sharing' : 'share_noti.empty_shared')}
    button={type === 1 ? t('share_noti.create_new') : undefined}
    buttonIcon="plus-circle"
    onPress={() => push('CreateShareNotiInput')}
  />
);

type SharesProps = {
  overview: ShareNotiOverview;
  type: ShareType;
  change: ReturnType<typeof useShareChange>;
};

/** The shares of one side. A filter holds for the list that it was made for; a new one shows whole. */
function Shares({ overview, type, change }: SharesProps) {
  const shares = sharesOf(overview, type);
  const all = useMemo(() => everything(sharesOf(overview, type), type), [overview, type]);
  const [filter, setFilter] = useCopy(all);
  const [isOpen, setIsOpen] = useState(false);
  if (!shares.length) return <Empty type={type} />;
  const apply = (next: ShareFilter) => {
    setFilter(next);
    if (!filtered(shares, type, next).length) Utils.alert('', t('share_noti.filter_not_match'));
  };
  return (
    <>
      <ScrollView contentContainerStyle={styles.list}>
        <View style={styles.head}>
          <Text accessibilityRole="header" style={styles.heading}>
            {t('share_noti.list_accout')}
          </Text>
          <Touchable
            onPress={() => setIsOpen(true)}
            accessibilityLabel={t('share_noti.filter_tool')}
            style={styles.filter}
          >
            <Icon name="filter" size={22} color={Colors.brand} />
          </Touchable>
        </View>
        {filtered(shares, type, filter).map((item) => (
          <ShareNotiListItem key={item.id} item={item} shareType={type} change={change} />
        ))}
      </ScrollView>
      <ShareNotiFilterSheet
        isVisible={isOpen}
        filterType={type}
        all={all}
        chosen={filter}
        handleModal={() => setIsOpen(false)}
        onConfirm={apply}
      />
    </>
  );
}

export default function ShareNotiManager({ route }: ScreenProps<ShareNotiManagerParams | undefined>) {
  const [type, setType] = useState<ShareType>(route.params?.shareType ?? 1);
  const { overview, shares } = useSharing();
  const change = useShareChange();
  return (
    <Page ground title={t('share_noti.manage_share_noti')}>
      <KindTabs
        tabs={[
          ['1', t('share_noti.sharing_list')],
          ['2', t('share_noti.shared_list')],
        ]}
        value={String(type)}
        onChange={(next) => setType(next === '2' ? 2 : 1)}
      />
      <Loaded from={shares} failed={t('share_noti.load_failed')} />
      {overview &&
        ([1, 2] as const).map((one) => (
          <View key={one} style={one === type ? styles.page : styles.hidden}>
            <Shares overview={overview} type={one} change={change} />
          </View>
        ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  hidden: { display: 'none' },
  list: { padding: scaled(16), paddingTop: scaled(8), gap: scaled(12) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { fontWeight: 'bold' },
  filter: { width: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
});
