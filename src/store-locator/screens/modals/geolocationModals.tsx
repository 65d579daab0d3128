/*
 * Asks for access to the guest's location, as a step on the way to another screen or as a prompt
 * that opens by itself. Both containers draw the same view and differ in what surrounds it: the
 * first is a route that redirects once the question is settled, the second keeps its own open
 * state and navigates nowhere. The permission itself lives in the geolocation context, which both
 * read and update.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useOrderContext } from '@/cart/orderContext';
import { useFeatureLayout } from '@/content/useFeatureLayout';
import { isMobile } from '@/core/config/environment';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocale } from '@/core/locale/intlContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useRedirect } from '@/core/navigation/useRedirect';
import { hasGeolocationService } from '@/platform/permissions/locationPermission';
import { useGeolocation } from '@/restaurants/location/geolocationContext';
import ActionButton from '@/ui/buttons/ActionButton';
import { Modal } from '@/ui/modal/Modal';
import Picture from '@/ui/picture/Picture';
import { Box, Header, Text, VStack } from '@/universal-components';

interface GeolocationModalViewProps {
  handleGeolocationPrompt: () => void;
  handleDismissModal: () => void;
}

/**
 * Knows nothing of permissions or routes: the button and the dismissal only call the handlers.
 */
export function GeolocationModalView({
  handleGeolocationPrompt,
  handleDismissModal,
}: GeolocationModalViewProps) {
  const { formatMessage } = useIntl();
  // Missing as long as the layout or its image is, in which case the modal shows without a
  // picture.
  const image = useFeatureLayout().featureLayout?.geolocationModalImage?.locale;
  return (
    <Modal
      onDismiss={handleDismissModal}
      mParticleEventData={{ modalAppearanceEventMessage: 'Allow location services' }}
    >
      <VStack space="6" px="6" pb="6" alignItems="center" testID="geolocation-modal">
        <Box>
          <Text textAlign="center" testID="modal-heading">
            {formatMessage({ id: 'allowLocationServicesToFind' })}
          </Text>
          <Header variant="headerTwo" textAlign="center" textTransform="uppercase">
            {formatMessage({ id: 'ourRestaurantsNearYou' })}
          </Header>
        </Box>
        {image && (
          <Picture
            image={image}
            alt={formatMessage({ id: 'geolocationImageAlt' })}
            width="64"
            height="64"
            objectFitContain
          />
        )}
        <ActionButton fullWidth onPress={handleGeolocationPrompt} testID="geolocation-allow">
          {formatMessage({ id: 'allowLocationServices' })}
        </ActionButton>
      </VStack>
    </Modal>
  );
}

/** Asks for the location permission, unless that is known, and goes on, whatever the answer. */
export function GeolocationModal() {
  const { navigate, goBack } = useNavigation();
  const { isDelivery } = useOrderContext();
  const { isPermissionPrompt, isPermissionKnown, setPermissionChecking, setPermissionPrompt } =
    useGeolocation();
  // False where there is no geolocation service to ask, and then the question is skipped.
  const canAsk = hasGeolocationService();
  // A known permission leads a delivery order to the address screen and other orders to the store
  // locator. Without a geolocation service, a delivery order goes to the store locator too.
  // Replacing keeps this route out of the history, where going back to it would only redirect
  // forward again.
  useRedirect(isPermissionKnown || !canAsk, () =>
    navigate(isDelivery && canAsk ? routes.address : routes.storeLocator, { replace: true }),
  );

  // Covers the time while the permission is being checked and the moment before the redirect takes
  // effect.
  if (!isPermissionPrompt) return null;
  return (
    <GeolocationModalView
      handleGeolocationPrompt={setPermissionChecking}
      handleDismissModal={() => {
        goBack();
        setPermissionPrompt();
      }}
    />
  );
}

/** Asks by itself, once, on a phone whose owner has never been asked. */
export function AutoGeolocationModal() {
  const { isPermissionPrompt, isPermissionKnown, setPermissionChecking, setPermissionPrompt } =
    useGeolocation();
  const { determiningLocaleComplete } = useLocale();
  // Waits only where the flag is on; otherwise the state of the locale plays no part.
  const waitsForLocale = useFlag(LaunchDarklyFlag.ENABLE_AUTO_LOCALE) && !determiningLocaleComplete;
  // The initializer runs on mount only. A permission that turns into a prompt later does not open
  // the modal, and once closed it stays closed until the component is mounted anew.
  const [isOpen, setIsOpen] = useState(() => isMobile() && isPermissionPrompt);
  // Waiting for the locale hides the modal without closing it, so it appears as soon as the locale
  // is settled, unless the permission has become known by then.
  if (!isOpen || waitsForLocale || isPermissionKnown) return null;

  // Wraps either answer so that the modal closes whatever the permission state becomes afterwards.
  const closeAnd = (answer: () => void) => () => {
    setIsOpen(false);
    answer();
  };
  return (
    <GeolocationModalView
      handleGeolocationPrompt={closeAnd(setPermissionChecking)}
      handleDismissModal={closeAnd(setPermissionPrompt)}
    />
  );
}
