import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { screenLayout } from './screen';

type Named = { name: string }[];
const given: { answer: unknown } = { answer: 'not a list' };
const Names = () => <Text>{(given.answer as Named).map(({ name }) => name)}</Text>;

test('a screen that cannot draw an answer says so, and can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // A tab hears of the stack above it, where it has no place of its own.
  const navigation = { replace: jest.fn() };
  await render(screenLayout({ children: <Names />, route: { name: 'HomeScreen' }, navigation }));
  given.answer = [{ name: 'Thu Hà' }];
  await fireEvent.press(screen.getByText('Thử lại'));
  expect(screen.getByText('Thu Hà')).toBeTruthy();
  expect(navigation.replace).not.toHaveBeenCalled();
});
