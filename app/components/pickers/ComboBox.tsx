import { type Ref, useImperativeHandle, useRef } from 'react';
import { BottomSheet, type BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { PickList } from './PickList';

type Option = { display: string; value: unknown };

type Props<Item extends Option> = {
  ref?: Ref<BottomSheetHandle>;
  data?: readonly Item[];
  onSelect?: (item: Item) => void;
  title?: string;
  /** Marks `selectedItem`. */
  isCheckBox?: boolean;
  selectedItem?: Partial<Item> | null;
  height?: number;
};

/** A list to pick one entry from, opened by its owner through `show`. */
export function ComboBox<Item extends Option>({ ref, data = [], title, height = 400, ...props }: Props<Item>) {
  const sheet = useRef<BottomSheetHandle>(null);
  const hide = () => sheet.current?.hide();
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show(), hide }));
  const chosen = props.selectedItem && 'value' in props.selectedItem ? props.selectedItem : undefined;
  return (
    <BottomSheet ref={sheet} title={title} snapPoint={height} enabledInnerScrolling={false}>
      <PickList
        data={data}
        marked={!!props.isCheckBox}
        labelOf={({ display }) => display}
        isChosen={({ value }) => !!chosen && value === chosen.value}
        onPick={(item) => {
          hide();
          props.onSelect?.(item);
        }}
      />
    </BottomSheet>
  );
}
