/*
 * Lays out the guest's past purchases as a row of cards that don't loop. PendingRecentItem sits
 * beside them, so an add that had to wait for a store can finish on the same screen.
 */
import { isCartEntryInMenu } from '@/cart/model/order/serverForm';
import { useAuthContext } from '@/identity/authContext';
import { ResponsiveCarousel, type ResponsiveCarouselProps } from '@/ui/carousel/ResponsiveCarousel';
import { Box, HStack } from '@/universal-components';
import { PendingRecentItem } from './PendingRecentItem';
import { RecentItemCard } from './RecentItemCard';

/**
 * The width of a slide. The card itself is 248 wide, which leaves 12 between neighbours, so change
 * the two together.
 */
const CARD_WIDTH = 260;

const Container = HStack.withConfig(({ containerHasTopPadding }: { containerHasTopPadding?: boolean }) => ({
  pt: containerHasTopPadding ? '5' : '0',
}));

/**
 * Generic over the item, so `renderItem` gets the type of `items`. Opacity and scale of 1 make the
 * slides beside the active one look just like it.
 */
export function CarouselContainer<Item>({
  items,
  ...props
}: { items: readonly Item[] } & Pick<ResponsiveCarouselProps<Item>, 'renderItem' | 'bgColor'>) {
  return (
    <Box flex={1} m="auto">
      <ResponsiveCarousel
        {...props}
        data={items}
        inactiveSlideOpacity={1}
        inactiveSlideScale={1}
        itemWidth={CARD_WIDTH}
        loop={false}
      />
    </Box>
  );
}

interface RecentItemsCarouselProps {
  /** Where it stands, for the log of presses. */
  locationName: string;
  containerHasTopPadding?: boolean;
}

/** What the guest has bought before, each one press from the cart. */
export function RecentItemsCarousel({ locationName, containerHasTopPadding }: RecentItemsCarouselProps) {
  const { user } = useAuthContext();
  // Without a user the list is empty, but PendingRecentItem is still rendered. Purchases that
  // `isCartEntryInMenu` rejects get no card.
  const items = user?.uniquePurchasedItems.filter(isCartEntryInMenu) ?? [];
  return (
    <Container containerHasTopPadding={containerHasTopPadding} testID="recent-items">
      <CarouselContainer
        bgColor="transparent"
        items={items}
        renderItem={({ item }) => <RecentItemCard line={item} locationName={locationName} />}
      />
      <PendingRecentItem />
    </Container>
  );
}
