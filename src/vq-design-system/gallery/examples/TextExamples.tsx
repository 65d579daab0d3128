/*
 * Draws one sample sentence in each text variant, under the variant's name, and then in a handful
 * of colours.
 */
import { VStack } from '../../src/components/primitives/layout/layout';
import { Text, type TextVariant } from '../../src/components/primitives/text/Text';
import { TextOverride } from '../../src/components/primitives/text/textOverride';
import { Example } from '../Example';

const SAMPLE = 'Warm cinnamon bun, 2 for $4';

/**
 * The variants are read from TextOverride, so a new one appears without a change here. The cast is
 * needed because Object.keys returns plain strings. The colours are a list kept by hand.
 */
export const TextExamples = () => (
  <>
    <Example title="Variants">
      {(Object.keys(TextOverride.variants) as TextVariant[]).map((variant) => (
        <VStack key={variant}>
          <Text variant="bodyXs" color="secondary_2">
            {variant}
          </Text>
          <Text variant={variant}>{SAMPLE}</Text>
        </VStack>
      ))}
    </Example>
    <Example title="Colours that text may have">
      {['secondary', 'secondary_1', 'secondary_2', 'primaryAccent_1', 'success', 'error'].map((color) => (
        <Text key={color} color={color}>
          {`${color}: ${SAMPLE}`}
        </Text>
      ))}
    </Example>
  </>
);
