import { fireEvent, render, screen } from '@testing-library/react-native';
import { AmountInputText } from './AmountInputText';

test.each([
  ['123,456', '129|3,456', '1,29|3,456'],
  ['1,293,456', '1,2|3,456', '12|3,456'],
  ['123', '1234|', '1,234|'],
  ['1,000,000', '|,000,000', '|000,000'],
  ['5', '00|', '0|'],
])('%p, typed on to %p, reads %p with its caret', async (before, typed, after) => {
  await render(<AmountInputText defaultVal={before} />);
  const field = screen.getByDisplayValue(before);
  const [text, caret] = [typed.replace('|', ''), typed.indexOf('|')];
  await fireEvent(field, 'change', { nativeEvent: { text, selection: { start: caret, end: caret } } });
  await fireEvent.changeText(field, text);
  const { value, selection } = field.props;
  expect(`${value.slice(0, selection.end)}|${value.slice(selection.end)}`).toBe(after);
});
