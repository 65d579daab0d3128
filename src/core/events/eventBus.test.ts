/*
 * Checks that a once-listener gets the first of two events only, and that one stopped beforehand
 * gets none.
 */
import { addOnceEventListener, emitEvent } from './eventBus';
import { EventName } from './eventNames';

test('a listener for one event hears the first, and none when it is stopped before', () => {
  const [once, stopped] = [jest.fn(), jest.fn()];
  addOnceEventListener(EventName.CART_BUTTON_PRESSED, once);
  // The trailing call runs the returned stop function at once.
  addOnceEventListener(EventName.CART_BUTTON_PRESSED, stopped)();
  for (const route of ['first', 'second']) emitEvent(EventName.CART_BUTTON_PRESSED, { route });
  expect([once.mock.calls, stopped.mock.calls]).toEqual([[[{ route: 'first' }]], []]);
});
