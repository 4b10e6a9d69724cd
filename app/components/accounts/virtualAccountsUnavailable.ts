import { t } from '#/core/translator';
import { systemAlert } from '#/platform/systemAlert';

/** New virtual accounts are not opened at the moment; what exists is managed as before. */
export const virtualAccountsUnavailable = () =>
  systemAlert(t('application.title_alert_notification'), t('virtual_account.service_unavailable'), [
    { text: t('action.action_close') },
  ]);
