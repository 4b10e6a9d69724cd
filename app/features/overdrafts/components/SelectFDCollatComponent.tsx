import { amountText } from '#/components/fields/AmountLabel';
import { PickField } from '#/components/pickers/PickField';
import { t } from '#/core/translator';
import type { ODCollateralDeposit, ODCreationInfo } from '../state/records';
import { COLLATERAL_ROW, CollateralLines } from './CollateralLines';

type Props = {
  data?: ODCreationInfo | null;
  chosen?: ODCollateralDeposit;
  onSubmit: (deposit: ODCollateralDeposit) => void;
};

/** The deposit that is to secure an overdraft. */
export const SelectFDCollatComponent = ({ data, chosen, onSubmit }: Props) => (
  <PickField
    title={t('overdraft.fromOnlineSaving.collateral')}
    prompt={t('overdraft.fromOnlineSaving.selectCollateralPlaceHolder')}
    chosen={chosen && amountText(chosen.principal)}
    missing={!chosen}
    data={data?.FDList}
    labelOf={({ alias, receiptNoInString }) => `${alias} ${receiptNoInString}`}
    isChosen={({ receiptNo }) => receiptNo === chosen?.receiptNo}
    onPick={onSubmit}
    row={CollateralLines}
    rowHeight={COLLATERAL_ROW}
    maxHeight={400}
  />
);
