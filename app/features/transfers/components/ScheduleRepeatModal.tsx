import { useState } from 'react';
import { Radio } from '#/components/fields/Radio';
import { Alert } from '#/components/messages/Alert';
import { dispatch, useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { transferSelectors } from '../state/selectors';
import { transferOperations } from '../state/transfer';

const REPETITIONS = ['D', 'W', 'M'] as const;

type Props = { visible: boolean; handleModal: (visible: boolean) => void };

/** How often a transfer is made. */
export function ScheduleRepeatModal({ visible, handleModal }: Props) {
  const kept = useSelector(({ transfer }) => transfer.editSchedule.frqType);
  const [chosen, setChosen] = useState(kept);
  return (
    <Alert
      visible={visible}
      handleModal={handleModal}
      title={t('transfer.title_loop')}
      onConfirm={() => dispatch(transferOperations.setSchedule({ frqType: chosen }))}
      onModalHide={() => setChosen(kept)}
    >
      {REPETITIONS.map((repetition) => (
        <Radio
          key={repetition}
          checked={repetition === chosen}
          text={transferSelectors.getLoopText(repetition)}
          onPress={() => setChosen(repetition)}
          style={{ minHeight: 48 }}
        />
      ))}
    </Alert>
  );
}
