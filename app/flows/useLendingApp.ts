/*
 * Asks the bank for the address of its lending app and opens it. The hook returns the opener
 * together with the busy flag of its request.
 */
import type { ApiAction, Body } from '#/core/api/types';
import { useAsk } from '#/core/ask';
import { resourceHttp } from '#/core/house';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { deviceName } from '#/platform/device';

const getDravoAppLink = (body: Body): ApiAction<{ appURL?: string } | null> => ({
  type: 'opencard/GET_DRAVO_APP_LINK',
  meta: { ...resourceHttp.getDravoAppLink, body },
});

/** Leads to the bank's lending app; the bank says where it is found. */
export function useLendingApp() {
  const [ask, busy] = useAsk();
  const open = async () => {
    const phone = { deviceName, deviceId: Utils.getUserDeviceID() };
    const answer = await ask(getDravoAppLink(phone), { repeatable: true });
    if (!answer.ok) return;
    const address = answer.data?.appURL;
    // An absent address skips the opening, and an address that did not open ends in the same
    // alert; a failed request has already returned above.
    if (!address || !(await Utils.openUrl(address))) Utils.showAlertClose(t('qzbplus.lending_app_missing'));
  };
  return [open, busy] as const;
}
