/*
 * Shows one automatic payment with its past runs and lets the customer end it. Toll accounts and
 * other orders look alike here but belong to different operations, and isToll picks the right ones
 * for both history and deletion. A toll order is deleted from this screen; for the others it
 * prepares a transaction, has a code sent and leaves the deletion itself to AutoPaymentOTPScreen.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { ConfirmItem } from '#/components/lists/ConfirmItem';
import { EmptyState } from '#/components/messages/EmptyState';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import type { ApiAction } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { useLoad } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { vetcOperations } from '#/features/topup/state/vetc';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { useAutoDeletion } from '../payment/useAutoDeletion';
import type { AutoBillHistoryEntry } from '../records';
import type { BillsRoutes } from '../routes';
import { productOperations } from '../state/product';
import { TOLL } from './AutoManagerBillScreen';

/** One automatic payment: what it has paid so far, and the way to end it. */
export default function DetailAutoManagerBillScreen({
  route,
}: ScreenProps<BillsRoutes['DetailAutoManagerBillScreen']>) {
  const { title_topBar, title_history, items } = route.params;
  const { id: scheduleId, serviceType, serviceName, createDate, createTime } = items;
  // Compares with the mark that the list wrote into the row, so both screens have to share the
  // same constant.
  const isToll = serviceType === TOLL;
  // The two operations are typed differently, and the cast gives them one entry type. The list
  // below reads just tranTime and amount.
  const paid = useLoad(() => {
    const history = isToll ? vetcOperations.getHistory : productOperations.getDataQueryScheduleHistory;
    return history({ scheduleId }) as ApiAction<readonly AutoBillHistoryEntry[]>;
  });
  const [ask, asking] = useAsk();
  // Two flags are needed because asking covers the preparation of a code and ending the deletion
  // of a toll order. The button shows as loading for either.
  const [end, ending] = useAutoDeletion(route.params);

  /** A toll account's order ends at once; every other one after a code. */
  const remove = async () => {
    // Returning here keeps a toll order away from the steps for a code. The second function, which
    // leads to the result, is handed over rather than run, so that end decides when it is due.
    if (isToll)
      return end(
        () => vetcOperations.deleteSchedule({ scheduleId }),
        () =>
          push('SuccessMess', {
            paramsMessage: t('application.success'),
            textButton: t('insurence.btn_end'),
            onSwitchTransaction: () => {},
          }),
      );
    // First of two requests that build on each other: its message names the transaction for which
    // the code is sent.
    const made = await ask(productOperations.makeTransactionBilling(), { repeatable: true });
    // Without a transaction there is nothing to send a code for, so the order stays and so does
    // the screen.
    if (!made.ok) return;
    // Makes a new request on each call, always for the transaction just made. It serves the first
    // code below and then goes along to the next screen for further ones.
    const again = () => productOperations.sendOtpBilling({ transaction: made.data.message });
    const sent = await ask(again(), { repeatable: true });
    // The route's own parameters go along because the next screen needs the order in items as well
    // as the title and kind for its result.
    if (sent.ok) push('AutoPaymentOTPScreen', { ...route.params, challenge: sent.data, again });
  };

  // A missing date or time is left out together with its dash, so a lone date stands by itself. A
  // run without an amount shows as 0. The delete button asks first, and remove runs from the
  // answer to that question.
  return (
    <Page title={t(title_topBar)}>
      <ScrollView contentContainerStyle={styles.rows}>
        <Text accessibilityRole="header" style={styles.heading}>
          {t('product.title_detail_info')}
        </Text>
        <ConfirmItem icon={false} title={t('product.title_service_provide')} content={serviceName} />
        <ConfirmItem icon={false} title={t('product.title_service')} content={serviceType} />
        <ConfirmItem
          icon={false}
          title={t('product.title_date_create')}
          content={[createDate, createTime].filter(Boolean).join(' - ')}
        />
        <Text accessibilityRole="header" style={styles.heading}>
          {t(title_history)}
        </Text>
        <Loaded
          from={paid}
          failed={t('application.list_not_loaded')}
          empty={<EmptyState text={t('product.no_auto_history')} />}
        >
          {(entries) =>
            entries.map(({ tranTime, amount }) => (
              <View key={tranTime} style={styles.run}>
                <Text>{tranTime}</Text>
                <AmountLabel value={amount || 0} currency="VND" style={styles.amount} />
              </View>
            ))
          }
        </Loaded>
      </ScrollView>
      <ConfirmButton
        text={t('action.action_delete')}
        loading={asking || ending}
        onPress={() =>
          Utils.showActionAlert({
            message: t('product.auto_delete'),
            actionTex1: t('action.action_delete'),
            action1: remove,
            actionTex2: t('product.back'),
          })
        }
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: scaled(16), paddingBottom: scaled(24) },
  heading: { paddingTop: scaled(16), paddingBottom: scaled(4), fontSize: 16, fontWeight: 'bold' },
  run: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaled(12),
    paddingVertical: scaled(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  amount: { fontWeight: 'bold' },
});
