import { Linking, Platform } from 'react-native';
import { record } from './recorder';
import { isRestart } from './updates';

const SERVICE = 'attribution';

export type LinkEvent = { type?: string; data: { link?: string; referralCode?: string; program_code?: string } };
export type InstallEvent = {
  data: LinkEvent['data'] & { is_first_launch?: string | boolean; af_status?: string; campaign?: string };
};
export type AttributionListeners = {
  /** The app was opened, or brought back, by a link. */
  onDeepLink: (event: LinkEvent) => void;
  /** Whether this run is the first after an installation, and which campaign led to it. */
  onInstall: (event: InstallEvent) => void;
};
export type AttributionOptions = { devKey: string; appId: string; isDebug: boolean; timeToWaitForConsent: number };

const eventOf = (link: string): LinkEvent => ({
  type: 'onDeepLinking',
  data: {
    link,
    referralCode: /[?&]referralCode=([^&#]+)/.exec(link)?.[1],
    program_code: /[?&]program_code=([^&#]+)/.exec(link)?.[1],
  },
});

/** The link that started the app. After a restart the phone still names it, though it was followed before. */
const firstLink = async () => ((await isRestart()) ? null : Linking.getInitialURL());

/**
 * The attribution service. Its kit comes with the vendor's contract and tells of installations too; the links that the
 * phone itself hands to the app arrive without it.
 */
export const attribution = {
  async start(options: AttributionOptions, { onDeepLink }: AttributionListeners) {
    record(SERVICE, 'start', { ...options, devKey: undefined });
    Linking.addEventListener('url', ({ url }) => onDeepLink(eventOf(url)));
    const link = Platform.OS === 'ios' && (await firstLink());
    if (link) onDeepLink(eventOf(link));
  },
  logEvent: (name: string, values: Record<string, unknown>) => record(SERVICE, 'logEvent', name, values),
  setUninstallToken: (_token: string) => record(SERVICE, 'setUninstallToken'),
};

/** The link that started the app, where the phone keeps it apart from those that arrive later. */
export const startingLink = async () => (Platform.OS === 'android' ? await firstLink() : null);
