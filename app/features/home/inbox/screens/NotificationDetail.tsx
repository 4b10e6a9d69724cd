import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { Loaded } from '#/components/messages/Loaded';
import { Page } from '#/components/pages/Page';
import { useAsk } from '#/core/ask';
import { useLookup } from '#/core/load';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { settingOperations } from '#/features/settings/state';
import { copyText } from '#/platform/clipboard';
import { Colors } from '#/themes/colors';
import { Metrics } from '#/themes/metrics';
import { scaled } from '#/themes/scale';
import { NoticeHtml } from '../components/NoticeHtml';
import { actionOf, type NotificationDetailRecord } from '../noticeAction';
import { followNoticeLink } from '../noticeLinks';
import { type NotificationItem, notificationOperations } from '../state';

export type NotificationDetailParams = { notification: NotificationItem };

/** One notice in full. Opening it counts as reading it. */
export default function NotificationDetail({ route }: ScreenProps<NotificationDetailParams>) {
  const { notification } = route.params;
  const { messageId, title, date, time, voucherCode, content, typeCode } = notification;
  const activeCode = useSelector(({ user }) => user.activeCode);
  const [ask] = useAsk();
  const found = useLookup(messageId || undefined, (id) => settingOperations.getDetail({ messageId: id, activeCode }));
  const detail = (found.data ?? undefined) as NotificationDetailRecord | undefined;
  const isNew = detail?.status === 'NEWR';
  useEffect(() => {
    if (isNew) void ask(notificationOperations.readNotification({ messageId, activeCode }), { tellsTimeout: true });
  }, [isNew]);
  useEffect(() => () => void dispatch(settingOperations.resetDataDetail()), []);

  const copyCode = () => {
    void copyText(voucherCode ?? '');
    Utils.toast(t('notification.copied_code'));
  };
  const isGame = typeCode === 'PS';
  const html = (isGame && content) || (detail ? detail.htmlContent : notification.htmlContent);
  const follow = (link: string) => {
    if (isGame) push('IntroduceGameScreen');
    else if (link === 'app-feature://IntroduceApplePay') push('IntroduceApplePay');
    else followNoticeLink(link, detail?.dataJson);
  };
  const action = actionOf(notification, detail);

  return (
    <Page title={t('notification.title_detail')}>
      <View style={styles.head}>
        <Text style={styles.title}>{title?.toUpperCase()}</Text>
        <Text style={styles.time}>{[date, time].filter(Boolean).join(' ')}</Text>
        {!!voucherCode && (
          <Text selectable={false} onLongPress={copyCode} style={styles.code}>
            {voucherCode}
          </Text>
        )}
      </View>
      {html ? (
        <NoticeHtml html={html} onLink={follow} style={styles.html} />
      ) : (
        <ScrollView contentContainerStyle={styles.text}>
          <Text selectable style={styles.words}>
            {content}
          </Text>
          {!content && (found.loading || !!found.failure) && <Loaded from={found} />}
        </ScrollView>
      )}
      {action && <ConfirmButton text={t(action.name)} onPress={action.run} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  head: { gap: scaled(8), paddingHorizontal: Metrics.normal, paddingVertical: scaled(12) },
  title: { fontSize: 16, fontWeight: 'bold' },
  time: { fontSize: 12, color: Colors.quiet },
  code: { alignSelf: 'flex-start', paddingVertical: scaled(12), fontWeight: 'bold', textDecorationLine: 'underline' },
  html: { flex: 1 },
  words: { lineHeight: scaled(22) },
  text: { paddingHorizontal: Metrics.normal, paddingBottom: scaled(24) },
});
