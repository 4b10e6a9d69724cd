import { fireEvent, render, screen } from '@testing-library/react-native';
import { EnterPhoneNumber } from './EnterPhoneNumber';

jest.mock('#/platform/contacts', () => ({
  canPickContact: true,
  pickContactNumbers: async () => ['+84 967 654 321', '0967 654 321'],
}));

test('a number that a contact has twice is taken without a question', async () => {
  const onChangePhoneNumber = jest.fn();
  await render(<EnterPhoneNumber onChangePhoneNumber={onChangePhoneNumber} />);
  await fireEvent.press(screen.getByRole('button'));
  expect(onChangePhoneNumber).toHaveBeenCalledWith('0967654321');
});
