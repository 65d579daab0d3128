/*
 * Lets the guest switch between redeeming points and banking them, and shows the chosen tier while
 * redeeming. The server's tier id and the id of the banking tier yield the switch's position,
 * which is unknown until the latter is there. A turn of the switch goes to the server through the
 * rewards context, and a failure is announced in a toast. The area below the switch follows from
 * the same position: skeleton or load failure, tier, or a note on banking.
 */
import { type ComponentProps, useState } from 'react';
import { useIntl } from 'react-intl';
import { useAppDependencies } from '@/core/container/appContext';
import { announceToast } from '@/core/events/toastChannel';
import { useNavigation } from '@/core/navigation/useNavigation';
import { LoadFailure } from '@/ui/empty-state/LoadFailure';
import Styles from '@/ui/legacy-styles/styles';
import { addWithConfig, Box, Header, HStack, Skeleton, Switch, Text } from '@/universal-components';
import { REDEEM_POINTS } from '../model/rewards/rewardTiers';
import { useVqRewardsManagementContext } from '../rewards/rewardsManagementContext';
import { useBankMyRewardsTierId, useTierContentFailure } from '../rewards/tierQueries';
import { useRewardSelectionModal } from '../rewards/useRewardSelectionModal';
import { useVqLoyaltyAvailable } from '../useVqLoyaltyAvailable';
import { RewardTier, RewardTierSkeleton } from './RewardTier';

export const RewardsManagementSkeleton = () => <Skeleton.Text lines={1} width="80px" />;

/** The switch follows the guest's finger while the server is asked, and the server's tier at all other times. */
function useRedeemSwitch() {
  const { selectedRewardTierId, onChangeRewardTier, dismissUpdateError } = useVqRewardsManagementContext();
  const { bankMyRewardTierId } = useBankMyRewardsTierId();
  // Set just while a request is under way. It is an object rather than a boolean so that two
  // requests for the same position can be told apart.
  const [wish, setWish] = useState<{ isOn: boolean }>();

  async function turn(isOn: boolean) {
    const request = { isOn };
    setWish(request);
    // Redeeming is asked for with a general marker, banking with the id of its own tier.
    const hasChanged = await onChangeRewardTier?.(isOn ? REDEEM_POINTS : bankMyRewardTierId);
    // Clears the wish unless a newer one has taken its place. If the guest turns on, off and on
    // again, the first answer finds the third object and leaves it, though both say `true`. After
    // a failure the switch thus falls back to the server's tier.
    setWish((latest) => (latest === request ? undefined : latest));
    // A missing `onChangeRewardTier` gives `undefined` and so counts as a failure too.
    if (hasChanged) return;
    // The toast reports the failure, so the error kept in the context is dismissed.
    dismissUpdateError?.();
    announceToast({ variant: 'error', messageId: 'rewardTierChangeFailed' });
  }

  // Any chosen tier other than the banking one means redeeming: with banking tier "a", the choice
  // "b" gives true, while "a" or no choice gives false.
  const isRedeeming = Boolean(selectedRewardTierId) && selectedRewardTierId !== bankMyRewardTierId;
  // `undefined` means not known yet: without the banking tier's id the two states can't be told
  // apart, and turning off would have no id to send. `??` lets a wish of `false` win over the
  // server's `true`.
  return { isOn: bankMyRewardTierId ? (wish?.isOn ?? isRedeeming) : undefined, turn };
}

function PlainRewardsManagement(props: ComponentProps<typeof Box>) {
  const { formatMessage } = useIntl();
  const { logger } = useAppDependencies();
  const { routeNameNormalized } = useNavigation();
  const { selectedRewardTier, updatingRewardTier } = useVqRewardsManagementContext();
  const [{ openRewardsModal }] = useRewardSelectionModal();
  const { isOn, turn } = useRedeemSwitch();
  const { hasFailed, retry } = useTierContentFailure();
  // The last hook of the component; each one above has to run before this return, even for guests
  // who see no card.
  if (!useVqLoyaltyAvailable()) return null;

  const logClick = (click: object) =>
    logger.event('element_clicked', { path: routeNameNormalized(), ...click }, ['analytics', 'marketing']);
  const toggle = (on: boolean) => {
    // Not awaited, so the click is logged at once and whatever the server answers.
    void turn(on);
    logClick({
      element_name: 'redeem_points',
      element: 'toggle',
      element_action: on ? 'turn_on' : 'turn_off',
    });
  };
  const changeLevel = () => {
    logClick({ element: 'link', element_name: 'change_reward_level' });
    openRewardsModal();
  };

  const title = formatMessage({ id: 'redeemMyPoints' });
  // The third case is a switch that is on while its tier's content is missing, as right after
  // turning it on; without it the area would be empty. `hasFailed` counts in the lower area just
  // while waiting, so a failure doesn't hide a tier that is already there.
  const isWaiting = updatingRewardTier || isOn === undefined || (isOn && !selectedRewardTier);
  return (
    <Box
      testID="rewards-management"
      bg={Styles.color.cardBackground}
      borderWidth={1}
      borderColor="token.border-color-default"
      rounded="xl"
      {...props}
    >
      <HStack
        minHeight="64px"
        py="2"
        px="4"
        space="3"
        alignItems="center"
        justifyContent="space-between"
        borderBottomWidth={1}
        borderColor="token.border-color-default"
      >
        <Header variant="headerThree" m="0" flexShrink={1}>
          {title}
        </Header>
        {isOn === undefined ? (
          !hasFailed && <RewardsManagementSkeleton />
        ) : (
          <Switch
            testID="rewards-management-toggle"
            accessibilityLabel={title}
            isChecked={isOn}
            onToggle={toggle}
          />
        )}
      </HStack>
      <Box px="4" pt="4" pb="2">
        {isWaiting &&
          (hasFailed ? (
            <LoadFailure messageId="rewardTiersUnavailable" onRetry={retry} />
          ) : (
            <RewardTierSkeleton />
          ))}
        {!isWaiting && isOn && (
          <RewardTier selectedTier={selectedRewardTier} openChangeRewardsModal={changeLevel} />
        )}
        {!isWaiting && !isOn && (
          <Text testID="banking-points" mb="2">
            {formatMessage({ id: 'bankingPoints' })}
          </Text>
        )}
      </Box>
    </Box>
  );
}

/** The card on which the guest chooses between redeeming points and banking them. */
export const RewardsManagement = addWithConfig(PlainRewardsManagement);
