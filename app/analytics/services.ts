import { Config } from '#/core/config';
import { quietly } from '#/core/quietly';
import { getState } from '#/core/store';
import { Utils } from '#/core/utils';
import { eventAnalytics, type Identity } from '#/platform/eventAnalytics';
import { marketing } from '#/platform/marketing';
import { screenAnalytics } from '#/platform/screenAnalytics';
import { EventTracker } from './EventTracker';
import { type Fields, reasonOf } from './records';

type JourneyEvent = { eventName: string; isNavigation: boolean; data: Fields; dataAttribute?: Fields };
type Customer = { cif?: string; mobile_no?: string; email?: string; nId?: string; type?: string };

const RETRY = 1000;
/** Tries once more after a while; the second failure counts. */
const twice = <Answer>(attempt: () => Promise<Answer>) =>
  attempt().catch(() => new Promise((resolve) => setTimeout(resolve, RETRY)).then(attempt));

const phones = (number?: string): Identity => {
  const mobile = Utils.convertToVietnamPhone(number);
  return mobile ? { mobile, secondPhone: mobile } : {};
};

const logIdCallError = (error: unknown) =>
  EventTracker.log('apprb_idcall', {
    data: {
      status: 'FAIL',
      object_type: 'AUTO',
      object_name: 'IDCall',
      object_id: 'id_IDCall',
      errContent: { message: reasonOf(error).message ?? String(error ?? '') },
    },
  });

/** The event-analytics service knows the customer first; marketing follows with the id given there. */
async function executeIDCall(identity: Identity) {
  try {
    const mpid = await twice(() => eventAnalytics.login(identity));
    await twice(() => marketing.login({ mpid }));
  } catch (error) {
    logIdCallError(error);
  }
}

const signedIn = (): Customer => {
  const { cif, cifNo, mobile, email, certCode } = getState().user ?? {};
  return { cif: cif || cifNo, mobile_no: mobile, email, nId: certCode };
};

/** Marketing and who the customer is to the outside services. No failure reaches the caller. */
export const InsiderService = {
  async initInsider() {
    marketing.start(Config.PARTNER_NAME_INSIDER, process.env.EXPO_PUBLIC_APP_GROUP ?? '');
    await executeIDCall({});
  },
  /** Called once the phone lets the app know where it is. */
  initLocationInsider() {
    marketing.setLocationOptin(true);
    marketing.registerWithQuietPermission(false);
    marketing.startTrackingGeofence();
  },
  logEventInsider({ eventName, data }: JourneyEvent) {
    marketing.logEvent(
      eventName,
      Object.fromEntries(Object.entries(data).map(([name, value]) => [name, String(value ?? '')])),
    );
  },
  /** Without a customer it is the one who is signed in. */
  async idCallLogin({ cif, mobile_no, email, nId, type }: Customer = signedIn()) {
    if (cif) quietly(() => screenAnalytics.setUserId(cif));
    await executeIDCall({
      ...(nId && { other: `${nId}_${type || 'IDC'}` }),
      ...(email && { email }),
      ...(cif && { customerId: cif }),
      ...phones(mobile_no),
    });
  },
  /** Somebody who is no customer yet has proved a phone number. */
  async idCallIdentify({ mobile_no }: Pick<Customer, 'mobile_no'>) {
    await eventAnalytics
      .identify(phones(mobile_no))
      .then((mpid) => marketing.login({ mpid }))
      .catch(() => {});
  },
  async idCallLogout() {
    await eventAnalytics
      .logout()
      .then((mpid) => marketing.logout({ mpid }))
      .catch(() => {});
  },
};

export const MParticleService = {
  logEventMParticle({ eventName, isNavigation, data, dataAttribute = {} }: JourneyEvent) {
    eventAnalytics.logEvent(eventName, {
      type: isNavigation ? 'navigation' : 'other',
      attributes: data,
      flags: { 'Facebook.ActionSource': 'app' },
    });
    for (const [name, value] of Object.entries(dataAttribute)) eventAnalytics.setUserAttribute(name, String(value));
  },
};
