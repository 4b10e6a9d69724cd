import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { FieldInput } from '#/components/fields/FieldInput';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { FormPage } from './FormPage';

const went = jest.fn();

function Form() {
  const [name, setName] = useState('');
  return (
    <FormPage title="Form" subTitle="" busy={false} onContinue={went}>
      <FieldInput title="Name" value={name} onChange={setName} missing={!name} />
      <FieldInput title="Note" />
    </FormPage>
  );
}

const goOn = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Tiếp tục' })));

test('a form goes on once its answers are there, and until then shows and says at the row what is missing', async () => {
  jest.useFakeTimers();
  await render(<Form />);
  const prompt = 'Vui lòng nhập thông tin này';
  expect(screen.queryByText(prompt)).toBeNull();
  await goOn();
  expect(screen.getByText(prompt)).toBeOnTheScreen();
  expect(screen.getByLabelText('Name').props.accessibilityHint).toBe(prompt);
  expect(AccessibilityInfo.announceForAccessibilityWithOptions).toHaveBeenCalledWith(prompt, { queue: true });
  expect(went).not.toHaveBeenCalled();

  await act(async () => jest.advanceTimersByTime(1000));
  await goOn();
  expect(AccessibilityInfo.announceForAccessibilityWithOptions).toHaveBeenCalledTimes(2);

  await act(async () => jest.advanceTimersByTime(1000));
  await act(async () => fireEvent.changeText(screen.getByLabelText('Name'), 'Hoa'));
  expect(screen.queryByText(prompt)).toBeNull();
  await goOn();
  expect(went).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

function Agreement() {
  const [agreed, setAgreed] = useState(false);
  const terms = <TermsConditionRow text="I agree" onChecked={setAgreed} />;
  return (
    <FormPage title="Form" busy={false} disabled={!agreed} onContinue={went} terms={terms}>
      {null}
    </FormPage>
  );
}

test('a press on the button that waits for a consent shows where it is missing', async () => {
  await render(<Agreement />);
  const box = () => screen.getByRole('checkbox');
  const hint = () => box().props.accessibilityHint;
  expect(hint()).toBeUndefined();
  await act(async () => fireEvent(screen.getByRole('button', { name: 'Tiếp tục' }).parent!, 'responderRelease'));
  expect(hint()).toBe('Vui lòng chọn');
  await act(async () => fireEvent.press(box()));
  expect(hint()).toBeUndefined();
});
