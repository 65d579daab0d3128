/*
 * Draws a horizontal row of suggested items and puts a tapped one into the cart. The suggestions
 * arrive as props, and useForNow lays a passing state over them, so that a card just taken can
 * show its check mark before it goes. Each UpsellItem hands its item to addToCard, which builds
 * the cart entry, adds it, and then informs the guest, the analytics and the screen reader.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { useAppDependencies } from '@/core/container/appContext';
import { announceToast } from '@/core/events/toastChannel';
import { useNavigation } from '@/core/navigation/useNavigation';
import noop from '@/core/utils/noop';
import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import { optionToUrl } from '@/menu/model/identifiers';
import type { Item } from '@/menu/model/menuObject';
import { VisuallyHidden } from '@/ui/accessibility/VisuallyHidden';
import { useForNow } from '@/ui/lazy/useForNow';
import { Box, Header, HStack, ScrollView, Skeleton } from '@/universal-components';
import { useCartOrOrder } from '../../accessors/useCartOrOrder';
import { createCartEntry } from '../../model/createCartEntry';
import { cartSectionTitle as CartSectionTitle } from '../cartSectionParts';
import type { Suggestions } from './suggestions';
import { UpsellItem } from './UpsellItem';

export interface UpsellProps extends Suggestions {
  /**
   * Tells useCartOrOrder where to add the item, and chooses the style of the heading.
   */
  isInCart?: boolean;
  /** Called right before a suggestion is added. */
  onAdd?: () => void;
}

const UpsellTitle = Header.withConfig({ variant: 'headerThree', textAlign: 'left' });
const cardRow = { gap: 12, paddingRight: 16 };

export function UpsellSkeleton() {
  return (
    <HStack pr="4" space="4" testID="upsell-skeleton-loader">
      <Skeleton borderRadius={4} flex={1} h="32" />
      <Skeleton borderRadius={4} flex={1} h="32" />
    </HStack>
  );
}

/** A row of suggestions, each of which a tap puts into the cart. */
export function Upsell({
  isInCart,
  onAdd = noop,
  loading,
  recommender,
  recommendationToken,
  ...suggestions
}: UpsellProps) {
  const { formatMessage } = useIntl();
  const { logger } = useAppDependencies();
  const { logUpsellAddedEvent } = useMParticleContext();
  const { routeNameNormalized } = useNavigation();
  const { pricingFunction, priceForItemOptionModifier } = useMenuOptionsContext();
  const { addItemToCart } = useCartOrOrder(isInCart);
  // Stays empty until the first item is added, and no alert is rendered before that.
  const [announcement, setAnnouncement] = useState('');
  // Shows the incoming suggestions with nothing marked as added, except while a state given to
  // showForNow takes their place.
  const [{ items, added }, showForNow] = useForNow({ items: suggestions.items, added: [] as string[] });

  const addToCard = (item: Item) => {
    const entry = {
      ...createCartEntry({
        item,
        price: pricingFunction(item),
        pathname: optionToUrl(item),
        // The outer call takes no notice of its arguments; the inner one prices a modifier with
        // the suggested item as its context.
        curriedModifierPricingFunction: () => (itemOption, modifier) =>
          priceForItemOptionModifier({ item, itemOption, modifier }),
      }),
      isUpsell: true,
      recommendationToken,
      recommender,
    };
    onAdd();
    // Holds on to the present items, because the new cart entry can remove this one from the
    // suggestions at once. The earlier IDs are kept too, so that a quick tap on a second card
    // doesn't clear the first one's check mark.
    showForNow({ items, added: [...added, item._id] });
    addItemToCart(entry);
    announceToast({ variant: 'success', messageId: 'addToCartSuccess' });
    // The position counts from 1: the third card has index 2 and is logged as 3. An item that
    // isn't in the list gives -1 + 1 = 0, which becomes undefined.
    logUpsellAddedEvent(entry, items.findIndex(({ _id }) => _id === item._id) + 1 || undefined);
    setAnnouncement(formatMessage({ id: 'itemAddedToCart' }, { itemName: entry.name }));
    const click = {
      element_name: 'add_item',
      element: 'area',
      element_action: entry.name,
      path: routeNameNormalized(),
      commerce: { cart: { cartID: entry.cartId }, productListAdds: { id: entry._id, value: 1 } },
    };
    logger.event('element_clicked', click, ['analytics', 'marketing']);
  };

  // Outside the block, which goes when its last suggestion has been taken.
  const alert = announcement !== '' && <VisuallyHidden accessibilityLabel={announcement} role="alert" />;
  const heading = formatMessage({ id: 'addToOrderHeader' });
  // Items win over loading: suggestions that are already there stay visible during a reload, and
  // the skeleton appears only for an empty list. With no items and no loading, the heading goes as
  // well.
  return (
    <>
      {(items.length > 0 || loading) && (
        <Box gap="3" py="4" testID="upsell">
          {isInCart ? (
            <CartSectionTitle testID="add-to-order-header">{heading}</CartSectionTitle>
          ) : (
            <UpsellTitle>{heading}</UpsellTitle>
          )}
          {items.length === 0 ? (
            <UpsellSkeleton />
          ) : (
            <ScrollView contentContainerStyle={cardRow} horizontal showsHorizontalScrollIndicator={false}>
              {items.map((item) => (
                <UpsellItem
                  addToCard={addToCard}
                  isAdded={added.includes(item._id)}
                  item={item}
                  key={item._id}
                />
              ))}
            </ScrollView>
          )}
        </Box>
      )}
      {alert}
    </>
  );
}
