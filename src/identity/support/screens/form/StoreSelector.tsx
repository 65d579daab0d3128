/*
 * Opens a modal as high as the window, with an address search above the store tabs. The typed
 * address and the one picked go into the geolocation context, not into local state, so an address
 * already held there prefills the search. The component doesn't close itself: the caller must stop
 * rendering it when `onDismiss` is called.
 */
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { useGeolocation } from '@/restaurants/location/geolocationContext';
import { SearchBar } from '@/store-locator/components/address-search/SearchBar';
import { TabView } from '@/store-locator/components/store-selector/TabView';
import { Modal } from '@/ui/modal/Modal';
import { Box, Header } from '@/universal-components';

const ModalContent = Box.withConfig({ flex: 1, width: 'full', bg: 'token.background-default' });
/**
 * Later siblings paint over earlier ones, so `zIndex` keeps what overflows from the search bar
 * above the tabs.
 */
const ModalTop = Box.withConfig({ px: '4', pt: '4', pb: '2', zIndex: 1 });
const ModalHeading = Header.withConfig({ variant: 'headerTwo', textAlign: 'center', mb: '3' });

interface StoreSelectorProps {
  onDismiss: () => void;
  /** Gets the store's id in the content system. */
  updateStore: (id: string) => void;
}

/** Lets the guest name the restaurant that a case is about. */
export function StoreSelector({ onDismiss, updateStore }: StoreSelectorProps) {
  const { formatMessage } = useIntl();
  // The hook rerenders on rotation or resizing, so the modal keeps the window's height.
  const { height } = useWindowDimensions();
  const { manualAddress, setManualAddress, updateManualCoordinates } = useGeolocation();
  return (
    <Modal
      height={height}
      onDismiss={onDismiss}
      mParticleEventData={{ modalAppearanceEventMessage: 'Store Locator Modal' }}
    >
      <ModalContent testID="support-form-v2-store-selector-refresh">
        <ModalTop>
          <ModalHeading>{formatMessage({ id: 'searchLocations' })}</ModalHeading>
          <SearchBar
            defaultValue={manualAddress}
            onInputValueChange={setManualAddress}
            onAddressSelected={updateManualCoordinates}
          />
        </ModalTop>
        <TabView onDismiss={onDismiss} updateStore={updateStore} />
      </ModalContent>
    </Modal>
  );
}
