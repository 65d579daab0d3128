/*
 * Checks tab order against the configured order, sign-in and catering modes. Rows override a
 * signed-in guest with no service mode, and the tabs are compared as one string, so order counts
 * as well as content.
 */
import { getLocatorTabs } from './locatorTabs';

it.each<[Partial<Parameters<typeof getLocatorTabs>[0]>, string]>([
  [{}, 'nearby recent favorite delivery'],
  [{ order: { 0: 'favorite', 1: 'nearby' } }, 'favorite nearby'],
  [{ order: { 0: 'favorite' }, isAuthenticated: false }, 'nearby favorite'],
  [{ serviceMode: 'CATERING_PICKUP' }, 'nearby recent favorite'],
  [{ serviceMode: 'CATERING_PICKUP', hasCateringDelivery: true }, 'nearby recent favorite delivery'],
])('orders the tabs for %j', (facts, tabs) => {
  const usual = { order: undefined, isAuthenticated: true, serviceMode: null, hasCateringDelivery: false };
  expect(getLocatorTabs({ ...usual, ...facts }).join(' ')).toBe(tabs);
});
