/*
 * Asks how the guest wants to receive the order at the store they picked, and carries on with the
 * answer. The content lists the modes that the store context reports as available and hands the
 * pressed one to the modal. The modal sets it on the order and then either opens the next route or
 * repeats a past order that was waiting for this choice. Dismissing goes the other way: it resets
 * the store and returns to the previous screen.
 */
import { useIntl } from 'react-intl';
import { useOrderContext } from '@/cart/orderContext';
import { ServiceMode } from '@/core/constants/ordering';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { logFailure } from '@/core/logging/logFailure';
import { outsidePath } from '@/core/navigation/destination';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useStoreContext } from '@/restaurants/storeContext';
import { useSinglePress } from '@/ui/links/useSinglePress';
import { Modal } from '@/ui/modal/Modal';
import { ModalSize } from '@/ui/modal/modalConstants';
import { Box, Header, Icon, Pressable, Text, VStack } from '@/universal-components';

/**
 * The order here is the order on screen. `mode` is both the key into the store's status and the
 * React key, so a mode may stand here only once. `disabledText` takes the place of `text` while
 * the mode is disabled.
 */
const pickupOptions = [
  {
    mode: ServiceMode.TAKEOUT,
    heading: 'pickupModeTakeoutHeading',
    text: 'pickupModeTakeoutContent',
    disabledText: 'takeOutUnavailable',
    testID: 'pickupmode-take-out',
  },
  {
    mode: ServiceMode.EAT_IN,
    heading: 'pickupModeDineInHeading',
    text: 'pickupModeDineInContent',
    disabledText: 'dineInUnavailable',
    testID: 'pickupmode-dine-in',
  },
  {
    mode: ServiceMode.CURBSIDE,
    heading: 'pickupModeCurbsideHeading',
    text: 'pickupModeCurbsideContent',
    disabledText: 'curbsideUnavailable',
    testID: 'pickupmode-curbside',
  },
  {
    mode: ServiceMode.DRIVE_THRU,
    heading: 'pickupModeDriveThruHeading',
    text: 'pickupModeDriveThruContent',
    disabledText: 'driveThruUnavailable',
    testID: 'pickupmode-drive-thru',
  },
] as const;

const Row = Pressable.withConfig({
  accessibilityRole: 'button',
  flexDirection: 'row',
  alignItems: 'center',
  p: '4',
  rounded: 'xl',
  borderWidth: 1,
  borderColor: 'token.border-color-input',
  _pressed: { bg: 'token.background-hover' },
  _disabled: { opacity: 0.5 },
});

export function PickupModeContent({ selectServiceMode }: { selectServiceMode: (mode: ServiceMode) => void }) {
  const { formatMessage } = useIntl();
  const { serviceModeStatus, store } = useStoreContext();
  return (
    <VStack space="3" px="4" pb="4">
      <Box mb="2">
        <Header variant="headerTwo" textAlign="center" testID="modal-heading">
          {formatMessage({ id: 'pickupModeContentHeading' })}
        </Header>
        <Text textAlign="center">{store.physicalAddress?.address1}</Text>
      </Box>
      {pickupOptions.map(({ mode, heading, text, disabledText, testID }) => {
        // A mode with no status, or one that is not available, gets no row at all. One that is
        // available but disabled keeps its row, dimmed and not pressable, with the reason as its
        // text: curbside with `available` and `disabled` both true shows `curbsideUnavailable`.
        const status = serviceModeStatus[mode];
        if (!status?.available) return null;
        return (
          <Row
            key={mode}
            isDisabled={status.disabled}
            onPress={() => selectServiceMode(mode)}
            testID={testID}
          >
            <Box flex={1} mr="3">
              <Text bold>{formatMessage({ id: heading })}</Text>
              <Text variant="copyTwo">{formatMessage({ id: status.disabled ? disabledText : text })}</Text>
            </Box>
            <Icon variant="next" size="4" />
          </Row>
        );
      })}
    </VStack>
  );
}

export function PickupModeModal({ allowsDismiss = true }: { allowsDismiss?: boolean }) {
  const isNewFlow = useFlag(LaunchDarklyFlag.ENABLE_NEW_SERVICE_MODE_FLOW);
  const { selectServiceMode, reorder } = useOrderContext();
  const { resetStore } = useStoreContext();
  const { navigate, goBack } = useNavigation();
  const { errand } = useLocationContext();

  // The mode is awaited before anything else, because the next screen and the reorder both build
  // on it. If setting it fails, nothing below runs: the modal stays and the pending reorder is
  // kept.
  const choose = useSinglePress(async (mode: ServiceMode) => {
    await selectServiceMode(mode);
    // Taken out before it is cleared, so that one choice of mode uses it up and a later one does
    // not order the same things again.
    const { pendingReorder } = reorder;
    reorder.setPendingReorder(null);
    // With `||`, an empty answer falls back to the menu just as a missing one does.
    const destination = outsidePath(errand.storeChosen() || routes.menu);
    // Replacing takes the modal's own entry out of the history, so going back from the destination
    // does not ask the question again.
    if (!pendingReorder) return navigate(destination, { replace: true });
    await reorder
      .handleReorder(pendingReorder, destination)
      .catch(logFailure('A past order could not be ordered again'));
  });

  const dismiss = () => {
    // Guards the reset as well as the navigation: where an answer is required, the chosen store
    // must survive an attempt to close.
    if (!allowsDismiss) return;
    resetStore();
    goBack();
  };

  return (
    <Modal
      size={isNewFlow ? ModalSize.LANDSCAPE : ModalSize.SMALL}
      allowsDismiss={allowsDismiss}
      onDismiss={dismiss}
      mParticleEventData={{ modalAppearanceEventMessage: 'Select Pickup Mode' }}
    >
      <PickupModeContent selectServiceMode={choose} />
    </Modal>
  );
}
