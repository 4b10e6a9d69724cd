import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '#/components/basics/Text';
import { LazyTabs } from './LazyTabs';

test('a swipe or a tap opens a page, which is still there after another screen has covered it', async () => {
  jest.useFakeTimers();
  await render(
    <LazyTabs
      tabs={[
        ['a', 'First', <Text key="a">one</Text>],
        ['b', 'Second', <Text key="b">two</Text>],
      ]}
    />,
  );
  const strip = () => screen.getByTestId('pages');
  const tell = async (event: string, nativeEvent: object) => {
    await fireEvent(strip(), event, { nativeEvent });
    await act(() => jest.advanceTimersByTime(200));
  };
  const lies = (width: number) => tell('layout', { layout: { width } });
  const scrolls = (x: number, width = 400) => tell('scroll', { contentOffset: { x }, layoutMeasurement: { width } });
  const chosen = () => screen.getByRole('tab', { selected: true });

  await lies(400);
  expect(screen.queryByText('two')).toBeNull();
  await scrolls(390);
  expect(chosen()).toHaveTextContent('Second');
  expect(screen.getByText('two')).toBeOnTheScreen();
  await lies(0);
  await scrolls(0, 0);
  await lies(400);
  expect(chosen()).toHaveTextContent('Second');
  await fireEvent.press(screen.getByRole('tab', { name: 'First' }));
  expect(chosen()).toHaveTextContent('First');
});
