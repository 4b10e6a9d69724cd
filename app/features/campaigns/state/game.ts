import type { Body } from '#/core/api/types';
import { GAME } from '#/core/constants';
import { slice } from '#/core/slice';

/** Dong, in groups of three digits. */
type TurnPrize = { name?: string };
export type PigTurn = {
  /** "WAIT": not played yet. */
  status?: string;
  prize?: TurnPrize | null;
};
export type GamePrize = { prizeCode: string; name: string; quantity: number };
export type RemainingPrizeInfo = { totalRemainingPrizes: number; updatedAt: string };
export type CollectedWord = { no: number; word: string; wordQuantity: number };

export type GameState = {
  listWords: CollectedWord[];
  allPrizes: GamePrize[];
  rule: Body;
  turn: unknown;
  myPrizes: unknown;
  remainingPrize: RemainingPrizeInfo | null;
  isStopMusic: boolean;
  pigTurns: PigTurn[];
};

const initial: GameState = {
  listWords: [],
  allPrizes: [],
  rule: {},
  turn: [],
  myPrizes: [],
  remainingPrize: null,
  isStopMusic: false,
  pigTurns: [],
};

const GET = { method: 'GET', isGame: true } as const;
const POST = { method: 'POST', isGame: true } as const;

/** An answer without content leaves what is known. */
const keep =
  <Field extends keyof GameState>(field: Field) =>
  (_: GameState, { payload }: { payload?: unknown }) =>
    (payload ? { [field]: payload } : {}) as Partial<GameState>;

export const game = slice('game', initial, {
  getData: { type: 'GET_DATA', request: 'wordGameList', keeps: 'listWords' },
  getGamePrizes: { type: 'GET_GAME_PRIZE', request: 'getPrizePig', flags: GET, keeps: keep('allPrizes') },
  getMyPrizes: { type: 'GET_MY_PRIZE', request: 'getMyPrizes', flags: GET, keeps: keep('myPrizes') },
  getGameInformation: {
    type: 'GET_GAME_INFO',
    request: 'getGameInfo',
    flags: GET,
    keeps: (state, action) =>
      (action.meta?.body as Body | undefined)?.key === GAME.RULE ? keep('rule')(state, action) : {},
  },
  getGameTurns: { type: 'GET_GAME_TURN', request: 'getGameTurn', flags: GET, keeps: keep('turn') },
  playGame: { type: 'POST_TURN', request: 'postGame', flags: POST },
  getTurns: { type: 'GET_ALL_TURNS', request: 'getAllTurns', flags: GET, keeps: keep('pigTurns') },
  poundingPig: { type: 'POUND_PIG', request: 'poundingPig', flags: POST },
  getRemainPrize: { type: 'GET_REMAIN_PRIZE', request: 'getRemainPrize', flags: GET, keeps: keep('remainingPrize') },
  saveIsStopMusic: { type: 'STOP_MUSIC', takes: 'isStopMusic' },
});

export const gameOperations = game.operations;
