import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { SearchInput } from '#/components/fields/SearchInput';
import { useSettled } from '#/components/hooks/useSettled';
import { BottomSheet, type BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { PickList } from './PickList';

type Props<Item> = {
  ref?: Ref<BottomSheetHandle>;
  title: string;
  data: readonly Item[];
  find: (query: string, data: readonly Item[]) => readonly Item[];
  labelOf: (item: Item) => string;
  onPick: (item: Item) => void;
  /** Drawn in place of the label, on rows of one height. */
  row?: (item: Item, query: string) => ReactNode;
  rowHeight?: number;
  /** Of all below the title. */
  height?: number;
  /** What can be searched for. */
  hint?: string;
  /** In place of the words that nothing fits. */
  empty?: ReactNode;
  /** Stands in the list's place while there is none to show. */
  children?: ReactNode;
};

/** A long list to search in. It opens whole every time. */
export function SearchSheet<Item>({ ref, title, data, find, labelOf, onPick, children, ...props }: Props<Item>) {
  const { row, rowHeight, height = scaled(600), hint, empty } = props;
  const sheet = useRef<BottomSheetHandle>(null);
  const [query, setQuery] = useState('');
  const settled = useSettled(query);
  const hide = () => sheet.current?.hide();
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show(), hide }));

  const found = query ? find(settled, data) : data;
  const pick = (item: Item) => {
    onPick(item);
    hide();
  };
  return (
    <BottomSheet
      ref={sheet}
      title={title}
      snapPoint={height}
      enabledInnerScrolling={false}
      onBackdropPress={hide}
      onCloseEnd={() => setQuery('')}
    >
      <SearchInput value={query} onChangeText={setQuery} autoCapitalize="none" {...(hint && { placeholder: hint })} />
      {children ||
        (found.length ? (
          <PickList marked={false} data={found} labelOf={labelOf} onPick={pick} rowHeight={rowHeight}>
            {row && ((item: Item) => row(item, query && settled))}
          </PickList>
        ) : (
          (empty ?? (
            <View style={styles.empty}>
              <Text style={styles.hint}>{t('application.message_empty_result')}</Text>
            </View>
          ))
        ))}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  empty: { padding: scaled(32) },
  hint: { color: Colors.gray2, textAlign: 'center' },
});
