import { Config } from '#/core/config';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';

/** For customers who may look at their money but not move it. */
export const tellNotAllowed = (closed?: () => void) =>
  Utils.showActionAlert({
    message: t('account.not_allow_message'),
    actionTex1: t('account.call_qzb_center'),
    action1: () => {
      closed?.();
      void Utils.phoneCall(Config.phoneNumber);
    },
    actionTex2: t('account.cancel_popup'),
    action2: closed,
    disableTouchOutSide: !!closed,
  });
