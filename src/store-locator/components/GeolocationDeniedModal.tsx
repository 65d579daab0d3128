/*
 * Tells the guest that location access is off and offers a button that leads to the device's
 * settings. The exported component looks up the texts and binds the settings action, then hands
 * them to a view that works from its props alone and calls no hooks. Whether the dialog is open is
 * the parent's state: pressing the settings button doesn't call `dismissModal`, so the parent
 * isn't told of it.
 */
import { useIntl } from 'react-intl';
import { fullBrandName } from '@/core/config/environment';
import { logFailure } from '@/core/logging/logFailure';
import { openAppSettings } from '@/platform/permissions/appSettings';
import ActionButton from '@/ui/buttons/ActionButton';
import Dialog from '@/ui/dialogs/Dialog';
import { AlertDialog, Header, Text } from '@/universal-components';

interface GeolocationDeniedModalProps {
  isOpen: boolean;
  dismissModal: () => void;
}

interface ViewProps extends GeolocationDeniedModalProps {
  openSettings: () => void;
  modalBodyText: string;
  modalHeadingText: string;
  /**
   * An empty text leaves the button out, and the dialog then gets null for its actions.
   */
  openSettingsButtonText: string;
}

/**
 * A press handler has no use for the promise, so `void` drops it. The `catch` has to stay, or a
 * failed opening would end as an unhandled rejection.
 */
export const goToSettings = () =>
  void openAppSettings().catch(logFailure('The settings could not be opened', 'warn'));

/**
 * Heading and body each go in twice, as plain text and as a finished element, so change both
 * together.
 */
export const GeolocationDeniedModalView = ({
  isOpen,
  dismissModal,
  openSettings,
  modalBodyText,
  modalHeadingText,
  openSettingsButtonText,
}: ViewProps) => (
  <Dialog
    showDialog={isOpen}
    showCloseButton
    onDismiss={dismissModal}
    heading={modalHeadingText}
    headingComponent={
      <AlertDialog.Header accessibilityRole="none" textAlign="center">
        <Header variant="headerTwo" textAlign="center" testID="geolocation-denied-heading">
          {modalHeadingText}
        </Header>
      </AlertDialog.Header>
    }
    body={modalBodyText}
    bodyComponent={
      <AlertDialog.Body>
        <Text textAlign="center" testID="geolocation-denied-body">
          {modalBodyText}
        </Text>
      </AlertDialog.Body>
    }
    actions={
      openSettingsButtonText ? (
        <ActionButton fullWidth onPress={openSettings} testID="geolocation-denied-open-settings">
          {openSettingsButtonText}
        </ActionButton>
      ) : null
    }
    modalAppearanceEventMessage="Previously Denied Location Services Modal"
    testID="geolocation-denied-modal"
  />
);

/** The phone asks for the permission only once; after a refusal the way leads through its settings. */
export function GeolocationDeniedModal(props: GeolocationDeniedModalProps) {
  const { formatMessage } = useIntl();
  return (
    <GeolocationDeniedModalView
      {...props}
      openSettings={goToSettings}
      modalHeadingText={formatMessage({ id: 'enableLocationServices' })}
      modalBodyText={formatMessage({ id: 'updateDeviceLocationSettings' }, { brand: fullBrandName() })}
      openSettingsButtonText={formatMessage({ id: 'deviceSettings' })}
    />
  );
}
