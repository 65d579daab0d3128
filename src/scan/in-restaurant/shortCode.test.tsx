/*
 * Tests the life of a redemption code from request to claim through the real context and miniature
 * servers. A component without output copies the context values into a shared object, on which the
 * tests call methods and read state. Covered are failed polls, a restart, answers that come too
 * late and signing out. Since list and code are stored, a second start within a test picks up
 * where the first one ended.
 */
import { act, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { type Servers, startMiniatureServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import type { FlagRecord } from '@/core/flags/flagValues';
import { ROUTES } from '@/core/navigation/routes';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { useLoyaltyRewardsList } from '@/loyalty/useLoyaltyRewardsList';
import {
  type InRestaurantRedemptionValue,
  useInRestaurantRedemptionContext,
} from '../inRestaurantRedemptionContext';
import { ShortCodeState } from '../model/shortCode';

let servers: Servers;
beforeAll(async () => {
  servers = await startMiniatureServers();
});
beforeEach(() => resetOrdering(servers));

/**
 * One object for the whole run, overwritten by Reader. Read its fields afresh after each step,
 * because a value copied earlier stays as it was.
 */
const counter = {} as InRestaurantRedemptionValue & ReturnType<typeof useLoyaltyRewardsList>;

function Reader() {
  const values = { ...useInRestaurantRedemptionContext(), ...useLoyaltyRewardsList() };
  // Has no dependency list, so it runs after every render of Reader and keeps the object current.
  // The void keeps the object from being returned as a cleanup.
  useEffect(() => void Object.assign(counter, values));
  return null;
}

const start = (flags?: FlagRecord) =>
  renderWithOrdering({ servers, flags, screens: { [ROUTES.HOME]: Reader } });

/**
 * The rewards arrive from the servers, so the list can only be filled once they are there. Takes
 * the first reward together with its engine counterpart.
 */
async function startWithReward(flags?: FlagRecord) {
  const app = await start(flags);
  await waitFor(() => expect(counter.rewards?.length).toBeGreaterThan(0));
  const [reward] = counter.rewards ?? [];
  const engineReward = counter.engineRewardsMap[reward.loyaltyEngineId ?? ''];
  await act(async () => counter.addInRestaurantRedemptionEntry({ reward, engineReward }));
  return app;
}

const requestCode = () => act(() => counter.requestShortCode());
/**
 * The default is worked out at each call, so it claims the code that is current then.
 */
const claim = (code = counter.shortCode?.key) => act(() => servers.control('claim', { code }));
const expectState = (state: ShortCodeState) => waitFor(() => expect(counter.shortCodeState).toBe(state));

it('watches the guest’s lasting identifier through a failed poll, and empties the list once it is claimed', async () => {
  const app = await startWithReward({ [LaunchDarklyFlag.ENABLE_STATIC_IN_STORE_IDENTIFICATION]: true });
  await servers.control('failure', { operation: 'orderSelectionByType', code: 'INTERNAL_SERVER_ERROR' });
  await requestCode();
  // The first poll goes out at once and the second after the interval, so two requests prove that
  // polling outlived the failure.
  await waitFor(() => expect(app.sent('orderSelectionByType')).toHaveLength(2));
  expect(app.sent('orderSelectionByType')[1]).toEqual({
    key: app.auth.user?.cognitoId,
    ostType: 'LOYALTY_ID',
  });
  // A failure other than "not found" says nothing about the code, which therefore goes on waiting.
  expect(counter.shortCodeState).toBe(ShortCodeState.Pending);

  await claim();
  await expectState(ShortCodeState.Claimed);
  expect(counter.inRestaurantRedemptionCart).toEqual([]);
});

it('learns after a restart that the counter took the code meanwhile', async () => {
  const app = await startWithReward();
  await requestCode();
  await app.unmount();
  // No app is polling now. The key is still known, because the object keeps the last values of the
  // unmounted Reader.
  await claim();
  // Starts without adding a reward: the list and the code have to come from storage.
  await start();
  await expectState(ShortCodeState.Claimed);
  expect(counter.inRestaurantRedemptionCart).toEqual([]);
});

it('drops a code that arrives after the list has changed', async () => {
  await startWithReward();
  await act(async () => {
    const request = counter.requestShortCode();
    // Changes the list while the request is still running, which makes its answer outdated before
    // it arrives.
    counter.updateInRestaurantRedemptionEntryQuantity(counter.inRestaurantRedemptionCart[0], 2);
    await request;
  });
  expect([counter.shortCode, counter.shortCodeState]).toEqual([undefined, ShortCodeState.None]);
});

it('doesn’t take the late word on an expired code for one on its successor of the same key', async () => {
  const app = await startWithReward({ [LaunchDarklyFlag.ENABLE_STATIC_IN_STORE_IDENTIFICATION]: true });
  await servers.control('delay', { operation: 'orderSelectionByType', ms: 1000 });
  await servers.control('failure', { operation: 'orderSelectionByType', code: 'HashSetNotFoundError' });
  await requestCode();
  await waitFor(() => expect(app.sent('orderSelectionByType')).toHaveLength(1));
  // The first poll is still held back by the delay here, and its "not found" belongs to the code
  // being dropped.
  await act(async () => counter.resetShortCode());
  await requestCode();
  await claim();
  // Had the late answer counted, the second code would have ended as Expired.
  await expectState(ShortCodeState.Claimed);
});

it('leaves neither list nor code to the next guest', async () => {
  const app = await startWithReward();
  await requestCode();
  await act(() => app.auth.signOut());
  expect([counter.shortCode, counter.inRestaurantRedemptionCart]).toEqual([undefined, []]);
  // Both storage keys are checked too, since a value left there would return at the next start.
  for (const key of [StorageKeys.IN_RESTAURANT_REDEMPTION, StorageKeys.IN_RESTAURANT_REDEMPTION_SHORT_CODE])
    expect(WebLocalStorage.getItem(key)).toBeFalsy();
});
