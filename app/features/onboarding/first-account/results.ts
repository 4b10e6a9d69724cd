import type { TextKey } from '#/core/translator';
import { Colors } from '#/themes/colors';
import type { ImageName } from '#/themes/images';

/** Why there is no account yet. */
export const RESULT_TYPE = {
  EkycFail: 'EkycFail',
  /** The bank may still be at it. */
  Fail018: 'Fail018',
  Failure: 'failure',
  Unknown: 'unknown',
} as const;
export type OpenAccountResultType = (typeof RESULT_TYPE)[keyof typeof RESULT_TYPE];

type Look = { picture: ImageName; title?: TextKey; text: TextKey; color?: string; button?: TextKey };

const LOOKS: Partial<Record<OpenAccountResultType, Look>> = {
  EkycFail: {
    picture: 'timer',
    title: 'openAccount.openNotCompleted',
    text: 'openAccount.openNotCompletedDescription',
    button: 'openAccount.loginNow',
  },
  Fail018: {
    picture: 'imageWaiting2345',
    title: 'openAccount.openPending',
    text: 'openAccount.openPendingDescription',
  },
  failure: {
    picture: 'failed',
    title: 'openAccount.openFail',
    text: 'openAccount.openFailDescription',
    color: Colors.ink,
  },
};

export const lookOf = (type: OpenAccountResultType): Look =>
  LOOKS[type] ?? { picture: 'timer', text: 'openAccount.openFailDescription', color: Colors.brand };
