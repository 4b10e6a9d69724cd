import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { LookupNote } from '#/components/messages/Loaded';
import type { Load } from '#/core/load';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

type Props = {
  from: Load<unknown>;
  /** The answer has nothing in it that could be paid. */
  isEmpty: boolean;
  /** Says so. */
  nothing?: string;
  failed?: string;
};

/** Stands under the field whose value is looked up: still asking, why there is no answer, or that nothing was found. */
export const FoundNote = ({ from, isEmpty, nothing = t('product.nothing_to_pay'), failed }: Props) =>
  from.data && isEmpty && !from.loading && !from.failure ? (
    <Text accessibilityLiveRegion="polite" style={styles.nothing}>
      {nothing}
    </Text>
  ) : (
    <LookupNote from={from} failed={failed} />
  );

const styles = StyleSheet.create({
  nothing: { paddingHorizontal: scaled(16), paddingVertical: scaled(12), fontSize: 14, color: Colors.quiet },
});
