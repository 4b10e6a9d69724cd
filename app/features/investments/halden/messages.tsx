import { StyleSheet } from 'react-native';
import { type Problem, wantsCall } from '#/core/answers';
import { HALDEN_ERROR_HANDLE } from '#/core/api/failures';
import { isUndone } from '#/core/api/outcomes';
import { callHotline } from '#/core/hotline';
import { popToPop, push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { HALDEN_ERROR_HANDLE_RETRY } from './codes';
import HighlightText, { Highlight } from './HighlightText';

const BOLD = /<b>(.+?)<\/b>/;

/** A message in which the first marked words stand out. */
export function highlightWord(text: string) {
  const [, word] = BOLD.exec(text) ?? [];
  const highlights = word ? [new Highlight({ keywords: [word], style: styles.bold })] : undefined;
  return (
    <HighlightText style={styles.message} highlights={highlights}>
      {word ? text.replace(BOLD, () => word) : text}
    </HighlightText>
  );
}

type Message = {
  message: string;
  primaryButtonTitle?: string;
  primaryButtonAction?: () => void;
  otherButtonTitle?: string;
  otherButtonAction?: () => void;
};

export const showErrorMessages = ({ message, ...buttons }: Message) =>
  Utils.showActionAlert({
    message: highlightWord(message),
    actionTex1: buttons.primaryButtonTitle || t('halden.close'),
    action1: buttons.primaryButtonAction,
    actionTex2: buttons.otherButtonTitle,
    action2: buttons.otherButtonAction,
    showAction2: Boolean(buttons.otherButtonTitle),
    disableTouchOutSide: true,
  });

export const showPopupMessages = (message: string, onConfirm: () => void) =>
  showErrorMessages({
    message,
    primaryButtonTitle: t('halden.confirm'),
    primaryButtonAction: onConfirm,
    otherButtonTitle: t('halden.close'),
  });

/** The membership as the bank has it now. Nothing that was filled in or ticked before stays behind it. */
export function openMembership() {
  popToPop();
  push('IntroHalden', { reloadData: true });
}

/** The savings under protection, as the bank has them now. */
export function openProtected() {
  popToPop();
  push('SavingManagement', { tabIndex: 1 });
}

/** Where nobody has answered there is no code to tell. */
function textOf({ message, code, answered }: Problem) {
  if (answered === false) return message || t('application.interrupted');
  const text = message || t('halden.error_message.default_message');
  return code ? `${text} (${code})` : text;
}

/** Why the programme refused. Without `onClose` some refusals lead to the membership, and all others leave all as it is. */
export function showErrorMessagesByRes(problem: Problem = {}, onClose?: () => void) {
  const { code = '' } = problem;
  const message = textOf(problem);
  if (wantsCall(problem))
    return showErrorMessages({
      message,
      primaryButtonTitle: t('halden.call_support'),
      primaryButtonAction: () => callHotline(),
      otherButtonTitle: t('halden.close'),
      otherButtonAction: onClose,
    });
  showErrorMessages({
    message,
    primaryButtonTitle: t(HALDEN_ERROR_HANDLE_RETRY.includes(code) ? 'halden.retry' : 'halden.close'),
    primaryButtonAction: onClose ?? (HALDEN_ERROR_HANDLE.includes(code) ? openMembership : undefined),
  });
}

/** For a request that changes something: without an answer the customer first sees what has become of it. */
export function showEnd(problem: Problem, look: () => void) {
  if (isUndone(problem)) return showErrorMessagesByRes(problem);
  showErrorMessages({ message: t('halden.error_message.not_known'), primaryButtonAction: look });
}

const styles = StyleSheet.create({
  message: { fontSize: 14, lineHeight: scaled(23), textAlign: 'center', color: Colors.grayBlack },
  bold: { fontWeight: '700', color: Colors.primary3 },
});
