/*
 * Draws a card with a heading, a text and one button, and places a cup in the lower right corner
 * when there is room. Room is judged once per render from the window's width and font scale. That
 * one result decides the picture, the card's minimum height and the width limit of the text
 * column, so the three change together.
 */
import { useWindowDimensions } from 'react-native';
import { Box } from '@/vq-design-system/src/components/primitives/layout/Box';
import { VStack } from '@/vq-design-system/src/components/primitives/layout/layout';
import { Pressable } from '@/vq-design-system/src/components/primitives/pressable/Pressable';
import { Text } from '@/vq-design-system/src/components/primitives/text/Text';
import { SteamingCup } from './components/SteamingCup';

interface BillboardProps {
  heading: string;
  body: string;
  buttonLabel: string;
  onPress: () => void;
}

/** Narrower screens, and those with large text, keep the whole card for its text. */
const WIDTH_FOR_PICTURE = 360;

/** A large card in the chain's red, with one thing to do. */
export function Billboard({ heading, body, buttonLabel, onPress }: BillboardProps) {
  const { width, fontScale } = useWindowDimensions();
  // Dividing by the font scale makes large text count as a narrower screen: a width of 390 at
  // scale 1 stays 390 and shows the picture, while at scale 1.3 it counts as 300 and doesn't.
  const hasPicture = width / fontScale >= WIDTH_FOR_PICTURE;
  return (
    <Box bg="primary" borderRadius="md" overflow="hidden" minHeight={hasPicture ? '296px' : undefined}>
      {hasPicture && (
        <Box position="absolute" right="-24px" bottom="-8px">
          <SteamingCup />
        </Box>
      )}
      <VStack space="3" p="4.5" maxWidth={hasPicture ? '240px' : undefined} alignItems="flex-start">
        <Text variant="display" color="alwaysWhite" accessibilityRole="header">
          {heading}
        </Text>
        <Text variant="bodyMd" color="alwaysWhite">
          {body}
        </Text>
        <Pressable
          accessibilityRole="button"
          onPress={onPress}
          bg="alwaysWhite"
          borderRadius="full"
          minHeight="44px"
          px="4"
          py="2"
          mt="2"
          mr="-4.5"
          justifyContent="center"
        >
          <Text variant="labelMd" color="coffeeBrown">
            {buttonLabel}
          </Text>
        </Pressable>
      </VStack>
    </Box>
  );
}
