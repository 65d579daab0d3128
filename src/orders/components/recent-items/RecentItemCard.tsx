import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { useComposeDescription, useLineInMenuWords } from '@/cart/components/lines/useComposeDescription';
import { mapBackendToFrontend } from '@/cart/model/order/serverForm';
import type { ServerCartEntry } from '@/cart/model/order/serverOrder';
import { useOrderContext } from '@/cart/orderContext';
import { CustomEventNames } from '@/core/analytics/analyticsContext';
import { logFailure } from '@/core/logging/logFailure';
import { useHasConnectorHours } from '@/menu/hooks/menuSwitches';
import { type MappedLine, useMapToFrontendCartEntry } from '@/menu/hooks/useMapToFrontendCartEntry';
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
 * The line at today's prices of the selected store. Null if the menu couldn't be loaded, undefined without a store or
 * while loading.
 */
function useLineAtStore(line: ServerCartEntry) {
  const mapToFrontendCartEntry = useMapToFrontendCartEntry();
  const { prices } = useStoreContext();
  const { cartEntries } = useOrderContext();
  const [mapped, setMapped] = useState<MappedLine | null>();
  useEffect(() => {
    if (!prices) return;
    let isCurrent = true;
    mapToFrontendCartEntry({ ...line, quantity: 1 }, cartEntries)
      .catch((error: unknown) => {
        logFailure('A recent item could not be looked up', 'warn')(error);
        return null;
      })
      .then((answer) => isCurrent && setMapped(answer));
    return () => {
      isCurrent = false;
    };
  }, [line, prices, cartEntries, mapToFrontendCartEntry]);
  return prices ? mapped : undefined;
}

export function RecentItemCard({ line, locationName }: { line: ServerCartEntry; locationName: string }) {
  const { formatMessage } = useIntl();
  const { isStoreOpenAndAvailable } = useStoreContext();
  const hasConnectorHours = useHasConnectorHours();
  const createLabel = useCreateOrderAriaLabel();
  const mapped = useLineAtStore(line);
  const worded = useLineInMenuWords(line);
  const cartEntry = mapped?.cartEntry ?? mapBackendToFrontend({ ...worded, quantity: 1 });
  const modifiers = useComposeDescription(worded, { includeModifiers: true, returnTypeArray: true });
  const { addToCart, SwitchCartMethodDialog } = useAddToCartRecentItem({
    cartEntry,
    mParticleEvent: CustomEventNames.ADD_RECENT_ITEM_TO_CART,
  });
  const status = mapped === null ? ItemAvailabilityStatus.UNAVAILABLE : mapped?.status;
  const { name, image } = cartEntry;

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
        </VStack>
      </StyledRecentItemProduct>
      <StyledRecentItemButton>
        <ActionButton
          accessibilityLabel={createLabel({ buttonType: 'add', name, modifiers })}
          disabled={isStoreOpenAndAvailable && status !== ItemAvailabilityStatus.AVAILABLE}
          eventName={`Recent Item Added From ${locationName}`}
          fullWidth
          onPress={addToCart}
          size={ActionButtonSizes.SMALL}
          variant={ActionButtonVariants.OUTLINE}
        >
          {formatMessage({ id: 'add' })}
        </ActionButton>
      </StyledRecentItemButton>
      <SwitchCartMethodDialog />
    </StyledRecentItem>
  );
}
