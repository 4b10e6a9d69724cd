import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SendEmailModal } from './SendEmailModal';

test('one receipt is one e-mail, however often "done" is pressed on the keyboard', async () => {
  const send = jest.fn(() => new Promise<never>(() => {}));
  await render(<SendEmailModal visible handleModal={() => {}} onSendEmail={send} />);
  await fireEvent.changeText(screen.getByLabelText('Email'), 'an@example.com');
  const done = () => act(async () => void screen.getByLabelText('Email').props.onSubmitEditing());
  for (let press = 0; press < 3; press++) await done();
  expect(send.mock.calls).toEqual([['an@example.com']]);
});
