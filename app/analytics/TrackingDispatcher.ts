import { Utils } from '#/core/utils';
import type { AppsflyerEvent } from './AppsflyerEventName';
import { AppsflyerTracker, type AttributionData } from './AppsflyerTracker';
import { reasonOf } from './records';
import { LOG_TYPE } from './vocabularies';

type TimedData = AttributionData & { object_name?: string; end_timestamp?: number };
export type DispatchedEvent = { type: LOG_TYPE; eventName: AppsflyerEvent; data?: TimedData };

const { clean_vietnamese } = Utils;
const starts = new Map<AppsflyerEvent, number>();

/** Events for a service that is not here are dropped. */
const SERVICES: { readonly [Type in LOG_TYPE]?: typeof AppsflyerTracker } = { [LOG_TYPE.APPSFLYER]: AppsflyerTracker };

/** A start serves one event only. */
function timed({ eventName, data = {} }: DispatchedEvent): TimedData {
  const start_timestamp = starts.get(eventName);
  if (start_timestamp === undefined) return data;
  starts.delete(eventName);
  const end_timestamp = Date.now();
  const time_duration = Math.abs(end_timestamp - start_timestamp);
  return { ...data, object_name: clean_vietnamese(data.object_name), start_timestamp, end_timestamp, time_duration };
}

/** The end of what was timed is when the screen or the bank answered. */
const answered = ({ end_timestamp, ...data }: TimedData): TimedData =>
  end_timestamp ? { ...data, response_timestamp: end_timestamp } : data;

/** For screens that also want to know how long a step took. */
export const TrackingDispatcher = {
  startTimeByEventName(event: AppsflyerEvent, start = Date.now()) {
    starts.set(event, start);
  },
  logScreenViewEvent(event: DispatchedEvent) {
    SERVICES[event.type]?.logScreenViewEvent(event.eventName, answered(timed(event)));
  },
  logBizEventSuccess(event: DispatchedEvent) {
    const { time_duration: _, ...data } = answered(timed(event));
    SERVICES[event.type]?.logBizEvent(event.eventName, { ...data, object_name: clean_vietnamese(data.object_name) });
  },
  logBizEventError(event: DispatchedEvent) {
    SERVICES[event.type]?.logBizEvent(event.eventName, timed(event));
  },
  getErrorData(error: unknown) {
    const reason = reasonOf(error);
    return {
      error_data: { status: reason.status ?? 'undefine', error_data: clean_vietnamese(JSON.stringify(reason)) },
      error_message: clean_vietnamese(reason.message ?? 'undefine'),
    };
  },
};
