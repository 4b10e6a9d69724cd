/*
 * Lists the customer's savings on two tabs, those that can be put under protection and those that
 * can be taken out, and lets some be ticked on each. One load serves both tabs; the rows are
 * filtered from it, and ticks are kept per tab as receipt numbers. Switching on is confirmed and
 * completed here. Switching off is only prepared here and goes on in AnswerSecretQuestion with the
 * questions that the preparation returns.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { amountText } from '#/components/fields/AmountLabel';
import { Choice } from '#/components/fields/Radio';
import { Rows } from '#/components/lists/Rows';
import { EmptyState } from '#/components/messages/EmptyState';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { KindTabs } from '#/components/pages/KindTabs';
import { useAnswers } from '#/core/answers';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { OwnCorners } from '#/themes/sizes';
import type { InvestmentsRoutes } from '../../routes';
import { getPeriod, MAX_COUNTER } from '../codes';
import { GoldTick, HaldenGoldButton, HaldenTopbar, NightCard } from '../components/gold';
import { openProtected, showErrorMessages, showErrorMessagesByRes, showPopupMessages } from '../messages';
import { type HaldenSaving, haldenOperations } from '../state';
import { useEnd } from '../useEnd';

type Params = InvestmentsRoutes['SavingManagement'];
/**
 * The order matters, since the route's tabIndex points into it: openProtected passes 1 for 'off'.
 * The names are also part of translation keys such as halden.on_function.
 */
const TABS = ['on', 'off'] as const;
type Tab = (typeof TABS)[number];

/** Receipt numbers in the order in which they were ticked. */
type Ticked = Record<Tab, readonly string[]>;

/** Puts savings under the programme's protection, and takes them out again. */
export default function SavingManagement({ route }: ScreenProps<Params>) {
  const { setParams } = useNavigation<{ setParams: (params: Params) => void }>();
  // A missing index means 0, and one outside the list falls back to 'on'. The param is read for
  // the first render only; later the customer's choice counts.
  const [tab, setTab] = useState<Tab>(TABS[route.params?.tabIndex ?? 0] ?? 'on');
  // Undefined means not loaded yet and an empty list means no savings, and the page shows a
  // different notice for each.
  const [savings, setSavings] = useState<readonly HaldenSaving[]>();
  const [ticked, setTicked] = useState<Ticked>({ on: [], off: [] });
  const [answerTo, busy] = useAnswers(showErrorMessagesByRes);
  const { end, ending } = useEnd(openProtected);

  // Runs at the start, on pulling down and from the retry notice. A failed load returns early, so
  // the earlier list and ticks stay.
  const load = async () => {
    const answer = await answerTo(haldenOperations.getListSaving());
    if (!answer) return;
    const found = answer.data ?? [];
    const wished = route.params?.selectedItems ?? [];
    // Keeps the numbers that are still in the fresh list and on the expected side, in their old
    // order. A saving that has changed sides since loses its tick.
    const among = (numbers: readonly string[], isGuarded: boolean) =>
      numbers.filter((no) => found.some((one) => one.receiptNo === no && one.haldenStatus === isGuarded));
    setSavings(found);
    // The updater form works on the ticks as they are when the answer arrives, including those
    // made meanwhile. The Set removes doubles: ['A'] with the wished ['A', 'B'] gives ['A', 'B'],
    // and B stays only if it is protected.
    setTicked(({ on, off }) => ({ on: among(on, false), off: among([...new Set([...off, ...wished])], true) }));
    // Wished numbers are used once. Otherwise the next refresh would tick again what the customer
    // has unticked.
    if (wished.length) setParams({ selectedItems: [] });
  };
  const opened = useEffectEvent(() => void load());
  useEffect(opened, []);

  const chosen = ticked[tab];
  const toggle = ({ receiptNo }: HaldenSaving) => {
    const isTicked = chosen.includes(receiptNo);
    // The limit stops adding only, so a ticked saving can still be unticked when the maximum is
    // reached.
    if (!isTicked && chosen.length >= MAX_COUNTER) return Utils.toast(t('halden.max_select_item'));
    const next = isTicked ? chosen.filter((no) => no !== receiptNo) : [...chosen, receiptNo];
    // Just the open tab's list is replaced; the ticks on the other tab remain.
    setTicked({ ...ticked, [tab]: next });
  };

  // Called from the confirmation popup, so nothing is sent before the customer has agreed there.
  const protect = () =>
    end(haldenOperations.turnOnHalden([...chosen]), {
      title: t('halden.on_function_success_title'),
      content: t('halden.on_function_success_desc'),
    });
  const free = async () => {
    const prepared = await answerTo(haldenOperations.prepareTurnOffHalden([...chosen]));
    if (!prepared) return;
    // The prepared data becomes the route params of the next screen, which takes the
    // transactionHistoryId and the questions from it. Without questions nobody could answer there,
    // so a retry is offered instead.
    if (prepared.data?.questionAttributes?.length) return push('AnswerSecretQuestion', prepared.data);
    showErrorMessages({
      message: t('halden.no_question'),
      primaryButtonTitle: t('halden.retry'),
      primaryButtonAction: free,
      otherButtonTitle: t('halden.close'),
    });
  };
  const confirm = () =>
    tab === 'on'
      ? showPopupMessages(t('halden.confirm_on_halden_content', { count: chosen.length }), protect)
      : showPopupMessages(t('halden.confirm_off_halden_content', { count: chosen.length }), free);

  // Here haldenStatus is a boolean of a single saving, not the customer's status. The 'on' tab
  // shows those with false, the 'off' tab those with true.
  const rows = savings?.filter(({ haldenStatus }) => haldenStatus === (tab === 'off')) ?? [];
  // An empty list has several causes: no savings at all, none on this side, or a load that failed.
  // The last offers a retry, and while a first load is running no notice appears.
  return (
    <View style={styles.page}>
      <HaldenTopbar title={t('halden.secret_advanced')} />
      <KindTabs
        tabs={TABS.map((one) => [one, t(`halden.${one}_function`)] as const)}
        value={tab}
        onChange={setTab}
        color={Colors.orangeVIP}
        narrow
      />
      <View style={styles.top}>
        {tab === 'on' && (
          <NightCard>
            <Text style={styles.note}>{t('halden.on_function_note')}</Text>
          </NightCard>
        )}
        {rows.length > 0 && (
          <View style={styles.head}>
            <Text style={styles.heading}>{t('halden.list_saving_on_private')}</Text>
            <Text style={styles.count}>{`${chosen.length}/${MAX_COUNTER}`}</Text>
          </View>
        )}
      </View>
      <Rows
        data={rows}
        extraData={chosen}
        keyExtractor={({ receiptNo }) => receiptNo}
        refreshControl={<RefreshControl refreshing={false} onRefresh={load} tintColor={Colors.orangeVIP} />}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <HaldenSavingRow saving={item} checked={chosen.includes(item.receiptNo)} onPress={() => toggle(item)} />
        )}
        ListEmptyComponent={
          savings ? (
            <EmptyState
              text={t(savings.length ? `halden.${tab === 'on' ? 'all' : 'none'}_protected` : 'halden.no_saving_online')}
              picture={Images.saving_empty}
            />
          ) : busy ? undefined : (
            <RetryNotice text={t('application.form_not_loaded')} onRetry={load} />
          )
        }
      />
      {rows.length > 0 && <HaldenGoldButton text={t('halden.confirm')} disabled={!chosen.length} onPress={confirm} />}
      <Loader modalVisible={busy || ending} />
    </View>
  );
}

