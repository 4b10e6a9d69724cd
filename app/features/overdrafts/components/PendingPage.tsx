import { StyleSheet, View } from 'react-native';
import { AnimatedLoadingScreen } from '#/components/basics/Loading';
import { followLink } from '#/components/basics/MarkedText';
import { ParsedText } from '#/components/basics/ParsedText';
import { RetryNotice } from '#/components/messages/RetryNotice';
import { Topbar } from '#/components/pages/Topbar';
import type { Failure } from '#/core/api/types';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = {
  title: string;
  subTitle: string;
  loading: boolean;
  failure?: Failure;
  /** Why there is nothing to show; without it the bank's refusal says so. */
  message?: string;
  onRetry: () => void;
};

/** Stands in a page's place until the bank has answered, and says why it will not. */
export const PendingPage = ({ title, subTitle, loading, failure, onRetry, ...props }: Props) => {
  const message = props.message ?? (failure?.answered && failure.message);
  return (
    <View style={styles.page}>
      <Topbar title={title} subTitle={subTitle} />
      <View style={styles.middle}>
        {message ? (
          <View style={styles.message}>
            <ParsedText
              style={styles.text}
              parse={[{ pattern: /https?:\/\/[^\s<>"]+[^\s<>".,;:!?)]/i, style: styles.link, onPress: followLink }]}
            >
              {message}
            </ParsedText>
          </View>
        ) : (
          <RetryNotice text={t('overdraft.fromOnlineSaving.not_loaded')} onRetry={onRetry} />
        )}
        {loading && <AnimatedLoadingScreen />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  middle: { flex: 1, justifyContent: 'center' },
  message: { paddingHorizontal: scaled(32), paddingBottom: scaled(80) },
  text: { lineHeight: scaled(22), textAlign: 'center' },
  link: { color: Colors.primary2, textDecorationLine: 'underline' },
});
