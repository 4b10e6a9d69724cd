/*
 * Renders the whole app in Jest and takes one customer through a single long visit, with the
 * phone's own parts replaced by mocks from `./machine`. The helpers at the top find things by what
 * a customer reads or hears and wait up to 20 seconds for them. What Jest does not lay out or
 * scroll by itself, such as page sizes, the keyboard and strips of cards, is sent in as events.
 * The steps depend on one another: the sign-in activates the device, and the later parts go on
 * from the page where the earlier ones ended.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, DeviceEventEmitter, Platform, StyleSheet } from 'react-native';
import { App } from '#/start/App';
import { Bank } from './bank';
import { typeOn } from './keyboard';
import { mockBar, mockPhone, mockWindow, pass } from './machine';

const SOON = { timeout: 20_000 };
const sees = (text: string | RegExp) => screen.findAllByText(text, undefined, SOON);
/**
 * The last match is taken because the same name can stand in the tree more than once.
 * `findAllByRole` rejects when there is none, so the `!` holds.
 */
const button = async (name: string | RegExp, role = 'button') =>
  (await screen.findAllByRole(role, { name }, SOON)).at(-1)!;
const press = async (name: string | RegExp, role?: string) => {
  const found = await button(name, role);
  await act(async () => fireEvent.press(found));
};
async function type(label: string | RegExp, text: string) {
  const fields = await screen.findAllByLabelText(label, undefined, SOON);
  await typeOn(fields.at(-1)!, text);
}

/** Moves the strip around `place`. */
async function swipe(place: Awaited<ReturnType<typeof button>>, x: number) {
  // Climbs to the nearest ancestor that listens to scrolling. Without one the climb runs past the
  // root and the test fails there.
  let strip = place;
  while (!strip.props.onScroll) strip = strip.parent!;
  await act(async () =>
    strip.props.onScroll({ nativeEvent: { contentOffset: { x, y: 0 }, layoutMeasurement: mockWindow } }),
  );
}

/** What is kept free between something and the window's lower edge. */
function roomBelow({ parent, props }: Awaited<ReturnType<typeof button>>): number {
  // A `paddingBottom` of its own wins over `paddingVertical`: 8 vertical with 20 at the bottom
  // counts as 20, and 8 alone counts as 8.
  const {
    marginBottom = 0,
    paddingVertical = 0,
    paddingBottom = paddingVertical,
  } = StyleSheet.flatten(props.style) ?? {};
  // Adds up the margins and paddings of every ancestor to the root, so it does not matter which of
  // them makes the room.
  return Number(marginBottom) + Number(paddingBottom) + (parent ? roomBelow(parent) : 0);
}

/** Brings the phone's keyboard up; nothing here measures the pages that lie above `place`, so it is told how high they are. */
async function keyboardOver(place: Awaited<ReturnType<typeof button>>, height: number) {
  for (let above: typeof place | null = place; above; above = above.parent)
    if (above.props.onLayout) await fireEvent(above, 'layout', { persist() {}, nativeEvent: { layout: mockWindow } });
  // `screenY` is the keyboard's upper edge, hence the window's height less that of the keyboard.
  const event = { duration: 0, endCoordinates: { screenY: mockWindow.height - height } };
  // The event that is sent differs by platform: iOS gets the one before the keyboard appears, the
  // others the one after.
  await act(async () =>
    DeviceEventEmitter.emit(Platform.select({ ios: 'keyboardWillShow', default: 'keyboardDidShow' }), event),
  );
}

test(`on ${Platform.OS} a customer signs in by hand, sends money, looks at cards and comes back by a notice`, async () => {
  const bank = new Bank(process.env.EXPO_PUBLIC_BANK_URL!);
  const customer = await bank.person('thuha');
  const [before] = await bank.accounts('thuha');

  await render(<App />);
  await act(async () => fireEvent(screen.getByLabelText('Logo').parent!, 'layout'));
  await sees('Mở tài khoản mới');
  await press('Đăng nhập');
  await type(/^Tên đăng nhập/, customer.userName);
  await type('Mật khẩu', customer.password);
  await press('Đăng nhập');
  await sees('Kích hoạt thiết bị');
  await type(/^Mã gồm/, await bank.code(customer));
  // The bank knows of this phone, though no push service does.
  expect(await bank.received('registerDeviceToken')).toHaveLength(1);
  await press('Thiết lập sau');
  await press('Bỏ qua');

  await press('Chuyển tiền');
  await press('Chuyển tiền trong ngân hàng');
  await press(/^Tài khoản thụ hưởng/);
  await type(/^Nhập số tài khoản/, '1002886601');
  await press('Tiếp tục');
  await sees('Trần Minh Quân');
  await type('Nhập số tiền', '1500000');
  await type('Nội dung', 'Tiền ăn trưa');
  // The button's parent is measured, as it is the foot as a whole that has to clear the system bar
  // and then the 300 of the keyboard.
  const foot = (await button('Tiếp tục')).parent!;
  expect(roomBelow(foot)).toBeGreaterThan(Platform.select({ android: mockBar, default: 0 }));
  await keyboardOver(foot, 300);
  expect(roomBelow(foot)).toBeGreaterThan(300);
  await press('Tiếp tục');
  await sees('Xác nhận thông tin');
  await press('Tiếp tục');
  await sees(/để chuyển 1,500,000 VND đến Trần Minh Quân/);
  const said = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  // Forgets what was announced during sign-in, so the lists below begin with the transfer.
  said.mockClear();
  // Compares the whole list, so a missing announcement fails and so does an extra one. The second
  // wrong code must be spoken again although its words are the same.
  const hears = (...words: string[]) =>
    waitFor(() => expect(said.mock.calls.map(([text]) => text)).toEqual(words), SOON);
  const wrong = 'Mã xác thực không đúng. Vui lòng nhập lại.';
  await type(/^Mã gồm/, '00000000');
  await hears(wrong);
  await type(/^Mã gồm/, '11111111');
  await hears(wrong, wrong);
  await type(/^Mã gồm/, await bank.code(customer));
  await hears(wrong, wrong, 'Giao dịch thành công');
  const [after] = await bank.accounts('thuha');
  expect(after!.balance).toBe(before!.balance - 1_500_000);

  await press('Trang chủ');
  await press('Dịch vụ thẻ');
  await press('Mở thẻ, phát hành lại thẻ');
  await press('Mở thẻ ghi nợ');
  await press(/^1001-8866-01/, 'radio');
  // One window's width moves the strip on by exactly one card.
  await swipe(await button('Mastercard Debit'), mockWindow.width);
  await sees('50,000 VND');
  await press('Trang chủ');

  await fireEvent.press((await sees('Cài đặt')).at(-1)!);
  await press('Đăng nhập bằng vân tay', 'switch');
  await waitFor(() => expect(mockPhone.box).toHaveLength(2), SOON);
  // A call comes right before the phone asks for the finger.
  await act(async () => {
    // Both happen within one `act`, so the app gets no chance to render between the customer's yes
    // and the phone being left.
    mockPhone.box.at(-1)!.onPress!();
    mockPhone.leave();
  });
  await pass(1000);
  await act(async () => mockPhone.comeBack(0));
  await waitFor(() => expect(screen.getByRole('switch', { name: 'Đăng nhập bằng vân tay' })).toBeChecked(), SOON);

  await act(async () => mockPhone.leave());
  await act(async () => mockPhone.comeBack(10, { deeplink: 'bank://CSDRequestDetail' }));
  // Behind the lock, and the finger is asked for by itself.
  await sees(/YC240702/);
});
