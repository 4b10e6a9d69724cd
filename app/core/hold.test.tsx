import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useHold } from './hold';
import { navigate, navigationRef, pop, push } from './navigation';
import { session, whenJudged } from './session';

const Stack = createNativeStackNavigator();
let hold: ReturnType<typeof useHold>['hold'];
const Form = () => {
  hold = useHold().hold;
  return null;
};
const stack = () => navigationRef.getRootState()!.routes.map(({ name }) => name);

beforeEach(async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="MainScreen" component={() => null} />
        <Stack.Screen name="MessageScreen" component={() => null} />
        <Stack.Screen name="SendComment" component={Form} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('nobody leaves while something is out, and what a notice leads to opens above', async () => {
  await act(async () => push('MessageScreen'));
  await act(async () => push('SendComment'));
  const form = ['MainScreen', 'MessageScreen', 'SendComment'];
  let answer = () => {};
  await act(async () => void hold(new Promise<void>((resolve) => (answer = resolve)), () => {}));
  for (const leave of [pop, () => navigate('MainScreen')]) {
    await act(async () => leave());
    expect(stack()).toEqual(form);
  }
  await act(async () => navigate('MessageScreen', { workOrderCode: 'W1' }));
  expect(stack()).toEqual([...form, 'MessageScreen']);
  await act(async () => answer());
  await act(async () => navigate('MainScreen'));
  expect(stack()).toEqual(['MainScreen']);
});

test('what ends while the customer is away waits under the page that they come back to', async () => {
  await act(async () => push('SendComment'));
  const told = jest.fn();
  session.onBackground();
  await act(async () => void hold(Promise.resolve(), () => {}).then(told));
  whenJudged(() => push('MessageScreen'));
  await act(() => session.onActive());
  expect(stack()).toEqual(['MainScreen', 'SendComment', 'MessageScreen']);
  expect(told).not.toHaveBeenCalled();
  await act(async () => pop());
  expect(told).toHaveBeenCalled();
});
