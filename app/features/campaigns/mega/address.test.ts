import { isUnder } from './address';

test.each([
  ['https://game.bank.example/mega/intro', true],
  ['https://game.bank.example/mega/', true],
  ['https://game.bank.example.evil/mega/', false],
  ['https://game.bank.example@evil.example/mega/', false],
  ['http://game.bank.example/mega/', false],
  ['https://game.bank.example:8443/mega/', false],
  ['https://game.bank.example/other/', false],
  ['https://game.bank.example/mega/../other/', false],
  ['', false],
])('%s', (address, isOwn) => expect(isUnder(address, 'https://game.bank.example/mega/')).toBe(isOwn));
