import type { HostInstance } from 'react-native';
import { showField } from './keyboard';

/** A page from 100 to 400 on the screen, scrolled by 50, and around it one that only scrolls sideways. */
function pageAround(top: number, bottom: number) {
  const scrollTo = jest.fn();
  const at = (top: number, bottom: number) => () => ({ top, bottom });
  const sideways = { scrollTo, scrollHeight: 300, clientHeight: 300, getBoundingClientRect: at(100, 400) };
  const page = { ...sideways, scrollHeight: 900, scrollTop: 50, parentElement: sideways };
  showField({
    getBoundingClientRect: at(top, bottom),
    parentElement: { parentElement: page },
  } as never as HostInstance);
  return scrollTo.mock.calls;
}

test.each([
  ['in sight', 300, 350, []],
  ['under the keyboard', 500, 550, [[{ y: 216 }]]],
  ['larger than the page', 150, 900, [[{ y: 100 }]]],
])('a field that is %s', (_, top, bottom, scrolled) => {
  expect(pageAround(top, bottom)).toEqual(scrolled);
});
