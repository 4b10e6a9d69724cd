/*
 * Checks that a refusal carrying only a code still raises an alert with some text in it.
 */
import { Config } from '#/core/config';
import { eventBus } from '#/core/eventBus';
import { tellDeclined } from './fileForm';

test('a refusal without words is no empty message', () => {
  const told = jest.fn();
  eventBus.on(Config.EVENT_NAMES.user_alert_close, told);
  tellDeclined({ code: -1 });
  expect(told).toHaveBeenCalledWith(expect.objectContaining({ message: expect.stringMatching(/./) }));
});
