import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useHold } from './hold';
import { navigate, navigationRef, pop, push } from './navigation';

const Stack = createNativeStackNavigator();
let hold: ReturnType<typeof useHold>['hold'];
const Form = () => {
  hold = useHold().hold;
  return null;
};
const stack = () => navigationRef.getRootState()!.routes.map(({ name }) => name);

test('nobody leaves while something is out, and what a notice leads to opens above', async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="MainScreen" component={() => null} />
        <Stack.Screen name="MessageScreen" component={() => null} />
        <Stack.Screen name="SendComment" component={Form} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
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
