import { useState } from 'react';
import { t } from '#/core/translator';
import { ModalSelect } from './ModalSelect';
import { PickList } from './PickList';

type Props = {
  data?: readonly string[];
  title?: string;
  visible: boolean;
  handleModal: (visible: boolean) => void;
  maxHeight?: number;
  onSelectFirstNum?: (digits: string) => void;
};

/** The digits that a chosen account number begins with. */
export function ModalSelectFirstNumber({ data = [], title, onSelectFirstNum, ...sheet }: Props) {
  const [chosen, setChosen] = useState(0);
  return (
    <ModalSelect {...sheet} title={title?.toUpperCase()}>
      <PickList
        data={data}
        labelOf={(digits) => `${t('virtual_account.first_num')}${digits}`}
        isChosen={(_, index) => index === chosen}
        onPick={(digits, index) => {
          setChosen(index);
          sheet.handleModal(false);
          onSelectFirstNum?.(digits);
        }}
      />
    </ModalSelect>
  );
}
