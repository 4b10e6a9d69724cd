import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { PickList } from '#/components/pickers/PickList';
import { BottomSheet, type BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import type { StockAccountLookup, SubAccount } from '../state/stockTransfer';

type Props = {
  ref?: Ref<BottomSheetHandle>;
  data?: StockAccountLookup | null;
  defaultValue?: SubAccount;
  selectAcc: (account: SubAccount) => void;
};

/** Which part of a securities account gets the money. */
export function SubAccountSheet({ ref, data, defaultValue, selectAcc }: Props) {
  const sheet = useRef<BottomSheetHandle>(null);
  const hide = () => sheet.current?.hide();
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show(), hide }));
  return (
    <BottomSheet
      ref={sheet}
      title={t('stocktransfer.subAcc')}
      snapPoint={scaled(600)}
      enabledInnerScrolling={false}
      onBackdropPress={hide}
    >
      <View style={styles.company}>
        <Text style={styles.label}>{t('stocktransfer.stockCompany')}</Text>
        <Text>{data?.stockAcc}</Text>
      </View>
      <Text style={[styles.label, styles.question]}>{t('stocktransfer.selectSubAcc')}</Text>
      <PickList
        data={data?.lstAcc ?? []}
        labelOf={({ acctNo, acctName }) => [acctNo, acctName].filter(Boolean).join(' - ')}
        isChosen={({ acctNo }) => acctNo === defaultValue?.acctNo}
        onPick={(account) => {
          selectAcc(account);
          hide();
        }}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  company: { gap: scaled(4), padding: scaled(16), borderBottomWidth: 1, borderBottomColor: Colors.line },
  label: { fontWeight: 'bold', color: Colors.brand },
  question: { paddingHorizontal: scaled(16), paddingTop: scaled(16) },
});
