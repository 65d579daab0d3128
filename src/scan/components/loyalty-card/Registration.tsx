/*
 * Lets a guest type the number of a plastic card and merges that card with the active one. The
 * typed text is cleaned and checked for length, then sent with the active card's id; a refusal
 * becomes a message id shown under the input. The active card is refetched whatever the answer to
 * the merge, but only a success waits for it, shows the toast and calls onRegistered.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useMergeLoyaltyCardsMutation } from '@/api/main/generated/loyaltyCard.hooks';
import { GraphQLErrorCodes, parseGraphQLErrorCodes } from '@/core/errors/graphQLErrors';
import type { MessageId } from '@/core/locale/messageId';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import { Actions } from '@/payments/components/layout';
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import ActionButton from '@/ui/buttons/ActionButton';
import { TextInputMask } from '@/ui/inputs/TextInputMask';
import Styles from '@/ui/legacy-styles/styles';
import { useToast } from '@/ui/toasts/toastContext';
import { Box, Header, Text, VStack } from '@/universal-components';
import { CARD_ID_LENGTH, cleanLoyaltyCardId, maskArray } from '../../model/cardNumber';

/**
 * Partial, because other error codes have no entry here: looking one up gives undefined, and the
 * caller falls back to 'physicalCardFailed'.
 */
const REFUSALS: Partial<Record<string, MessageId>> = {
  [GraphQLErrorCodes.LOYALTY_CARD_ALREADY_LINKED_ERROR]: 'physicalCardTaken',
  [GraphQLErrorCodes.RESOURCE_NOT_FOUND]: 'physicalCardUnknown',
};

/** The back of the card, where the number stands. */
const CardBack = () => (
  <Box
    width={280}
    height={170}
    alignSelf="center"
    justifyContent="flex-end"
    bg={Styles.color.primary}
    borderRadius={16}
    overflow="hidden"
    p="4"
    {...hiddenAccessibilityPlatformProps}
  >
    <Box position="absolute" top={24} left={0} right={0} height={36} bg={Styles.color.black} />
    <Box alignSelf="flex-start" bg="white" borderRadius={6} px="3" py="1">
      <Text fontWeight="bold">4730-0000-0000</Text>
    </Box>
  </Box>
);

/** Joins a plastic loyalty card, and its points, with the one in the app. */
export function Registration({ onRegistered }: { onRegistered: () => void }) {
  const { formatMessage } = useIntl();
  const { toast } = useToast();
  const { activeCard, refetchActiveCard } = useLoyaltyActiveCard();
  const [merge] = useMergeLoyaltyCardsMutation();
  const [typed, setTyped] = useState('');
  // Holds the message id and not the text, so the wording is looked up at render. Undefined means
  // there is nothing to complain about.
  const [problem, setProblem] = useState<MessageId>();

  const [submit, isBusy] = useBusyAction(async () => {
    const existingCardId = cleanLoyaltyCardId(typed);
    // The length is taken after cleaning, so characters that cleaning removes don't count. A
    // number that is too short sends no request and leaves the active card as it is.
    if (existingCardId.length < CARD_ID_LENGTH) return setProblem('physicalCardIncomplete');
    // Both outcomes become a value: undefined for success, a message id for failure. So a rejected
    // merge doesn't throw here, and the refetch below still runs. Only the first error code picks
    // the message; with no code at all the general one is used.
    const failure = await merge({ variables: { cardId: activeCard?.cardId ?? '', existingCardId } }).then(
      () => undefined,
      (error): MessageId => REFUSALS[parseGraphQLErrorCodes(error)[0]?.errorCode] ?? 'physicalCardFailed',
    );
    // On success this is undefined and clears an earlier message.
    setProblem(failure);
    // After a failure too: if only the answer got lost, the points have come.
    const refetched = refetchActiveCard();
    // The refetch goes on in the background, while the guest already sees the message.
    if (failure) return;
    // Waits so that the card has been asked for again before onRegistered moves the guest on.
    await refetched;
    toast.issueSuccess(formatMessage({ id: 'physicalCardRegistered' }));
    onRegistered();
  });

  return (
    <VStack width="full" maxWidth={400} flexGrow={1} alignSelf="center" px="5" pt="16" pb="6" space="4">
      <Header variant="headerOne" textAlign="center" m="0">
        {formatMessage({ id: 'registerYourPhysicalCard' })}
      </Header>
      <Text textAlign="center">{formatMessage({ id: 'physicalCardInstructions' })}</Text>
      <CardBack />
      <TextInputMask
        label={formatMessage({ id: 'physicalCardNumber' })}
        mask={maskArray}
        value={typed}
        onChangeText={(text) => {
          setTyped(text);
          // The message was about the previous text, so the first change removes it.
          setProblem(undefined);
        }}
        onSubmitEditing={submit}
        autoCapitalize="characters"
        autoCorrect={false}
        errorMessage={problem && formatMessage({ id: problem })}
      />
      <Actions>
        <ActionButton fullWidth isLoading={isBusy} onPress={submit}>
          {formatMessage({ id: 'physicalCardRegister' })}
        </ActionButton>
      </Actions>
    </VStack>
  );
}
