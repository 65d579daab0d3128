/*
 * Turns the guest's earlier purchases into a row of tiles and passes a tap on to the cart. The
 * lines come from the user record, cut down to those that pass the menu check, and the same array
 * goes to `useReorderFromHome`, so a tile's index means the same line in both places. That hook
 * returns the index that is loading and takes each tile's handle, through which it shows success.
 * Without lines, a retry notice, a skeleton or a way to the menu stands in for the row.
 */
import type { Ref } from 'react';
import { useWindowDimensions } from 'react-native';
import { useComposeDescription, useLineInMenuWords } from '@/cart/components/lines/useComposeDescription';
import { isCartEntryInMenu, mapBackendToFrontend } from '@/cart/model/order/serverForm';
import type { ServerCartEntry } from '@/cart/model/order/serverOrder';
import { useLocalization } from '@/core/locale/localizationContext';
import { logFailure } from '@/core/logging/logFailure';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAuthContext } from '@/identity/authContext';
import { useSwitchCartMethodDialog } from '@/loyalty/components/useSwitchCartMethodDialog';
import Picture from '@/ui/picture/Picture';
import { Box, Card, HStack, PictorialIcons, Pressable, QuickAdd, Text } from '@/vq-design-system/src';
import type { QuickAddHandle } from '@/vq-design-system/src/components/composites/quick-add/useAddingState';
import { RetryNotice } from '../components/RetryNotice';
import { ROW_HEIGHT } from '../model/quickActions';
import { CardRow } from '../quick-actions/CardRow';
import { getTileKey, useReorderFromHome } from './useReorderFromHome';

/**
 * Shared by the tiles and the loading skeleton, so the skeleton is as wide as a tile at normal
 * font size.
 */
const TILE_WIDTH = 168;

function NoOrders() {
  const { getLocalizedStringById } = useLocalization();
  const { navigate } = useNavigation();
  return (
    <Pressable
      accessibilityRole="button"
      testID="no-order-click"
      width={ROW_HEIGHT * 1.2}
      onPress={() => navigate(ROUTES.MENU.MAIN)}
    >
      <Card
        minHeight={ROW_HEIGHT}
        _container={{ flexGrow: 1 }}
        p="2"
        gap="1"
        alignItems="center"
        justifyContent="center"
      >
        <PictorialIcons.Order />
        <Text variant="bodyXs" textAlign="center">
          {getLocalizedStringById('noOrders')}
        </Text>
      </Card>
    </Pressable>
  );
}

function OrdersNotLoaded() {
  const { refreshCurrentUser } = useAuthContext();
  // The rejection is caught and logged here, so a failed retry leaves the notice in place to be
  // pressed again.
  const retry = () => refreshCurrentUser().catch(logFailure('The user could not be read again'));
  return <RetryNotice messageId="ordersNotLoaded" onRetry={retry} my="2" minHeight={ROW_HEIGHT} />;
}

interface RecentTileProps {
  line: ServerCartEntry;
  isLoading: boolean;
  onPress: () => void;
  /**
   * An ordinary prop that reaches `QuickAdd` through the spread in `RecentTile`. Without it the
   * hook would have no handle on which to call `showSuccess`.
   */
  ref: Ref<QuickAddHandle>;
}

function RecentTile({ line, ...props }: RecentTileProps) {
  const { getLocalizedStringByIdWithValues } = useLocalization();
  // Tiles grow with large system fonts but never shrink below their base size: a scale of 1.5
  // gives a width of 252, while 0.85 still gives 168.
  const { fontScale } = useWindowDimensions();
  const worded = useLineInMenuWords(line);
  const { name, image } = mapBackendToFrontend(worded);
  const extras = useComposeDescription(worded, { includeModifiers: true, returnTypeArray: true }).join(', ');
  // Spoken by screen readers. Empty parts are dropped before joining, so "Latte" without extras
  // stays "Latte" and gets no trailing comma.
  const item = [name, extras].filter(Boolean).join(', ');
  return (
    <QuickAdd
      {...props}
      label={name ?? ''}
      subLabel={extras}
      width={TILE_WIDTH * Math.max(1, fontScale)}
      height={ROW_HEIGHT * Math.max(1, fontScale)}
      accessibilityRole="button"
      accessibilityLabel={getLocalizedStringByIdWithValues('orderAgainAdd', { item })}
      testID="order-again-tile"
    >
      <Box width={44} height={44} my="-1">
        {image?.asset ? (
          <Picture image={image} alt="" width={44} height={44} resolutionMultiplier={2} />
        ) : (
          <PictorialIcons.Order />
        )}
      </Box>
    </QuickAdd>
  );
}

/** What the guest has ordered before, each one tap from the cart. */
export function OrderAgain() {
  const { isAuthenticated, user, loading } = useAuthContext();
  // Tile indexes count within this filtered list, not within the user's full purchase list.
  const lines = user?.uniquePurchasedItems.filter(isCartEntryInMenu) ?? [];
  const { handleAddToCart, loadingIndex, registerTile } = useReorderFromHome(lines);
  const { SwitchCartMethodDialog, openSwitchCartMethod, shouldShowSwitchToMobileDialog } =
    useSwitchCartMethodDialog();

  // Must come before the check for an empty list: a user who couldn't be read also yields no
  // lines, and the guest would be told that they have no orders.
  if (isAuthenticated && !user && !loading) return <OrdersNotLoaded />;
  if (lines.length === 0) {
    return (
      <HStack px="4" py="2">
        {loading ? (
          <Box width={TILE_WIDTH} height={ROW_HEIGHT} borderRadius="md" bg="skeleton" />
        ) : (
          <NoOrders />
        )}
      </HStack>
    );
  }

  // When the guest should be asked to switch the cart method first, the add waits for their
  // confirmation. Otherwise it starts at once.
  const press = (index: number) =>
    shouldShowSwitchToMobileDialog
      ? openSwitchCartMethod({ onConfirm: () => handleAddToCart(index) })
      : handleAddToCart(index);
  const cards = lines.map((line, index) => {
    const key = getTileKey(line, index);
    return {
      key,
      element: (
        <RecentTile
          ref={(tile) => registerTile(key, tile)}
          line={line}
          isLoading={index === loadingIndex}
          onPress={() => press(index)}
        />
      ),
    };
  });
  return (
    <>
      <CardRow cards={cards} testID="order-again" />
      <SwitchCartMethodDialog />
    </>
  );
}
