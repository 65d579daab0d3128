/*
 * Exercises the flag code without a flag service. The pure helpers get plain records, while
 * `useFlag` runs in a rendered hook below a provider whose context is filled by hand. The ready
 * queue is driven directly, with its logger replaced so that a failing call can be observed.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { defaultLogger } from '../logging/defaultLogger';
import { LDContext, type LDContextValue, useFlag, useLDContext } from './flagContext';
import { applyFlagDependencies } from './flagDependencies';
import { LaunchDarklyFlag } from './launchDarklyFlag';
import { formatGatewayFlags } from './useGatewayFlags';
import { createReadyQueue } from './useReadyQueue';

/**
 * Keeps what `useLDContext` gives outside this provider and replaces only the two records.
 * `ENABLE_OFFERS` stands in both with opposite values, so the result shows which one won.
 */
function Flags({ children }: PropsWithChildren) {
  const value: LDContextValue = {
    ...useLDContext(),
    flags: {
      [LaunchDarklyFlag.ENABLE_OFFERS]: true,
      [LaunchDarklyFlag.ENABLE_REORDER]: true,
      [LaunchDarklyFlag.CART_VERSION]: null,
    },
    flagOverrides: { [LaunchDarklyFlag.ENABLE_OFFERS]: false },
  };
  return <LDContext value={value}>{children}</LDContext>;
}

it('tells the gateway its flags, in dictionary order', () => {
  const flags = {
    [LaunchDarklyFlag.ENABLE_GATEWAY_GET_LOYALTY_CARDS]: true,
    [LaunchDarklyFlag.ENABLE_GATEWAY_GIFTS]: false,
    [LaunchDarklyFlag.ENABLE_WEATHER]: true,
    [LaunchDarklyFlag.ENABLE_GATEWAY_GET_LOYALTY_CARD_DETAILS]: false,
    [LaunchDarklyFlag.ENABLE_GATEWAY_ADD_VOUCHER]: true,
    'enable-fulfillment-priceOrder': true,
  };
  // A sort by character code would put the capital G of "GetLoyaltyCardDetails" before the a of
  // "addVoucher". `localeCompare` weighs the letters before their case, so "addVoucher" leads, and
  // "Details" comes before the s of "Cards".
  expect(formatGatewayFlags(flags)).toBe(
    'enable-fulfillment-priceOrder=true&enable-gateway-addVoucher=true&enable-gateway-GetLoyaltyCardDetails=false' +
      '&enable-gateway-getLoyaltyCards=true&enable-gateway-gifts=false',
  );
  expect(formatGatewayFlags({})).toBe('');
});

// With the static menu off or undefined, the check gives true whatever the flag itself says. With
// the menu on, the given value passes through unchanged: `!true || false` is false.
it.each([
  { staticMenu: false, given: false, selection: true },
  { staticMenu: undefined, given: undefined, selection: true },
  { staticMenu: true, given: false, selection: false },
  { staticMenu: true, given: true, selection: true },
])('settles the newer store selection: %o', ({ staticMenu, given, selection }) => {
  const { ENABLE_STATIC_MENU, ENABLE_STORE_SELECTION_2_0 } = LaunchDarklyFlag;
  const flags = applyFlagDependencies({
    [ENABLE_STATIC_MENU]: staticMenu,
    [ENABLE_STORE_SELECTION_2_0]: given,
  });
  expect(flags[ENABLE_STORE_SELECTION_2_0]).toBe(selection);
});

it('prefers an override to what the service gives, and takes null for no value', async () => {
  const readFlags = () => [
    useFlag(LaunchDarklyFlag.ENABLE_OFFERS),
    useFlag(LaunchDarklyFlag.ENABLE_REORDER),
    useFlag(LaunchDarklyFlag.ENABLE_DELIVERY),
    useFlag(LaunchDarklyFlag.CART_VERSION),
  ];
  const { result } = await renderHook(readFlags, { wrapper: Flags });
  // The override false beats the service's true, so an override counts even when it is false.
  // Delivery is in neither record and the cart version is null; both read as undefined.
  expect(result.current).toEqual([false, true, undefined, undefined]);
});

it('holds calls back until the queue is drained, and lets none stop the others', async () => {
  // The empty implementation keeps the expected failure out of the test output and still records
  // the call.
  const logError = jest.spyOn(defaultLogger, 'error').mockImplementation(() => {});
  const ran: string[] = [];
  const failure = new Error('broken');
  const { enqueueIfNotDrained, drainQueue } = createReadyQueue();
  const run = enqueueIfNotDrained((name: string) => {
    ran.push(name);
    if (name === 'second') throw failure;
  });
  for (const name of ['first', 'second', 'third']) run(name);
  expect(ran).toEqual([]);
  drainQueue();
  // A second drain must not run the three calls again; the queue returns early once it is drained.
  drainQueue();
  run('later');
  // The error of "second" is caught in that call's own guard, so the loop goes on to "third".
  // "later" runs at once, because the queue is already drained.
  expect(ran).toEqual(['first', 'second', 'third', 'later']);
  await Promise.resolve();
  expect(logError).toHaveBeenCalledWith(expect.objectContaining({ error: failure }));
});
