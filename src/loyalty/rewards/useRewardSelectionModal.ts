/*
 * Gives a component one action that logs an `element_clicked` event for analytics and marketing,
 * then navigates to the reward selection route; the logged path is the cart's wherever the hook is
 * used.
 */
import { useAppDependencies } from '@/core/container/appContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';

export function useRewardSelectionModal() {
  const { logger } = useAppDependencies();
  const { navigate } = useNavigation();
  const openRewardsModal = () => {
    const click = { element_name: 'change_reward_level', element: 'link', path: '/checkout/cart' };
    logger.event('element_clicked', click, ['analytics', 'marketing']);
    navigate(routes.kelmsRewardSelection);
  };
  return [{ openRewardsModal }] as const;
}
