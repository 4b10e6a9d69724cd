import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { t } from '#/core/translator';
import { transferSelectors } from '#/features/transfers/state/selectors';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { AmountInputValue } from '../../components/AmountInputValue';
import { ButtonPair } from '../../components/SecondaryButton';

type Props = {
  isVisible: boolean;
  /** Asks the owner to close it. */
  handleModal: () => void;
  /** Digits that the fields start from. */
  initMinAmount: string;
  initMaxAmount: string;
  onConfirm: (min: string, max: string) => void;
  /** No range is wanted. */
  onNotInstall: () => void;
};

const digits = (text: string) => text.replaceAll(',', '');

function Range({ initMinAmount, initMaxAmount, handleModal, onConfirm, onNotInstall }: Omit<Props, 'isVisible'>) {
  const [min, setMin] = useState(initMinAmount);
  const [max, setMax] = useState(initMaxAmount);
  const isTurned = Number(min) > Number(max);
  const amount = (label: string, first: string, now: string, set: (digits: string) => void) => (
    <View accessibilityLabel={label}>
      <Text style={styles.label}>{label}</Text>
      <AmountInputValue label={label} initValue={first} onChangeAmountInputValue={(text) => set(digits(text))} />
      {!!now && <Text style={styles.words}>{transferSelectors.amountToWord(now)}</Text>}
    </View>
  );
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        {amount(t('share_noti.min_amount'), initMinAmount, min, setMin)}
        {amount(t('share_noti.max_amount'), initMaxAmount, max, setMax)}
        {isTurned && !!max && (
          <Text accessibilityLiveRegion="polite" style={styles.wrong}>
            {t('share_noti.trans_amount_alert')}
          </Text>
        )}
      </ScrollView>
      <ButtonPair
        lesser={{
          text: t('share_noti.not_install'),
          onPress: () => {
            handleModal();
            onNotInstall();
          },
        }}
        main={{
          text: t('share_noti.confirm'),
          disabled: !Number(min) || !Number(max) || isTurned,
          onPress: () => {
            handleModal();
            onConfirm(min, max);
          },
        }}
      />
    </>
  );
}

/** From which amount and up to which one notices are passed on. */
export const AmountRangeModal = ({ isVisible, ...props }: Props) => (
  <ModalSelect
    visible={isVisible}
    handleModal={props.handleModal}
    title={t('share_noti.money_setting')}
    maxHeight={scaled(350)}
  >
    {/* Each opening starts anew. */}
    {isVisible && <Range {...props} />}
  </ModalSelect>
);

const styles = StyleSheet.create({
  fields: { padding: scaled(16), gap: scaled(12) },
  label: { fontWeight: 'bold', color: Colors.brand },
  words: { fontSize: 14, color: Colors.faint },
  wrong: { fontSize: 14, color: Colors.errorInput },
});
