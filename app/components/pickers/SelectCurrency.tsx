import { useEffect } from 'react';
import { useAsk } from '#/core/ask';
import { resourceHttp } from '#/core/house';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { PickField } from './PickField';

type Choice = { currency: string; title: string; id: string | number };

type Props = {
  title?: string;
  /** Asks for a choice while there is none. */
  subTitle?: string;
  /** The chosen code. */
  currency?: string;
  selectItem?: (choice: Choice) => void;
  isSearch?: boolean;
  /** Only shows the currency. */
  disabled?: boolean;
  /** The form can't go on without a choice. */
  missing?: boolean;
  titleModal?: string;
  hideIcon?: boolean;
};

const codeOf = ({ currency }: Choice) => currency;

const currencies = () => ({
  type: 'ttr/GET_CURRENCY_CODE',
  meta: {
    ...resourceHttp.ttrCategorySearch,
    method: 'GET' as const,
    isParams: true,
    body: { code: 'ctqt_currency_mobile' },
  },
});

/** The currency of a transfer abroad. */
export function SelectCurrency({ disabled, isSearch, hideIcon, selectItem, ...props }: Props) {
  const known = useSelector(({ ttr }) => ttr.currencies);
  const choices = known.map(({ code, description, id }) => ({ currency: code, title: `${code} - ${description}`, id }));
  const [ask, asking] = useAsk();
  const load = () => {
    if (!known.length && !asking) void ask(currencies(), { repeatable: true });
  };
  useEffect(() => {
    if (!disabled) load();
  }, []);
  return (
    <PickField
      title={props.title}
      titleModal={props.titleModal}
      prompt={props.subTitle}
      chosen={props.currency}
      data={choices}
      labelOf={({ title }) => title}
      searchBy={isSearch ? codeOf : undefined}
      none={asking ? t('spoken.loading') : t('ttr.empty')}
      isChosen={({ currency }) => currency === props.currency}
      disabled={disabled}
      missing={props.missing}
      icon={hideIcon ? null : undefined}
      onOpen={load}
      onPick={(choice) => selectItem?.(choice)}
    />
  );
}
