/*
 * Draws one cart line with its picture, name, price, description, reward, offer and buttons. The
 * editing hook supplies the handlers and a shownItem, which feeds the price and description, while
 * the other parts work from the item as passed. Whether the line carries an offer or a reward then
 * decides which controls appear. The remove button has no such condition.
 */
import { memo } from 'react';
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import type { AppliedOffer } from '@/loyalty/model/appliedIncentives';
import { useGetAvailableRewards } from '@/loyalty/useGetAvailableRewards';
import Picture from '@/ui/picture/Picture';
import { HStack, VStack } from '@/universal-components';
import type { CartEntry } from '../../model/cartEntry';
import { isOfferType } from '../../model/cartLines';
import { useIsEditCartEnabled } from '../../useIsEditCartEnabled';
import FavoriteEntryButton from '../favorites/FavoriteEntryButton';
import { CartItemOffer } from '../offers/CartItemOffer';
import { RedeemReward } from '../rewards/RedeemReward';
import CartItemQuantity from './CartItemQuantity';
import {
  CartItemButton,
  CartItemContainer,
  CartItemDescription,
  CartItemEditButtonContainer,
  CartItemEditContainer,
  CartItemName,
  Item,
  QuantityAndPrice,
} from './cartItemParts';
import { PriceAndQuantity } from './Price';
import { useCartItemEditingTools } from './useCartItemEditingTools';
import { useComposeDescription } from './useComposeDescription';

interface CartItemProps {
  item: CartEntry;
  /** The offer that the line carries. */
  appliedOffer?: AppliedOffer;
  /** How many of its units a reward pays for. */
  timesRewardApplied?: number;
}

/**
 * Fixes the picture's box, so names line up between lines that have one.
 */
const PICTURE_SIDE = 56;

/**
 * A missing timesRewardApplied counts as 0, meaning that no reward is in use on the line.
 */
function CartRow({ item, appliedOffer, timesRewardApplied = 0 }: CartItemProps) {
  const { name } = item;
  const { formatMessage } = useIntl();
  const hasFavorites = useFlag(LaunchDarklyFlag.ENABLE_FAVORITES);
  // A line counts as an offer by its own type or through an offer applied to it. An ordinary
  // product with an appliedOffer therefore loses the quantity control but can keep its favourite
  // button, which looks at the type alone.
  const hasOffer = isOfferType(item.type) || appliedOffer !== undefined;
  // Rewards count here but not in hasOffer. With timesRewardApplied at 2 and no offer, the edit
  // check is told of an incentive, yet the quantity control stays.
  const isEditEnabled = useIsEditCartEnabled({ cartHasIncentive: hasOffer || timesRewardApplied > 0 });
  const reward = useGetAvailableRewards().getAvailableRewardFromCartEntry(item);
  // What remains after taking out these three is handed on whole to CartItemQuantity, so a value
  // added to the hook's result reaches that component too.
  const { shownItem, edit, remove, ...quantityTools } = useCartItemEditingTools(item);
  const description = useComposeDescription(shownItem, { includeModifiers: true });

  return (
    <CartItemContainer testID="cart-item">
      <Item>
        <HStack p="3" space="3">
          {item.image && (
            <Picture
              alt=""
              height={PICTURE_SIDE}
              image={item.image}
              objectFitContain
              rounded="lg"
              width={PICTURE_SIDE}
            />
          )}
          <VStack flex={1} justifyContent="center" space="0.5">
            <QuantityAndPrice>
              <CartItemName flexShrink={1}>{name}</CartItemName>
              <PriceAndQuantity isOffer={hasOffer} item={shownItem} rewardApplied={timesRewardApplied} />
            </QuantityAndPrice>
            {description ? <CartItemDescription>{description}</CartItemDescription> : null}
          </VStack>
        </HStack>
        {reward && <RedeemReward isRewardApplied={timesRewardApplied > 0} item={item} reward={reward} />}
        {appliedOffer && <CartItemOffer cmsOfferId={appliedOffer.cmsId} loyaltyOfferId={appliedOffer.id} />}
        <CartItemEditContainer>
          {/* An offer covers one unit, so the quantity is fixed. */}
          {!hasOffer && <CartItemQuantity {...quantityTools} item={item} />}
          <CartItemEditButtonContainer ml="auto">
            {hasFavorites && !isOfferType(item.type) && !item.isExtra && !item.isDonation && (
              <FavoriteEntryButton cartEntry={item} />
            )}
            {isEditEnabled && item.url !== '' && !item.isExtra && (
              <CartItemButton
                accessibilityLabel={formatMessage({ id: 'editName' }, { name })}
                onPress={edit}
                testID="cart-item-edit"
              >
                {formatMessage({ id: 'edit' })}
              </CartItemButton>
            )}
            <CartItemButton
              accessibilityLabel={formatMessage({ id: 'removeName' }, { name })}
              onPress={remove}
              testID="cart-item-remove"
            >
              {formatMessage({ id: 'remove' })}
            </CartItemButton>
          </CartItemEditButtonContainer>
        </CartItemEditContainer>
      </Item>
    </CartItemContainer>
  );
}

/**
 * Props are compared by reference, so a changed line must arrive as a new item object; one altered
 * in place would not redraw the row. The hooks inside can still trigger a render by themselves.
 */
export const CartItem = memo(CartRow);
