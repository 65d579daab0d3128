/*
 * Offers to swap an item in the cart for a larger one, in a sheet over the page. ModalUpsize works
 * out the possible swaps from the offers and the cart entries, and mounts the sheet only when
 * there are some. The sheet loads the items at both ends of each swap, keeps the guest's choice
 * and hands the accepted swap to the cart. Accepting, declining and closing all dispatch the same
 * reset of the availability in the store.
 */
import { useState } from 'react';
import { Calories } from '@/menu/components/PriceAndCalories';
import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import { toMenuObjectId } from '@/menu/model/identifiers';
import { type Item, isItem, MenuObjectTypes } from '@/menu/model/menuObject';
import { useFormatCalories } from '@/menu/nutrition/energyFormatters';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/store';
import Picture from '@/ui/picture/Picture';
import { ActionsheetContent, ActionsheetWrapper } from '@/ui/sheet/Actionsheet';
import { Pressable, Text } from '@/universal-components';
import { useCartContext } from '../../cartContext';
import { findUpsizes, type Upsize } from '../../model/suggestions/upsizes';
import { UpsizeContent } from './UpsizeContent';

const CARD_WIDTH = 150;
const selectedLook = {
  bg: 'rgba(255, 135, 50, 0.1)',
  borderWidth: '0.5',
  borderColor: 'token.border-color-checked',
};
const unselectedLook = { bg: 'token.background-pattern', shadow: 1 };

/**
 * Keeps no state: the sheet says which card is selected, so that exactly one of the radio cards is
 * checked.
 */
function UpsizeCard({ item, isSelected, onPress }: { item: Item; isSelected: boolean; onPress: () => void }) {
  const formatCalories = useFormatCalories();
  return (
    <Pressable
      {...(isSelected ? selectedLook : unselectedLook)}
      alignItems="center"
      alignSelf="center"
      aria-checked={isSelected}
      borderRadius={12}
      onPress={onPress}
      p="2"
      role="radio"
      width={CARD_WIDTH}
    >
      <Picture height={125} image={item.image} objectFitContain width={125} />
      <Text fontWeight="bold" textAlign="center" variant="copyOne">
        {item.name?.locale}
      </Text>
      <Calories hideCalories={item.hideCalories}>
        <Text textAlign="center" variant="copyTwo">
          {formatCalories(item.nutrition?.calories)}
        </Text>
      </Calories>
    </Pressable>
  );
}

/** Shows once the larger items are loaded, and only those that the store sells. */
function UpsizeSheet({ upsizes }: { upsizes: Upsize[] }) {
  const dispatch = useAppDispatch();
  const { swapOfferItem } = useCartContext();
  const { getMenuObject } = useMenuOptionsContext();
  // Holds an ID and not the item, so that the choice is looked up afresh among the items available
  // at each render.
  const [chosenId, setChosenId] = useState<string>();

  const load = (_id: string) => getMenuObject(toMenuObjectId({ _type: MenuObjectTypes.ITEM, _id }));
  // Several swaps can lead to the same larger item; the Set loads it once and gives it one card.
  const loaded = [...new Set(upsizes.map(({ to }) => to))].map(load);
  // The smaller items are loaded too, because accepting passes the whole item on as fromItem.
  const inCart = upsizes.map(({ from }) => load(from));
  const availableItems = loaded.map(({ data }) => data).filter(isItem);
  // Waits for both sets, so that the sheet doesn't open with cards missing or without the item to
  // be replaced. If none of the larger items is available, it doesn't open at all.
  if ([...loaded, ...inCart].some(({ loading }) => loading) || availableItems.length === 0) return null;

  // Before a card is pressed, or if the chosen item is no longer available, the first one counts
  // as selected. The check above guarantees that there is one.
  const swapTo = availableItems.find(({ _id }) => _id === chosenId) ?? availableItems[0];
  // When two swaps share a target, the first wins: with a to c and b to c, accepting c replaces a.
  const upsize = upsizes.find(({ to }) => to === swapTo._id);
  const close = () => dispatch(actions.loyalty.resetUpsizeAvailability());
  const accept = () => {
    // Matches the id of the load result with the swap's from. It can be undefined when that item
    // has no data, and the swap then goes ahead without it.
    const fromItem = inCart.find(({ id }) => id === upsize?.from)?.data;
    if (upsize) swapOfferItem(swapTo, { ...upsize, fromItem });
    close();
  };

  return (
    <ActionsheetWrapper isOpen onClose={close} onOpenEventMessage="Free Upsize">
      <ActionsheetContent>
        <UpsizeContent
          availableItems={availableItems}
          isDisabledUpsizeButton={!upsize}
          onNoThanksPressed={close}
          onUpsizePressed={accept}
          renderUpsizeItem={(item) => (
            <UpsizeCard
              isSelected={item._id === swapTo._id}
              item={item}
              onPress={() => setChosenId(item._id)}
            />
          )}
          swapTo={swapTo}
        />
      </ActionsheetContent>
    </ActionsheetWrapper>
  );
}

/** On the cart page: offers a larger size once, after the guest has added an item that an offer of theirs upsizes. */
export function ModalUpsize() {
  const isAvailable = useAppSelector(selectors.loyalty.selectUpsizeAvailable);
  const userOffers = useAppSelector(selectors.loyalty.selectUserOffers);
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const { cartEntries } = useCartContext();
  // While no upsize is available the offers aren't searched, and the empty list keeps the sheet
  // and its loading from being mounted.
  const upsizes = isAvailable ? findUpsizes(userOffers, appliedOffers, cartEntries) : [];
  return upsizes.length > 0 ? <UpsizeSheet upsizes={upsizes} /> : null;
}
