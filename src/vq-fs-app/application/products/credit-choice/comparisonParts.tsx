/*
 * Holds the stateless building blocks of the card comparison: a shaded row heading, a centred
 * figure with its caption, and a numbered list. The promo screen uses the list as well.
 */
import { Box, HStack, Text, VStack } from '@/vq-design-system/src';

export const TableRowHeader = ({ text, superscript }: { text: string; superscript?: string }) => (
  <HStack
    p="2"
    justifyContent="center"
    alignItems="flex-start"
    borderRadius={8}
    backgroundColor="base.donutLight"
  >
    <Text variant="bodyS" textAlign="center" flexShrink={1}>
      {text}
    </Text>
    {superscript ? <Text variant="bodyXs">{superscript}</Text> : null}
  </HStack>
);

interface RewardPointsProps {
  headline: string;
  subHeadline: string;
  superscript?: string;
}

/**
 * `flex={1}` gives two of these side by side equal widths, which keeps the columns of a comparison
 * row aligned.
 */
export const RewardPoints = ({ headline, subHeadline, superscript }: RewardPointsProps) => (
  <Box flex={1} alignItems="center">
    <HStack alignItems="flex-start" space="1">
      <Text variant="headingS" color="secondary_1">
        {headline}
      </Text>
      {superscript ? <Text variant="labelXs">{superscript}</Text> : null}
    </HStack>
    <Text variant="bodyS" color="secondary_2" textAlign="center">
      {subHeadline}
    </Text>
  </Box>
);

/**
 * Numbers start at 1 and follow the array's order. Each text is also its React key, so the same
 * text must not occur twice.
 */
export const OrderedList = ({ items }: { items: string[] }) => (
  <VStack space="3">
    {items.map((item, index) => (
      <HStack key={item} space="2">
        <Text variant="labelMd" width={20}>
          {index + 1}.
        </Text>
        <Text flex={1}>{item}</Text>
      </HStack>
    ))}
  </VStack>
);
