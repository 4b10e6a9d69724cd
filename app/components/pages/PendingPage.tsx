import { StyleSheet, View } from 'react-native';
import { AnimatedLoadingScreen } from '#/components/basics/Loading';
import { followLink } from '#/components/basics/MarkedText';
import { ParsedText } from '#/components/basics/ParsedText';
import { EmptyState } from '#/components/messages/EmptyState';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { reasonIn } from '#/core/answers';
import { isRefusal } from '#/core/api/outcomes';
import type { Load } from '#/core/load';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Page } from './Page';

type Props = {
  title: string;
  subTitle: string;
  from: Load<unknown>;
  /** Why there is nothing to show; without it the bank's refusal says so. */
  message?: string;
};

/** Stands in a page's place until the bank has answered, and says why it will not. */
export const PendingPage = ({ title, subTitle, from: { loading, failure, retry }, message }: Props) => {
  // Asking again would not change what the bank has refused.
  const isFinal = !!message || (!!failure?.message && isRefusal(failure));
  const reason = message ?? reasonIn(failure) ?? t('application.not_loaded');
  const text = (
    <ParsedText
      style={styles.text}
      parse={[{ pattern: /https?:\/\/[^\s<>"]+[^\s<>".,;:!?)]/i, style: styles.link, onPress: followLink }]}
    >
      {reason}
    </ParsedText>
  );
  return (
    <Page title={title} subTitle={subTitle}>
      <View style={styles.middle}>
        {loading ? (
          <AnimatedLoadingScreen />
        ) : isFinal ? (
          <EmptyState text={text} />
        ) : (
          <RetryNotice text={text} onRetry={retry} />
        )}
      </View>
    </Page>
  );
};

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
  text: { lineHeight: scaled(22), textAlign: 'center', color: Colors.quiet },
  link: { color: Colors.brand, textDecorationLine: 'underline' },
});
