/*
 * Draws the theme's colours as captioned swatches, first those stored directly as strings, then a
 * section for each nested group. ColorExamples builds the names from useTheme and Swatches lays
 * them out in wrapping rows. The same string is both backgroundColor and caption.
 */
import { Box } from '../../src/components/primitives/layout/Box';
import { HStack, VStack } from '../../src/components/primitives/layout/layout';
import { Text } from '../../src/components/primitives/text/Text';
import { useTheme } from '../../src/kit';
import { Example } from '../Example';

const Swatch = ({ name }: { name: string }) => (
  <VStack width={80} space="1">
    <Box height={40} borderRadius="s" backgroundColor={name} borderWidth={1} borderColor="secondary_5" />
    <Text variant="bodyXs" noOfLines={2}>
      {name}
    </Text>
  </VStack>
);

const Swatches = ({ names }: { names: string[] }) => (
  <HStack space="2" flexWrap="wrap">
    {names.map((name) => (
      <Swatch key={name} name={name} />
    ))}
  </HStack>
);

export function ColorExamples() {
  const { colors } = useTheme();
  // A key here becomes a section title and the prefix of its names, so step 8 of a hue "grey" is
  // drawn as "interface.grey.8". The steps are listed by hand, so one added to the theme must be
  // added here too.
  const groups = {
    base: Object.keys(colors.base),
    interface: Object.keys(colors.interface).flatMap((hue) =>
      [8, 16, 24, 32, 56, 80, 900].map((step) => `${hue}.${step}`),
    ),
  };
  return (
    <>
      <Example title="By their use">
        <Swatches
          names={Object.entries(colors).flatMap(([name, value]) => (typeof value === 'string' ? [name] : []))}
        />
      </Example>
      {Object.entries(groups).map(([group, names]) => (
        <Example key={group} title={group}>
          <Swatches names={names.map((name) => `${group}.${name}`)} />
        </Example>
      ))}
    </>
  );
}
