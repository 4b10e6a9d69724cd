import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { IdentityCheck, IdentityField, IdentityRecord } from '../records';

/** What the bank has on record of an identity card, as printed from top to bottom. */
const IDENTITY_FIELDS: Record<IdentityField, TextKey> = {
  certName: 'account.confirm_create_card.certName',
  certCode: 'account.confirm_create_card.certCode',
  gender: 'account.confirm_create_card.gender',
  certIssuedDate: 'account.confirm_create_card.certIssuedDate',
  certIssuedPlace: 'account.confirm_create_card.certIssuedPlace',
};
const FIELDS = Object.keys(IDENTITY_FIELDS) as IdentityField[];

/** Some fields come as the bank's systems write them. */
function shown(field: IdentityField, value?: string | null) {
  if (!value) return undefined;
  if (field === 'gender')
    return t(value.toUpperCase() === 'F' ? 'account.open_online_card.female' : 'account.open_online_card.male');
  return field === 'certIssuedDate' && value.match(/^\d{4}-/) ? Utils.dateToString(value) : value;
}

/** As the bank has it: there is nothing to compare. */
export const recordedAs = (known: IdentityRecord): IdentityCheck[] =>
  FIELDS.map((field) => ({ field, value: known[field], status: true }));

/** A person is known only when every field was looked at and agrees. */
export const isSamePerson = (checks?: readonly IdentityCheck[] | null) =>
  FIELDS.every((field) => checks?.some((check) => check.field === field && check.status === true));

/** The fields of an identity card, each with a tick, or with a cross where the bank knows something else. */
export const IdentityRows = ({ checks }: { checks: readonly IdentityCheck[] }) => (
  <View style={styles.rows}>
    {FIELDS.map((field) => {
      const { value, status } = checks.find((check) => check.field === field) ?? {};
      const isRight = status === true;
      return (
        <View key={field} accessible style={styles.row}>
          <View style={styles.facts}>
            <Text style={styles.label}>{t(IDENTITY_FIELDS[field])}</Text>
            <Text style={styles.value}>{shown(field, value)}</Text>
            {!isRight && <Text style={styles.error}>{t('account.confirm_create_card.message_error')}</Text>}
          </View>
          <Icon
            name={isRight ? 'icon-circle-check' : 'icon-close'}
            size={24}
            color={isRight ? Colors.success : Colors.error}
          />
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  rows: { paddingHorizontal: scaled(20) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaled(12),
    paddingVertical: scaled(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
  facts: { flex: 1, gap: scaled(4) },
  label: { color: Colors.quiet },
  value: { fontWeight: 'bold' },
  error: { fontSize: 12, color: Colors.errorInk },
});
