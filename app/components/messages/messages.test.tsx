import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text, View } from 'react-native';
import { Overlays } from '#/components/sheets/Overlay';
import { eventBus } from '#/core/eventBus';
import { Utils } from '#/core/utils';
import { Dialog } from './Dialog';
import { GlobalAlert } from './GlobalAlert';
import { Toast, type ToastHandle } from './Toast';

beforeEach(async () => {
  jest.useFakeTimers();
  await render(
    <Overlays>
      <View>
        <Text>Screen</Text>
      </View>
      <GlobalAlert />
      <Dialog />
    </Overlays>,
  );
});
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)));

test('a message raised while the one before is closing stays until it is read', async () => {
  const closed: string[] = [];
  await act(async () => Utils.showAlertClose('First', () => closed.push('first')));
  await pass(300);
  await press('Đóng');
  await act(async () => Utils.showAlertClose('Second', () => closed.push('second')));
  await pass(1000);
  expect(screen.getByText('Second')).toBeOnTheScreen();
  expect(closed).toEqual(['first']);

  await press('Đóng');
  await pass(1000);
  expect(screen.queryByText('Second')).toBeNull();
  expect(closed).toEqual(['first', 'second']);
});

test.each([
  ['has just been hidden', 'hide', 200],
  ['has had its time', undefined, 3000],
] as const)('a short message that comes as the one before %s stays', async (_, end, ms) => {
  const toast = createRef<ToastHandle>();
  await render(<Toast ref={toast} />);
  await act(async () => toast.current?.show('Wrong code'));
  if (end) await act(async () => toast.current?.[end]());
  // The bank's answer and the end of the message before fall into one drawing.
  await act(async () => {
    toast.current?.show('Wrong code');
    jest.advanceTimersByTime(ms);
  });
  await pass(1000);
  expect(screen.getByText('Wrong code')).toBeOnTheScreen();
});

test('a notice has the buttons of its own message only', async () => {
  await act(async () => Utils.changeVerifyGoToSetting('Settings first'));
  expect(screen.getByText('Đồng ý')).toBeOnTheScreen();
  await act(async () => eventBus.emit('user_alert_mess', { message: 'Plain' }));
  expect(screen.getByText('Plain')).toBeOnTheScreen();
  expect(screen.queryByText('Đồng ý')).toBeNull();
});

test('a question asked by an answer stays, and a newer question replaces an open one', async () => {
  const heard: string[] = [];
  const ask = (message: string, action1: () => void) => act(async () => Utils.showActionAlert({ message, action1 }));
  await ask('Pay?', () => {
    heard.push('pay');
    Utils.showActionAlert({ message: 'Pay <b>1,500 VND</b> twice?', action1: () => heard.push('twice') });
  });
  await press('Đồng ý');
  await pass(1000);
  expect(screen.getByText('1,500 VND')).toBeOnTheScreen();

  await ask('Newest', () => heard.push('newest'));
  expect(screen.queryByText('1,500 VND')).toBeNull();
  await press('Đồng ý');
  expect(heard).toEqual(['pay', 'newest']);

  await ask('Left open', () => heard.push('late'));
  await act(async () => eventBus.emit('session_locked'));
  await pass(1000);
  expect(screen.queryByText('Left open')).toBeNull();
});
