import { RewardsManagement } from '@/loyalty/components/RewardsManagement';
import useLoyaltyCardRegion from '@/loyalty/useLoyaltyCardRegion';
import { useIsDesktopBp } from '@/ui/breakpoints/breakpoints';
import Styles from '@/ui/legacy-styles/styles';
import { Box } from '@/universal-components';

/** The card on which the guest chooses between spending points and keeping them. */
export const CartRewardDropdown = () => (
  <Box flexGrow={1} justifyContent="center" my="$4" zIndex={Styles.zIndex.normal}>
    <RewardsManagement />
  </Box>
);

/** For wide screens, and only if the loyalty card belongs to the app's region. */
export function RewardDropdown() {
  const isDesktop = useIsDesktopBp();
  const { isInSameRegion } = useLoyaltyCardRegion();
  return isDesktop && isInSameRegion ? <CartRewardDropdown /> : null;
}
