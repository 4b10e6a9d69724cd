import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SelectAccount } from './SelectAccount';

const list = (balance: number) =>
  ['A', 'B', 'C'].map((acctNo) => ({ acctNo, accountInString: `No ${acctNo}`, availableBalance: balance }));

const heard: string[] = [];
const telling = {
  onSelectRolloutAccountNo: (acctNo: string) => heard.push(`number ${acctNo}`),
  changeFromAccount: (acctNo: string) => heard.push(`changed ${acctNo}`),
  onSelectAccount: ({ acctNo }: { acctNo: string }) => heard.push(`account ${acctNo}`),
};
const told = () => heard.splice(0).join(', ');
const card = (acctNo: string) => screen.getByRole('button', { name: new RegExp(`No ${acctNo}`) });

test('the first account pays until the customer picks another, which stays when the screen hands it back', async () => {
  const first = list(1);
  const { rerender } = await render(<SelectAccount data={first} {...telling} />);
  expect(told()).toBe('number A, account A');

  await act(async () => fireEvent.press(card('A')));
  // Whoever hears the row hears what is in the account.
  await act(async () => fireEvent.press(screen.getByRole('radio', { name: 'No B 1' })));
  // The sheet is still on its way down: a second tap must not choose another account.
  expect(screen.queryByRole('radio')).toBeNull();
  expect(told()).toBe('number B, changed B, account B');
  expect(card('B')).toBeOnTheScreen();

  await rerender(<SelectAccount data={list(2)} accountSelected={first[1]} {...telling} />);
  expect(told()).toBe('number B, account B');
  expect(card('B')).toBeOnTheScreen();

  await rerender(<SelectAccount data={list(3)} accountSelected={{ acctNo: 'gone' }} {...telling} />);
  expect(told()).toBe('');
});
