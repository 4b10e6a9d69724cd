import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { Rows } from '#/components/lists/Rows';
import { EmptyState } from '#/components/messages/EmptyState';
import { BottomSheet, type BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import type { Place } from '../places';
import { ItemBranchBank } from './ItemBranchBank';

type Props = {
  ref: Ref<BottomSheetHandle>;
  places: readonly Place[];
  onChoose: (place: Place) => void;
  close: () => void;
};

/** What a search has found, over the map. */
export const ApproximatedLocations = ({ ref, places, onChoose, close }: Props) => (
  <BottomSheet ref={ref} isHeader enabledInnerScrolling={false} onBackdropPress={close}>
    <Rows
      data={places}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <ItemBranchBank place={item} onPress={onChoose} />}
      keyboardShouldPersistTaps="handled"
      ListEmptyComponent={<EmptyState text={t('product.atm.empty_branch')} />}
      contentContainerStyle={styles.list}
    />
  </BottomSheet>
);

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: scaled(16) },
});
