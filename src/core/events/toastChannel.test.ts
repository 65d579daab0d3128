/*
 * Checks that an early toast goes to the first listener alone, that later ones reach all current
 * listeners, and that a stopped listener hears no more.
 */
import { addToastListener, announceToast } from './toastChannel';

it('keeps toasts for the first who listens', () => {
  announceToast({ variant: 'error', text: 'early' });
  const [first, second] = [jest.fn(), jest.fn()];
  const stop = addToastListener(first);
  addToastListener(second);
  announceToast({ variant: 'success', text: 'later' });
  stop();
  announceToast({ variant: 'success', text: 'last' });
  const textsOf = (listener: jest.Mock) => listener.mock.calls.map(([{ text }]) => text);
  expect([first, second].map(textsOf)).toEqual([
    ['early', 'later'],
    ['later', 'last'],
  ]);
});
