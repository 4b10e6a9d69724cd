import { useState } from 'react';
import { PickField } from './PickField';
import { PLEASE_CHOOSE } from './SelectButton';

type Props<Item> = {
  data?: readonly Item[];
  /** Told the place of the pick in the list. */
  onSelect?: (index: number) => void;
  title?: string;
  titleModal?: string;
  hideTitle?: boolean;
  readOnly?: boolean;
  textHolder?: string;
};

type PickerProps<Item> = Props<Item> & { labelOf: (item: Item) => string; chosen: number };

const Picker = <Item,>({
  data = [],
  title = PLEASE_CHOOSE,
  labelOf,
  chosen,
  onSelect,
  ...props
}: PickerProps<Item>) => (
  <PickField
    title={props.hideTitle ? undefined : title}
    titleModal={props.titleModal ?? title}
    prompt={props.textHolder ?? PLEASE_CHOOSE}
    chosen={data[chosen] && labelOf(data[chosen])}
    data={data}
    labelOf={labelOf}
    isChosen={(_, index) => index === chosen}
    disabled={props.readOnly}
    icon={props.readOnly ? null : undefined}
    onPick={(_, index) => onSelect?.(index)}
  />
);

/** The credit contract that a loan is taken under; the first one to begin with. */
export function SelectContract<Contract extends { creditContractNumber: string }>({
  first = 0,
  ...props
}: Props<Contract> & { first?: number }) {
  const [chosen, setChosen] = useState(first);
  const pick = (index: number) => {
    setChosen(index);
    props.onSelect?.(index);
  };
  return (
    <Picker {...props} chosen={chosen} onSelect={pick} labelOf={({ creditContractNumber }) => creditContractNumber} />
  );
}

/** The rate that applies. Other rates begin with their first one. */
export function SelectRates<Rate extends { title: string }>(props: Props<Rate>) {
  const [pick, setPick] = useState({ data: props.data, index: 0 });
  const choose = (index: number) => {
    setPick({ data: props.data, index });
    props.onSelect?.(index);
  };
  return (
    <Picker
      {...props}
      chosen={pick.data === props.data ? pick.index : 0}
      onSelect={choose}
      labelOf={({ title }) => title}
    />
  );
}
