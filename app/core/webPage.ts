import { eventAnalytics } from '#/platform/eventAnalytics';
import { Config } from './config';
import { navigate } from './navigation';

export const SITES = {
  web: process.env.EXPO_PUBLIC_WEB_SITE ?? '',
  offers: process.env.EXPO_PUBLIC_OFFERS_SITE ?? '',
};

export const isSecure = (address: unknown): address is string =>
  typeof address === 'string' && /^https:\/\//i.test(address);

/** An iPhone may go to another host than such an address names here: it writes both signs in its own way. */
const isAmbiguous = (address: string) => /\\|^[^/]*\/\/[^/?]*#/.test(address);

/** Nothing for an address that names no host for sure. */
export const hostOf = (address: string) => {
  try {
    return isAmbiguous(address) ? '' : new URL(address).host;
  } catch {
    return '';
  }
};

/** Whether a page lies on one of the bank's sites, or beside them on the bank's own domain. */
export const isOwnPage = (address: string, sites = [SITES.web, SITES.offers, Config.URL_SITE, Config.API_URL]) =>
  sites
    .map((site) => hostOf(site).replace(/^www\./, ''))
    .some((domain) => domain && `.${hostOf(address)}`.endsWith(`.${domain}`));

/** Opens a page inside the app. Only the bank's own pages are told which visitor comes. */
export async function openPageForVisitor(address: string) {
  if (!isOwnPage(address)) return navigate('ekycWebview', { urlRequest: address, title: '' });
  try {
    const visitor = await eventAnalytics.currentUserId();
    navigate('ekycWebview', { urlRequest: `${address}${address.includes('?') ? '&' : '?'}mpid=${visitor}`, title: '' });
  } catch {
    // Without a visitor the page would not know whom it greets.
  }
}

/** The page that a link names on one of the bank's own sites; nothing when it would lead to another host. */
export function pageOf(site: string, rest: string) {
  const page = site + rest;
  return isSecure(site) && hostOf(page) && hostOf(page) === hostOf(site) ? page : undefined;
}
