import { Config } from '#/core/config';
import { md5 } from '#/core/crypto';
import { getPreviousScreenName, getScreenName } from '#/core/navigation';
import { quietly } from '#/core/quietly';
import { storeService } from '#/core/storage/storeService';
import { getState } from '#/core/store';
import { withoutSecrets } from '#/core/withoutSecrets';
import { appVersion, uniqueId } from '#/platform/device';
import type { BusinessFields, CustomerField } from './businessFields';
import type { TrackingEvent } from './eventTables';
import { type Fields, merge, reasonOf } from './records';
import { GESTURE_STATUS, GESTURE_TYPE, TAXONOMY_1, TAXONOMY_2 } from './vocabularies';

/** What a call tells beside the entry of its feature's table. */
export type TrackingRecord<Event extends TrackingEvent = TrackingEvent> = {
  data?: {
    screen_name?: string;
    previous_screen_name?: string | null;
    screen_id?: string;
    status?: keyof typeof GESTURE_STATUS;
    object_type?: keyof typeof GESTURE_TYPE;
    /** The text of the control that was pressed. */
    object_name?: string;
    /** "id_" and the route that it leads to. */
    object_id?: string;
    /** Why the step failed. */
    errContent?: unknown;
  };
  /** What the business wants to know; only Custom events carry it. */
  dataCustom?: Event extends keyof BusinessFields ? { [Field in BusinessFields[Event]]?: unknown } : Fields;
  /** What the analytics service keeps of the customer. */
  dataAttribute?: { [Field in CustomerField]?: unknown };
};

/** Personal fields that only the bank may read in full, and what they are. */
const MASKED = {
  received_card_number: 'CARD',
  account_no: 'ACCOUNT',
  account_number: 'ACCOUNT',
  transfer_bank_account_number: 'ACCOUNT',
  date_of_birth: 'DOB',
  received_bank_account: 'ACCOUNT',
  quilla_account: 'ACCOUNT',
  vna_cardno: 'ACCOUNT',
};
const MASKING_TIME = 450;

const user = () => getState().user;

/** Empty when the bank does not answer in time: the value itself never goes out in its place. */
async function getP2Data(type: string, piiDataRaw: unknown): Promise<string> {
  if (!piiDataRaw) return '';
  const tooLate = new AbortController();
  const timer = setTimeout(() => tooLate.abort(), MASKING_TIME);
  try {
    const answer = await fetch(`${Config.API_URL_EDGE}service-helper/public/pii-service/mask-data`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ piiDataRaw, type, fullName: user()?.fullName ?? '' }),
      signal: tooLate.signal,
    });
    return (await answer.json()).response.piiDataProtected ?? '';
  } catch {
    return '';
  } finally {
    clearTimeout(timer);
  }
}

async function masked(record: Fields) {
  const safe = { ...record };
  for (const [field, type] of Object.entries(MASKED))
    if (field in safe) safe[field] = await getP2Data(type, safe[field]);
  return safe;
}

let sessionId = '';
let previousScreen = '';

async function send(event: TrackingEvent, { data = {}, dataCustom = {}, dataAttribute }: TrackingRecord) {
  const now = String(Date.now());
  const screen_name = data.screen_name || getScreenName();
  let previous_screen_name = data.previous_screen_name || getPreviousScreenName(previousScreen);
  const [{ entryOf }, { InsiderService, MParticleService }, campaign] = await Promise.all([
    import('./eventTables'),
    import('./services'),
    storeService.getCampaignAppflyer().catch(() => ''),
  ]);
  const { domain_name, eventName, eventType, screen_id, mParticleInsiderConfig, dataDefault } = entryOf(event);
  sessionId ||= md5(uniqueId() + now);

  if (domain_name !== 'idcall') {
    const isHome = eventType === 'ScreenView' && (data.screen_id || screen_id) === 'id_HomeScreen';
    previousScreen = (isHome ? previous_screen_name : screen_name) ?? '';
    if (screen_name === previous_screen_name) previous_screen_name = null;
  }
  const { message = '', ...reason } = reasonOf(data.errContent);
  const failed = eventType === 'Gesture' && data.status === GESTURE_STATUS.FAIL;
  const context = {
    domain_name,
    screen_name,
    previous_screen_name,
    screen_id: data.screen_id || screen_id,
    user_id: user()?.cif ?? '',
    device_id: uniqueId(),
    app_version: appVersion,
    af_campaign_id: campaign ?? '',
    session_id: sessionId,
    error_code: reason.status || reason.code || '',
    error_message_system: message,
    error_message_ui: message,
    taxonomy: domain_name === 'onboarding' ? TAXONOMY_1 : TAXONOMY_2,
    timestamp: '',
    status: '',
    object_type: '',
    object_name: '',
    object_id: '',
    start_timestamp: eventType === 'ScreenView' ? now : '',
  };
  const { status, object_type, object_name, object_id } = data;
  const tap = { status: GESTURE_STATUS.SUCCESS, object_type: GESTURE_TYPE.BUTTON };
  const gesture = { timestamp: now, ...merge(tap, dataDefault, { status, object_type, object_name, object_id }) };
  const more = { ScreenView: {}, Gesture: gesture, Custom: dataCustom }[eventType];
  const record = withoutSecrets({
    eventName: failed ? 'apprb_error' : eventName,
    isNavigation: eventType === 'Gesture' && !failed,
    data: merge(context, await masked(more)),
    dataAttribute: dataAttribute && (await masked(dataAttribute)),
  });
  if (mParticleInsiderConfig.insider) InsiderService.logEventInsider(record);
  if (record.eventName === 'apprb_login_success') void InsiderService.idCallLogin();
  MParticleService.logEventMParticle(record);
}

/**
 * Tells the event-analytics service, and marketing where the event's table says so, what customers do. Nobody waits for
 * it and nothing of it can fail the caller.
 */
export const EventTracker = {
  log: <Event extends TrackingEvent>(event: Event, values: TrackingRecord<Event> = {}) =>
    quietly(() => send(event, values)),
  getUserId: () => user()?.cif ?? '',
  getUserFullName: () => user()?.fullName ?? '',
  getUniqueDeviceId: uniqueId,
};
