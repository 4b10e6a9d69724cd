import { isSecure } from '#/core/webPage';
import { openLink } from '#/platform/links';

/** What a contract or its conditions refer to has to come as the bank wrote it. */
export const openSecure = (address?: string) => {
  if (isSecure(address)) void openLink(address);
};
