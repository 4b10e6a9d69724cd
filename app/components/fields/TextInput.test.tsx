import { fireEvent, render, screen } from '@testing-library/react-native';
import { AmountInputText } from './AmountInputText';

test.each([
  ['a digit before a new group', '123,456', '1293,456', 3, 4],
  ['a digit less', '1,293,456', '1,23,456', 3, 2],
  ['a digit at the end', '123', '1234', 4, 5],
])('the caret stays behind %s', async (_, before, typed, caret, place) => {
  await render(<AmountInputText defaultVal={before} />);
  const field = screen.getByDisplayValue(before);
  await fireEvent(field, 'change', { nativeEvent: { text: typed, selection: { start: caret, end: caret } } });
  await fireEvent.changeText(field, typed);
  expect(field.props.selection).toEqual({ start: place, end: place });
});
