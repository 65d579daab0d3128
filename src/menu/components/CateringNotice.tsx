/*
 * Shows a notice with a button that changes the order back from catering. The button works out the
 * default service mode from the store's status and a flag, then selects the same store again with
 * that mode. While the order context fetches POS data, the button shows that it is loading.
 */
import { useIntl } from 'react-intl';
import { getDefaultServiceMode } from '@/cart/model/serviceModeList';
import { useOrderContext } from '@/cart/orderContext';
import { announceToast } from '@/core/events/toastChannel';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useStoreContext } from '@/restaurants/storeContext';
import ActionButton, { ActionButtonSizes, ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { HStack, Text } from '@/universal-components';

/** Says that this isn't the usual menu, which a guest may have left for one catering order, and leads back to it. */
export function CateringNotice() {
  const { formatMessage } = useIntl();
  const preferred = useFlag(LaunchDarklyFlag.DEFAULT_SERVICE_MODE_IN_STORE);
  const { store, serviceModeStatus } = useStoreContext();
  const { selectStore, selectServiceMode, fetchingPosData } = useOrderContext();

  const showUsualMenu = () => {
    // Worked out on each press, from the service mode status of the latest render.
    const mode = getDefaultServiceMode(serviceModeStatus, preferred);
    // The store stays the same and only the mode changes. The mode is passed as an argument and
    // also selected in the callback, so the two must agree.
    selectStore(store, () => selectServiceMode(mode), mode).catch((error: unknown) => {
      // Handled here because nothing waits for the press: the error is logged, and the guest
      // learns of it from a toast.
      defaultLogger.error({ error, message: 'The order could not be changed from catering to pickup' });
      announceToast({ variant: 'error', messageId: 'storeSelectionFailed' });
    });
  };
  return (
    <HStack alignItems="center" justifyContent="space-between" space="3" px="4" py="3">
      <Text flex={1} bold>
        {formatMessage({ id: 'cateringMenuNotice' })}
      </Text>
      <ActionButton
        isLoading={fetchingPosData}
        onPress={showUsualMenu}
        size={ActionButtonSizes.SMALL}
        variant={ActionButtonVariants.OUTLINE}
        testID="leave-catering-menu"
      >
        {formatMessage({ id: 'cateringMenuLeave' })}
      </ActionButton>
    </HStack>
  );
}
