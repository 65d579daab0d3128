/*
 * Shows the icons that can be drawn by name, and then the chain's logos. The icons come from
 * `getIconNames`, so a newly registered drawing appears without a change here.
 */
import { BrandLogo, Center, getIconNames, HStack, Icon, Text } from '..';
import { Example } from './Example';

/**
 * `BrandLogo` throws for a variant that the theme or the library of drawings lacks, which would
 * break the whole page.
 */
const LOGOS = ['primary', 'VqLogoKelms', 'VqLogoKelmsLeaf', 'VqLogoRewards', 'VqLogoRewardsV2'] as const;

export const IconSamples = () => (
  <>
    <Example title="Every icon by name">
      <HStack flexWrap="wrap">
        {getIconNames().map((name) => (
          <Center key={name} width="25%" py="2" space="1">
            <Icon name={name} />
            <Text variant="formUtility" textAlign="center">
              {name.replace(':', ': ')}
            </Text>
          </Center>
        ))}
      </HStack>
    </Example>
    <Example title="Logos">
      {LOGOS.map((variant) => (
        <BrandLogo key={variant} variant={variant} />
      ))}
    </Example>
  </>
);
