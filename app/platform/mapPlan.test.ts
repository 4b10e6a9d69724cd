import { addressOf, pointOf, tilesAround } from './mapPlan';

test('the map begins again where the world ends, but not above and below it', () => {
  expect(pointOf({ latitude: 0, longitude: 0 }, 1)).toEqual({ x: 256, y: 256 });
  const inCorner = tilesAround(pointOf({ latitude: 84, longitude: -179 }, 3), { width: 256, height: 256 }, 3);
  expect(new Set(inCorner.map(({ row }) => row))).toEqual(new Set([0, 1]));
  const addresses = inCorner.map((tile) => addressOf('https://map.example/{z}/{x}/{y}.png', tile, 3));
  expect(addresses).toEqual(expect.arrayContaining(['https://map.example/3/7/0.png', 'https://map.example/3/0/1.png']));
});
