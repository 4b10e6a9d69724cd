import { fireEvent, render, screen } from '@testing-library/react-native';
import { isComingDeeplink } from '#/core/deepLinks/pending';
import shared from '#/core/deepLinks/tables';
import { eventBus } from '#/core/eventBus';
import { Utils } from '#/core/utils';
import { Topbar, type TopbarProps } from './Topbar';

const mockMoves: string[] = [];
jest.mock('#/core/navigation', () => ({
  ...jest.requireActual('#/core/navigation'),
  pop: () => mockMoves.push('back'),
  popToPop: () => mockMoves.push('first screen'),
  resetTo: (name: string) => mockMoves.push(name),
}));
let mockKey: (() => void) | undefined;
jest.mock('#/components/hooks/useNoWayBack', () => ({
  useBackKey: (goBack: () => void, isTaken: boolean) => {
    mockKey = isTaken ? goBack : undefined;
  },
}));
let mockSignedIn = true;
jest.mock('#/core/store', () => ({
  ...jest.requireActual('#/core/store'),
  getState: () => ({ application: { isLogin: mockSignedIn } }),
}));
eventBus.on('user_home', () => mockMoves.push('home tab'));

/** Stays once, then leaves. */
const ask = jest.spyOn(Utils, 'showActionAlert').mockImplementation(({ action1, action2 }) => {
  mockMoves.push('asked');
  action1?.();
  action2?.();
});

beforeEach(() => {
  mockMoves.length = 0;
  mockSignedIn = true;
  ask.mockClear();
});

const own = () => mockMoves.push('own way');
const BACK = 'Quay lại';
const HOME = 'Trang chủ';

test.each<[string, TopbarProps, string[]]>([
  [BACK, {}, ['back']],
  [BACK, { onLeftPress: own }, ['own way']],
  [BACK, { homeAlert: true, onLeftPress: own }, ['asked', 'back']],
  [BACK, { homeAlert: true, onBack: own }, ['own way']],
  [HOME, {}, ['MainScreen', 'home tab']],
  [HOME, { onRightPress: own }, ['own way', 'home tab']],
  [HOME, { homeAlert: true, onRightPress: own }, ['asked', 'first screen', 'home tab']],
  ['Đóng', { rightIcon: 'icon-close', onRightPress: own }, ['own way']],
  ['Bỏ qua', { rightIcon: null, rightText: 'Bỏ qua', onRightPress: own }, ['own way']],
])('%s with %p leads to %p', async (name, props, moves) => {
  shared.DEEPLINK_DATA.prefixDeepLink = 'Topup';
  await render(<Topbar title="Transfer" {...props} />);
  await fireEvent.press(screen.getByRole('button', { name }));
  expect(mockMoves).toEqual(moves);
  expect(isComingDeeplink()).toBe(name === BACK);
  expect(ask).toHaveBeenCalledTimes(moves.filter((move) => move === 'asked').length);
});

test("the phone's key asks as the header does, once there is something to lose", async () => {
  const { rerender } = await render(<Topbar homeAlert={false} />);
  expect(mockKey).toBeUndefined();
  await rerender(<Topbar homeAlert />);
  mockKey?.();
  expect(mockMoves).toEqual(['asked', 'back']);
});

test('before the first sign-in the way home leads to it', async () => {
  mockSignedIn = false;
  await render(<Topbar title="Terms" />);
  await fireEvent.press(screen.getByRole('button', { name: HOME }));
  expect(mockMoves[0]).toBe('LoginScreen');
});
