import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput } from '#/components/fields/TextInput';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { SearchButton } from '../../inbox/components/SearchButton';

/** Typing alone looks for nothing. */
export function BranchSearchBar({ onSearch }: { onSearch: (name: string) => void }) {
  const [name, setName] = useState('');
  const search = () => onSearch(name.trim());
  return (
    <View style={styles.bar}>
      <TextInput
        value={name}
        onChangeText={setName}
        onSubmitEditing={search}
        placeholder={t('product.atm.action_search')}
        accessibilityLabel={t('product.atm.action_search')}
        autoCorrect={false}
        returnKeyType="search"
        style={styles.field}
      />
      <SearchButton onPress={search} label={t('application.holder_search')} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    width: '100%',
    flexDirection: 'row',
    gap: scaled(8),
    padding: scaled(16),
    pointerEvents: 'box-none',
  },
  field: {
    flex: 1,
    minHeight: 44,
    paddingHorizontal: scaled(12),
    borderRadius: Corners.field,
    backgroundColor: Colors.white,
    shadowColor: Colors.black,
    shadowOpacity: 0.15,
    shadowRadius: 8,
    shadowOffset: { width: 0, height: 2 },
    elevation: 4,
  },
});
