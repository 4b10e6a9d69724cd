import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { FormRow } from '#/components/fields/FormRow';
import { SearchSheet } from '#/components/pickers/SearchSheet';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

export type Term = { termName: string; settlementDate: string; pRate: number | string; productCode: string };

type Props<Item extends Term> = {
  data: readonly Item[];
  /** The chosen one. */
  term?: Item;
  setDueDate: (productCode: string, term: Item) => void;
  missing?: boolean;
};

const named = <Item extends Term>(query: string, terms: readonly Item[]) => {
  const wanted = query.trim().toLowerCase();
  return terms.filter(({ termName }) => termName.toLowerCase().includes(wanted));
};

/** For how long the money stays. */
export function DueDate<Item extends Term>({ data, term, setDueDate, missing }: Props<Item>) {
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <>
      <FormRow
        title={t('account.title_period')}
        bottomline
        missing={missing}
        onPress={() => sheet.current?.show()}
        right={<Icon name="icon-detail" size={20} color={Colors.brand} />}
      >
        <Text style={term ? styles.strong : styles.hint}>{term?.termName ?? t('account.select')}</Text>
        {!!term && <Text>{`${t('saving.choice_duedate')} : ${Utils.toStringServerDate(term.settlementDate)}`}</Text>}
      </FormRow>
      <SearchSheet
        ref={sheet}
        title={t('account.title_select_period')}
        data={data}
        find={named}
        labelOf={({ termName }) => termName}
        onPick={(picked) => setDueDate(picked.productCode, picked)}
        rowHeight={scaled(64)}
        row={({ termName, pRate }) => (
          <>
            <Text numberOfLines={1} style={styles.name}>
              {termName}
            </Text>
            <Text style={styles.strong}>{`${t('saving.interest_rate')}: ${pRate}%/${t('saving.year')}`}</Text>
          </>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  strong: { fontWeight: 'bold' },
  hint: { color: Colors.faint },
  name: { fontSize: 16 },
});
