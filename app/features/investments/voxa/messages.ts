import type { Problem } from '#/core/answers';
import { reasonIn } from '#/core/answers';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';

export const showVoxaError = (onClose?: () => void, problem: Problem = {}) =>
  Utils.showActionAlert({
    message: reasonIn(problem) ?? t('voxa.api_error'),
    actionTex1: t('voxa.close'),
    action1: onClose,
    showAction2: false,
    disableTouchOutSide: Boolean(onClose),
  });
