import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { navigationRef, push, resetTo } from '#/core/navigation';
import { Screens } from './Screens';

test('the navigator opens screens that it did not have when it was drawn', async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Screens first="AuthCommon" />
    </NavigationContainer>,
  );
  const names = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
  await act(async () => push('ResetPin'));
  expect(names()).toEqual(['AuthCommon', 'ResetPin']);
  await act(async () => resetTo('SupportCenterScreen'));
  expect(names()).toEqual(['SupportCenterScreen']);
});
