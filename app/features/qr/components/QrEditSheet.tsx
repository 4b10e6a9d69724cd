import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { AmountInput } from '#/components/fields/AmountInput';
import { FormField } from '#/components/fields/FormField';
import { TextInput } from '#/components/fields/TextInput';
import { BottomSheet, type BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { LONGEST_PURPOSE, purposeOf } from '../state/accountCode';

type Props = {
  ref?: Ref<BottomSheetHandle>;
  onChange: (changed: { content: string; amount: number | null }) => void;
};

/** Another amount and message for the code. */
export function QrEditSheet({ ref, onChange }: Props) {
  const sheet = useRef<BottomSheetHandle>(null);
  const [amount, setAmount] = useState<number | null>(null);
  const [content, setContent] = useState('');
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show(), hide: () => sheet.current?.hide() }));

  const update = () => {
    Keyboard.dismiss();
    sheet.current?.hide();
    onChange({ content: purposeOf(content), amount });
  };
  return (
    <BottomSheet
      ref={sheet}
      title={t('manager_va.edit_title')}
      snapPoint={scaled(350)}
      style={styles.content}
      onCloseEnd={Keyboard.dismiss}
    >
      <FormField label={t('employee.amount')}>
        <AmountInput
          value={amount}
          onChangeValue={setAmount}
          delimiter=","
          separator="."
          precision={0}
          minValue={0}
          maxLength={20}
          unit="VND"
          returnKeyType="done"
          placeholder={t('transfer.input_amount')}
        />
      </FormField>
      <FormField label={t('transfer.content')}>
        <TextInput
          value={content}
          onChangeText={setContent}
          maxLength={LONGEST_PURPOSE}
          returnKeyType="done"
          placeholder={t('qrcode.content') + t('qrnapas.optional')}
        />
      </FormField>
      <ConfirmButton text={t('manager_va.action_update_qr')} onPress={update} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: scaled(16), paddingTop: scaled(12) } });
