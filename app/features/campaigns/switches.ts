import type { ApplicationState } from '#/core/application/state';

export type Campaign = ApplicationState['configFloatButton'][number];

/** A part of a campaign that the bank switches on and off, and from when to when it goes. */
export type EventTimeFrame = { name: string; status?: unknown; fromDate?: string; toDate?: string };

export const LUCKY_MONEY = 'LIXI2024';
export const MEGA_GAME = 'MEGAGAME';

const framesOf = (campaign?: Campaign) => (campaign?.eventTimeFrameConfigList ?? []) as readonly EventTimeFrame[];

export const isOn = (frame?: EventTimeFrame) => frame?.status === true;

/** Whether any campaign has switched this on. */
export const anyIsOn = (campaigns: readonly Campaign[] | undefined, name: string) =>
  (campaigns ?? []).some((campaign) => framesOf(campaign).some((frame) => frame.name === name && isOn(frame)));

/** The event itself goes by the first campaign alone. */
export const frameOf = (campaigns: readonly Campaign[] | undefined, name: string) =>
  framesOf(campaigns?.[0]).find((frame) => frame.name === name);

/** What the home shows of a campaign while it runs. */
export const runningOf = (campaigns: readonly Campaign[] | undefined, name: string) =>
  campaigns?.find(({ meName, meStatus }) => meName === name && meStatus === true);
