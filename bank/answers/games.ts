import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { answers, Content, openServices, refuse } from '../call';
import { written } from '../clock';
import { megaGamePage } from '../megaGame';
import { asPrize, PRIZES, pigGame } from '../pigGame';
import { moneyFor } from '../vouchers';

const WORDS = ['AN', 'KHANG', 'THỊNH', 'VƯỢNG'];

export const gamesAnswers = answers({
  getAllTurns: ({ bank, customer }) => pigGame(bank).turnsOf(customer),
  poundingPig: ({ bank, customer, body }) =>
    pigGame(bank)
      .smash(customer, Number(body.turn))
      .map((dong) => ({ status: 'DONE', prize: asPrize(dong) })),
  getRemainPrize: ({ bank }) => ({
    totalRemainingPrizes: pigGame(bank).remaining(),
    updatedAt: written(bank.clock.now(), 'DD/MM/YYYY'),
  }),
  getPrizePig: () => PRIZES.map(({ dong, ...prize }) => ({ ...prize, ...asPrize(dong) })),
  getMyPrizes: ({ bank, customer }) =>
    pigGame(bank)
      .turnsOf(customer)
      .filter((turn) => 'prize' in turn && turn.prize),
  getGameTurn: ({ bank, customer }) => ({ turn: pigGame(bank).turnsLeft(customer) }),
  wordGameList: ({ customer }) =>
    WORDS.map((word, index) => ({ no: index + 1, word, wordQuantity: (Number(customer.cif) + index) % 3 })),

  getGameStatus: ({ customer, ...call }) => ({
    status: 'ACTIVE',
    name: customer.fullName,
    vouchers: moneyFor({ ...call }, customer, false).filter(({ status }) => status === 'ACTV'),
  }),
});

/** What the game shows, by the names that it asks for. */
const ANIMATIONS: Record<string, string | undefined> = {
  CHUC_MUNG_POP_UP_1: 'success',
  CHUC_MUNG_POP_UP_2: 'success',
  HUT_MAT_POP_UP_1: 'fail',
  HUT_MAT_POP_UP_2: 'fail',
  FRAME1_GIF: 'intro',
};

const page = (isIntro: boolean) => () => new Content('text/html; charset=utf-8', megaGamePage(isIntro));

export const gamesOpenServices = openServices({
  'GET pig-smashing/api/v1/image/{name}.GIF': ({ path }) => {
    const file = ANIMATIONS[path.name ?? ''];
    if (!file) throw refuse(404, ['Không tìm thấy hình', 'There is no such picture']);
    return new Content('image/gif', readFileSync(resolve(__dirname, `../animations/${file}.gif`)));
  },
  'GET mega-game-web/intro': page(true),
  'GET mega-game-web/': page(false),
});
