/*
 * Shows the holder's name and the paid-to date of a policy on a tinted card, for both the form and
 * the confirm screen. The date is printed as the text it arrives in, without parsing or
 * reformatting.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { Policy } from './records';

/** Whose policy it is, and until when it is paid. */
export const PolicyFacts = ({ policy }: { policy: Pick<Policy, 'poName' | 'paidToDate'> }) => (
  <View style={styles.facts}>
    <Text>{`${t('insurence.po_name')}: ${policy.poName}`}</Text>
    <Text>{`${t('insurence.limit_date')}: ${policy.paidToDate}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  facts: {
    gap: scaled(4),
    marginTop: scaled(16),
    padding: scaled(16),
    borderRadius: Corners.card,
    backgroundColor: Colors.ground,
  },
});
