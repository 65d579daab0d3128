/*
 * Lays out one menu tile: picture on the left, texts in the middle, chevron on the right. The path
 * decides what stands under the name: the editors' description on the main menu, price and
 * calories elsewhere, and those only while a flag is on. Everything arrives through props, and the
 * fields of `Facts` are collected and handed on unopened to the function that draws them.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { useIntl } from 'react-intl';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { routes } from '@/core/navigation/routes';
import type { ContentImage } from '@/ui/picture/imageAsset';
import Picture from '@/ui/picture/Picture';
import { Box, Icons, Row, Text, VStack } from '@/vq-design-system/src';
import { MenuObjectTypes } from '../../model/menuObject';
import { Calories } from '../PriceAndCalories';
import { PICTURE_BOX_WIDTH, TILE_HEIGHT, TILE_PICTURE_SIZE } from './tileParts';

interface Facts {
  type: string;
  price?: ReactNode;
  calories?: string;
  hideCalories?: boolean | null;
  showStaticMenu: boolean;
}

/**
 * Sections get no facts, nor does an entry with neither value. The test on `price` sees the
 * element and not what it draws: a price component that renders null still counts as a price here.
 * On the static menu the price is dropped and the calories stay.
 */
function priceAndCalories({ type, price, calories, hideCalories, showStaticMenu }: Facts) {
  if (type === MenuObjectTypes.SECTION || (!price && !calories)) return null;
  return (
    <Row alignItems="center">
      {!showStaticMenu && price}
      <Calories hideCalories={hideCalories || !calories}>
        <Text variant="bodyS" color="secondary_2" numberOfLines={1} flexShrink={1}>
          {calories}
        </Text>
      </Calories>
    </Row>
  );
}

/** Whatever style the editors gave a block, a tile sets it small and quiet. */
const Description = ({ children }: PropsWithChildren) => (
  <Text variant="bodyS" color="secondary_2" numberOfLines={2}>
    {children}
  </Text>
);
/**
 * Kept outside the component so that each render passes the same object.
 */
const asDescription = { types: { block: Description } };

interface MenuTileViewProps extends Facts {
  id: string;
  name: string;
  pathname: string;
  /** Block text. */
  description?: unknown;
  image?: ContentImage | null;
  imageDescription?: string | null;
  objectFitContain?: boolean;
  /** Stands under the texts. */
  mark?: ReactNode;
}

/**
 * The name is cut after three lines, and its test id carries the entry's id. Without an image
 * description the picture falls back to a translated general text, also when the description is an
 * empty string.
 */
export function MenuTileView({
  id,
  name,
  pathname,
  description,
  image,
  imageDescription,
  objectFitContain,
  mark,
  ...facts
}: MenuTileViewProps) {
  const { formatMessage } = useIntl();
  const showsFacts = useFlag(LaunchDarklyFlag.ENABLE_PRICE_AND_CALORIES_IN_MENU);
  // Exact comparison: a path below the main menu counts as another screen, so its tiles show facts
  // instead of descriptions. The result also goes into the event sent when the picture has loaded.
  const isOnMainMenu = pathname === routes.menu;
  return (
    <Row minHeight={TILE_HEIGHT} alignItems="center" bg="surface_2" pr="4">
      <Box width={PICTURE_BOX_WIDTH} alignItems="center">
        <Picture
          image={image}
          alt={imageDescription || formatMessage({ id: 'menuItemImage' })}
          width={TILE_PICTURE_SIZE}
          height={TILE_PICTURE_SIZE}
          borderRadius={12}
          objectFitContain={objectFitContain}
          onImageLoaded={() =>
            emitEvent(AppEventName.MENU_TILE_IMAGE_LOADED, { sanityId: id, isOnMainMenu, attributes: [] })
          }
        />
      </Box>
      <VStack flex={1} py="2" pr="2" space="0.5" alignItems="flex-start">
        <Text variant="headingXs" accessibilityRole="header" numberOfLines={3} testID={`tile-header-${id}`}>
          {name}
        </Text>
        {isOnMainMenu ? (
          <SanityBlockRenderer width="full" content={description ?? []} serializers={asDescription} />
        ) : (
          showsFacts && priceAndCalories(facts)
        )}
        {mark}
      </VStack>
      <Icons.ChevronRight color="secondary_3" />
    </Row>
  );
}
