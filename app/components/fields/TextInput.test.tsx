import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { bareNumber } from '#/core/utils/bare';
import { AmountInput } from './AmountInput';
import { AmountInputText } from './AmountInputText';
import { numberOf } from './amount';
import { CurrencyAmountInputText } from './CurrencyAmountInputText';
import { TextInput } from './TextInput';

/** A phone tells of each key and its caret, and a busy one of several keys, before anything is drawn. */
const typeIn = (field: ReturnType<typeof screen.getByDisplayValue>, ...keys: string[]) => {
  const { onChange, onChangeText, onSelectionChange } = field.props;
  return act(() => {
    for (const marked of keys) {
      const [text, caret] = [marked.replace('|', ''), marked.indexOf('|')];
      const selection = { start: caret, end: caret };
      onChange({ nativeEvent: { text, selection } });
      onChangeText(text);
      onSelectionChange({ nativeEvent: { selection } });
    }
  });
};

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
  await typeIn(field, typed);
  const { value, selection } = field.props;
  expect(`${value.slice(0, selection.end)}|${value.slice(selection.end)}`).toBe(after);
});

test('keys that are faster than the screen all count', async () => {
  await render(<AmountInputText defaultVal="4,039" />);
  const field = screen.getByDisplayValue('4,039');
  await typeIn(field, '4,0392|');
  await typeIn(field, '4,03927|', '4,039273|');
  expect(field.props.value).toBe('4,039,273');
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

test.each([
  ['selects something on Android', 'selectionChange', { selection: { start: 0, end: 4 } }],
  ['moves the caret on an iPhone', 'selectionChange', { selection: { start: 4, end: 4 }, text: '1,234' }],
  ['leaves the field', 'blur', {}],
])('whoever %s right after typing keeps it so', async (_, event, nativeEvent) => {
  await render(<AmountInputText defaultVal="123" />);
  const field = screen.getByDisplayValue('123');
  await typeIn(field, '1234|');
  await fireEvent(field, event, { nativeEvent });
  expect(field.props.selection).toBeUndefined();
});

test('the delete key in front of a mark takes nothing, also when it is held down', async () => {
  await render(<AmountInputText defaultVal="22,407" />);
  const field = screen.getByDisplayValue('22,407');
  await typeIn(field, '2|,407');
  await typeIn(field, '2|407');
  expect(field.props.value).toBe('2,407');
});

function TextForm() {
  const [amount, setAmount] = useState(10_500_000);
  return <AmountInputText value={amount} onChangeText={(text) => setAmount(numberOf(text) ?? 0)} />;
}
function NumberForm() {
  const [amount, setAmount] = useState<number | null>(10_500_000);
  return <AmountInput value={amount} onChangeValue={setAmount} precision={0} delimiter="," />;
}

test.each([TextForm, NumberForm])(
  'another first digit finds its zeros, also where a form keeps a number: %p',
  async (Form) => {
    await render(<Form />);
    const field = screen.getByDisplayValue('10,500,000');
    for (const [typed, shown] of [
      ['0,500,000', '0,500,000'],
      ['20,500,000', '20,500,000'],
      ['', ''],
      ['7', '7'],
    ] as const) {
      await fireEvent.changeText(field, typed);
      expect(field.props.value).toBe(shown);
    }
  },
);

const BACK = 'the back key';
const DELETE = 'the delete key';

/** Something is put in a field's text, in place of what is "[selected]" or where the caret "|" stands. */
function changeOf(marked: string, put: string) {
  const from = marked.replace(/[[\]|]/g, '');
  const start = marked.search(/[[|]/);
  const end = marked.includes(']') ? marked.indexOf(']') - 1 : start;
  const first = put === BACK && start === end ? start - 1 : start;
  const last = put === DELETE && start === end ? end + 1 : end;
  const added = put === BACK || put === DELETE ? '' : put;
  const text = from.slice(0, first) + added + from.slice(last);
  return { from, start, end, added, text, caret: first + added.length };
}

type Change = ReturnType<typeof changeOf>;
type Told = { start: number; end?: number; text?: string; isChange?: boolean };

/** What each system tells of a change, in its own order. */
const SYSTEMS: [string, (change: Change) => Told[]][] = [
  [
    'Android',
    ({ start, end, added, text, caret }) => [
      { start, end },
      ...(added ? [{ start: end }] : []),
      { start: caret, text, isChange: true },
      { start: caret },
    ],
  ],
  [
    'an iPhone',
    ({ from, start, end, text, caret }) => [
      { start, end, text: from },
      { start: caret, text },
      { start: caret, text, isChange: true },
    ],
  ],
  [
    'a browser',
    ({ from, start, end, text, caret }) => [
      { start, end, text: from },
      { start: caret, text, isChange: true },
      { start: caret, text },
    ],
  ],
];

describe.each(SYSTEMS)('on %s', (_, tell) => {
  test.each([
    ['VND', '[250,000]', '250000', '250,000'],
    ['VND', '[250,000]', '25000', '25,000'],
    ['VND', '[250,000]', '25.000', '25,000'],
    ['VND', '[250,000]', '1.500.000 đ', '1,500,000'],
    ['VND', '[250,000]', '1 500 000', '1,500,000'],
    ['VND', '[250,000]', 'VND 250000', '250,000'],
    ['VND', '[250,000]', '250 nghìn', '250,000'],
    ['VND', '[250,000]', '5', '5'],
    ['VND', '[250,000]', BACK, ''],
    ['VND', '2[50],000', '70', '270,000'],
    ['VND', '25[0,0]00', BACK, '2,500'],
    ['VND', '77,08[1]', '56', '770,856'],
    ['VND', '250[,]000', BACK, '250,000'],
    ['VND', '1,234,|567', BACK, '123,567'],
    ['VND', '1,234|,567', DELETE, '1,234,567'],
    ['VND', '1,234,5|67', BACK, '123,467'],
    ['VND', '1,234,567|', BACK, '123,456'],
    ['VND', '1,234|,567', '0', '12,340,567'],
    ['VND', '123,456,789,012|', '3', '123,456,789,012'],
    ['AUD', '[1,234.56]', '1234.56', '1,234.56'],
    ['AUD', '[1,234.56]', '1.234,56', '1,234.56'],
    ['AUD', '[1,234.56]', '1,5', '1.5'],
    ['AUD', '[12.50]', '1250', '1,250'],
    ['AUD', '12.|50', BACK, '1.50'],
    ['AUD', '12|.50', DELETE, '12.50'],
    ['AUD', '12[.50]', ',', '12.'],
    ['AUD', '12|', ',', '12.'],
    ['AUD', '1,250|', BACK, '125'],
  ])('%s %s, changed by %p, is %p', async (currency, marked, put, shown) => {
    const change = changeOf(marked, put);
    const Field = currency === 'VND' ? AmountInputText : CurrencyAmountInputText;
    await render(<Field defaultVal={change.from} currency={currency} />);
    const field = screen.getByDisplayValue(change.from);
    const all: Told = { start: 0, end: change.from.length };
    for (const { start, end = start, text, isChange } of [all, ...tell(change)]) {
      const event = { nativeEvent: { text, selection: { start, end } } };
      await fireEvent(field, isChange ? 'change' : 'selectionChange', event);
      if (isChange) await fireEvent.changeText(field, change.text);
    }
    expect(field.props.value).toBe(shown);
  });
});
