/*
 * Closes the feng-shui order by showing the new number with its details and two ways onward. The
 * number and its price come from the route, the holder's name from the store. One action goes back
 * to the accounts and the other opens the share screen with the number. The top bar's left icon is
 * switched off, since the order behind this page is finished.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '#/components/basics/Icon';
import { PictureGround } from '#/components/basics/PictureGround';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { amountText } from '#/components/fields/AmountLabel';
import { useGroundBelow } from '#/components/pages/ClearPage';
import { Topbar } from '#/components/pages/Topbar';
import { Config } from '#/core/config';
import { FONT } from '#/core/constants';
import { eventBus } from '#/core/eventBus';
import { popToPop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners, OwnType } from '#/themes/sizes';
import type { AccountNumbersRoutes } from '../routes';

const GOLD = Colors.gold;

/**
 * Kept outside the component because it needs nothing from the route or from state.
 */
const showAccounts = () => {
  // The screens are popped first and the event is sent afterwards, so its listeners are called
  // once the way back has been started.
  popToPop();
  eventBus.emit(Config.EVENT_NAMES.user_account);
};

/**
 * Both buttons at the foot of the page are built from this, which keeps them alike; they differ in
 * icon, text and handler.
 */
type ActionProps = { icon: IconName; text: string; onPress: () => void };
const Action = ({ icon, text, onPress }: ActionProps) => (
  <Touchable onPress={onPress} style={styles.action}>
    <Icon name={icon} size={28} color={GOLD} />
    <Text style={styles.actionText}>{text}</Text>
  </Touchable>
);

/** The customer's new feng-shui number. */
export default function FengShuiSuccess({ route }: ScreenProps<AccountNumbersRoutes['FengShuiSuccess']>) {
  // The linked account is a record that has an acctNo of its own, which explains linked.acctNo
  // further down.
  const { acctNo: linked, selectedAcc } = route.params;
  // Here selectedAcc is the new number with its price, not an account the customer already had.
  const { accountNumber, price } = selectedAcc;
  const fullName = useSelector(({ user }) => user.fullName);
  // Pairs of label and value, shown in this order. The label is also the React key of its row, so
  // two facts must not share one. The const assertion keeps each entry a pair, which the
  // destructuring in the map depends on.
  const facts = [
    [t('fengshui.type_account'), t('fengshui.fengshui_number')],
    [t('fengshui.account_name'), fullName],
    [t('fengshui.title_link_account'), accountText(linked.acctNo)],
    [t('fengshui.title_open_fee'), amountText(price)],
  ] as const;
  // The title is a live region, so a screen reader announces the success without being moved
  // there. The number can be selected, which lets the customer copy it.
  return (
    <PictureGround source={Images.bg_fengshui} resizeMode="stretch" style={[styles.page, useGroundBelow()]}>
      <Topbar isLogo logo={Images.icn_logoBank} disableLeftIcon background="transparent" tint={Colors.white} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" accessibilityLiveRegion="assertive" style={styles.title}>
          {t('fengshui.title_succ_mess').toUpperCase()}
        </Text>
        <Text selectable style={styles.number}>
          {accountNumber}
        </Text>
        {facts.map(([label, value]) => (
          <View key={label} style={styles.row}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.value}>{value}</Text>
          </View>
        ))}
      </ScrollView>
      <View style={styles.actions}>
        <Action icon="icon-menu-account" text={t('fengshui.manager_account')} onPress={showAccounts} />
        <Action
          icon="lixi-share"
          text={t('luckymoney.share')}
          onPress={() => push('HoroscopeShare', { accountNumber })}
        />
      </View>
    </PictureGround>
  );
}

/**
 * In a row the label may take up to half the width and the value fills the rest, aligned right, so
 * a long name wraps on its own side. The two actions share their row equally through flex: 1.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, padding: scaled(24) },
  title: {
    fontSize: OwnType.largeDigits,
    lineHeight: 50,
    fontFamily: FONT.ORIENTAL_KAISHU,
    color: GOLD,
    textAlign: 'center',
    // The brush reaches over the end of the last letter.
    paddingHorizontal: scaled(12),
  },
  number: {
    marginVertical: scaled(20),
    fontSize: OwnType.largeDigits,
    fontWeight: 'bold',
    color: 'white',
    textAlign: 'center',
  },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: scaled(16),
    paddingVertical: scaled(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.white50,
  },
  label: { maxWidth: '50%', color: 'white' },
  value: { flex: 1, fontWeight: 'bold', color: 'white', textAlign: 'right' },
  actions: { flexDirection: 'row', gap: scaled(16), padding: scaled(24) },
  action: {
    flex: 1,
    minHeight: 64,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaled(4),
    borderRadius: Corners.card,
    borderWidth: 1,
    borderColor: GOLD,
  },
  actionText: { fontWeight: 'bold', color: GOLD, textAlign: 'center' },
});
