/*
 * Lets the guest pay for units of a cart line with points and undo it. RedeemReward reads the
 * store and the hooks, RedeemRewardView decides which buttons to show, and
 * RedeemRewardActionButton draws one of them. A press travels back up through handleRewardClick,
 * which dispatches the change to the loyalty state. The applied points and the loading flag then
 * come down again as props.
 */
import { useIntl } from 'react-intl';
import type { EngineReward } from '@/loyalty/model/engineRecords';
import { useGetAvailableRewards } from '@/loyalty/useGetAvailableRewards';
import { useLoyaltyUser } from '@/loyalty/useLoyaltyUser';
import { vibrateForSuccess } from '@/platform/device/vibration';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/store';
import { VisuallyHidden } from '@/ui/accessibility/VisuallyHidden';
import ActionButton, { ActionButtonSizes, ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import { Header, HStack, Icon, Text, useToken, VStack } from '@/universal-components';
import type { CartEntry } from '../../model/cartEntry';
import { LoyaltyPointsIcon } from '../LoyaltyPointsIcon';
import { useRedeemReward } from './useRedeemReward';

/**
 * The constant and the type share a name, so the import serves both as a value and as the union of
 * 'ADD' and 'REMOVE'.
 */
export const RewardActions = { ADD: 'ADD', REMOVE: 'REMOVE' } as const;
export type RewardActions = keyof typeof RewardActions;

const theme = {
  redeemButtonBg: 'token.background-button-primary-default',
  redeemButtonBgReversed: 'token.background-button-primary-default-reversed',
  redeemButtonTextDisabled: 'token.text-disabled',
  redeemButtonIconColor: '',
  redeemButtonBgDisabledColor: Styles.color.grey.five,
  pointsTranslationKey: 'points',
} as const;

/**
 * One look for each action, plus one that replaces either of them while the button is disabled.
 */
const looks = {
  ADD: {
    bg: theme.redeemButtonBg,
    color: theme.redeemButtonBgReversed,
    variant: ActionButtonVariants.PRIMARY,
  },
  REMOVE: {
    bg: theme.redeemButtonBgReversed,
    color: theme.redeemButtonBg,
    variant: ActionButtonVariants.OUTLINE,
  },
  disabled: {
    bg: theme.redeemButtonBgDisabledColor,
    color: theme.redeemButtonTextDisabled,
    variant: ActionButtonVariants.INVERSE,
  },
};

interface ActionButtonOfReward {
  action: RewardActions;
  disabled?: boolean;
  /**
   * Takes the action first and returns the press handler, so calling it during render dispatches
   * nothing yet.
   */
  handleRewardClick: (action: RewardActions) => () => void;
  points: number;
  loading?: boolean;
}

export function RedeemRewardActionButton({
  action,
  disabled,
  handleRewardClick,
  points,
  loading,
}: ActionButtonOfReward) {
  const { formatMessage } = useIntl();
  // Splits off the colour because the text and icons use it, while the rest is spread onto the
  // button.
  const { color, ...look } = looks[disabled ? 'disabled' : action];
  // Resolves the token's name to a colour value for the icons. The Header below takes the name
  // itself.
  const textColor = String(useToken('colors', color));
  // An icon colour set in the theme wins, otherwise the icon follows the text.
  const iconColor = theme.redeemButtonIconColor || textColor;
  const adds = action === RewardActions.ADD;
  const text = formatMessage({ id: adds ? 'redeemApply' : 'redeemRemove' }, { points });
  return (
    <ActionButton
      {...look}
      accessibilityLabel={`${text} ${formatMessage({ id: theme.pointsTranslationKey })} `}
      isDisabled={disabled}
      isLoading={loading}
      onPress={handleRewardClick(action)}
      size={ActionButtonSizes.SMALL}
      testID={`redeem-${action.toLowerCase()}`}
    >
      <HStack alignItems="center" space="1">
        {!loading && <LoyaltyPointsIcon fill={adds ? textColor : iconColor} height="20px" width="27px" />}
        <Header color={color} m="0" variant="headerFour">
          {text}
        </Header>
        {!disabled && <Icon color={iconColor} size="xs" variant={adds ? 'add' : 'cancel'} />}
      </HStack>
    </ActionButton>
  );
}

interface RedeemRewardViewProps extends Pick<ActionButtonOfReward, 'handleRewardClick' | 'points'> {
  rewardTitle?: string | null;
  isRewardApplied: boolean;
  disableApplyButton: boolean;
  pointsApplied: number;
  itemQuantity: number;
  incentiveNotInMenu: boolean;
  redeemRewardLoading: boolean;
}

export function RedeemRewardView(props: RedeemRewardViewProps) {
  // The quantity and the reward state together choose the buttons. One unit without a reward
  // offers just adding, and one unit with a reward just removing. With three units and a reward
  // applied both appear, since more units may still be paid with points.
  const { handleRewardClick, points, isRewardApplied, pointsApplied, redeemRewardLoading: loading } = props;
  const button = { handleRewardClick, points, loading };
  // Adding also needs a redeemable reward, whereas removing is blocked just by loading, so a guest
  // who is short of points can still take a reward back. The automatic left margin keeps the
  // points on the right even when the buttons are absent.
  return (
    <HStack alignItems="flex-start" justifyContent="space-between" pb="3" px="3">
      {!props.incentiveNotInMenu && (
        <VStack space="2">
          {(props.itemQuantity > 1 || !isRewardApplied) && (
            <RedeemRewardActionButton
              {...button}
              action={RewardActions.ADD}
              disabled={props.disableApplyButton || loading}
            />
          )}
          {isRewardApplied && (
            <RedeemRewardActionButton {...button} action={RewardActions.REMOVE} disabled={loading} />
          )}
        </VStack>
      )}
      {pointsApplied > 0 && (
        <HStack alignItems="center" ml="auto" space="1" testID="points-applied">
          <LoyaltyPointsIcon height={18} width={18} />
          <Text bold variant="copyTwo">{`-${pointsApplied}`}</Text>
        </HStack>
      )}
      <VisuallyHidden accessibilityLabel={props.rewardTitle ?? ''} />
    </HStack>
  );
}

interface RedeemRewardProps {
  isRewardApplied: boolean;
  item: CartEntry;
  reward: EngineReward;
}

/** Pays units of a line with points, or takes that back. */
export function RedeemReward({ isRewardApplied, item, reward }: RedeemRewardProps) {
  const dispatch = useAppDispatch();
  const { loyaltyUser } = useLoyaltyUser();
  const { getAvailableRewardFromCartEntry } = useGetAvailableRewards();
  // Undefined while no reward is applied to this line, which the view receives as 0 points.
  const applied = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards)[item.cartId];
  const { rewardRedeemable, incentiveNotInMenu, redeemRewardLoading } = useRedeemReward(item);
  // Stands after the hooks, because React needs them to run in the same order on each render. A
  // cost of 0 or none shows nothing.
  if (!reward.pointCost) return null;

  const handleRewardClick = (action: RewardActions) => () => {
    // Looked up at the moment of the press, as the reward may no longer be available. In that case
    // the press does nothing.
    const available = getAvailableRewardFromCartEntry(item);
    if (!available) return;
    const change = action === RewardActions.ADD ? actions.loyalty.applyReward : actions.loyalty.unApplyReward;
    // Set before the change itself, so the pricing flag is already up when the reward is applied
    // or removed.
    dispatch(actions.loyalty.setIsPricingRewardApplication(true));
    dispatch(change({ cartId: item.cartId, rewardBenefitId: available.rewardBenefitId, loyaltyUser }));
    vibrateForSuccess();
  };

  // The points are the times applied multiplied by the cost: 2 times at 60 points gives 120, shown
  // as -120. Without an applied reward the product is 0 and the view leaves the figure out.
  return (
    <RedeemRewardView
      disableApplyButton={!rewardRedeemable}
      handleRewardClick={handleRewardClick}
      incentiveNotInMenu={incentiveNotInMenu}
      isRewardApplied={isRewardApplied}
      itemQuantity={item.quantity}
      points={reward.pointCost}
      pointsApplied={(applied?.timesApplied ?? 0) * reward.pointCost}
      redeemRewardLoading={redeemRewardLoading}
      rewardTitle={reward.name}
    />
  );
}
