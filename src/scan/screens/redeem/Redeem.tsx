/*
 * Lets the guest gather rewards and offers, get a short code for them and show it at the counter.
 * The cart, the code and its state live in the redemption context; this screen derives everything
 * else from them on each render. Without a code the guest edits the list and can ask for one,
 * which first checks the chosen restaurant. With a code the list is locked and the choices are
 * gone, until the guest confirms giving the code up or the counter has claimed it.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView } from 'react-native';
import type { MessageId } from '@/core/locale/messageId';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { LoadFailure } from '@/ui/empty-state/LoadFailure';
import { useForNow } from '@/ui/lazy/useForNow';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { InlineAlert } from '@/universal-components';
import { Button, Text, VStack } from '@/vq-design-system/src';
import { ShortCodeCard } from '../../components/ShortCodeCard';
import { useInRestaurantRedemptionContext } from '../../inRestaurantRedemptionContext';
import { pointsOf } from '../../model/inRestaurantCart';
import { ShortCodeState } from '../../model/shortCode';
import { CounterChoices } from './CounterChoices';
import { CounterList } from './CounterList';
import { ShortCodeConfirmationModal, ShortCodeOverrideModal } from './shortCodeModals';

/**
 * A state without an entry here shows no notice.
 */
const NOTICES: Partial<Record<ShortCodeState, { id: MessageId; status: 'success' | 'warning' | 'error' }>> = {
  [ShortCodeState.Claimed]: { id: 'counterClaimed', status: 'success' },
  [ShortCodeState.Expired]: { id: 'counterCodeExpired', status: 'warning' },
  [ShortCodeState.RequestError]: { id: 'counterRequestError', status: 'error' },
  [ShortCodeState.OfferValidationError]: { id: 'counterListRefused', status: 'error' },
};

/** Asks for a code, once the chosen restaurant is known to take one. */
function useCodeRequest() {
  const { requestShortCode, isInRestaurantRedemptionEnabledAtStore } = useInRestaurantRedemptionContext();
  const { store, isStoreOpenAndAvailable } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  // Keeps the place that refused instead of a yes or no. Choosing another restaurant or service
  // mode changes the place, so the refusal stops counting without anything having to clear it.
  const [refusedAt, setRefusedAt] = useState<string>();
  // A refusal ends when the restaurant opens.
  const place = `${store._id} ${serviceMode} ${isStoreOpenAndAvailable}`;
  const [request, isRequesting] = useBusyAction(async () => {
    // Has to come before the request, so that no code is asked for at a restaurant that can't take
    // one. If the context has no such check, the answer is undefined and counts as a refusal.
    const isPossible = await isInRestaurantRedemptionEnabledAtStore?.(store, serviceMode);
    // This is the place from when the button was pressed. If the guest has moved on to another
    // restaurant while the check ran, the late refusal doesn't hold for the new one.
    setRefusedAt(isPossible ? undefined : place);
    if (isPossible) await requestShortCode?.(store.number);
  });
  return { request, isRequesting, needsOtherStore: refusedAt === place };
}

