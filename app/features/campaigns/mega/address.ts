import { Config } from '#/core/config';

/** Whether an address is one of the game's own pages: the same scheme, host and port, and below its path. */
export function isUnder(address: string, base: string = Config.URL_MEGA_GAME): boolean {
  try {
    const [page, home] = [new URL(address), new URL(base)];
    return page.protocol === home.protocol && page.host === home.host && page.pathname.startsWith(home.pathname);
  } catch {
    return false;
  }
}
