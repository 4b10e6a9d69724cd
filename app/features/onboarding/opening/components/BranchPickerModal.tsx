import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { ParsedText } from '#/components/basics/ParsedText';
import { EmptyState } from '#/components/messages/EmptyState';
import { SearchSheet } from '#/components/pickers/SearchSheet';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import type { NewEkycBranch } from '../service';

const find = (query: string, branches: readonly NewEkycBranch[]) =>
  branches.filter(({ hubName = '', hubAddress = '' }) =>
    [hubName, hubAddress].some((text) => text.toLowerCase().includes(query.toLowerCase())),
  );

/** What was searched for stands out; its signs mean only themselves. */
const marksOf = (query: string) =>
  query ? [{ pattern: new RegExp(query.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'), 'i'), style: styles.found }] : [];

type Props = { ref: Ref<BottomSheetHandle>; data: readonly NewEkycBranch[]; onPick: (branch: NewEkycBranch) => void };

/** The offices of the bank, by name or address. */
export const BranchPickerModal = ({ ref, data, onPick }: Props) => (
  <SearchSheet
    ref={ref}
    title={t('newEkyc.addData.branchName')}
    hint={t('newEkyc.addData.branchSearch')}
    data={data}
    find={find}
    labelOf={({ hubName, hubAddress }) => [hubName, hubAddress].filter(Boolean).join(', ')}
    onPick={onPick}
    rowHeight={scaled(76)}
    height={0.45 * window.height}
    row={({ hubName, hubAddress }, query) => (
      <View style={styles.row}>
        <ParsedText numberOfLines={1} parse={marksOf(query)} style={styles.name}>
          {hubName}
        </ParsedText>
        <ParsedText numberOfLines={2} parse={marksOf(query)} style={styles.address}>
          {hubAddress}
        </ParsedText>
      </View>
    )}
    empty={<EmptyState text={t('newEkyc.no_branch')} />}
  />
);

const styles = StyleSheet.create({
  row: { gap: scaled(2) },
  name: { fontSize: 16, lineHeight: 21 },
  address: { fontSize: 14, lineHeight: 18, color: Colors.quiet },
  found: { fontWeight: 'bold', color: Colors.brand },
});
