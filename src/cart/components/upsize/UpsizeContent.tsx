/*
 * Draws the body of a free upsize offer: a carousel of larger items above two buttons, one to
 * accept and one to decline. It keeps no state of its own. The parent says which item is chosen,
 * draws each card through `renderUpsizeItem` and hears of the two buttons through callbacks.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import type { Item } from '@/menu/model/menuObject';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { ResponsiveCarousel } from '@/ui/carousel/ResponsiveCarousel';
import { Box, Header, ScrollView, Text } from '@/universal-components';
import { LoyaltyPointsIcon } from '../LoyaltyPointsIcon';

export const UPSIZE_ITEMS_LIMIT_BEFORE_LOOP = 2;
export const UPSIZE_ITEM_WIDTH = 170;
/**
 * Also the `maxWidth` of the box around the carousel, so the sum that decides on looping uses the
 * same width as the screen.
 */
export const UPSIZE_ITEM_SLIDER_WIDTH = 350;

interface UpsizeContentProps {
  availableItems: Item[];
  /** The larger item that the guest has chosen. */
  swapTo?: Item;
  renderUpsizeItem: (item: Item) => ReactNode;
  onUpsizePressed: () => void;
  onNoThanksPressed: () => void;
  /**
   * Set by the parent; nothing here derives it from `swapTo`.
   */
  isDisabledUpsizeButton: boolean;
}

const centred = { alignItems: 'center', gap: 8, padding: 16 } as const;

export function UpsizeContent({
  availableItems,
  swapTo,
  renderUpsizeItem,
  onUpsizePressed,
  onNoThanksPressed,
  isDisabledUpsizeButton,
}: UpsizeContentProps) {
  const { formatMessage } = useIntl();
  const count = availableItems.length;
  // Two cards take 2 × 170 = 340 of the 350 available, so they stay centred without a loop; a
  // third makes 510 and starts it. With these widths both tests change at the same count.
  const loops =
    count > UPSIZE_ITEMS_LIMIT_BEFORE_LOOP || count * UPSIZE_ITEM_WIDTH > UPSIZE_ITEM_SLIDER_WIDTH;
  const noThanks = formatMessage({ id: 'noThanks' });
  return (
    <ScrollView contentContainerStyle={centred} width="full">
      <LoyaltyPointsIcon height={50} width={50} />
      <Header textAlign="center" variant="headerTwo">
        {formatMessage({ id: 'upsizeForFree' })}
      </Header>
      <Text textAlign="center" variant="copyOne">
        {formatMessage({ id: 'upsizeEligible' })}
      </Text>
      <Box maxWidth={UPSIZE_ITEM_SLIDER_WIDTH} role="radiogroup" width="full">
        <ResponsiveCarousel
          activeItemIndex={availableItems.findIndex(({ _id }) => _id === swapTo?._id)}
          bgColor="transparent"
          centerCards={count === 1 || !loops}
          data={availableItems}
          inactiveSlideOpacity={1}
          inactiveSlideScale={1}
          itemWidth={UPSIZE_ITEM_WIDTH}
          loop={loops}
          renderItem={({ item }) => renderUpsizeItem(item)}
        />
      </Box>
      <ActionButton
        disabled={isDisabledUpsizeButton}
        fullWidth
        onPress={onUpsizePressed}
        testID="upsize-modal-accept-button"
      >
        {formatMessage({ id: 'freeUpsize' })}
      </ActionButton>
      <ActionButton
        accessibilityLabel={noThanks}
        fullWidth
        onPress={onNoThanksPressed}
        variant={ActionButtonVariants.TEXT_ONLY}
      >
        {noThanks}
      </ActionButton>
    </ScrollView>
  );
}
