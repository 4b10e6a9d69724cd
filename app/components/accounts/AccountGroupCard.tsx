import { LinearGradient } from 'expo-linear-gradient';
import { Fragment, type ReactNode, useState } from 'react';
import { Image, Pressable, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Collapsible } from '#/components/basics/Collapsible';
import { Icon, type IconName } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { amountText } from '#/components/fields/AmountLabel';
import { LongList } from '#/components/lists/LongList';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { cards } from '#/core/utils/cards';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { virtualAccountsUnavailable } from './virtualAccountsUnavailable';

/** One product that the customer holds. */
export type AccountGroupRow = {
  title?: string;
  /** Its number. */
  content?: string | null;
  amount?: number | string | null;
  currencyCode?: string | null;
  /** "FD" is a term deposit. */
  acctType?: string | null;
  /** Where the deposit stands in private banking; absent when it is not part of it. */
  haldenStatus?: string | null;
  /** "D" is a debit card. */
  cardType?: string | null;
  /** The payment account that is linked to a debit card, and who holds it. */
  rbsNumber?: string | null;
  accountName?: string | null;
  /** The virtual account of a payment account, and its kind. */
  identifyNumber?: string | null;
  vaType?: string | null;
};

type Props<Row extends AccountGroupRow> = {
  title?: string;
  iconName?: IconName;
  amount?: number | string | null;
  currencyCode?: string;
  data?: readonly Row[];
  /** Open from the start. */
  expand?: boolean;
  onItemPress?: (index: number) => void;
  onItemVaPress?: (index: number) => void;
  onChooseAccount?: (row: Row) => void;
  hidePayment?: boolean;
  /** Gives the rows a height of their own, in which they scroll. */
  styleScrollView?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  activeAccountBT?: boolean;
  onOpenAccountBTPress?: () => void;
  activeOpenVirtualAccount?: boolean;
  isManagerVa?: boolean;
  managerVaPress?: () => void;
};

const VIRTUAL_KINDS = { P: 'manager_va.type_2', N: 'manager_va.type_1', M: 'manager_va.type_3' } as const;
const virtualKind = (kind?: string | null) =>
  t(VIRTUAL_KINDS[kind as keyof typeof VIRTUAL_KINDS] ?? 'fengshui.title_style_account');

type FrameProps = Pick<
  Props<AccountGroupRow>,
  'title' | 'iconName' | 'amount' | 'currencyCode' | 'expand' | 'backgroundColor'
> & {
  /** Stays in sight when the group is shut. */
  notice?: ReactNode;
  children: ReactNode;
};

/** A group that opens and shuts under a head with its total. */
export function GroupFrame({ title, iconName, amount, currencyCode = '', expand = false, ...rest }: FrameProps) {
  const [collapsed, setCollapsed] = useState(!expand);
  const { backgroundColor, notice, children } = rest;
  return (
    <View style={backgroundColor ? { backgroundColor } : styles.apart}>
      <Pressable
        onPress={() => setCollapsed(!collapsed)}
        accessibilityRole="button"
        accessibilityState={{ expanded: !collapsed }}
      >
        <LinearGradient colors={Colors.headerGradient} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.head}>
          <Icon name={iconName} size={scaled(40)} color={Colors.white} />
          <Text style={styles.headTitle}>{title}</Text>
          {!!(amount || currencyCode) && (
            <Text numberOfLines={1} style={styles.headAmount}>
              {amountText(amount, currencyCode)}
            </Text>
          )}
        </LinearGradient>
      </Pressable>
      {notice}
      <Collapsible open={!collapsed}>{children}</Collapsible>
    </View>
  );
}

/** So many products scroll under their head, and the next group stays in reach. */
const MANY = 60;
const LONG_ROW = scaled(76);

