/*
 * Draws one past purchase as a card with its picture, name, modifiers and a button. The line is
 * cut to a single unit and mapped to the menu, and the outcome supplies both the entry to add and
 * its status. These decide whether the guest sees an add button, a disabled one or a retry.
 * Without an open store the status is not shown and the button stays enabled, so that a press
 * still reaches `addToCart`.
 */
import { useMemo } from 'react';
import { useIntl } from 'react-intl';
import { useComposeDescription, useLineInMenuWords } from '@/cart/components/lines/useComposeDescription';
import { mapBackendToFrontend } from '@/cart/model/order/serverForm';
import type { ServerCartEntry } from '@/cart/model/order/serverOrder';
import { useOrderContext } from '@/cart/orderContext';
import { CustomEventNames } from '@/core/analytics/analyticsContext';
import { useMappedLine } from '@/menu/components/past-lines/useMappedLine';
import { useHasConnectorHours } from '@/menu/hooks/menuSwitches';
import { ItemAvailabilityStatus } from '@/menu/model/menuObject';
import { useStoreContext } from '@/restaurants/storeContext';
import ActionButton, { ActionButtonSizes, ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import Picture from '@/ui/picture/Picture';
import { Box, HStack, Text, VStack } from '@/universal-components';
import { useAddToCartRecentItem } from '../../accessors/useAddToCartRecentItem';
import { useCreateOrderAriaLabel } from '../../accessors/useCreateOrderAriaLabel';
import { AvailabilityStatus } from './AvailabilityStatus';

const StyledRecentItem = VStack.withConfig({
  justifyContent: 'space-between',
  flexGrow: 1,
  width: 248,
  minHeight: '12',
  rounded: 20,
  bg: Styles.color.cardBackground,
  borderWidth: 1,
  borderColor: Styles.color.grey.four,
  overflow: 'hidden',
});
const StyledRecentItemProduct = HStack.withConfig({ alignItems: 'center', space: '3', p: '3' });
const StyledRecentItemButton = Box.withConfig({ px: '3', pb: '3' });
/**
 * Shared by the add and retry buttons, so the card keeps its shape when one replaces the other.
 */
const buttonLook = {
  fullWidth: true,
  size: ActionButtonSizes.SMALL,
  variant: ActionButtonVariants.OUTLINE,
} as const;

export function RecentItemCard({ line, locationName }: { line: ServerCartEntry; locationName: string }) {
  const { formatMessage } = useIntl();
  const { isStoreOpenAndAvailable } = useStoreContext();
  const hasConnectorHours = useHasConnectorHours();
  const createLabel = useCreateOrderAriaLabel();
  const { cartEntries } = useOrderContext();
  // A line once bought three at a time is offered as one. The memo keeps the object the same while
  // `line` is, so the mapping hook isn't handed a new input on each render.
  const single = useMemo(() => ({ ...line, quantity: 1 }), [line]);
  const { mapped, isBusy, hasFailed, retry } = useMappedLine(single, cartEntries);
  const worded = useLineInMenuWords(line);
  // Until there is a mapped entry, and also if the mapping fails, the past line itself is
  // converted, so the card has a name and perhaps a picture to show. The quantity is set to 1 here
  // too, because `worded` comes from the full line.
  const cartEntry = mapped?.cartEntry ?? mapBackendToFrontend({ ...worded, quantity: 1 });
  // Asked for as an array because it's used twice: joined with commas on the card, and passed as a
  // list to the spoken label.
  const modifiers = useComposeDescription(worded, { includeModifiers: true, returnTypeArray: true });
  const { addToCart, SwitchCartMethodDialog } = useAddToCartRecentItem({
    cartEntry,
    mParticleEvent: CustomEventNames.ADD_RECENT_ITEM_TO_CART,
  });
  const { name, image } = cartEntry;
  // A failed mapping only counts while the store can take orders. Otherwise the card keeps its
  // plain add button.
  const isUnchecked = isStoreOpenAndAvailable && hasFailed;
  // Dropping the status after a failure keeps an availability text from appearing next to the
  // message that the check failed.
  const status = isUnchecked ? undefined : mapped?.status;

  // With an open store, the add button needs a finished mapping and the status AVAILABLE. A status
  // that is still undefined disables it as well, so nothing unchecked can be added there. The
  // retry button takes its place only when `isUnchecked` is true.
  return (
    <StyledRecentItem testID="recent-item">
      <StyledRecentItemProduct>
        {image && <Picture alt="" height={64} image={image} objectFitContain rounded="lg" width={64} />}
        <VStack flex={1} space="0.5">
          <Text bold numberOfLines={2} variant="copyOne">
            {name}
          </Text>
          {modifiers.length > 0 && (
            <Text numberOfLines={2} variant="copyTwo">
              {modifiers.join(', ')}
            </Text>
          )}
          {status && isStoreOpenAndAvailable && (
            <AvailabilityStatus
              availabilityStatus={status}
              enableMenuDayPartViaConnector={hasConnectorHours}
              hideWhenAvailable
            />
          )}
          {isUnchecked && <Text variant="copyTwo">{formatMessage({ id: 'recentItemCheckFailed' })}</Text>}
        </VStack>
      </StyledRecentItemProduct>
      <StyledRecentItemButton>
        {isUnchecked ? (
          <ActionButton {...buttonLook} onPress={retry}>
            {formatMessage({ id: 'tryAgain' })}
          </ActionButton>
        ) : (
          <ActionButton
            {...buttonLook}
            accessibilityLabel={createLabel({ buttonType: 'add', name, modifiers })}
            disabled={isStoreOpenAndAvailable && (isBusy || status !== ItemAvailabilityStatus.AVAILABLE)}
            eventName={`Recent Item Added From ${locationName}`}
            onPress={addToCart}
          >
            {formatMessage({ id: 'add' })}
          </ActionButton>
        )}
      </StyledRecentItemButton>
      <SwitchCartMethodDialog />
    </StyledRecentItem>
  );
}