type RowProps = { saving: HaldenSaving; checked: boolean; onPress: () => void };

/**
 * The term is shown only when both its length and its unit code are present. The label read aloud
 * does without an alias if there is none.
 */
const HaldenSavingRow = ({ saving, checked, onPress }: RowProps) => {
  const { alias, receiptNo, principal, term, termCode } = saving;
  return (
    <Choice
      role="checkbox"
      checked={checked}
      accessibilityLabel={`${alias ?? ''} ${receiptNo}`}
      hitSlop={0}
      onPress={onPress}
      style={styles.saving}
    >
      <View style={styles.facts}>
        <Text style={styles.alias}>{alias}</Text>
        <Text style={styles.number}>{accountText(receiptNo)}</Text>
        <Text>{amountText(principal)}</Text>
        {!!term && !!termCode && (
          <Text style={styles.term}>{t('halden.term_duration', { term, unit: getPeriod(termCode) })}</Text>
        )}
      </View>
      <GoldTick checked={checked} />
    </Choice>
  );
};

/**
 * In the head the heading may shrink, so a long translation wraps and leaves room for the count.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.ground },
  top: { gap: scaled(16), paddingTop: scaled(16), paddingHorizontal: scaled(16) },
  list: { flexGrow: 1, padding: scaled(16), gap: scaled(12) },
  note: { lineHeight: 20, color: Colors.white },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: scaled(12) },
  heading: { flexShrink: 1, fontWeight: 'bold' },
  count: { fontWeight: 'bold', color: Colors.orangeVIP },
  saving: { gap: scaled(12), padding: scaled(16), borderRadius: OwnCorners.halden, backgroundColor: Colors.white },
  facts: { flex: 1, gap: scaled(4) },
  alias: { fontWeight: 'bold', color: Colors.orangeVIP },
  number: { fontWeight: 'bold' },
  term: { color: Colors.quiet },
});
