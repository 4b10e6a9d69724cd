import { record } from './recorder';

const SERVICE = 'screenAnalytics';

/** The screen-analytics service. Its kit comes with the vendor's contract; this is what the app tells it. */
export const screenAnalytics = {
  logScreenView: (name: string) => record(SERVICE, 'logScreenView', { screen_name: name, screen_class: name }),
  /** By what the service may know a customer again. */
  setUserId: (id: string) => record(SERVICE, 'setUserId', id),
  logEvent: (name: string, data: Record<string, unknown>) => record(SERVICE, 'logEvent', name, data),
};
