import { fireEvent, render, screen } from '@testing-library/react-native';
import { bareNumber } from '#/core/utils/bare';
import { AmountInputText } from './AmountInputText';
import { TextInput } from './TextInput';

test.each([
  ['123,456', '129|3,456', '1,29|3,456'],
  ['1,293,456', '1,2|3,456', '12|3,456'],
  ['1,500,000', '1|500,000', '|500,000'],
  ['1,500,000', '1,500,0.|00', '1,500,0|00'],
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

test.each([
  ['GB29 NWBK 6016 1331 9268 19\u200e', 'GB29NWBK60161331926819'],
  ['1002–8866-01', '1002886601'],
  ['MT84 MALT 0110 0001 2345 MTLC AST0 01S 99999', 'now'],
])('%p is taken as %p, and counted as that', async (pasted, taken) => {
  const onChangeText = jest.fn();
  await render(<TextInput value="now" read={bareNumber} maxLength={34} onChangeText={onChangeText} />);
  await fireEvent.changeText(screen.getByDisplayValue('now'), pasted);
  expect(onChangeText).toHaveBeenCalledWith(taken);
});
