import { type Ref, useImperativeHandle, useState } from 'react';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { PickList } from '#/components/pickers/PickList';
import { type TextKey, t } from '#/core/translator';

export type CashCodeStatus = { text: TextKey; code: string };

export const ANY_STATUS: CashCodeStatus = { text: 'transfer.all', code: '' };
const STATUSES: readonly CashCodeStatus[] = [
  ANY_STATUS,
  { text: 'cash_by_code.status_done', code: '1' },
  { text: 'cash_by_code.status_pending', code: '0' },
  { text: 'cash_by_code.status_cancel', code: '2' },
];

type Props = {
  ref?: Ref<{ setVisible: (visible: boolean) => void }>;
  titleModal: string;
  onSelected: (status: CashCodeStatus) => void;
};

export function CashCodeStatusPicker({ ref, titleModal, onSelected }: Props) {
  const [visible, setVisible] = useState(false);
  useImperativeHandle(ref, () => ({ setVisible }));
  const choose = (status: CashCodeStatus) => {
    onSelected(status);
    setVisible(false);
  };
  return (
    <ModalSelect visible={visible} handleModal={setVisible} title={titleModal}>
      <PickList data={STATUSES} labelOf={({ text }) => t(text)} onPick={choose} marked={false} />
    </ModalSelect>
  );
}
