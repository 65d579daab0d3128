/*
 * Draws one offer as a card with picture, name and remaining time, and lays a chip over the
 * picture once the offer is activated. `useCardActivation` supplies both the pressable's props and
 * the flag for the chip, so the card and the sheet it opens start from the same state.
 */
import { emitEvent } from '@/core/events/eventBus';
import { EventName } from '@/core/events/eventNames';
import { Box, Image, VStack } from '@/vq-design-system/src';
import type { OfferModuleEntry } from '../../offers-module/offerModuleEntry';
import { MultilineText } from '../layout/MultilineText';
import { ActivatedChip } from '../offer-sheet/ActivatedChip';
import { OfferPressable } from '../offer-sheet/OfferPressable';
import { CardFrame, TimeLeft, useCardActivation } from './cardParts';

interface OfferCardProps {
  offer: OfferModuleEntry;
  testID: string;
  /** Counted from 1. */
  index: number;
}

/**
 * Appended to the picture's address as `?w=480`, which presupposes an address without a query of
 * its own.
 */
const PICTURE_WIDTH = 480;

/**
 * Emits one event per loaded picture, without saying which. Defined outside the component, it is
 * the same function on every render.
 */
const announcePicture = () => emitEvent(EventName.OFFER_IMAGE_LOADED);

export function OfferCard({ offer, testID, index }: OfferCardProps) {
  const { ui, data } = offer;
  // The position goes into the click's logged attributes, so the first card is reported as 1, not
  // 0.
  const activation = useCardActivation(offer, { element_name: 'offer_card', position: index });
  return (
    <OfferPressable {...activation}>
      <CardFrame testID={testID}>
        <Box bg="skeleton" style={{ aspectRatio: 4 / 3 }}>
          <Image
            source={{ uri: `${ui.image}?w=${PICTURE_WIDTH}` }}
            alt=""
            width="100%"
            height="100%"
            onLoad={announcePicture}
          />
        </Box>
        <VStack p="3" space="2" flexGrow={1} justifyContent="space-between">
          <MultilineText variant="labelS" noOfLines={3}>
            {ui.name}
          </MultilineText>
          <TimeLeft until={data.expiresOn} />
        </VStack>
        {activation.isActivated && (
          <Box position="absolute" top="2" left="2">
            <ActivatedChip />
          </Box>
        )}
      </CardFrame>
    </OfferPressable>
  );
}
