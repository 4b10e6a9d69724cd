import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FormRow } from '#/components/fields/FormRow';
import { Radio } from '#/components/fields/Radio';
import { TextInput } from '#/components/fields/TextInput';
import { Alert } from '#/components/messages/Alert';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { transferSelectors } from '#/features/transfers/state/selectors';
import type { DepositSchedule } from '../state/records';

type Repetition = Pick<DepositSchedule, 'freqCode' | 'freq'>;
type Props = Repetition & { visible: boolean; onClose: () => void; onChoose: (repetition: Repetition) => void };

/** How often money is added to a saving. */
export function ScheduleRepeatDialog({ visible, onClose, onChoose, ...now }: Props) {
  const [freqCode, setFreqCode] = useState(now.freqCode);
  const [freq, setFreq] = useState(now.freq);
  // Every day is every day, whatever was typed for the months.
  const confirm = () =>
    Number(freq) ? onChoose({ freqCode, freq: freqCode === 'M' ? freq : '1' }) : Utils.toast(t('saving.required_freq'));
  return (
    <Alert
      visible={visible}
      handleModal={onClose}
      title={t('transfer.title_loop')}
      onConfirm={confirm}
      onModalHide={() => {
        setFreqCode(now.freqCode);
        setFreq(now.freq);
      }}
    >
      {(['D', 'M'] as const).map((code) => (
        <Radio
          key={code}
          checked={code === freqCode}
          text={transferSelectors.getLoopText(code)}
          onPress={() => setFreqCode(code)}
          style={styles.choice}
        />
      ))}
      {freqCode === 'M' && (
        <FormRow title={t('saving.freq')} bottomline>
          <TextInput
            accessibilityLabel={t('saving.freq')}
            placeholder={t('transfer.holder_end_after')}
            value={freq}
            onChangeText={(text) => setFreq(text.replace(/\D/g, ''))}
            maxLength={5}
            keyboardType="number-pad"
            returnKeyType="done"
            style={styles.count}
          />
        </FormRow>
      )}
    </Alert>
  );
}

const styles = StyleSheet.create({ choice: { minHeight: 48 }, count: { height: 44, fontSize: 16 } });
