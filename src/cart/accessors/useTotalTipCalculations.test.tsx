/*
 * Checks that `useTotalTipCalculations` reports the same reward and additional discounts whichever
 * combination of discount totals the server sends.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { LaunchDarklyFlag, LDContext, useLDContext } from '@/core/flags/flagContext';
import { GlobalStateProvider } from '@/state/GlobalStateProvider';
import type { ServerOrder } from '../model/order/serverOrder';
import { useTotalTipCalculations } from './useTotalTipCalculations';

/**
 * Replaces the flags with loyalty alone and supplies the global store.
 */
const LoyaltyOn = ({ children }: PropsWithChildren) => (
  <LDContext value={{ ...useLDContext(), flags: { [LaunchDarklyFlag.ENABLE_LOYALTY]: true } }}>
    <GlobalStateProvider>{children}</GlobalStateProvider>
  </LDContext>
);

/**
 * The total equals the other two together, 300 = 200 + 100, so each case must give 200 and 100.
 */
const all = { name: 'ALL_DISCOUNTS', value: 300 };
const ofRewards = { name: 'REWARDS_DISCOUNTS', value: 200 };
const ofOffers = { name: 'COMBO_AND_OFFER_DISCOUNTS', value: 100 };

// The extra brackets pass each list as one argument; otherwise its discounts would be spread over
// several.
it.each([[[all, ofRewards]], [[ofRewards, ofOffers]], [[all, ofRewards, ofOffers]]])(
  'names what was saved once: %j',
  async (discounts) => {
    const serverOrder = { cart: { discounts } } as unknown as ServerOrder;
    const { result } = await renderHook(() => useTotalTipCalculations({ serverOrder }), {
      wrapper: LoyaltyOn,
    });
    expect(result.current).toMatchObject({ rewardDiscountAmount: 200, additionalDiscountAmount: 100 });
  },
);
