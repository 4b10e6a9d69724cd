import { problemOf } from '#/core/answers';
import { askBank } from '#/core/ask';
import { getScreenName, push } from '#/core/navigation';
import { signInFirst } from '#/core/signInFirst';
import { getState } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { HALDEN_STATUS } from './codes';
import { showErrorMessages, showErrorMessagesByRes } from './messages';
import { haldenOperations } from './state';

const MEMBERS: readonly unknown[] = [HALDEN_STATUS.ACTIVED, HALDEN_STATUS.LOCKED];
/** The bank writes no in several ways; a missing word is none of them. */
const NO: readonly unknown[] = [0, '0', false, ''];

async function enter() {
  const from = getScreenName();
  Utils.showLoadingWithoutModal();
  const answer = await askBank(haldenOperations.getHaldenInfo(), { tellsTimeout: true });
  Utils.hideLoadingWithoutModal();
  // Asked on tabs, whose bar works meanwhile: whoever has gone on, or away, does not want it any more.
  if (getScreenName() !== from || getState().application.isTimeout) return;
  const problem = problemOf(answer);
  if (problem || !answer.ok) return showErrorMessagesByRes(problem);
  const { haldenStatus, isPriority } = answer.data.data ?? {};
  if (MEMBERS.includes(haldenStatus) || !NO.includes(isPriority)) return push('IntroHalden');
  showErrorMessages({
    message: t('halden.error_message.notAllow'),
    otherButtonTitle: t('halden.learn_more'),
    otherButtonAction: () => signInFirst(() => push('QZBRewardsScreen')),
  });
}

/** The door to private banking, for its members and for those whom the bank has asked to join. */
export const gotoHalden = () => signInFirst(() => void enter());
