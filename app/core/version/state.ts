import { slice } from '#/core/slice';

export type VersionState = { versionComplete: { isForceUpdate?: boolean; appLink?: string } | null };

const initial: VersionState = { versionComplete: null };

export const version = slice(
  'version',
  initial,
  {
    getData: {
      type: 'GET_DATA',
      request: 'checkAppVersion',
      // Nobody asked for it, so nobody hears that it failed.
      flags: { hideError: true },
      clears: ['versionComplete'],
      keeps: 'versionComplete',
    },
  },
  // Which version the bank asks for does not depend on who is signed in.
  {},
  { outlivesSignOut: true },
);

export const versionOperations = version.operations;
