/*
 * Runs the brightener on a fake screen that records each step, with the guest leaving before or
 * after the brightness has been read.
 */
import { createBrightener } from './useMaximumScreenBrightness';

/**
 * A timer fires after the promise callbacks that are already waiting.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

it.each([
  ['after', [1, 0.3, 'handed back']],
  ['before', [0.6, 'handed back']],
])('leaves the screen as it should be when the guest goes %s the reading arrives', async (when, expected) => {
  const steps: unknown[] = [];
  const leave = createBrightener({
    getBrightnessAsync: async () => 0.3,
    setBrightnessAsync: async (brightness) => void steps.push(brightness),
    onDestruct: () => void steps.push('handed back'),
  })();
  // Skipped for "before", so full brightness is never set and the fallback of 0.6 is used.
  if (when === 'after') await settle();
  leave();
  await settle();
  expect(steps).toEqual(expected);
});
