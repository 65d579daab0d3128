/*
 * Lets a guest change their reward tier. Options come from the loyalty category query, while the
 * current tier and the function that changes it come from the rewards management context. Pressing
 * an option opens the confirm dialog with that record, and confirming sends its id through the
 * context. Success goes back, and failure is reported by a dialog or a toast, depending on where
 * the guest is by then.
 */
import { useIntl } from 'react-intl';
import type { RewardTierRecord } from '@/api/content/loyaltyProgramme';
import { announceToast } from '@/core/events/toastChannel';
import { notePlace } from '@/core/navigation/navigationRef';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';
import { LoadFailure } from '@/ui/empty-state/LoadFailure';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { CloseButton } from '@/ui/modal/CloseButton';
import { BrandLogo } from '@/universal-components';
import { Box, ScrollView, Text, VStack } from '@/vq-design-system/src';
import { theme } from '../../rewards/logoTheme';
import { useVqRewardsManagementContext } from '../../rewards/rewardsManagementContext';
import { useLoyaltyCategoryQuery } from '../../rewards/tierQueries';
import { TierOption } from './TierOption';

/** The tiers by category. A pick is confirmed, and the screen closes once the server has taken it. */
export function RewardTierSelectionModal({ hasCloseButton = true }: { hasCloseButton?: boolean }) {
  const { formatMessage } = useIntl();
  const { goBack } = useNavigation();
  const { data, loading, refetch } = useLoyaltyCategoryQuery();
  // Only the first configuration is read. The list is also empty while the query loads or after it
  // failed, so the failure notice below has to check loading first.
  const categories = data?.allLoyaltyConfigurations[0]?.categories ?? [];
  // Any of these may be missing, hence the default and the optional calls. Without
  // onChangeRewardTier a confirmed pick ends like a refused one, because its result is then
  // undefined.
  const {
    selectedRewardTierId,
    onChangeRewardTier,
    updatingRewardTier = false,
    dismissUpdateError,
  } = useVqRewardsManagementContext();
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Reward tier change',
  });
  // askToConfirm hands over the pressed record, which comes back as picked for the heading and the
  // points, and as tier in onConfirm. Before the first press picked may be undefined, so the
  // dialog falls back to an empty heading and 0 points.
  const [ConfirmDialog, askToConfirm, picked] = useDialogModal<RewardTierRecord>({
    showCancel: true,
    modalAppearanceEventMessage: 'Confirm reward tier',
    onConfirm: async (tier) => {
      // Must be taken before the await, since it marks the place that isStillHere later compares
      // with.
      const isStillHere = notePlace();
      // Only a truthy result closes the screen.
      if (await onChangeRewardTier?.(tier?._id ?? null)) return goBack();
      dismissUpdateError?.();
      // A guest who has moved on while the change was running gets a toast instead, as a dialog
      // belongs to this screen.
      if (isStillHere()) openErrorDialog({ message: formatMessage({ id: 'rewardTierChangeFailed' }) });
      else announceToast({ variant: 'error', messageId: 'rewardTierChangeFailed' });
    },
  });

  // Pressing the tier that is already selected just goes back, with no dialog and no request. All
  // options are disabled while an update runs, so a second change can't start from here.
  return (
    <ScrollView flex={1} bg="surface_1">
      <VStack bg="primary" px="4" pt={hasCloseButton ? '16' : '5'} pb="5" space="2" alignItems="center">
        {hasCloseButton && (
          <Box position="absolute" top="16" left="4">
            <CloseButton inverted noBackground={false} onClick={goBack} />
          </Box>
        )}
        <BrandLogo
          variant={theme.variant}
          color={theme.reversedColor ? 'white' : undefined}
          width={140}
          height={28}
        />
        <Text variant="headingMd" color="alwaysWhite" textAlign="center" accessibilityRole="header">
          {formatMessage({ id: 'chooseMyRewardLevel' })}
        </Text>
        <Text variant="bodyS" color="alwaysWhite" textAlign="center">
          {formatMessage({ id: 'redeemPointsDisclaimer' })}
        </Text>
      </VStack>
      <VStack p="4" space="5">
        {loading && <LoadingAnimation />}
        {!loading && categories.length === 0 && (
          <LoadFailure messageId="rewardTiersUnavailable" onRetry={() => refetch()} />
        )}
        {categories.map(({ _id, name, options }) => (
          <VStack key={_id} space="3" accessibilityRole="radiogroup" accessibilityLabel={name?.locale ?? ''}>
            <Text variant="headingS">{name?.locale}</Text>
            {options?.map((tier) => (
              <TierOption
                key={tier._id}
                tier={tier}
                isSelected={tier._id === selectedRewardTierId}
                isDisabled={updatingRewardTier}
                onPress={() => (tier._id === selectedRewardTierId ? goBack() : askToConfirm(tier))}
              />
            ))}
          </VStack>
        ))}
      </VStack>
      <ConfirmDialog
        heading={picked?.name?.locale ?? ''}
        body={formatMessage({ id: 'rewardTierConfirmBody' }, { points: picked?.points ?? 0 })}
        confirmLabel={formatMessage({ id: 'rewardTierConfirm' })}
      />
      <ErrorDialog />
    </ScrollView>
  );
}
