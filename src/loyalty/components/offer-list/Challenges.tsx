/*
 * Shows challenges as a carousel of cards that open the offer sheet when pressed. A card counts
 * the completed checkpoints once and draws everything about progress from that count: the chip,
 * the line or checklist, and the text below. Activation comes from `useCardActivation`, whose
 * result is spread onto the pressable and also read here for the chip and the line.
 */
import { useIntl } from 'react-intl';
import { HStack, Text, VStack } from '@/vq-design-system/src';
import type { OfferModuleEntry } from '../../offers-module/offerModuleEntry';
import { Carousel } from '../layout/Carousel';
import { MultilineText } from '../layout/MultilineText';
import { ActivatedChip } from '../offer-sheet/ActivatedChip';
import { OfferPressable } from '../offer-sheet/OfferPressable';
import { CardFrame, TimeLeft, useCardActivation } from './cardParts';
import { Item, NodeLine } from './challengeProgress';

export function ChallengeCard({ challenge }: { challenge: OfferModuleEntry }) {
  const { formatMessage } = useIntl();
  const { ui, data } = challenge;
  const activation = useCardActivation(challenge, { element_name: 'challenge_card' });
  // Entries without checkpoints are treated as having no steps, so the counts below are 0 and the
  // line or list stays empty.
  const steps = data.checkpoints ?? [];
  // On the node line the current step is `done + 1` once the challenge is activated. With 2 of 5
  // done, step 3 is current; with 5 done the value is 6, past the end, so all nodes are checked.
  // Before activation 0 is passed and no node is marked. The line uses the count alone and doesn't
  // show which checkpoints were completed.
  const done = steps.filter(({ isComplete }) => isComplete).length;
  // The length check matters: without steps, 0 === 0 would make an empty challenge count as
  // completed.
  const isCompleted = steps.length > 0 && done === steps.length;
  return (
    <OfferPressable {...activation} isCompleted={isCompleted}>
      <CardFrame testID="challenge-card">
        <VStack p="4" space="4" flexGrow={1} justifyContent="space-between">
          <VStack space="1">
            <HStack minHeight="24px" space="2" alignItems="center" justifyContent="space-between">
              <Text variant="labelXs" color="primaryAccent_1" textTransform="uppercase">
                {formatMessage({ id: 'challenge' })}
              </Text>
              {activation.isActivated && (
                <ActivatedChip isCompleted={isCompleted} messageId="challengeActivated" />
              )}
            </HStack>
            <MultilineText variant="headingS" noOfLines={2}>
              {ui.name}
            </MultilineText>
            <MultilineText variant="bodyS" color="secondary_1" noOfLines={3}>
              {ui.description}
            </MultilineText>
          </VStack>
          {data.type === 'frequency' ? (
            <NodeLine count={steps.length} current={activation.isActivated ? done + 1 : 0} aria-hidden />
          ) : (
            <HStack space="2" flexWrap="wrap">
              {steps.map(({ id, ...step }) => (
                <Item key={id} {...step} />
              ))}
            </HStack>
          )}
          <HStack space="2" alignItems="center" justifyContent="space-between">
            <Text variant="labelXs">
              {formatMessage({ id: 'challengeProgress' }, { done, count: steps.length })}
            </Text>
            <TimeLeft until={data.expiresOn} />
          </HStack>
        </VStack>
      </CardFrame>
    </OfferPressable>
  );
}

/**
 * The token ID is the key, so a card keeps its local state, such as an activation made on it, when
 * the list is reloaded or reordered.
 */
export const Challenges = ({ challenges }: { challenges: readonly OfferModuleEntry[] }) => (
  <Carousel
    gap={3}
    itemsInView={1}
    peek={30}
    variant="positive"
    elements={challenges.map((challenge) => ({
      key: challenge.data.tokenId,
      element: <ChallengeCard challenge={challenge} />,
    }))}
  />
);