/** The products of one kind, under a head with their total. */
export function AccountGroupCard<Row extends AccountGroupRow>({ data = [], ...props }: Props<Row>) {
  const { title, iconName, amount, currencyCode, expand, styleScrollView, backgroundColor } = props;
  // Cards and virtual accounts take rows of their own height, but nobody holds so many.
  const isLong = data.length > MANY && !data.some(({ cardType, identifyNumber }) => cardType === 'D' || identifyNumber);
  const draw = (row: Row, index: number) => (
    <Fragment key={index}>
      {index > 0 && <View style={styles.line} />}
      <View style={isLong && styles.longRow}>
        <ProductRow {...props} row={row} index={index} />
      </View>
    </Fragment>
  );
  return (
    <GroupFrame {...{ title, iconName, amount, currencyCode, expand, backgroundColor }}>
      {isLong ? (
        <LongList data={data} rowHeight={LONG_ROW} style={[styles.box, styles.long, styleScrollView]}>
          {draw}
        </LongList>
      ) : styleScrollView ? (
        <ScrollView nestedScrollEnabled style={[styles.box, styleScrollView]}>
          {data.map(draw)}
        </ScrollView>
      ) : (
        <View style={styles.box}>{data.map(draw)}</View>
      )}
      <GroupActions {...props} />
    </GroupFrame>
  );
}

type RowProps<Row extends AccountGroupRow> = Pick<
  Props<Row>,
  'onItemPress' | 'onItemVaPress' | 'onChooseAccount' | 'hidePayment'
> & { row: Row; index: number };

function ProductRow<Row extends AccountGroupRow>({ row, index, hidePayment, ...on }: RowProps<Row>) {
  const { title, content, amount, currencyCode, identifyNumber } = row;
  const inPrivateBanking = row.acctType === 'FD' && !!row.haldenStatus;
  return (
    <>
      <Touchable onPress={() => on.onItemPress?.(index)} style={styles.row}>
        <View style={styles.facts}>
          <Text style={styles.title}>{title}</Text>
          {!!content && <Text style={styles.number}>{content}</Text>}
        </View>
        {!hidePayment && (
          <View style={styles.right}>
            <Text numberOfLines={1} style={styles.amount}>
              {amountText(amount, currencyCode || 'VND')}
            </Text>
            {inPrivateBanking && (
              <LinearGradient
                colors={Colors.goldGradient}
                start={{ x: 0, y: 0 }}
                end={{ x: 1, y: 0 }}
                style={styles.sticker}
              >
                <Text style={styles.stickerText}>{t('halden.saving_sticker_text')}</Text>
              </LinearGradient>
            )}
          </View>
        )}
      </Touchable>
      {row.cardType === 'D' && <LinkedAccount row={row} onPress={() => on.onChooseAccount?.(row)} />}
      {!!identifyNumber && (
        <View style={styles.virtual}>
          <Touchable onPress={() => on.onItemVaPress?.(index)} style={styles.virtualNumber}>
            <Text style={styles.number}>{virtualKind(row.vaType)}</Text>
            <Text style={styles.strong}>{identifyNumber}</Text>
          </Touchable>
          <Touchable
            onPress={() => Utils.copy(identifyNumber)}
            accessibilityLabel={t('spoken.copy')}
            style={styles.control}
          >
            <Image source={Images.copy} style={styles.small} />
          </Touchable>
        </View>
      )}
    </>
  );
}

/** The account that a debit card pays from. The holder of the main card chooses it for a supplementary one. */
function LinkedAccount({ row, onPress }: { row: AccountGroupRow; onPress: () => void }) {
  const { title, rbsNumber, accountName } = row;
  const own = !cards.checkSubCard(title);
  return (
    <View style={styles.linked}>
      <Text style={styles.number}>{t('view_account_card.link_account')}</Text>
      <Touchable onPress={onPress} style={styles.link}>
        {rbsNumber ? (
          <>
            <Text style={[styles.strong, styles.fill]}>
              {[accountText(rbsNumber), accountName].filter(Boolean).join(' - ')}
            </Text>
            {own && <Icon name="icon-detail" size={18} color={Colors.brand} />}
          </>
        ) : (
          own && (
            <>
              <Image source={Images.plus} style={styles.small} />
              <Text style={[styles.strong, { color: Colors.brand }]}>{t('view_account_card.add_new_account')}</Text>
            </>
          )
        )}
      </Touchable>
    </View>
  );
}