/** The list of rewards and offers for the counter, its code, and what the counter made of it. */
export function Redeem() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { setStoreLocatorCallbackUrl } = useLocationContext();
  const {
    inRestaurantRedemptionCart: list = [],
    shortCode,
    shortCodeState = ShortCodeState.None,
    resetShortCode,
  } = useInRestaurantRedemptionContext();
  // The points have three outcomes: known, still loading, or failed. Only a failure without points
  // shows the retry; while they load, the intro stands alone.
  const { loyaltyDetails, error, refetchActiveCard } = useLoyaltyActiveCard();
  const points = loyaltyDetails?.points;
  const { request, isRequesting, needsOtherStore } = useCodeRequest();
  const [isAskedToOverride, setIsAskedToOverride] = useState(false);
  // What is added moves to the upper list a moment later. Else all others would slide away at once.
  const [earlierList, showForNow] = useForNow<string[] | undefined>(undefined);
  // With A shown and B just added, the kept ids are only A's, so B waits among the choices. The
  // ids filter the current list, so an entry that is removed meanwhile disappears at once and
  // changed quantities still show. Once the kept ids are gone, the whole list is shown.
  const shownList = earlierList ? list.filter(({ referenceId }) => earlierList.includes(referenceId)) : list;

  // Counts the whole cart and not just the shown part, so points for an entry that hasn't moved up
  // yet are already spent: 1000 points with 700 in the cart leave 300. Unknown points count as 0,
  // which keeps rewards with a cost disabled until the balance is there. The result never goes
  // below 0.
  const pointsLeft = Math.max((points ?? 0) - pointsOf(list), 0);
  const notice = NOTICES[shortCodeState];
  // Used when the guest gives a code up and when a claimed one is closed.
  const close = () => resetShortCode?.();
  // The way back to this screen is set before the store locator opens.
  const chooseStore = () => {
    setStoreLocatorCallbackUrl(routes.redeem);
    navigate(routes.storeLocator);
  };

  // The list loses its controls as soon as a code is being requested, not only when it arrives.
  // The bottom bar needs at least one entry in the cart. Its button asks for a code, or leads to
  // the store locator while the refusal holds; once there is a code, it opens the question about
  // giving that up.
  return (
    <BaseScreen title={formatMessage({ id: 'counterTitle' })} noScrollView>
      {/* A new view for the code, because the guest may have scrolled down the list. */}
      <ScrollView key={shortCode?.key} tabIndex={0}>
        <VStack p="4" space="5">
          {shortCode ? (
            <ShortCodeCard key={shortCode.expirationTime} code={shortCode} />
          ) : (
            <VStack space="1">
              <Text variant="bodyMd">{formatMessage({ id: 'counterIntro' })}</Text>
              {points !== undefined && (
                <Text variant="labelMd" testID="counter-points">
                  {formatMessage({ id: 'counterPointsLeft' }, { points: pointsLeft })}
                </Text>
              )}
              {points === undefined && error && (
                <LoadFailure messageId="pointsUnavailable" onRetry={refetchActiveCard} />
              )}
            </VStack>
          )}
          {shownList.length > 0 && (
            <VStack>
              <Text variant="headingS" accessibilityRole="header">
                {formatMessage({ id: 'counterList' })}
              </Text>
              <CounterList
                list={shownList}
                isLocked={Boolean(shortCode) || isRequesting}
                pointsLeft={pointsLeft}
              />
            </VStack>
          )}
          {!shortCode && (
            <CounterChoices
              shownList={shownList}
              pointsLeft={pointsLeft}
              onAdded={() => showForNow(shownList.map(({ referenceId }) => referenceId))}
            />
          )}
        </VStack>
      </ScrollView>
      {notice && <InlineAlert status={notice.status} message={formatMessage({ id: notice.id })} />}
      {needsOtherStore && <InlineAlert status="warning" message={formatMessage({ id: 'counterNotHere' })} />}
      {list.length > 0 && (
        <VStack p="4" bg="surface_2" borderTopWidth={1} borderColor="secondary_5">
          {shortCode && (
            <Button variant="secondary" onPress={() => setIsAskedToOverride(true)}>
              {formatMessage({ id: 'counterChangeList' })}
            </Button>
          )}
          {!shortCode && (
            <Button
              variant="primary"
              showSpinner={isRequesting}
              spinnerState="loading"
              loadingColor="surface_2"
              onPress={needsOtherStore ? chooseStore : request}
            >
              {formatMessage({ id: needsOtherStore ? 'counterChooseStore' : 'counterGetCode' })}
            </Button>
          )}
        </VStack>
      )}
      {shortCode && isAskedToOverride && (
        <ShortCodeOverrideModal
          onConfirm={() => {
            // The screen stays mounted when the code goes. If this were still true, the question
            // would open by itself as soon as the next code arrived.
            setIsAskedToOverride(false);
            close();
          }}
          onDiscard={() => setIsAskedToOverride(false)}
        />
      )}
      {shortCodeState === ShortCodeState.Claimed && (
        <ShortCodeConfirmationModal onAction={close} onDismiss={close} />
      )}
    </BaseScreen>
  );
}
