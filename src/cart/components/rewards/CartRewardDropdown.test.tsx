/*
 * Checks that the reward choice appears when the screen is wide and the loyalty card's region
 * matches, and that failing either condition hides it.
 */
import { render, screen } from '@testing-library/react-native';
import useLoyaltyCardRegion from '@/loyalty/useLoyaltyCardRegion';
import { useIsDesktopBp } from '@/ui/breakpoints/breakpoints';
import { RewardDropdown } from './CartRewardDropdown';

jest.mock('@/loyalty/useLoyaltyCardRegion', () => jest.fn());
jest.mock('@/ui/breakpoints/breakpoints');
// A string as component renders as a plain host element, so the test needs none of the real one's
// data.
jest.mock('@/loyalty/components/RewardsManagement', () => ({ RewardsManagement: 'RewardsManagement' }));

it.each([
  ['a wide screen', true, true, true],
  ['a phone', false, true, false],
  ['a wide screen with another country’s card', true, false, false],
])('the wide screens’ choice of rewards on %s', async (_, isWide, isInSameRegion, isShown) => {
  jest.mocked(useIsDesktopBp).mockReturnValue(isWide);
  jest.mocked(useLoyaltyCardRegion).mockReturnValue({ isInSameRegion, loading: false, loyaltyRegion: 'CA' });
  await render(<RewardDropdown />);

  // A component that returns null gives null from toJSON.
  expect(screen.toJSON() !== null).toBe(isShown);
});
