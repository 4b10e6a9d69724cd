import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { Rows } from '#/components/lists/Rows';
import { BottomSheet, type BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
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
      ListEmptyComponent={<Text style={styles.message}>{t('product.atm.empty_branch')}</Text>}
      contentContainerStyle={styles.list}
    />
  </BottomSheet>
);

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: scaled(16) },
  message: { margin: scaled(24), color: Colors.gray400, textAlign: 'center' },
});
