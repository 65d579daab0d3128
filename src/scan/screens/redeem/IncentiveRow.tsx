/*
 * Lays out one reward or offer as a row: picture, name, cost and whatever controls the caller
 * passes as children. Both the choices and the list use it, so they look alike.
 */
import type { PropsWithChildren } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import type { Incentive } from '@/loyalty/model/incentives';
import { parseIncentiveData } from '@/loyalty/model/parseIncentiveData';
import Picture from '@/ui/picture/Picture';
import { Box, HStack, Text } from '@/vq-design-system/src';

/** With less room for the name, the controls move under it. */
const NAME_WIDTH = 120;

interface IncentiveRowProps extends PropsWithChildren {
  /**
   * Name and image are both parsed from this document.
   */
  incentive: Incentive;
  /** What a reward costs. */
  points?: number;
}

/** A reward or an offer, with its controls at the end. */
export function IncentiveRow({ incentive, points, children }: IncentiveRowProps) {
  const { formatMessage } = useIntl();
  // The minimum width of the name grows with the guest's text size: at a scale of 1.5 it is 180
  // instead of 120, so the controls wrap sooner.
  const { fontScale } = useWindowDimensions();
  const { name, image } = parseIncentiveData(incentive);
  // Only undefined points mean an offer; a reward for 0 points still shows a cost. Controls that
  // wrap stay at the end because of flex-end.
  return (
    <HStack
      py="3"
      gap="3"
      flexWrap="wrap"
      alignItems="center"
      justifyContent="flex-end"
      borderBottomWidth={1}
      borderColor="secondary_5"
    >
      <Picture image={image} alt="" width="48px" height="48px" resolutionMultiplier={2} />
      <Box flex={1} minWidth={NAME_WIDTH * fontScale}>
        <Text variant="labelMd">{name}</Text>
        <Text variant="bodyS" color="secondary_1">
          {points === undefined
            ? formatMessage({ id: 'counterOffer' })
            : formatMessage({ id: 'counterCost' }, { points })}
        </Text>
      </Box>
      {children}
    </HStack>
  );
}
