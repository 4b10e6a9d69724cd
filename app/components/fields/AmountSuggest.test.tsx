import { render, screen } from '@testing-library/react-native';
import { AmountSuggest } from './AmountSuggest';

test('whoever types before the balance has come is offered amounts all the same', async () => {
  await render(<AmountSuggest amount="12" max={0} />);
  expect(screen.queryByText(/VND/)).toBeNull();
  await screen.rerender(<AmountSuggest amount="12" max={100_000_000} />);
  expect(screen.getAllByText(/VND/)).toHaveLength(4);
});
