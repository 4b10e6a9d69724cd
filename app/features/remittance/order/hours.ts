import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import type { FileDetail } from '../records';

/** Orders abroad are taken in the bank's working hours; outside them the customer is told when those are. */
export function areOrdersTaken({ workingDay }: FileDetail) {
  const isOpen = !!workingDay && Utils.ttrWorkingDay();
  if (!isOpen) Utils.alert(t('application.title_alert_notification'), t('ttr.overtime_transaction'));
  return isOpen;
}
