/*
 * Supplies what offer and challenge cards have in common: the activation state with its handler,
 * the frame and the remaining time. The result of `useCardActivation` is meant to be spread onto
 * an `OfferPressable`.
 */
import { type PropsWithChildren, useState } from 'react';
import { useNavigation } from '@/core/navigation/useNavigation';
import { Box, HStack, Icons, Text } from '@/vq-design-system/src';
import type { OfferModuleEntry } from '../../offers-module/offerModuleEntry';
import { useCountDown } from '../../offers-module/useCountDown';
import { useHandleActivateOffer } from '../../offers-module/useHandleActivateOffer';

/** The props of a card's `OfferPressable`. The card shows an activation at once, before the lists are reloaded. */
export function useCardActivation(
  entry: OfferModuleEntry,
  click: { element_name: string; position?: number },
) {
  const { ui, data } = entry;
  const { routeName } = useNavigation();
  // Set through the activation handler and held per mounted card. It is combined with the entry's
  // own flag by `||`, so an entry that still says "not activated" doesn't undo what the guest has
  // just done.
  const [wasActivatedHere, setIsActivated] = useState(false);
  const { handleActivateOffer } = useHandleActivateOffer({ ...data, offerName: ui.name, setIsActivated });
  // `click` is spread first, so a caller adds its element name and position but can't replace the
  // shared attributes.
  return {
    offerOrChallenge: entry,
    isActivated: data.isActivated || wasActivatedHere,
    handleActivateOffer,
    loggerAttributes: {
      ...click,
      element: 'card',
      path: routeName(),
      offer: { id: data.sanityId, name: ui.name },
    },
  };
}

export const CardFrame = ({ testID, children }: PropsWithChildren<{ testID?: string }>) => (
  <Box
    testID={testID}
    flexGrow={1}
    bg="surface_2"
    borderRadius="md"
    borderWidth={1}
    borderColor="secondary_5"
    overflow="hidden"
  >
    {children}
  </Box>
);

export function TimeLeft({ until }: { until: Date }) {
  const { countDown } = useCountDown();
  return (
    <HStack space="1" alignItems="center" flexShrink={1}>
      <Icons.Time variant="small" color="secondary_1" />
      <Text variant="bodyXs" color="secondary_1" flexShrink={1}>
        {countDown(until)}
      </Text>
    </HStack>
  );
}
