import type { IconName } from '#/components/basics/Icon';
import { t } from '#/core/translator';
import { PickField } from './PickField';

type Props<Event> = {
  title?: string;
  /** Asks for a choice while there is none, and heads the list. */
  subTitle?: string;
  /** The chosen code. */
  event?: string | null;
  data?: readonly Event[];
  isSearch?: boolean;
  selectItem: (event: Event) => void;
  disabled?: boolean;
  icon?: IconName;
};

const codeOf = ({ eventCode }: { eventCode: string }) => eventCode;

/** The promotion that a recommendation counts for. */
export const SelectEvent = <Event extends { eventCode: string }>({ subTitle, event, ...props }: Props<Event>) => (
  <PickField
    title={props.title}
    titleModal={subTitle}
    prompt={subTitle}
    chosen={event?.toUpperCase()}
    data={props.data}
    labelOf={codeOf}
    searchBy={props.isSearch ? codeOf : undefined}
    searchHint={t('list_referral.search')}
    none={t('employee.eventEmpty')}
    disabled={props.disabled}
    icon={props.icon}
    onPick={props.selectItem}
  />
);
