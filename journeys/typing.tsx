import { act, cleanup, render, screen } from '@testing-library/react-native';
import { type ComponentProps, type ComponentType, useState } from 'react';
import { Platform } from 'react-native';
import { AmountInput } from '#/components/fields/AmountInput';
import { AmountInputText } from '#/components/fields/AmountInputText';
import { CurrencyAmountInputText } from '#/components/fields/CurrencyAmountInputText';
import { EnterPhoneNumber } from '#/components/fields/EnterPhoneNumber';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { TextInput } from '#/components/fields/TextInput';
import { ChangeSecretPage, NO_SECRETS } from '#/components/pages/ChangeSecretPage';
import { bareNumber } from '#/core/utils/bare';
import { Keyboard } from './keyboard';

const NAME = 'field';
type Start = { start: string };

function Words({ start, ...rest }: Start & ComponentProps<typeof TextInput>) {
  const [text, setText] = useState(start);
  return <TextInput accessibilityLabel={NAME} {...rest} value={text} onChangeText={setText} />;
}
const AccountNumber = (field: Start) => <Words {...field} read={bareNumber} />;
function PhoneNumber({ start }: Start) {
  const [number, setNumber] = useState(start);
  return <EnterPhoneNumber title={NAME} phoneNumberFill={number} onChangePhoneNumber={setNumber} />;
}
/** In capitals once it is left. */
function NameOnCard({ start }: Start) {
  const [name, setName] = useState(start);
  const finish = (shown: string) => setName(shown.toUpperCase());
  return <FieldInputCardPayment title={NAME} value={name} onChange={setName} onBlurValue={finish} />;
}
const Dong = ({ start }: Start) => <AmountInputText accessibilityLabel={NAME} defaultVal={start} maxLength={30} />;
const Dollars = ({ start }: Start) => (
  <CurrencyAmountInputText accessibilityLabel={NAME} defaultVal={start} currency="AUD" />
);
function Sum({ start }: Start) {
  const [sum, setSum] = useState<number | null>(Number(start.replaceAll(',', '')));
  return <AmountInput accessibilityLabel={NAME} value={sum} onChangeValue={setSum} precision={0} delimiter="," />;
}

type Step = (keyboard: Keyboard) => void;
const key =
  (put: string): Step =>
  (keyboard) =>
    keyboard.key(put);
const word =
  (put: string): Step =>
  (keyboard) =>
    keyboard.compose(put);
const back: Step = (keyboard) => keyboard.back();
const leave: Step = (keyboard) => keyboard.leave();
const tap =
  (start: number, end?: number): Step =>
  (keyboard) =>
    keyboard.select(start, end);
const keys = (text: string) => [...text].map(key);

/** What a field holds after all that happens before each of its drawings. */
async function typed(Field: ComponentType<Start>, start: string, drawings: Step[][]) {
  await render(<Field start={start} />);
  const keyboard = new Keyboard(screen.getByLabelText(NAME));
  await keyboard.draw();
  for (const steps of drawings) {
    for (const step of steps) step(keyboard);
    await keyboard.draw();
  }
  await cleanup();
  return keyboard.text;
}

test.each<[string, ComponentType<Start>, string, Step[][], string]>([
  ['a password', Words, 'Thuha', [keys('@2'), keys('027')], 'Thuha@2027'],
  ['a taken word and its late blank', Words, 'Tien', [[key(' '), word('n')], [word('nh')], [word('nha')]], 'Tien nha'],
  ['a name and its end', NameOnCard, 'Lan', [[key('h'), leave]], 'LANH'],
  ['a number from abroad', PhoneNumber, '', [keys('+84'), keys('9 1'), keys('23'), keys('45678')], '0912345678'],
  ['an amount over another', Dong, '1,500', [[tap(0, 5), key('2.500.000')]], '2,500,000'],
  ['a key for three zeros', Dong, '1,200', [[key('5'), key('000')]], '12,005,000'],
  ['a digit after a refused key', Dong, '1,500', [[key('a'), tap(2)], [tap(5)], [key('7')]], '15,007'],
  ['half a dollar more', Dollars, '12', [keys(',5')], '12.5'],
  ['another first digit', Dong, '1,500,000', [[tap(1), back, key('2')]], '2,500,000'],
])(`on ${Platform.OS} a busy phone takes %s`, async (_, Field, start, drawings, text) => {
  expect(await typed(Field, start, drawings)).toBe(text);
});

function NewPassword() {
  const [secrets, setSecrets] = useState(NO_SECRETS);
  const labels = { current: 'now', wanted: 'new', again: 'again' };
  const rest = { title: '', note: '', button: { onPress() {} }, field: () => ({}) };
  return <ChangeSecretPage {...rest} labels={labels} secrets={secrets} onChange={setSecrets} />;
}

test(`a password that an ${Platform.OS} phone has made up stands in both fields`, async () => {
  await render(<NewPassword />);
  const fields = ['new', 'again'].map((label) => screen.getByLabelText(label));
  const event = { nativeEvent: { text: 'Moi@2027', eventCount: 1 } };
  await act(async () => {
    for (const { props } of fields) props.onChange(event);
  });
  expect(fields.map(({ props }) => props.text)).toEqual(['Moi@2027', 'Moi@2027']);
});

test.each<[string, ComponentType<Start>, string]>([
  ['words', Words, 'an @.1'],
  ['an account', AccountNumber, '0123456789'],
  ['dong', Dong, '0123456789'],
  ['dollars', Dollars, '0123456789,'],
  ['a sum', Sum, '0123456789'],
])(`on ${Platform.OS} %s typed on a busy phone is what a quick one has`, async (_, Field, allowed) => {
  let seed = 7;
  const any = (below: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % below;
  };
  for (let run = 0; run < 20; run++) {
    const isInside = any(2);
    const step = () => (isInside || any(3) ? key(allowed[any(allowed.length)]!) : back);
    const drawings = Array.from({ length: 3 }, () => [
      ...(isInside ? [tap(any(6))] : []),
      ...Array.from({ length: 1 + any(3) }, step),
    ]);
    const quick = drawings.flat().map((one) => [one]);
    expect(await typed(Field, '1,500', drawings)).toBe(await typed(Field, '1,500', quick));
  }
});
