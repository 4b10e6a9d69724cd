import { PickField } from './PickField';

type Props<Place> = {
  title?: string;
  /** Asks for a choice while there is none. */
  subTitle?: string;
  location?: string | null;
  data?: readonly Place[];
  isSearch?: boolean;
  /** The form can't go on without it. */
  missing?: boolean | string;
  selectItem: (place: Place) => void;
};

const nameOf = ({ display }: { display: string }) => display;

/** A province, a district or another place of a list. */
export const SelectLocation = <Place extends { display: string }>({ title, location, ...props }: Props<Place>) => (
  <PickField
    title={title}
    chosen={location?.toUpperCase()}
    prompt={props.subTitle}
    data={props.data}
    labelOf={nameOf}
    searchBy={props.isSearch ? nameOf : undefined}
    onPick={props.selectItem}
    missing={props.missing}
  />
);
