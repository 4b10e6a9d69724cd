/*
 * Lists accounts in a bottom sheet and reports the one picked. The owner opens the sheet through
 * `show` on its ref; a pick hides the sheet and then calls `onSelect`, and the owner passes the
 * choice back as `defaultValue`, which marks its row. The row height follows from the data and
 * serves both the list and the height of the sheet, so it has to fit what the row draws.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { PickList } from '#/components/pickers/PickList';
import { BottomSheet, type BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { SelectableAccount } from './SelectAccount';

/** A virtual account has a number of its own beside that of the account behind it. */
export type SourceAccount = SelectableAccount & { indentifyNumber?: string | null };

type Props<Account> = {
  ref?: Ref<{ show: () => void }>;
  data?: readonly Account[];
  title?: string;
  /** `acctNo` of the account chosen now. */
  defaultValue?: string;
  onSelect?: (account: Account) => void;
};

/**
 * One height for the whole list: a single account with an `indentifyNumber` makes all rows 92 high
 * before scaling, for the two extra lines it draws. Otherwise, and for an empty list, it is 64.
 */
export const sourceRowHeight = (data: readonly SourceAccount[]) =>
  scaled(data.some(({ indentifyNumber }) => indentifyNumber) ? 92 : 64);

/**
 * Handed to the list as its row renderer, so it takes the account itself and not a prop that holds
 * it. A null or empty `indentifyNumber` leaves out both the number and the label below it.
 */
export const SourceAccountLines = (account: SourceAccount) => {
  const { indentifyNumber, accountInString, alias, availableBalance, currencyCode } = account;
  return (
    <View style={styles.row}>
      <View style={styles.facts}>
        {!!indentifyNumber && (
          <>
            <Text numberOfLines={1} style={styles.number}>
              {indentifyNumber}
            </Text>
            <Text numberOfLines={1}>{t('virtual_account.title_virtual_account')}</Text>
          </>
        )}
        <Text numberOfLines={1} style={styles.number}>
          {accountInString}
        </Text>
        <Text numberOfLines={1} style={{ color: Colors.quiet }}>
          {alias}
        </Text>
      </View>
      <AmountLabel value={availableBalance} currency={currencyCode ?? 'VND'} />
    </View>
  );
};

/** The accounts to pay from. Its owner shows the chosen one and opens this list. */
export function SourceAccountSheet<Account extends SourceAccount>({ ref, data = [], title, ...props }: Props<Account>) {
  const sheet = useRef<BottomSheetHandle>(null);
  // `show` looks up `sheet.current` when it is called, so it does nothing while no sheet is
  // mounted.
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show() }));
  const rowHeight = sourceRowHeight(data);
  const pick = (account: Account) => {
    sheet.current?.hide();
    props.onSelect?.(account);
  };
  // The sheet is as high as its rows plus 24, up to 400. Before scaling, three rows of 64 ask for
  // 216, while seven ask for 472 and get 400.
  return (
    <BottomSheet
      ref={sheet}
      title={title || t('transfer.holder_account')}
      snapPoint={Math.min(scaled(400), data.length * rowHeight + scaled(24))}
      enabledInnerScrolling={false}
    >
      <PickList
        data={data}
        rowHeight={rowHeight}
        isChosen={({ acctNo }) => acctNo === props.defaultValue}
        onPick={pick}
      >
        {SourceAccountLines}
      </PickList>
    </BottomSheet>
  );
}

/** Forms know the list by this name too. */
export { SourceAccountSheet as SourceAccountField };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(8) },
  facts: { flex: 1 },
  number: { fontWeight: '600' },
});
