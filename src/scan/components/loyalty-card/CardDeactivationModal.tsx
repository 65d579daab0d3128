import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { GetLoyaltyCardsDocument } from '@/api/main/generated/loyaltyCard';
import { useDeleteLoyaltyCardMutation } from '@/api/main/generated/loyaltyCard.hooks';
import { readNow } from '@/api/refreshAfterMutation';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { useAppDependencies } from '@/core/container/appContext';
import { routes } from '@/core/navigation/routes';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import ActionButton from '@/ui/buttons/ActionButton';
import { UnderlinedTextButton } from '@/ui/controls/UnderlinedTextButton';
import Styles from '@/ui/legacy-styles/styles';
import LinkBase from '@/ui/links/LinkBase';
import { Modal } from '@/ui/modal/Modal';
import { Box, Header, HStack, Icon, Text, VStack } from '@/universal-components';
import type { LoyaltyCard } from '../../model/cardNumber';

const GREEN = '#4d6b29';
const Feedback = HStack.withConfig({ width: 'full', p: '4', space: '3', rounded: 12, role: 'alert' });

export function SuccessFeedback({ show }: { show: boolean }) {
  const { formatMessage } = useIntl();
  if (!show) return null;
  return (
    <Feedback bg="#eaede5">
      <Icon variant="check" color={GREEN} {...hiddenAccessibilityPlatformProps} />
      <Box flex={1}>
        <Text bold color={GREEN}>
          {formatMessage({ id: 'success' })}
        </Text>
        <Text color={GREEN} testID="card-deactivation-success-message">
          {formatMessage({ id: 'successfulCardDeactivation' })}
        </Text>
      </Box>
    </Feedback>
  );
}

export function FailedFeedback({ show, onLeave }: { show: boolean; onLeave?: () => void }) {
  const { formatMessage } = useIntl();
  if (!show) return null;
  const link = (
    <LinkBase
      key="link"
      to={routes.support}
      onPress={onLeave}
      color={Styles.color.primary}
      isInline
      isUnderlined
    >
      {formatMessage({ id: 'chatWithUs' })}
    </LinkBase>
  );
  return (
    <Feedback bg="#f9e7ea">
      <Text bold color="token.text-error" flex={1}>
        {formatMessage({ id: 'cardDeactivationError' }, { link })}
      </Text>
    </Feedback>
  );
}

/** A deactivated card leaves the guest's list, also when the answer to the request got lost. */
function useIsGone() {
  const client = useApolloClient();
  return (cardId: string) =>
    readNow(client, { query: GetLoyaltyCardsDocument })
      .then((data) => data?.getLoyaltyCards.every((card) => card.cardId !== cardId) ?? false)
      .catch(() => false);
}

function useDeactivation() {
  const { logEvent } = useMParticleContext();
  const { cache: phone } = useAppDependencies();
  const { activeCard } = useLoyaltyActiveCard();
  const [deleteCard] = useDeleteLoyaltyCardMutation();
  const isGone = useIsGone();
  const [outcome, setOutcome] = useState<'Successful' | 'Failure'>();

  function logLoyaltyCardDeactivatedEvent(response: 'Successful' | 'Failure', description: unknown) {
    logEvent(CustomEventNames.LOYALTY_CARD_DEACTIVATED, EventTypes.UserContent, {
      Response: response,
      'Response Description': String(description),
    });
  }

  const [handleDeactivation, isBusy] = useBusyAction(async () => {
    if (!activeCard) return;
    const { cardId } = activeCard;
    setOutcome(undefined);
    const failure = await deleteCard({
      variables: { cardId },
      update(cache, { data }) {
        if (data?.deleteLoyaltyCard)
          cache.evict({ id: cache.identify({ __typename: 'LoyaltyCard', cardId }) });
      },
      refetchQueries: [GetLoyaltyCardsDocument],
      awaitRefetchQueries: true,
    }).then(
      ({ data }) => (data?.deleteLoyaltyCard ? undefined : 'The card was not deactivated'),
      async (error) => ((await isGone(cardId)) ? undefined : error),
    );
    // The new card may have taken its place already.
    if (!failure && phone.get<LoyaltyCard>('loyaltyCard', 'object')?.cardId === cardId)
      phone.delete('loyaltyCard');
    const response = failure ? 'Failure' : 'Successful';
    logLoyaltyCardDeactivatedEvent(response, failure ?? response);
    setOutcome(response);
  });
  return { handleDeactivation, isBusy, outcome };
}

/** For a guest whose loyalty card is lost or stolen. */
export function CardDeactivationModal({
  onDismiss,
  modalAppearanceEventMessage = 'Deactivate Rewards Card',
}: {
  onDismiss: () => void;
  modalAppearanceEventMessage?: string;
}) {
  const { formatMessage } = useIntl();
  const { handleDeactivation, isBusy, outcome } = useDeactivation();
  const hasSucceeded = outcome === 'Successful';
  return (
    <Modal
      backgroundColor={Styles.color.white}
      onDismiss={onDismiss}
      allowsDismiss={!hasSucceeded}
      mParticleEventData={{ modalAppearanceEventMessage }}
    >
      <VStack px="5" pt="16" pb="6" space="4">
        <Header variant="headerOne" textAlign="center" m="0">
          {formatMessage({ id: 'deactivateKelmsCard' })}
        </Header>
        <Text textAlign="center">
          {formatMessage({ id: 'kelmsCardLostOrStolen' }, { linebreak: '\n\n' })}
        </Text>
        {hasSucceeded && <SuccessFeedback show />}
        {outcome === 'Failure' && <FailedFeedback show onLeave={onDismiss} />}
        {hasSucceeded ? (
          <UnderlinedTextButton centered onPress={onDismiss} testID="close-window">
            {formatMessage({ id: 'closeWindow' })}
          </UnderlinedTextButton>
        ) : (
          <ActionButton
            fullWidth
            isLoading={isBusy}
            onPress={handleDeactivation}
            testID="deactivate-card-btn"
          >
            {formatMessage({ id: 'deactivateCard' })}
          </ActionButton>
        )}
      </VStack>
    </Modal>
  );
}
