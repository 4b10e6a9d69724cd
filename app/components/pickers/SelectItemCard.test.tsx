import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SelectItemCard } from './SelectItemCard';

test('of two cards whose numbers look alike, the one that was picked is shown', async () => {
  const alike = { cardName: 'An', cardNo: '412345******6789' };
  const cards = [
    { ...alike, cardId: '1', availableBalance: 1000 },
    { ...alike, cardId: '2', availableBalance: 2000 },
  ];
  const { rerender } = await render(<SelectItemCard dataCardList={cards} />);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: /An/ })));
  await act(async () => fireEvent.press(screen.getAllByRole('radio', { name: /An/ })[1]!));
  expect(screen.getByText(/^Khả dụng 2,000/)).toBeOnTheScreen();

  await rerender(<SelectItemCard dataCardList={cards} creditCard={{ cardId: '1' }} />);
  expect(screen.getByText(/^Khả dụng 1,000/)).toBeOnTheScreen();
});
