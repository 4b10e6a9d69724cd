import { useEffect, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { linear } from '#/components/basics/motion';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { PagedRows } from '#/components/lists/PagedRows';
import { EmptyState } from '#/components/messages/EmptyState';
import { Page } from '#/components/pages/Page';
import { push } from '#/core/navigation';
import { usePages } from '#/core/pages';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { messageOperations, messagesIn } from '../state/message';
import type { SupportMessage } from '../state/records';

function MessageCard({ message }: { message: SupportMessage }) {
  const { codeStatus, status, strDate, strTime, content, acceptContent } = message;
  return (
    <Touchable onPress={() => push('MessageDetail', { notification: message })} style={styles.card}>
      <View style={styles.badge}>
        <Icon name="inbox" size={16} color={Colors.white} />
      </View>
      <View style={styles.facts}>
        <Text style={codeStatus === 'NEWR' && styles.unread}>{status}</Text>
        <Text numberOfLines={1} style={styles.time}>
          {[strDate, strTime].filter(Boolean).join(' ')}
        </Text>
        <Text numberOfLines={1}>{content}</Text>
        <Text style={styles.reply}>{t(acceptContent ? 'investigate.replyed' : 'investigate.notReply')}</Text>
      </View>
    </Touchable>
  );
}

/** Shown while the list goes up, out of the way while it goes down. */
function useFading() {
  const [shown, setShown] = useState(true);
  const [opacity] = useState(() => new Animated.Value(1));
  const last = useRef(0);
  useEffect(() => {
    linear(opacity, shown ? 1 : 0, 100);
  }, [shown]);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    setShown(!(y > 0 && y > last.current));
    last.current = y;
  };
  return { shown, opacity, onScroll };
}

/** Messages about investigations. */
const query = (pageNo: number) => ({ type: '', notType: 'CH', pageNo });

/** What the customer wrote to the bank, and whether it has answered. */
export default function InvestigateInboxScreen() {
  const pages = usePages<SupportMessage, undefined, unknown>(undefined, {
    // Also on the way back from a new message.
    eachVisit: true,
    request: (_, { page }) => (page ? messageOperations.loadMore : messageOperations.getData)(query(page + 1)),
    read: (answer) => {
      const items = messagesIn(answer);
      return { items, isLast: !items.length };
    },
  });
  const { shown, opacity, onScroll } = useFading();
  return (
    <Page ground title={t('investigate.inbox')}>
      <PagedRows
        pages={pages}
        failed={t('optrans.not_loaded')}
        empty={<EmptyState text={t('investigate.no_messages')} />}
        onScroll={onScroll}
        contentContainerStyle={styles.list}
      >
        {(message) => <MessageCard message={message} />}
      </PagedRows>
      <Animated.View pointerEvents={shown ? 'auto' : 'none'} style={[styles.float, { opacity }]}>
        <Touchable
          onPress={() => push('SendComment')}
          accessibilityLabel={t('investigate.infoNotification')}
          style={styles.write}
        >
          <Icon name="edit" size={24} color={Colors.white} />
        </Touchable>
      </Animated.View>
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { gap: scaled(12), padding: scaled(16), paddingBottom: scaled(96) },
  card: {
    flexDirection: 'row',
    gap: scaled(12),
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.white,
  },
  badge: {
    width: 32,
    height: 32,
    borderRadius: Corners.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.brand,
  },
  facts: { flex: 1, gap: scaled(2) },
  unread: { fontWeight: 'bold' },
  time: { fontSize: 12, color: Colors.neutral.color500 },
  reply: { fontSize: 12, color: Colors.brand },
  float: { position: 'absolute', right: scaled(20), bottom: scaled(24) },
  write: {
    width: 56,
    height: 56,
    borderRadius: Corners.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.brand,
  },
});
