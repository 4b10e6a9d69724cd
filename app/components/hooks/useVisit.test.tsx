import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useState } from 'react';
import { navigationRef, popToPop, push, resetToStack } from '#/core/navigation';
import { useVisit } from './useVisit';

const heard: string[] = [];
let lock = (_: boolean) => {};

function Result({ route }: { route: { key: string } }) {
  useVisit(
    route.key,
    () => heard.push('opened'),
    () => heard.push('left'),
  );
  return null;
}

function Locked(props: { route: { key: string } }) {
  const [locked, setLocked] = useState(false);
  lock = setLocked;
  return locked ? null : <Result {...props} />;
}

const Stack = createNativeStackNavigator();

test('a result is opened and left once, whatever a lock covers and uncovers meanwhile', async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="MainScreen">{() => null}</Stack.Screen>
        <Stack.Screen name="Failed" component={Locked as never} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => push('Failed'));
  await act(async () => lock(true));
  await act(async () => lock(false));
  expect(heard).toEqual(['opened']);
  await act(async () => popToPop());
  expect(heard).toEqual(['opened', 'left']);

  // What takes its place begins only when it has cleared up.
  await act(async () => push('Failed'));
  await act(async () => resetToStack([{ name: 'MainScreen' }, { name: 'Failed' }]));
  expect(heard.slice(2)).toEqual(['opened', 'left', 'opened']);
});
