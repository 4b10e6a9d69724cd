import { anyIsOn, type Campaign, frameOf, isOn, runningOf } from './switches';

const campaign = (meName: string, ...frames: [name: string, status: unknown][]): Campaign => ({
  meName,
  meStatus: true,
  eventTimeFrameConfigList: frames.map(([name, status]) => ({ name, status })),
});

test('a menu entry may be switched on by any campaign, the event itself only by the first', () => {
  const campaigns = [campaign('LIXI2024', ['MENU', 'true']), campaign('OTHER', ['MENU', true], ['WINNERS', true])];
  expect(anyIsOn(campaigns, 'MENU')).toBe(true);
  expect(isOn(frameOf(campaigns, 'WINNERS'))).toBe(false);
  // Only a plain yes counts.
  expect(isOn(frameOf(campaigns, 'MENU'))).toBe(false);
});

test.each([undefined, [], [{ meName: 'LIXI2024', meStatus: 'ACTIVE' }]])(
  'without switches nothing is on: %j',
  (held) => {
    expect(anyIsOn(held, 'MENU')).toBe(false);
    expect(frameOf(held, 'MENU')).toBeUndefined();
    expect(runningOf(held, 'LIXI2024')).toBeUndefined();
  },
);
