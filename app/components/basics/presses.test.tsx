import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ConfirmButton, ConfirmButtonCustome } from '#/components/buttons/ConfirmButton';
import { CustomInput } from '#/components/codes/CustomInput';
import { Overlays } from '#/components/sheets/Overlay';
import { AnimatedLoadingOverlay } from './Loading';

beforeEach(() => {
  jest.useFakeTimers();
});

const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

test.each([
  ['ConfirmButton', ConfirmButton, 1000],
  ['ConfirmButtonCustome', ConfirmButtonCustome, 5000],
])('%s takes one press, then rests', async (_, Button, rest) => {
  const onPress = jest.fn();
  await render(<Button text="Pay" onPress={onPress} />);
  const press = () => fireEvent.press(screen.getByRole('button'));
  await press();
  await wait(rest - 1);
  await press();
  expect(onPress).toHaveBeenCalledTimes(1);
  await wait(1);
  await press();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a page that waits can be reached neither by hand nor by ear', async () => {
  const page = (isWaiting: boolean) => (
    <Overlays>
      <ConfirmButton text="Pay" />
      {isWaiting && <AnimatedLoadingOverlay />}
    </Overlays>
  );
  const { rerender } = await render(page(true));
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  await rerender(page(false));
  expect(screen.getByRole('button')).toBeOnTheScreen();
});

describe('a code', () => {
  const onComplete = jest.fn();
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText(/ký tự/), text);
  beforeEach(async () => {
    onComplete.mockClear();
    await render(<CustomInput length={4} onComplete={onComplete} />);
  });

  test('is complete 200 ms after its last character', async () => {
    await type('ab-1');
    await wait(200);
    await type('ab12');
    await wait(199);
    expect(onComplete).not.toHaveBeenCalled();
    await wait(1);
    await type('ab123');
    await wait(1000);
    expect(onComplete.mock.calls).toEqual([['AB12']]);
  });

  test.each([
    ['the entry has closed', () => screen.unmount()],
    ['a character was taken back', () => type('AB1')],
  ])('is not reported once %s', async (_, change) => {
    await type('ab12');
    await change();
    await wait(1000);
    expect(onComplete).not.toHaveBeenCalled();
  });
});

test('of a pasted message only its code is taken', async () => {
  const onChange = jest.fn();
  await render(<CustomInput onlyDigits onChange={onChange} />);
  const message = 'Ma xac thuc cua Quy khach la 32937677, hieu luc 5 phut';
  await fireEvent.changeText(screen.getByLabelText(/ký tự/), message);
  expect(onChange).toHaveBeenCalledWith('32937677');
});
