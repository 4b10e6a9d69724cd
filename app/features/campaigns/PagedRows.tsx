import { FlatList, type FlatListProps, RefreshControl, StyleSheet } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import type { PagedList } from './usePages';

type Props<Row> = Pick<
  FlatListProps<Row>,
  'data' | 'renderItem' | 'ListHeaderComponent' | 'ListEmptyComponent' | 'contentContainerStyle'
> & { pages: PagedList };

/** The rows of a list that comes page by page; its end says that more is on its way, or that it did not come. */
export const PagedRows = <Row,>({ pages, ...list }: Props<Row>) => (
  <FlatList
    {...list}
    keyExtractor={(_, index) => String(index)}
    refreshControl={
      <RefreshControl refreshing={pages.waiting === 'first'} onRefresh={pages.reload} tintColor={Colors.primary2} />
    }
    onEndReached={pages.loadMore}
    onEndReachedThreshold={0.1}
    onScrollBeginDrag={pages.onScrollBeginDrag}
    ListFooterComponent={
      pages.failed === 'more' ? (
        <RetryNotice text={t('lucky_money_2024.list_failed')} onRetry={pages.retryMore} />
      ) : pages.waiting === 'more' ? (
        <LoadingMark style={styles.more} />
      ) : undefined
    }
  />
);

const styles = StyleSheet.create({ more: { alignItems: 'center' } });
