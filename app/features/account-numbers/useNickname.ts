import { useRef, useState } from 'react';
import { isRefusal } from '#/core/api/outcomes';
import { useLookup } from '#/core/load';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { useEntered } from '#/flows/keptForms';
import { checkTVeskFormat } from './nickname';
import { fengshuiOperations } from './state/fengshui';

/** The nickname that is being typed. It is looked up when the field is left, and anew after every change. */
export function useNickname() {
  const [name, setName] = useEntered('nickname', '');
  const [sought, seek] = useState<string>();
  /** Leaving the field and agreeing to the terms often come in one press. */
  const left = useRef('');
  const isWrong = !!sought && checkTVeskFormat(sought);
  const load = useLookup(isWrong ? undefined : sought, (vaAccount) => fengshuiOperations.validateTVesk({ vaAccount }));
  const { data, failure, loading } = load;

  const change = (text: string) => {
    left.current = '';
    setName(text);
    seek(undefined);
  };
  const leave = () => {
    // Nicknames are kept in capitals, so that is how they have to be right.
    const wish = name.trim().toUpperCase();
    if (!wish || wish === left.current) return;
    left.current = wish;
    setName(wish);
    seek(wish);
    if (checkTVeskFormat(wish)) Utils.showAlertClose(t('fengshui.input_tvesk_info_error_2'));
  };
  const refused = failure && isRefusal(failure) ? failure.message : undefined;
  return {
    name,
    /** The bank gives it out, at this price. */
    free: sought && data !== undefined && !failure && !loading ? { name: sought, price: data?.price ?? 0 } : undefined,
    /** Why it cannot be had. */
    refusal: isWrong ? t('fengshui.input_tvesk_info_error_2') : refused,
    load,
    change,
    leave,
  };
}
