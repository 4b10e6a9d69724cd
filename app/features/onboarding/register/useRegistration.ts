import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import { onboardingEventHelper } from '#/analytics/businessEvents';
import { isRefusal, isUndone } from '#/core/api/outcomes';
import { NAME_TAKEN } from '#/core/api/refusals';
import type { ApiAction, Body, Failure } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { ActionDecree, FlowDecree } from '#/core/constants';
import { useCommand } from '#/core/hold';
import { push, resetTo } from '#/core/navigation';
import { dispatch, getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { accountBTOperations } from '#/features/accounts/state/accountBT';
import { reportFailedOpening } from './reportFailedOpening';
import { ekycOperations, type Registered } from './state/ekyc';

export type Registration = {
  /** What this way of opening adds. */
  more: Body;
  register: (form: Body) => ApiAction<Registered | null>;
  onRegistered: () => void;
};
export type Login = { userName: string; password: string; saleCode: string };

/** The bank has forgotten this opening. */
const ENDED = ['408', '401'];

const say = (message: string, onClose?: () => void) =>
  Utils.showActionAlert({
    message,
    actionTex1: t('ekyc.action_close'),
    action1: onClose,
    showAction2: false,
    disableTouchOutSide: true,
  });
const leave = (message: string) => say(message, () => resetTo('Welcome'));
const isOver = (failure: Failure) => isRefusal(failure) && ENDED.includes(failure.status);
const tell = (failure: Failure) =>
  (isOver(failure) ? leave : say)(isUndone(failure) ? failure.message : t('application.interrupted'));

/** Finds out whether a user name is free, asks for the consent, and has the bank open the account. */
export function useRegistration({ more, register, onRegistered }: Registration) {
  const [taken, setTaken] = useState('');
  const [ask, isChecking] = useAsk();
  const [askAside] = useAsk();
  const [command, isRegistering] = useCommand();
  /** Waits for the consent that was asked for it, and for no other. */
  const asked = useRef<Login>(undefined);
  const refused = useRef<Body>({});

  const check = async (username: string, asking: typeof ask) => {
    const { token } = getState().ekyc.dataOtpVerified ?? {};
    const options = { tellsRefusal: true, tellsTimeout: true };
    const answer = await asking(ekycOperations.checkUsername({ username, token }), options);
    if (answer.ok) return true;
    const { failure } = answer;
    if (failure.code === NAME_TAKEN) setTaken(username);
    else if (isOver(failure) || asking === ask) tell(failure);
    return false;
  };
  const begin = async (login: Login) => {
    if (!(await check(login.userName, ask))) return;
    asked.current = login;
    dispatch(accountBTOperations.confirmDecree(null));
    push('Decree13', { flowDecree13: FlowDecree.ekyc });
  };

  const send = async (login: Login) => {
    const { dataOtpVerified, choiceCombo, choiceBranch } = getState().ekyc;
    const { token, xRequest } = dataOtpVerified ?? {};
    const codes = { comboCode: choiceCombo?.code, branchCode: choiceBranch?.code };
    const form = { token, xRequest, ...codes, ...login, ...refused.current, ...more };
    const unknown = t('ekyc.login_info.unknown');
    const answer = await command(register(form), {
      tellsTimeout: true,
      tellsRefusal: true,
      away: { done: t('ekyc.success.open_acc_success'), refused: t('openAccount.openFail'), unknown },
    });
    if (answer.ok && !answer.data?.acctNo) return leave(unknown);
    const error = answer.ok ? '' : answer.failure.message || 'undefine';
    onboardingEventHelper.customEvent({ mobile: login.userName, error });
    if (answer.ok) return onRegistered();
    const { failure } = answer;
    reportFailedOpening(failure);
    if (failure.unsent) return;
    if (!isUndone(failure)) return leave(unknown);
    const { retryId, retryStep } = (failure.data ?? {}) as Body;
    refused.current = { retryId, retryStep };
    tell(failure);
  };
  const back = useEffectEvent(() => {
    const login = asked.current;
    asked.current = undefined;
    if (login && getState().accountBT.isConfirmDecree === ActionDecree.accept) void send(login);
  });
  useFocusEffect(useCallback(() => back(), []));

  return {
    begin,
    /** Whoever leaves the name hears at once that somebody has it. Nothing else interrupts who goes on writing. */
    checkName: (name: string) => void check(name, askAside),
    isTaken: (name: string) => name === taken,
    busy: isChecking || isRegistering,
  };
}
