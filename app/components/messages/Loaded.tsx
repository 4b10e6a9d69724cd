import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingMark } from '#/components/basics/Loading';
import { Spinner } from '#/components/basics/Spinner';
import { isClosed, reasonIn } from '#/core/answers';
import type { Load } from '#/core/load';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { RetryNotice } from './RetryNotice';

type Props<Answer> = {
  from: Load<Answer>;
  /** Said when the bank gives no reason of its own. */
  failed?: string;
  /** In place of a list without entries. */
  empty?: ReactNode;
  /** Without them only the way there shows: what has come stands elsewhere on the page. */
  children?: (data: NonNullable<Answer>) => ReactNode;
};

/** What the bank was asked for, in its place on the page: on its way, failed with another try, empty, or there. */
export function Loaded<Answer>({ from, failed = t('application.interrupted'), empty, children }: Props<Answer>) {
  const { data, loading, failure } = from;
  const reason = reasonIn(failure) ?? failed;
  const retry = isClosed(failure) ? undefined : from.retry;
  const isEmpty = data == null || (Array.isArray(data) && !data.length);
  if (isEmpty && loading) return <LoadingMark style={styles.waiting} />;
  if (isEmpty && failure) return <RetryNotice text={reason} onRetry={retry} />;
  if (isEmpty && empty) return empty;
  if (data == null) return <RetryNotice text={reason} onRetry={retry} />;
  return (
    <>
      {failure && <RetryNotice text={reason} onRetry={retry} />}
      {children?.(data)}
    </>
  );
}

/** Stands under the field whose value is being looked up: still asking, or why nothing was found. */
export function LookupNote({ from, failed = t('application.interrupted') }: { from: Load<unknown>; failed?: string }) {
  if (from.loading) return <Spinner style={styles.asking} />;
  return from.failure || from.data === null ? (
    <RetryNotice
      atField
      text={reasonIn(from.failure) ?? failed}
      onRetry={isClosed(from.failure) ? undefined : from.retry}
    />
  ) : null;
}

const styles = StyleSheet.create({
  waiting: { alignSelf: 'center', marginVertical: scaled(32) },
  asking: { alignSelf: 'flex-start', minHeight: 44, marginLeft: scaled(16) },
});
