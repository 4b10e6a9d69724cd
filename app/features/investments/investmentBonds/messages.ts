import type { Problem } from '#/core/answers';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';

/** The customer learns that it did not work, never the words of the system behind it. */
export const showErrorInvestment = ({ status }: Problem, onClose?: () => void) =>
  Utils.showActionAlert({
    message: `${t('investmentBond.systemError')}${Number(status) ? ` (${status})` : ''}`,
    actionTex1: t('investmentBond.close'),
    action1: onClose,
    showAction2: false,
    disableTouchOutSide: true,
  });
