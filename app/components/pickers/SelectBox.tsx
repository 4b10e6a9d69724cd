import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '#/components/basics/Text';
import { SearchInput } from '#/components/fields/SearchInput';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { ModalSelect } from './ModalSelect';
import { PickList } from './PickList';
import { PLEASE_CHOOSE, TappableField } from './SelectButton';

type Props<Item> = {
  /** `value` is what the search looks at and, unless `keyValue` names another field, what is shown. */
  data?: readonly Item[];
  /** The chosen item; the owner hands a pick back here. */
  defaultValue?: Partial<Item> | null;
  onSelect?: (item: Item) => void;
  title?: string;
  titleModal?: string;
  hideTitle?: boolean;
  readOnly?: boolean;
  isSearch?: boolean;
  /** Finds "Hà Nội" by "ha noi". */
  isSearchVietnamese?: boolean;
  textHolder?: string;
  keyValue?: keyof Item;
  isCheckBox?: boolean;
  displayStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

/** A form field that opens a list to pick one item from. */
export function SelectBox<Item extends { value: string | number }>({
  data = [],
  defaultValue = {},
  onSelect,
  title = PLEASE_CHOOSE,
  titleModal = title,
  textHolder = PLEASE_CHOOSE,
  keyValue = 'value',
  isSearch,
  isSearchVietnamese,
  isCheckBox = false,
  displayStyle,
  ...field
}: Props<Item>) {
  const [open, setOpen] = useState(false);
  const [typed, setTyped] = useState('');
  const [sought, setSought] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setSought(typed), 300);
    return () => clearTimeout(timer);
  }, [typed]);

  const close = () => {
    setOpen(false);
    setTyped('');
    setSought('');
  };
  const labelOf = (item: Partial<Item>) => String(item[keyValue] || (item.value ?? ''));
  const plain = (text: string) => (isSearchVietnamese ? Utils.clean_vietnamese(text) : text).toLowerCase();
  const found = sought ? data.filter(({ value }) => plain(String(value)).includes(plain(sought))) : data;
  return (
    <>
      <TappableField
        {...field}
        title={title}
        label={defaultValue ? labelOf(defaultValue) : textHolder}
        onPress={() => setOpen(true)}
        style={displayStyle}
      />
      <ModalSelect visible={open} handleModal={close} title={titleModal} maxHeight={300}>
        {isSearch && <SearchInput value={typed} onChangeText={setTyped} />}
        {!found.length && <Text style={styles.none}>{t('application.message_empty_result')}</Text>}
        <PickList
          data={found}
          labelOf={labelOf}
          marked={isCheckBox}
          isChosen={({ value }) => value === defaultValue?.value}
          onPick={(item) => {
            setOpen(false);
            onSelect?.(item);
          }}
        />
      </ModalSelect>
    </>
  );
}

const styles = StyleSheet.create({
  none: { textAlign: 'center', padding: scaled(16), color: Colors.faint },
});
