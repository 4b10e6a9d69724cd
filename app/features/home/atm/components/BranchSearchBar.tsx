import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput } from '#/components/fields/TextInput';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { SearchButton } from '../../inbox/components/SearchButton';

type Props = { onSearch: (name?: string) => void; overMap?: boolean };

/** Typing alone looks for nothing. */
export function BranchSearchBar({ onSearch, overMap }: Props) {
  const [name, setName] = useState('');
  const search = () => onSearch(name.trim() ? name : undefined);
  return (
    <View style={[styles.bar, overMap && styles.overMap]}>
      <TextInput
        value={name}
        onChangeText={setName}
        onSubmitEditing={search}
        placeholder={t('product.atm.action_search')}
        accessibilityLabel={t('product.atm.action_search')}
        autoCorrect={false}
        returnKeyType="search"
        style={[styles.field, overMap && styles.raised]}
      />
      <SearchButton onPress={search} label={t('application.holder_search')} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: scaled(8), padding: scaled(16) },
  overMap: { position: 'absolute', top: 0, width: '100%', pointerEvents: 'box-none' },
  field: {
    flex: 1,
    minHeight: 44,
    paddingHorizontal: scaled(12),
    borderRadius: scaled(8),
    backgroundColor: Colors.white,
  },
  raised: {
    shadowColor: Colors.black,
    shadowOpacity: 0.15,
    shadowRadius: 8,
    shadowOffset: { width: 0, height: 2 },
    elevation: 4,
  },
});
