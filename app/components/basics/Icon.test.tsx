/*
 * Renders `Icon` by name and checks the JSON of what it draws.
 */
import { render } from '@testing-library/react-native';
import { Icon, type IconName } from './Icon';

const drawn = async (name: string, size?: number) => {
  const { toJSON } = await render(<Icon name={name as IconName} size={size} />);
  return JSON.stringify(toJSON());
};

// 'toString' stands on every object's prototype, so a plain lookup would find it; nothing drawn
// reads as 'null'.
test('names that come from the bank never break a screen, and the train keeps its own size', async () => {
  expect(await drawn('icvetc')).toBe('null');
  expect(await drawn('toString')).toBe('null');
  expect(await drawn('plus-circle', 30)).toContain('"width":30');
  expect(await drawn('icon-ve-tauxe', 30)).toContain('"width":16.5');
});
