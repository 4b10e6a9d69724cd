/*
 * Tells the customer in one sentence which parts and papers a file still lacks. The caller works
 * out both lists; here they only become names, joined by commas, parts first.
 */
import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { type TextKey, t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { ERROR_CODE, type ErrorCode } from '../codes';
import type { ChecklistItem } from '../records';

/** What customers call the parts of a file. */
export const PART_NAMES: Record<ErrorCode, TextKey> = {
  [ERROR_CODE.MONEY_AMOUNT]: 'ttr.money_amount_error',
  [ERROR_CODE.REMITTERS]: 'ttr.wrong_remitters',
  [ERROR_CODE.INTERMEDIARY_BANK]: 'ttr.wrong_intermediary_bank',
  [ERROR_CODE.BENEFITS_BANK]: 'ttr.wrong_benefits_bank',
  [ERROR_CODE.BENEFITS_ACCOUNT]: 'ttr.wrong_benefits_account',
  [ERROR_CODE.TRANSFER_CONTENT]: 'ttr.transfer_content_error',
};

type Props = { parts: readonly ErrorCode[]; papers: readonly ChecklistItem[] };

/** Why a file cannot be sent yet. */
export function StillMissing({ parts, papers }: Props) {
  // Paper names may end in a star, which has no place inside a sentence: "Passport *" becomes
  // "Passport". A star elsewhere in the name stays.
  const names = [...parts.map((part) => t(PART_NAMES[part])), ...papers.map(({ name }) => name.replace(/\s*\*$/, ''))];
  // With nothing missing there is no element at all, so no empty padded line is left in the form.
  if (!names.length) return null;
  return (
    <Text accessibilityLiveRegion="polite" style={styles.text}>
      {t('ttr.still_missing', { what: names.join(', ') })}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { padding: scaled(16), fontSize: 14, lineHeight: scaled(20), color: Colors.gray2 },
});
