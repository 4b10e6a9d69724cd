import { slice } from '#/core/slice';

const initial = { megaGameStatus: {} };

export const megaGame = slice(
  'megaGame',
  initial,
  {
    getGameStatus: {
      type: 'GET_GAME_STATUS',
      request: 'getGameStatus',
      flags: { method: 'GET', usingEdge: true },
      keeps: 'megaGameStatus',
      fails: () => initial,
    },
  },
  // The game outlives a sign-out.
  {},
  { outlivesSignOut: true },
);

export const megaGameOperations = megaGame.operations;
