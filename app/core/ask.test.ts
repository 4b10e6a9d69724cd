import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { settle } from './api/outcomes';
import type { ApiAction } from './api/types';
import { useAsk } from './ask';

const mockSent: ApiAction[] = [];
jest.mock('./store', () => ({
  ...jest.requireActual('./store'),
  dispatch: (action: ApiAction) => mockSent.push(action),
}));

test('an answer that comes after its screen has closed is not kept', async () => {
  const navigation = { isFocused: () => false, addListener: jest.fn() };
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(NavigationContext, { value: navigation as never }, children);
  const { result, unmount } = await renderHook(() => useAsk(), { wrapper });
  const [ask] = result.current;
  void ask({ type: 'bench/ASK', meta: { uri: '' } });
  await unmount();
  settle(mockSent[0]!.meta, { ok: true, data: [] });
  await new Promise(process.nextTick);
  expect(navigation.addListener).not.toHaveBeenCalled();
});
