/*
 * Draws marketing tiles one under the other, each with an optional picture beside a title and rich
 * text. Sizes follow the desktop breakpoint, while the texts and the picture come from the tile's
 * localised fields.
 */
import type { ComponentProps } from 'react';
import type { MarketingTileBasicFragment } from '@/api/content/generated/homePage';
import { useIsDesktopBp } from '@/ui/breakpoints/breakpoints';
import Styles from '@/ui/legacy-styles/styles';
import Picture from '@/ui/picture/Picture';
import { Box, Header, HStack, VStack } from '@/universal-components';
import { TypographyBlock } from './TypographyBlock';

export function MarketingTileListElement({ basicTile }: { basicTile: MarketingTileBasicFragment }) {
  const isDesktop = useIsDesktopBp();
  // The title is also the picture's alternative text, so a missing one becomes an empty string for
  // both uses.
  const title = basicTile.marketingBasicTileTitle?.locale ?? '';
  const image = basicTile.marketingBasicTileImage?.locale?.app;
  const size = isDesktop ? '60px' : '40px';
  return (
    <HStack
      testID="marketing-tile-element"
      alignItems="center"
      minHeight={isDesktop ? '112px' : '80px'}
      p="3"
      rounded="lg"
      bg="rgba(255, 255, 255, 0.5)"
    >
      {image && <Picture image={image} alt={title} width={size} height={size} mr={isDesktop ? '4' : '0'} />}
      <Box testID="marketing-tile-element-text-container" flex={1} ml="3">
        <Header variant="headerThree" color={Styles.color.black} m="0">
          {title}
        </Header>
        <TypographyBlock content={basicTile.marketingBasicTileDescription?.localeRaw} />
      </Box>
    </HStack>
  );
}

interface MarketingTileListProps extends ComponentProps<typeof VStack> {
  tiles?: readonly (MarketingTileBasicFragment | null)[] | null;
}

export function MarketingTileList({ tiles, ...props }: MarketingTileListProps) {
  // A missing or empty list leaves no empty stack behind. Null entries within a list are skipped
  // one by one below.
  if (!tiles?.length) return null;
  // The caller's props come after the default spacing and can therefore replace it.
  return (
    <VStack space="$4" {...props}>
      {tiles.map((tile) => tile && <MarketingTileListElement key={tile._id} basicTile={tile} />)}
    </VStack>
  );
}
