import { type Problem, useAnswers as useWhole, type Whole, wantsCall } from '#/core/answers';
import type { ApiAction } from '#/core/api/types';
import { callHotline } from '#/core/hotline';
import { navigate, navigationRef, pop, popDownTo, popToPop, push, resetTo } from '#/core/navigation';
import { type TextKey, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { AGREEMENT } from './operations';

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
/** The bank writes no as 0, "0" or false. */
export const saysNo = (value: unknown) => [0, '0', '', false].includes(value as never);

const DEFAULT = 'certificatesOfDeposit.errorMessage.COD-Default-Message';

/** The bank's own words and their code, or the app's for the operation. Where nobody has answered there is no code to tell. */
export function getMessageByCode(problem?: Problem | null, key: TextKey = DEFAULT) {
  const message = textOf(problem?.message);
  const code = textOf(problem?.code);
  if (problem?.answered === false) return message || t('application.interrupted');
  const text = message && code ? message : t(key);
  return code ? `${text} (${code})` : text;
}

/** Where the customer goes on after reading what went wrong; without one the screen stays. */
export type BackTo = 'SaveScreen' | 'CDDealScreen' | 'back';

function leave(backTo?: BackTo) {
  if (backTo === 'back') return pop();
  if (backTo === 'CDDealScreen') return popDownTo(backTo);
  if (backTo !== 'SaveScreen') return;
  const shell = navigationRef.getRootState()?.routes[0]?.state;
  if (shell?.routes[shell.index ?? 0]?.name === 'AccountScreen') return popToPop();
  navigate('HomeScreen');
  push('SaveScreen');
}

export function showErrorMessagesByRes(problem?: Problem | null, backTo?: BackTo) {
  const close = () => leave(backTo);
  const closing = { message: getMessageByCode(problem), disableTouchOutSide: true };
  if (!problem || !wantsCall(problem))
    return Utils.showActionAlert({
      ...closing,
      actionTex1: t('certificatesOfDeposit.close'),
      action1: close,
      showAction2: false,
    });
  Utils.showActionAlert({
    ...closing,
    actionTex1: t('certificatesOfDeposit.call_support'),
    action1: () => callHotline(),
    actionTex2: t('certificatesOfDeposit.close'),
    action2: close,
  });
}

/** The customer cannot confirm anything before something is set up. */
const offerSettings = (problem: Problem) =>
  Utils.showActionAlert({
    message: getMessageByCode(problem),
    actionTex1: t('certificatesOfDeposit.go_to_setting'),
    action1: () => resetTo('SettingScreen'),
    actionTex2: t('certificatesOfDeposit.close'),
  });

/**
 * Asks the bank about certificates. Yields what an answer that says yes brings, and nothing after any other: then the
 * customer has been told, unless the screen says it in its own way through `tell`.
 */
export function useAnswers() {
  const [answerTo, busy] = useWhole(showErrorMessagesByRes);
  const dataOf = async <Data>(
    action: ApiAction<Whole<Data>>,
    backTo?: BackTo,
    tell: (problem: Problem) => void = (problem) => showErrorMessagesByRes(problem, backTo),
  ): Promise<Data | undefined> => {
    const explain = (problem: Problem) => (problem.code === 'AT-100' ? offerSettings(problem) : tell(problem));
    const answer = await answerTo(action, explain);
    if (!answer) return undefined;
    if (answer.data || action.type === AGREEMENT) return answer.data || ({} as Data);
    explain({});
    return undefined;
  };
  return [dataOf, busy] as const;
}
