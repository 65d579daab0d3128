/*
 * Accepts the rolls behind a shared link as soon as the page opens and shows the outcome in a
 * modal. The flag and the sign-in guard sit around `AcceptRolls`, so the request waits until both
 * let it mount. The token in the route then drives the rest: a count of rolls, a refusal or an
 * empty token opens the modal, and another kind of failure gives a notice with a retry. Closing
 * the modal leads to the campaign's landing page.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { GetLoyaltyLiftTheLidTimelineEventSummaryDocument } from '@/api/main/generated/liftTheLid';
import { useAcceptLoyaltyLiftTheLidTimelineEventSharedRollsMutation } from '@/api/main/generated/liftTheLid.hooks';
import { NotFound } from '@/content/components/NotFound';
import { isRefusal } from '@/core/errors/graphQLErrors';
import { LaunchDarklyFlag } from '@/core/flags/launchDarklyFlag';
import { useFlagInTime } from '@/core/flags/useFlagInTime';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { AuthRequired } from '@/identity/guards/AuthRequired';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { Icons, Pressable } from '@/vq-design-system/src';
import { GameplayBackground } from '../gameplay-kit/GameplayBackground';
import { LtldModalSectionTypes } from '../model/constants';
import { dropCachedToken } from '../model/sharedRollCache';
import { useDetermineEventId } from '../useDetermineEventId';
import { useLocalizedUrls } from '../useLocalizedUrls';
import { useLiftLidModal } from './modal/useLiftLidModal';
import { Notice, Waiting } from './Notice';

const loadingView = <Waiting testID="ltld-shared-rolls-loading-container" />;

/**
 * The parameter may be one value or a list. Wrapping and flattening takes the first in both cases:
 * `['a', 'b']` gives 'a', 12 gives '12', and a missing token gives ''.
 */
function useToken() {
  const { token } = useScreenParams(ROUTES.LLTW_SHARED_ROLLS);
  // A token made of digits arrives as a number.
  return String([token].flat()[0] ?? '');
}

function AcceptRolls() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { liftTheLidLandingPageUrl } = useLocalizedUrls();
  const token = useToken();
  const { LtldModal, isModalOpen, openModal, closeModal, ...modal } = useLiftLidModal();
  const [modalData, setModalData] = useState({ numberOfRollsShared: 0 });
  const [isUnanswered, setIsUnanswered] = useState(false);
  const rollsLeft = {
    query: GetLoyaltyLiftTheLidTimelineEventSummaryDocument,
    variables: { eventId: useDetermineEventId() },
  };
  const [acceptRolls, { loading }] = useAcceptLoyaltyLiftTheLidTimelineEventSharedRollsMutation({
    refetchQueries: [rollsLeft],
  });

  // `openModal(...)` returns the function that opens the modal, hence the second pair of
  // parentheses.
  const showRolls = (numberOfRollsShared: number) => {
    setModalData({ numberOfRollsShared });
    const modalTitle = formatMessage({ id: 'acceptRollsModalHeader' }, { numberOfRollsShared });
    openModal({ section: LtldModalSectionTypes.SharedRollsPage, isTabbedModal: false, modalTitle })();
  };
  // Resets the count, so a number from an earlier token doesn't reach this modal.
  const showInvalidLink = () => {
    setModalData({ numberOfRollsShared: 0 });
    const modalTitle = formatMessage({ id: 'invalidLink' });
    openModal({ section: LtldModalSectionTypes.InvalidLink, isTabbedModal: false, modalTitle })();
  };
  // Clears the previous outcome first, so a retry or a new token goes back to the loading view. An
  // empty token gets the invalid-link modal without a request.
  const accept = (sharedRollsToken: string) => {
    setIsUnanswered(false);
    closeModal();
    if (!sharedRollsToken) return showInvalidLink();
    // The failure handler is the second argument of `then`, so it sees a failed request but not an
    // error thrown by `showRolls`. A refusal means the link is no good; after other errors the
    // same token may still work, so the guest can retry.
    acceptRolls({
      variables: { sharedRollsToken },
      update: (cache) => dropCachedToken(cache, sharedRollsToken),
    }).then(
      ({ data }) => showRolls(data?.acceptLoyaltyLiftTheLidTimelineEventSharedRolls?.count ?? 0),
      (error) => (isRefusal(error) ? showInvalidLink() : setIsUnanswered(true)),
    );
  };

  // Starts as undefined and not as '', so that an empty token also counts as new and reaches the
  // invalid-link modal.
  const handledToken = useRef<string>(undefined);
  // Lets a token through once, even if the effect runs again with the same value, as it does under
  // React's strict mode in development. A retry calls `accept` directly, because this guard would
  // stop it.
  const acceptOnce = useEffectEvent((next: string) => {
    if (next === handledToken.current) return;
    handledToken.current = next;
    accept(next);
  });
  useEffect(() => acceptOnce(token), [token]);

  // The navigation is needed: with the modal closed, this component falls back to the loading view
  // and would stay there.
  const close = () => {
    closeModal();
    navigate(liftTheLidLandingPageUrl, { popCurrent: true });
  };

  // Must come before the loading check. After an unanswered request the modal is closed, so the
  // next line would show the loading view for good.
  if (isUnanswered) return <Notice messageId="ltldAcceptFailed" onRetry={() => accept(token)} />;
  if (loading || !isModalOpen) return loadingView;
  return <LtldModal {...modal} modalData={modalData} closeModal={close} />;
}

/** Takes the rolls behind a link for the signed-in guest. */
export function SharedRollsPage() {
  const isEnabled = useFlagInTime(LaunchDarklyFlag.ENABLE_LTLD);
  // Only an explicit false means the page doesn't exist. While the flag has no value yet, the
  // loading view below takes its place.
  if (isEnabled === false) return <NotFound />;
  return (
    <GameplayBackground showConfetti={false} flex={1}>
      {isEnabled ? (
        <AuthRequired>
          <AcceptRolls />
        </AuthRequired>
      ) : (
        loadingView
      )}
    </GameplayBackground>
  );
}

export function LiftLidToWinSharedRolls() {
  const { formatMessage } = useIntl();
  const { goBack } = useNavigation();
  const closeButton = (
    <Pressable
      width={44}
      height={44}
      justifyContent="center"
      accessibilityRole="button"
      accessibilityLabel={formatMessage({ id: 'close' })}
      onPress={goBack}
    >
      <Icons.Close variant="regular" color="surface_2" />
    </Pressable>
  );
  return (
    <BaseScreen
      title=""
      variant="standard"
      noScrollView
      leftSlot={closeButton}
      primaryRightSlot={null}
      secondaryRightSlot={null}
      style={{ backgroundColor: '#C8102E' }}
      innerContentProps={{ pb: 0 }}
    >
      <SharedRollsPage />
    </BaseScreen>
  );
}
