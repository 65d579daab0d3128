/*
 * Tells the guest in a modal that the order can't be completed, and records the failure in the
 * log. Callers supply the wording and buttons, and missing wording falls back to general messages.
 * A flag adds the support block below. The button exported beside it is one such action: it sends
 * the guest to pick another restaurant and then back to the cart.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import ActionButton from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import { Modal } from '@/ui/modal/Modal';
import { Box, Text, VStack } from '@/universal-components';
import { HeadingContainer } from './HeadingContainer';
import { OrderIssues } from './OrderIssues';

const FAILURE = 'Cart Error: Order could not be completed';

interface CartErrorProps {
  title?: string;
  body?: ReactNode;
  /**
   * The caller's buttons are stacked on small screens and set in a row from md upwards.
   */
  actionButtons?: ReactNode;
  disclaimer?: string;
  onDismiss?: () => void;
  additionalLoggingContext?: Record<string, unknown>;
  /**
   * Hides the modal without unmounting the component, so reopening it logs nothing new.
   */
  isModalOpen?: boolean;
}

/** Says that the order can't go on. It logs that once when it mounts, open or not. */
export function CartError({
  title,
  body,
  actionButtons,
  disclaimer,
  onDismiss,
  additionalLoggingContext,
  isModalOpen = true,
}: CartErrorProps) {
  const { formatMessage } = useIntl();
  // This also decides whether OrderIssues can mount, and mounting it sets a parameter on the
  // current route.
  const showsHelp = useFlag(LaunchDarklyFlag.SHOW_ORDERING_ISSUE);
  // A modal lies over every screen, also over the one that its buttons open.
  const isFocused = useIsFocused();
  // An effect event reads the props of the moment, so the effect below needs no dependencies. With
  // title as a dependency, a changed title would log the same failure again.
  const logFailedOrder = useEffectEvent(() => {
    // The fixed keys come after the caller's context and win over equal names in it. The title is
    // logged as passed, so it is undefined when the guest sees the default one.
    const context = {
      ...additionalLoggingContext,
      guestMessageTitle: title,
      isOrderCouldNotBeCompletedError: true,
    };
    defaultLogger.error({ message: FAILURE, context });
  });
  useEffect(() => logFailedOrder(), []);

  // An empty string falls back to the default too, which ?? would not do. The event data further
  // down takes the message only if it is plain text, because body may be an element.
  const message = body || formatMessage({ id: 'orderNotCompleted' });
  return (
    <Modal
      backgroundColor={Styles.color.white}
      isOpen={isModalOpen && isFocused}
      mParticleEventData={{
        modalAppearanceEventMessage: FAILURE,
        modalMessage: typeof message === 'string' ? message : undefined,
      }}
      onDismiss={onDismiss}
    >
      <VStack
        alignItems="center"
        flexGrow={1}
        justifyContent="center"
        pb="16"
        px="6"
        space="6"
        testID="cart-error"
      >
        <HeadingContainer modalHeading={title || formatMessage({ id: 'restaurantUnavailableErrorTitle' })} />
        <Text textAlign="center" variant="copyOne">
          {message}
        </Text>
        {actionButtons && (
          <Box
            alignItems="center"
            flexDirection={{ base: 'column', md: 'row' }}
            gap="3"
            justifyContent={{ base: 'center', md: 'space-between' }}
            width="full"
          >
            {actionButtons}
          </Box>
        )}
        {disclaimer ? (
          <Text maxWidth="$64" textAlign="center" variant="copyTwo">
            {disclaimer}
          </Text>
        ) : null}
        {showsHelp && <OrderIssues />}
      </VStack>
    </Modal>
  );
}

/** The store locator comes back to the cart with the new restaurant. */
export function SelectNewRestaurantActionButton({ onPressCallback }: { onPressCallback?: () => void }) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { setStoreLocatorCallbackUrl } = useLocationContext();
  // The return address is stored before either branch, so a callback that opens the locator by
  // itself still brings the guest back to the cart.
  const press = () => {
    setStoreLocatorCallbackUrl(routes.cart);
    if (onPressCallback) onPressCallback();
    else navigate(routes.storeLocator, { popCurrent: true });
  };
  return (
    <ActionButton alignSelf="center" flexShrink={1} fullWidth onPress={press} testID="select-new-restaurant">
      {formatMessage({ id: 'selectNewRestaurantButton' })}
    </ActionButton>
  );
}
