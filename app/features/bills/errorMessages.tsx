import { Text } from '#/components/basics/Text';
import type { ActionDialogHandle } from '#/components/messages/ActionDialog';
import { t } from '#/core/translator';

type Problem = { message?: unknown; status?: unknown; code?: unknown };

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';
const TIMED_OUT = 'ECONNABORTED';

/** The bank's own words, where it has answered with some; support can look its code up. */
export function errorMessage({ message, status, code }: Problem = {}) {
  const said = isText(message) && isText(status) && code !== TIMED_OUT ? message : t('product.errorDefault');
  return isText(code) ? `${said} (${code})` : said;
}

/** Says over its own screen what went wrong. */
export function showErrorMessages(dialog?: ActionDialogHandle | null, problem?: Problem, onClose?: () => void) {
  const close = () => {
    dialog?.close();
    onClose?.();
  };
  dialog?.open(
    t('product.notification'),
    <Text style={{ textAlign: 'center' }}>{errorMessage(problem)}</Text>,
    [{ style: 1, text: t('product.close'), onPress: close }],
    null,
    100,
  );
}
