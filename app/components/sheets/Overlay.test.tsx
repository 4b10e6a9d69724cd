import { render, screen, within } from '@testing-library/react-native';
import { Text, View } from 'react-native';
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