type ActionProps = { icon: IconName; text: string; onPress?: () => void; children?: ReactNode };

const Action = ({ icon, text, onPress, children }: ActionProps) => (
  <Touchable onPress={onPress} style={styles.action}>
    <Icon name={icon} size={26} color={Colors.brand} />
    <Text style={[styles.strong, styles.actionText]}>{text}</Text>
    {children}
    <View style={styles.fill} />
    <Icon name="icon-detail" size={18} color={Colors.gray300} />
  </Touchable>
);

/** What a customer can open beside the payment accounts. */
function GroupActions<Row extends AccountGroupRow>(props: Omit<Props<Row>, 'data'>) {
  const { activeAccountBT, activeOpenVirtualAccount, isManagerVa } = props;
  if (!activeAccountBT && !activeOpenVirtualAccount && !isManagerVa) return null;
  return (
    <View style={styles.actions}>
      {activeAccountBT && (
        <Action icon="account_bt_new" text={t('quilla.quillaRegister')} onPress={props.onOpenAccountBTPress}>
          <Image source={Images.hot} style={styles.badge} resizeMode="contain" />
        </Action>
      )}
      {activeOpenVirtualAccount && (
        <Action icon="virtual_account_add" text={t('virtual_account.title')} onPress={virtualAccountsUnavailable} />
      )}
      {isManagerVa && <Action icon="noti-list" text={t('manager_va.menu1')} onPress={() => props.managerVaPress?.()} />}
    </View>
  );
}

const styles = StyleSheet.create({
  apart: { marginTop: scaled(8) },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(8),
    minHeight: Math.max(44, scaled(52)),
    paddingHorizontal: scaled(16),
    borderTopLeftRadius: Corners.card,
    borderTopRightRadius: Corners.card,
  },
  headTitle: { flex: 1, fontSize: 14, fontWeight: 'bold', color: Colors.white },
  headAmount: { fontSize: 14, fontWeight: 'bold', color: Colors.white, textAlign: 'right' },
  box: {
    backgroundColor: Colors.white,
    borderBottomLeftRadius: Corners.card,
    borderBottomRightRadius: Corners.card,
    overflow: 'hidden',
  },
  long: { height: 6.5 * LONG_ROW },
  longRow: { flex: 1, justifyContent: 'center' },
  line: { height: 1, marginHorizontal: scaled(16), backgroundColor: Colors.line },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    minHeight: scaled(60),
    paddingHorizontal: scaled(16),
    paddingVertical: scaled(10),
  },
  facts: { flex: 1, gap: scaled(2) },
  title: { fontSize: 14, fontWeight: '600' },
  number: { fontSize: 12, color: Colors.quiet },
  right: { alignItems: 'flex-end', gap: scaled(4) },
  amount: { fontSize: 14, fontWeight: 'bold' },
  sticker: { paddingHorizontal: scaled(8), paddingVertical: scaled(2), borderRadius: Corners.round },
  stickerText: { fontSize: 12, fontWeight: 'bold', color: Colors.white },
  virtual: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: scaled(16),
    marginBottom: scaled(12),
    paddingLeft: scaled(12),
    borderRadius: Corners.card,
    backgroundColor: Colors.ground,
  },
  virtualNumber: { flex: 1, minHeight: 44, justifyContent: 'center', paddingVertical: scaled(6) },
  control: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  small: { width: scaled(18), height: scaled(18) },
  linked: { paddingHorizontal: scaled(16), paddingBottom: scaled(8) },
  link: { flexDirection: 'row', alignItems: 'center', gap: scaled(8), minHeight: 44 },
  strong: { fontSize: 14, fontWeight: '600' },
  fill: { flex: 1 },
  actions: { marginTop: scaled(8), backgroundColor: Colors.white, borderRadius: Corners.card, overflow: 'hidden' },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    minHeight: scaled(52),
    paddingHorizontal: scaled(16),
    paddingVertical: scaled(6),
  },
  actionText: { flexShrink: 1 },
  badge: { width: scaled(34), height: scaled(20) },
});
