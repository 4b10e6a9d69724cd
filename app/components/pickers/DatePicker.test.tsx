import { fireEvent, render, screen } from '@testing-library/react-native';
import { DatePicker } from './DatePicker';

jest.mock('#/platform/DateWheel', () => ({ DateWheel: () => null }));

const day = (date: number) => new Date(2026, 4, date);

test.each([
  ['the day held', day(12), day(12)],
  ['the first day allowed, when the day held lies before it', day(3), day(10)],
  ['the last day allowed, when the day held lies behind it', day(25), day(20)],
])('a wheel that nobody turned gives %s', async (_, held, given) => {
  const confirm = jest.fn();
  await render(<DatePicker date={held} minDate={day(10)} maxDate={day(20)} onPressConfirm={confirm} />);
  await fireEvent.press(screen.getByRole('button'));
  await fireEvent.press(screen.getByText('Đồng ý'));
  expect(confirm.mock.calls).toEqual([[given]]);
});

test('a day that nobody can read is none', async () => {
  await render(<DatePicker date={new Date('N/A')} datePlaceHolder="Choose a day" />);
  expect(screen.getByText('Choose a day')).toBeOnTheScreen();
});
