import { SectionList, StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { useSettled } from '#/components/hooks/useSettled';
import { steady } from '#/components/lists/Rows';
import { Loaded } from '#/components/messages/Loaded';
import { useLookup } from '#/core/load';
import { useSelector } from '#/core/store';
import { accountText } from '#/core/utils/figures';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { Beneficiary, TransferType } from '../records';
import { savedFor } from '../savedBeneficiaries';
import { transferSelectors } from '../state/selectors';
import { transferOperations } from '../state/transfer';

type Props = {
  kind: TransferType;
  /** The account that pays; it is not offered. */
  payingAccount?: string;
  /** What is typed above the list. */
  query: string;
  disabled?: boolean;
  onPick: (beneficiary: Beneficiary) => void;
};

/** Numbers of other banks stay as they were given. */
const labelOf = ({ beneficiaryAccountNo: no, beneficiaryAlias }: Beneficiary, kind: TransferType) =>
  [kind === 'N' ? accountText(no) : no, beneficiaryAlias].filter(Boolean).join(' - ');

/** Whom the customer has paid before, by how far they are trusted. */
export function BeneficiaryList({ kind, payingAccount, query, disabled, onPick }: Props) {
  const settled = useSettled(query);
  const transfer = useSelector((state) => state.transfer);
  const saved = savedFor(kind, transfer);
  const load = useLookup(saved.length ? undefined : kind, () =>
    transferOperations.getBeneficiary(kind === 'A' || kind === 'C' ? 'S' : kind),
  );
  const groups = Object.values(transferSelectors.getBeneficiaryInternal(payingAccount, saved));
  const sections = transferSelectors.filterDatasource(settled, groups).filter((group) => group.data.length);
  return (
    <SectionList
      style={styles.list}
      sections={sections}
      keyExtractor={(one, index) => `${one.beneficiaryAccountNo}-${index}`}
      keyboardShouldPersistTaps="handled"
      stickySectionHeadersEnabled={false}
      ListEmptyComponent={!saved.length && !load.data ? <Loaded from={load} /> : undefined}
      renderSectionHeader={({ section }) => (
        <Text accessibilityRole="header" style={styles.title}>
          {section.category}
        </Text>
      )}
      {...steady(({ item }: { item: Beneficiary }) => (
        <Touchable disabled={disabled} onPress={() => onPick(item)} style={styles.row}>
          <Text numberOfLines={2}>{labelOf(item, kind)}</Text>
        </Touchable>
      ))}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  title: { paddingTop: scaled(20), paddingBottom: scaled(4), fontWeight: 'bold', color: Colors.brand },
  row: {
    minHeight: 48,
    justifyContent: 'center',
    paddingVertical: scaled(10),
    borderBottomWidth: 1,
    borderBottomColor: Colors.line,
  },
});
