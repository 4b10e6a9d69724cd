import { NavigationContext } from '@react-navigation/native';
import { render, screen, within } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { useOnScreen } from '#/components/hooks/useOnScreen';
import { Overlay, Overlays } from './Overlay';

test.each([
  ['above all screens', false],
  ['within a screen that the phone shows in a window of its own', true],
])('a question lies %s', async (_, ownWindow) => {
  await render(
    <Overlays>
      <View testID="screen">
        <Overlays ownWindow={ownWindow}>
          <Overlays>
            <Overlay>
              <Text>Reset the PIN?</Text>
            </Overlay>
          </Overlays>
        </Overlays>
      </View>
    </Overlays>,
  );
  expect(screen.getByText('Reset the PIN?')).toBeOnTheScreen();
  const inside = within(screen.getByTestId('screen', { includeHiddenElements: true }));
  expect(inside.queryAllByText('Reset the PIN?')).toHaveLength(ownWindow ? 1 : 0);
});

const Seen = () => <Text>{useOnScreen() ? 'in front' : 'covered'}</Text>;

test('what lies above all screens knows when its own one is covered', async () => {
  const covered = { isFocused: () => false, addListener: () => () => {} };
  await render(
    <Overlays>
      <NavigationContext value={covered as never}>
        <Overlay>
          <Seen />
        </Overlay>
      </NavigationContext>
    </Overlays>,
  );
  expect(screen.getByText('covered')).toBeOnTheScreen();
});
