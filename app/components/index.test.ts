import * as components from './index';

jest.mock('#/platform/contacts', () => ({}));

test('everything that the index names is there', () => {
  expect(Object.entries(components).filter(([, component]) => !component)).toEqual([]);
});
