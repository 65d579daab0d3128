/*
 * Puts the brand logo above a modal's heading, and exports the logo with its colour rules for use
 * elsewhere.
 */
import type { ComponentProps } from 'react';
import { theme } from '@/loyalty/rewards/logoTheme';
import { BrandLogo, Header, VStack } from '@/universal-components';
import { useReversedUIContext } from '../../reversedUIContext';

type LogoProps = Partial<ComponentProps<typeof BrandLogo>> & { reversed?: boolean };

export function Logo({ reversed, ...props }: LogoProps) {
  const { reversedUI } = useReversedUIContext();
  // reversedColor is taken out here so that it isn't passed on to BrandLogo as a prop.
  const { reversedColor, ...look } = theme;
  // An explicit false beats both the context and the theme, as in the heading below. Only
  // undefined or null leaves the choice to them.
  const isReversed = reversed ?? (reversedUI || reversedColor);
  return <BrandLogo {...look} {...(isReversed && { color: 'white' })} {...props} />;
}

export const HeadingContainer = ({ modalHeading }: { modalHeading: string }) => (
  <VStack alignItems="center" space="8">
    <Logo height={30} reversed={false} role="img" aria-label="Kelm Dallowby" width={150} />
    <Header fontSize="2xl" lineHeight={30} m="0" textAlign="center" variant="headerTwo">
      {modalHeading}
    </Header>
  </VStack>
);
