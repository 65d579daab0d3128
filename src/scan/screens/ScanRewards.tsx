/*
 * Builds the rewards tab: points, the code to scan, and below them the sections that need a
 * connection. ScanRewards first decides between the overlay for unavailable rewards and the normal
 * page, using what is known about the card. The code is drawn apart from the other sections, so it
 * can stay on screen when the card couldn't be read. ScanAndPayProvider surrounds the page because
 * RewardsCode takes isCodeUnknown from its context.
 */
import { useEffect } from 'react';
import { useNetworkContext } from '@/api/network/networkContext';
import { KelmsRewardsPoints } from '@/cart/components/rewards/KelmsRewardsPoints';
import { useAppDependencies } from '@/core/container/appContext';
import { navigate as navigateFromAnywhere } from '@/core/navigation/navigationRef';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { RewardsManagement } from '@/loyalty/components/RewardsManagement';
import { useCustomizableContent } from '@/loyalty/customizableContentContext';
import { useVqRewardsManagementContext } from '@/loyalty/rewards/rewardsManagementContext';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import { useVqLoyaltyAvailable } from '@/loyalty/useVqLoyaltyAvailable';
import { TextWithArrowButton } from '@/ui/controls/TextWithArrowButton';
import { LoadFailure } from '@/ui/empty-state/LoadFailure';
import { Box, Skeleton } from '@/universal-components';
import { RewardsUnavailableOverlay } from '../components/RewardsUnavailableOverlay';
import { ScanQRContent } from '../components/ScanQRContent';
import { ContentBlock, FullLineSeparator, TextButtonsWrapper } from '../components/scanLayout';
import { useInRestaurantRedemptionContext } from '../inRestaurantRedemptionContext';
import type { LoyaltyCard } from '../model/cardNumber';
import { OfflineNoticeBlock, withConnectionRequired } from '../offline/OfflineNoticeBlock';
import { ScanAndPayProvider } from '../scan-and-pay/ScanAndPayProvider';
import { ScanAndPaySection } from '../scan-and-pay/ScanAndPaySection';
import { useScanAndPayContext } from '../scanAndPayContext';
import { useLogScanClick } from '../useLogScanClick';

interface DismissProps {
  onDismiss: () => void;
}

const RewardsWrapper = Box.withConfig({ flexGrow: 1, pt: '2', pb: { base: '2', md: '0' } });
const StyledRewardsManagement = RewardsManagement.withConfig({ width: 'full', my: '$4' });

/**
 * Shows the code of the card stored on the phone until the server has answered, so that nobody has to wait in the
 * queue.
 */
function RewardsCode() {
  const { cache } = useAppDependencies();
  const { activeCard, loading } = useLoyaltyActiveCard();
  // The default covers a context without this field, so no tier change is shown then.
  const { updatingRewardTier = false } = useVqRewardsManagementContext();
  const { isCodeUnknown } = useScanAndPayContext();
  // The server's card wins as soon as it is there; the stored one fills the gap before that and
  // after a failed reading.
  const card = activeCard ?? cache.get<LoyaltyCard>('loyaltyCard', 'object');
  // Without a card there are two cases: while loading, ScanQRContent is drawn in its loading
  // state, and once loading has ended nothing is drawn.
  if (!card && !loading) return null;
  // `offline` means here that there is a card but not yet enough data for the full code. With a
  // stored card and no loyalty details, isCodeUnknown is true and so is `offline`; with no card at
  // all it is false and `loading` is true.
  return (
    <ScanQRContent
      loading={!card}
      loadingTier={updatingRewardTier}
      activeCard={card}
      offline={Boolean(card && isCodeUnknown)}
    />
  );
}

export const ScanRewardsManagement = () => (
  <ContentBlock>
    <FullLineSeparator />
    <StyledRewardsManagement testID="rewards-management" />
  </ContentBlock>
);

export function PhysicalCardContentSection({ onDismiss }: DismissProps) {
  // Used for the link to the redeem page, which is pressed while the scan page is still in front.
  // Registering a card takes the other navigation function.
  const { navigate } = useNavigation();
  const logClick = useLogScanClick();
  const { inRestaurantRedemptionEnabled } = useInRestaurantRedemptionContext();
  // The order matters: onDismiss moves to another page first, and the registration page is then
  // opened on top of it. The other way round, onDismiss would navigate away from the page just
  // opened.
  const register = () => {
    logClick({ element: 'link', element_name: 'link_physical_rewards_card' });
    onDismiss();
    // The scan page is covered now, so its own navigation would do nothing.
    navigateFromAnywhere(routes.kelmsRewards);
  };
  return (
    <ContentBlock>
      <TextButtonsWrapper>
        <FullLineSeparator />
        {inRestaurantRedemptionEnabled && (
          <TextWithArrowButton messageId="counterTitle" onPress={() => navigate(routes.redeem)} withBorder />
        )}
        <TextWithArrowButton messageId="registerYourPhysicalCard" onPress={register} />
        <FullLineSeparator />
      </TextButtonsWrapper>
    </ContentBlock>
  );
}

/**
 * Wrapped once, outside the components. Doing this inside ScanRewards would create a new component
 * type on each render, and React would mount the sections afresh and lose their state.
 */
const OnlineSections = withConnectionRequired(({ onDismiss }: DismissProps) => (
  <>
    <ScanRewardsManagement />
    <ScanAndPaySection />
    <PhysicalCardContentSection onDismiss={onDismiss} />
  </>
));

/** The tab with the guest's points and their code. */
export function ScanRewards({ onDismiss }: DismissProps) {
  const { requestLoyaltyCustomizableContent } = useCustomizableContent();
  // The arrow function hands the result of the call back to React, so a function returned by it
  // would run as the cleanup.
  useEffect(() => requestLoyaltyCustomizableContent(), [requestLoyaltyCustomizableContent]);
  const { connected } = useNetworkContext().connection;
  const { loyaltyDetails, loading, error, refetchActiveCard } = useLoyaltyActiveCard();
  const isAvailable = useVqLoyaltyAvailable();

  // If the card couldn't be read, its region is unknown too.
  const hasFailed = Boolean(error) && !loyaltyDetails;
  // Likewise, a refetch doesn't bring the skeleton back once there are details.
  const isLoading = loading && !loyaltyDetails;
  // The overlay needs a reading that hasn't failed. After a failure the page goes on, so that a
  // stored code can still be shown.
  if (!isAvailable && !hasFailed) {
    return (
      <RewardsWrapper>
        <RewardsUnavailableOverlay />
      </RewardsWrapper>
    );
  }
  // At most one of skeleton, points and failure appears. When the reading has failed and there is
  // no connection, none does, since a retry would be pointless, and the notice block follows
  // directly. Points of null count as 0. RewardsCode stands outside the hasFailed test, unlike the
  // sections after it.
  return (
    <ScanAndPayProvider>
      <RewardsWrapper>
        <ContentBlock mt="2">
          {isLoading && <Skeleton width={160} height={54} rounded="lg" />}
          {!hasFailed && !isLoading && <KelmsRewardsPoints points={loyaltyDetails?.points ?? 0} />}
          {hasFailed && connected && (
            <LoadFailure messageId="pointsUnavailable" onRetry={refetchActiveCard} />
          )}
        </ContentBlock>
        <OfflineNoticeBlock messageId="loyaltyOfflineNoticeBlock" />
        <RewardsCode />
        {!hasFailed && <OnlineSections onDismiss={onDismiss} />}
      </RewardsWrapper>
    </ScanAndPayProvider>
  );
}
