import { Config } from '#/core/config';
import type { GameGif } from '#/core/gameGif';

const SERVED = {
  SUCCESS_1: 'CHUC_MUNG_POP_UP_1',
  SUCCESS_2: 'CHUC_MUNG_POP_UP_2',
  FAIL_1: 'HUT_MAT_POP_UP_1',
  FAIL_2: 'HUT_MAT_POP_UP_2',
  INTRO: 'FRAME1_GIF',
} as const satisfies Record<keyof typeof GameGif, string>;

export type AnimationName = keyof typeof SERVED;
export const NAMES = Object.keys(SERVED) as AnimationName[];

/** Where the bank has it. */
export const addressOf = (name: AnimationName) => `${Config.API_URL_GAME}pig-smashing/api/v1/image/${SERVED[name]}.GIF`;
