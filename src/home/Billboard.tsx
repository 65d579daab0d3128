import { Box } from '@/vq-design-system/src/components/primitives/layout/Box';
import { VStack } from '@/vq-design-system/src/components/primitives/layout/layout';
import { Pressable } from '@/vq-design-system/src/components/primitives/pressable/Pressable';
import { Text } from '@/vq-design-system/src/components/primitives/text/Text';
import { SteamingCup } from './SteamingCup';

interface BillboardProps {
  heading: string;
  body: string;
  buttonLabel: string;
  onPress: () => void;
}

/** A large card in the chain's red, with one thing to do. */
export const Billboard = ({ heading, body, buttonLabel, onPress }: BillboardProps) => (
  <Box bg="primary" borderRadius="md" overflow="hidden" minHeight="296px">
    <Box position="absolute" right="-24px" bottom="-20px">
      <SteamingCup />
    </Box>
    <VStack space="3" p="4.5" maxWidth="240px" alignItems="flex-start">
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
        px="4.5"
        mt="2"
        justifyContent="center"
      >
        <Text variant="labelMd" color="coffeeBrown">
          {buttonLabel}
        </Text>
      </Pressable>
    </VStack>
  </Box>
);
