/*
 * Follows `useShownAccount` through a changing list, starting from an empty one whose result is
 * not recorded.
 */
import { renderHook } from '@testing-library/react-native';
import { useShownAccount } from './useShownAccount';

test('the account on the screen stays when the list comes anew', async () => {
  const [one, two, three] = ['1', '2', '3'].map((acctNo) => ({ acctNo })) as [Account, Account, Account];
  type Account = { acctNo: string };
  const { result, rerender } = await renderHook(
    ({ accounts, wanted }: { accounts: Account[]; wanted?: string }) => useShownAccount(accounts, wanted)?.acctNo,
    { initialProps: { accounts: [] as Account[] } },
  );
  const shown = [];
  // In turn: '1' is first, stays '1' when reordered, yields to the wanted '2', and with both gone
  // the first one left, '3', is shown.
  for (const props of [
    { accounts: [one, two] },
    { accounts: [three, two, one] },
    { accounts: [three, two, one], wanted: '2' },
    { accounts: [three] },
  ]) {
    await rerender(props);
    shown.push(result.current);
  }
  expect(shown).toEqual(['1', '1', '2', '3']);
});
