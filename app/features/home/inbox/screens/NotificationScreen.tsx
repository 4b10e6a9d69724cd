import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreenView } from '#/analytics/useScreenView';
import { Loader } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { useBackKey } from '#/components/hooks/useNoWayBack';
import { useVisit } from '#/components/hooks/useVisit';
import { Page } from '#/components/pages/Page';
import { getScreenName, pop, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { signInFirst } from '#/core/signInFirst';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { forgetLoans } from '#/features/overdrafts/loans/forgetLoans';
import { copyText } from '#/platform/clipboard';
import type { SecondPushNotice } from '#/platform/push';
import { Colors } from '#/themes/colors';
import { EditMenu } from '../components/EditMenu';
import { MessageItem } from '../components/MessageItem';
import { MessageList } from '../components/MessageList';
import { NoticeRow } from '../components/NoticeRow';
import { PeriodBar } from '../components/PeriodBar';
import type { BalanceNotificationItem } from '../state';
import { useBalanceNotices } from '../useBalanceNotices';
import { useOpenNotice } from '../useOpenNotice';
import { useOtherNotices } from '../useOtherNotices';

export type NotificationScreenParams =
  | {
      /** 0 opens the balance changes, 1 all other notices. */
      tab?: number;
      /** A message that was tapped outside of the app: its notice opens. */
      notification?: SecondPushNotice;
    }
  | undefined;

const TABS: TextKey[] = ['notification.tab_mess', 'notification.tab_notification'];

const copyNotice = ({ content }: BalanceNotificationItem) => {
  void copyText(content ?? '');
  Utils.toast(t('notification.copied'));
};

export default function NotificationScreen({ route }: ScreenProps<NotificationScreenParams>) {
  const { tab: firstTab = 0, notification } = route.params ?? {};
  const [tab, setTab] = useState(firstTab);
  const [selecting, setSelecting] = useState(false);
  const [editing, setEditing] = useState(false);
  const balance = useBalanceNotices();
  const other = useOtherNotices(balance.filter.type);
  const notices = tab ? other : balance;
  const { from, count } = notices;
  useScreenView(tab ? 'NOTI_SCREENVIEW_OTHERS' : 'NOTI_SCREENVIEW_BALANCE', tab ? 'others_noti' : 'balance_noti');

  // What asks for a sign-in asks for it again when the session locks, and so does what it opens.
  const detail = route.name === 'NotificationAuthScreen' ? 'NotificationAuthDetail' : 'NotificationDetail';
  const [open, opening] = useOpenNotice(detail);
  const tapped = useRef<string>(undefined);
  useVisit(
    route.key,
    () => {
      tapped.current = notification?.payload?.title;
    },
    forgetLoans,
  );
  const openTapped = useEffectEvent(() => {
    const wanted = tapped.current && other.from.data?.find(({ title }) => title === tapped.current);
    tapped.current = undefined;
    // Whoever reads another notice by now has found their way.
    if (wanted && getScreenName() === route.name) push(detail, { notification: wanted });
  });
  useEffect(() => {
    if (!other.from.loading) openTapped();
  }, [other.from.loading]);

  const stopSelecting = () => {
    setSelecting(false);
    notices.unselect();
  };
  useBackKey(stopSelecting, selecting);

  const show = (next: number) => {
    stopSelecting();
    setTab(next);
  };
  // Notices can be read while the session is locked, but not changed.
  const askToDelete = (title: TextKey, remove: () => void) =>
    signInFirst(() => Utils.confirm(t(title), t('notification.deleteContent'), remove));
  const removeSelected = () => {
    setSelecting(false);
    notices.removeSelected();
  };
  const editable = !selecting && !!from.data?.length;

  return (
    <Page
      ground
      title={t('notification.title')}
      onBack={selecting ? stopSelecting : pop}
      rightIcon={editable ? 'noti-list' : null}
      onRightPress={() => setEditing(true)}
    >
      <View accessibilityRole="tablist" style={styles.tabs}>
        {TABS.map((name, index) => (
          <Touchable
            key={name}
            wait={0}
            accessibilityRole="tab"
            accessibilityState={{ selected: index === tab }}
            onPress={() => show(index)}
            style={[styles.tab, index === tab && styles.chosenTab]}
          >
            <Text style={[styles.tabName, index === tab && { color: Colors.brand }]}>{t(name)}</Text>
          </Touchable>
        ))}
      </View>
      {tab ? (
        <MessageList {...other} key="other" empty={t('application.message_empty_result')} onEnd={other.loadMore}>
          {(notice) => (
            <NoticeRow notice={other.marked(notice)} selecting={selecting} onPress={selecting ? other.select : open} />
          )}
        </MessageList>
      ) : (
        <>
          <PeriodBar {...balance} />
          <MessageList {...balance} key="balance" empty={t(balance.filter.emptyMessage)} onEnd={balance.loadMore}>
            {(message) => (
              <MessageItem
                message={balance.marked(message)}
                checkBox={selecting}
                onPressItem={selecting ? balance.select : undefined}
                onLongPress={selecting ? undefined : copyNotice}
              />
            )}
          </MessageList>
        </>
      )}
      {selecting && (
        <ConfirmButton
          text={`${t('notification.delete')} (${count})`}
          disabled={!count}
          onPress={() => askToDelete('notification.delete_notify', removeSelected)}
        />
      )}
      <Loader modalVisible={opening} />
      <EditMenu
        visible={editing}
        onClose={() => setEditing(false)}
        onMarkRead={tab ? () => signInFirst(other.markAllRead) : undefined}
        onSelect={() => setSelecting(true)}
        onDeleteAll={() =>
          askToDelete(notices.isFiltered ? 'notification.delete_shown' : 'notification.delete', notices.removeAll)
        }
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', backgroundColor: Colors.white },
  tab: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: Colors.transparent,
  },
  chosenTab: { borderBottomColor: Colors.brand },
  tabName: { fontWeight: '600', color: Colors.quiet },
});
