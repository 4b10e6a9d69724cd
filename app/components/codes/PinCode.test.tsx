/*
 * Checks the weak-PIN rule on its own, then drives the pad by pressing keys found through their
 * spoken labels. The pad works with pauses, so the tests run on fake time and move the clock by
 * hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { isWeakPin, PinCode, type PinCodeHandle } from './PinCode';

const type = async (digits: string) => {
  for (const digit of digits) await fireEvent.press(screen.getByLabelText(digit));
};
/**
 * The pad changes its state between pauses; advancing inside act lets those changes be drawn
 * before the next step.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// 0123 and 3210 pass because the runs hold no 0; 1122 leaves 11 when divided by 1111.
test.each([
  ['0000', true],
  ['7777', true],
  ['1234', true],
  ['6789', true],
  ['4321', true],
  ['9876', true],
  ['0123', false],
  ['3210', false],
  ['1122', false],
  ['1235', false],
])('%s is weak: %s', (pin, weak) => expect(isWeakPin(pin)).toBe(weak));

test('a PIN is reported once, and nothing changes it until the next attempt', async () => {
  const report = jest.fn();
  const length = jest.fn();
  const pad = createRef<PinCodeHandle>();
  await render(<PinCode ref={pad} status="enter" endProcess={report} getCurrentLength={length} />);

  await type('159');
  await fireEvent.press(screen.getByLabelText('Xoá'));
  expect(length.mock.calls).toEqual([[0], [1], [2], [3], [2]]);

  // 15 and 80 fill the pad, so the delete and the 7 after it are ignored.
  await type('80');
  await fireEvent.press(screen.getByLabelText('Xoá'));
  await type('7');
  expect(report.mock.calls).toEqual([['1580']]);

  // Not awaited: the promise resolves only once the fake clock has moved on, which the wait below
  // does.
  await act(async () => void pad.current?.newAttempt());
  await wait(200);
  await type('2468');
  expect(report).toHaveBeenLastCalledWith('2468');
});

test.each([
  ['stays', 1, [['1592']]],
  ['is gone', 3, []],
])('a PIN that was begun %s after %i minutes away', async (_, minutes, reports) => {
  let tell: (state: AppStateStatus) => void = () => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, hear) => {
    tell = hear as typeof tell;
    return { remove() {} } as never;
  });
  const report = jest.fn();
  await render(<PinCode status="enter" endProcess={report} />);
  await type('159');
  tell('background');
  jest.setSystemTime(Date.now() + minutes * 60_000);
  await act(async () => tell('active'));
  await type('2');
  expect(report.mock.calls).toEqual(reports);
});

test('a repeated PIN that differs is reported as refused', async () => {
  const report = jest.fn();
  await render(<PinCode previousPin="1590" endProcess={report} />);
  await type('1591');
  // A refusal takes 300 + 3000 + 200 + 200 = 3700 ms before it is reported.
  await wait(4000);
  expect(report.mock.calls).toEqual([['1591', true]]);
  await type('1590');
  await wait(500);
  expect(report).toHaveBeenLastCalledWith('1590');
});
