/*
 * Draws the skeleton that stands in for the home screen until the accounts are read. It imitates
 * an everyday account's three tiles, each a quarter of the row as in the real tiles, then the
 * heading and two cards in a section.
 */
import { Box, HStack, VStack } from '@/vq-design-system/src';
import { Bar, Placeholder } from '../../components/content/placeholders';
import { Section } from '../../components/content/Section';

export const HomePlaceholder = () => (
  <Placeholder>
    <HStack mx="-3" mb="4.5">
      {[1, 2, 3].map((tile) => (
        <VStack key={tile} width="25%" alignItems="center" space="3">
          <Box width="70%" aspectRatio={1} borderRadius="md" backgroundColor="skeleton" />
          <Bar width="60%" />
        </VStack>
      ))}
    </HStack>
    <Bar width="35%" height={24} />
    <Box mt="3">
      <Section>
        {[1, 2].map((account) => (
          <VStack key={account} py="20" space="20">
            <Bar width="70%" height={24} />
            <Bar width="30%" height={24} />
          </VStack>
        ))}
      </Section>
    </Box>
  </Placeholder>
);
