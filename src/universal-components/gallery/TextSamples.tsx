/*
 * Shows a line of text in each listed variant, then a swatch for each of the theme's colour
 * tokens.
 */
import { Box, HStack, Text, theme } from '..';
import { Example } from './Example';

const VARIANTS = [
  'hero',
  'headerOne',
  'headerTwo',
  'headerThree',
  'headerFour',
  'copyOne',
  'copyTwo',
  'formUtility',
] as const;

/**
 * The colours are read from the theme itself, so a token added there gets its swatch without a
 * change here; the text variants have to be added by hand.
 */
export const TextSamples = () => (
  <>
    <Example title="Text">
      {VARIANTS.map((variant) => (
        <Text key={variant} variant={variant}>
          {variant}: a coffee with milk
        </Text>
      ))}
    </Example>
    <Example title="Colours by what they are for">
      {Object.entries(theme.primitives.colors.token).map(([name, color]) => (
        <HStack key={name} space="2" alignItems="center">
          <Box size="6" rounded="md" bg={color} borderWidth={1} borderColor="blackOpacity.30" />
          <Text variant="copyTwo" flexShrink={1}>
            {name}
          </Text>
        </HStack>
      ))}
    </Example>
  </>
);
