/*
 * Pins the order in which getNextStep weighs its inputs: offers win over catering, catering over
 * whatever waited, and the pickup mode counts only when none of these has settled the step.
 */
import { getNextStep, type NextStep } from './nextStep';

it.each<[Parameters<typeof getNextStep>[0], NextStep]>([
  [{}, 'pickupMode'],
  [{ isModeKnown: true }, 'returnPage'],
  [{ isModeKnown: true, waiting: 'recentItem' }, 'returnPage'],
  [{ waiting: 'menuItem' }, 'menuItem'],
  [{ waiting: 'pastOrder', isModeKnown: true }, 'pastOrder'],
  [{ isCatering: true, waiting: 'pastOrder' }, 'menu'],
  [{ isCatering: true, isTileWaiting: true }, 'home'],
  [{ wantsOffers: true, isCatering: true, waiting: 'menuItem' }, 'offers'],
])('after a choice with %j leads to: %s', (choice, step) => {
  expect(getNextStep(choice)).toBe(step);
});
