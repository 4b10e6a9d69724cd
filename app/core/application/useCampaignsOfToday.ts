import { useSelector } from '#/core/store';
import { Utils } from '#/core/utils';

/** What the bank said on another day says nothing of today. */
export const useCampaignsOfToday = () =>
  useSelector(({ application: { configFloatButton, timeResponseConfigFloatButton: day } }) =>
    day === Utils.currentDateToStringServerDate() ? configFloatButton : undefined,
  );
