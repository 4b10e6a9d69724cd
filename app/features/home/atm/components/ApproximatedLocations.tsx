import type { Ref } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { BottomSheet, type BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { Place } from '../places';
import { ItemBranchBank } from './ItemBranchBank';

type Props = {
  places: readonly Place[];
  onChoose: (place: Place) => void;
  /** Asks again; only where not all places have come. */
  onRetry?: () => void;
};

export const BranchList = ({ places, onChoose, onRetry }: Props) => (
  <FlatList
    data={places}
    keyExtractor={(_, index) => String(index)}
    renderItem={({ item }) => <ItemBranchBank place={item} onPress={onChoose} />}
    keyboardShouldPersistTaps="handled"
    ListEmptyComponent={
      <View style={styles.middle}>
        <Text style={styles.message}>{t(onRetry ? 'product.atm.failed' : 'product.atm.empty_branch')}</Text>
        {onRetry && <PillButton text={t('application.try_again')} onPress={onRetry} style={styles.again} />}
      </View>
    }
    contentContainerStyle={styles.list}
  />
);

/** The list as a sheet over the map. */
export const ApproximatedLocations = ({ ref, close, ...list }: Props & Sheet) => (
  <BottomSheet ref={ref} isHeader enabledInnerScrolling={false} onBackdropPress={close}>
    <BranchList {...list} />
  </BottomSheet>
);
type Sheet = { ref: Ref<BottomSheetHandle>; close: () => void };

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: scaled(16) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaled(16), padding: scaled(24) },
  message: { color: Colors.gray400, textAlign: 'center' },
  again: { paddingHorizontal: scaled(32) },
});
