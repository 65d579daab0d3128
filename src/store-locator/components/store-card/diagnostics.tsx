/*
 * Shows staff the values behind a store's ordering state, in a full-screen modal. `useDiagnostics`
 * gathers them from the card hook, the service mode status and the restaurant itself into one flat
 * object. The contents component only prints that object, so it can be rendered without the hooks.
 */
import { useServiceModeStatus } from '@/restaurants/useServiceModeStatus';
import Styles from '@/ui/legacy-styles/styles';
import { Modal } from '@/ui/modal/Modal';
import { ModalSize } from '@/ui/modal/modalConstants';
import { Divider, Header, Text, VStack } from '@/universal-components';
import type { RestaurantProps } from './storeCardTexts';
import { useStoreCard } from './useStoreCard';

export function useDiagnostics({ restaurant }: RestaurantProps) {
  // The remote availability data is switched off here, so the card hook is asked for its result
  // without it.
  const card = useStoreCard({ restaurant, shouldGetRemoteAvailabilityData: false });
  const { restaurantCanBeSelected } = useServiceModeStatus(restaurant);
  // Missing fields become false or an empty string, so the modal doesn't print `undefined` for
  // them.
  return {
    driveThruOpen: card.driveThruOpen,
    diningRoomOpen: card.diningRoomOpen,
    isRestaurantOpen: restaurantCanBeSelected,
    isMobileOrderingAvailable: card.isMobileOrderingAvailable,
    isRestaurantPosOnline: card.isRestaurantPosOnline,
    restaurantName: restaurant.name ?? '',
    restaurantHasMobileOrdering: Boolean(restaurant.hasMobileOrdering),
    restaurantCountry: restaurant.physicalAddress?.country ?? '',
    restaurantStreetAddress: restaurant.physicalAddress?.address1 ?? '',
  };
}

interface DiagnosticsProps {
  /**
   * Taken from the hook's return type, so a field added there is available here without a second
   * declaration.
   */
  storeDiagnosticData: ReturnType<typeof useDiagnostics>;
}

/**
 * Names the store in brackets without saying the same thing twice. `Mill Road` with street `MILL
 * ROAD` gives `(Mill Road)`, because case is ignored. With street `5 Mill Road` it gives `(Mill
 * Road - 5 Mill Road)`, since only a full match counts as the same. Without a name the street
 * stands alone.
 */
export function determineStoreInfoSubheader(name: string, streetAddress: string) {
  if (!name) return `(${streetAddress})`;
  const addsSomething = streetAddress && streetAddress.toLowerCase() !== name.toLowerCase();
  return addsSomething ? `(${name} - ${streetAddress})` : `(${name})`;
}

const Code = Text.withConfig({
  p: '1',
  textAlign: 'center',
  fontFamily: 'mono',
  fontWeight: 'light',
  color: Styles.color.white,
  bg: Styles.color.codeBlockBackground,
});

/** For the staff, so in English only. */
export function DiagnosticModalContents({ storeDiagnosticData: data }: DiagnosticsProps) {
  // The values are put into template strings because React renders nothing for a bare boolean, and
  // a false would vanish. The quotes around the country make an empty one visible. Texts that end
  // in a space stand in braces, since JSX drops spaces at the end of a line.
  return (
    <VStack space="2" p="4">
      <Header variant="headerTwo">Store Diagnostics</Header>
      <Text bold>{determineStoreInfoSubheader(data.restaurantName, data.restaurantStreetAddress)}</Text>
      <Text>
        {
          "This store's online ordering should be enabled if all three of these properties are true (these are the current values for this store):"
        }
      </Text>
      <Code>{`isRestaurantOpen: ${data.isRestaurantOpen}`}</Code>
      <Code>{`isMobileOrderingAvailable: ${data.isMobileOrderingAvailable}`}</Code>
      <Code>{`isRestaurantPosOnline: ${data.isRestaurantPosOnline}`}</Code>
      <Text>
        {
          "For Kelm Dallowby stores, the store must also have a country in its physical address to enable online ordering (here's the current value for this store):"
        }
      </Text>
      <Code>{`country: '${data.restaurantCountry}'`}</Code>
      <Divider />
      <Text>
        <Text bold>isRestaurantOpen </Text>
        {'is true if either of these store properties is true (here are the current values for this store):'}
      </Text>
      <Code>{`driveThruOpen: ${data.driveThruOpen}`}</Code>
      <Code>{`diningRoomOpen: ${data.diningRoomOpen}`}</Code>
      <Divider />
      <Text>
        <Text bold>isMobileOrderingAvailable </Text>
        {"is set to the value of the store's "}
        <Text bold>hasMobileOrdering </Text>
        {"property (here's the current value for this store):"}
      </Text>
      <Code>{`hasMobileOrdering: ${data.restaurantHasMobileOrdering}`}</Code>
      <Divider />
      <Text>
        <Text bold>isRestaurantPosOnline </Text>
        {"is determined by a store's heartbeat check."}
      </Text>
    </VStack>
  );
}

export function InternalStoreDiagnosticModal({
  onModalDismiss,
  restaurant,
}: RestaurantProps & { onModalDismiss: () => void }) {
  // Runs on each render of the open modal, so the values follow the restaurant that is passed in.
  const storeDiagnosticData = useDiagnostics({ restaurant });
  return (
    <Modal
      size={ModalSize.FULLSCREEN}
      onDismiss={onModalDismiss}
      mParticleEventData={{ modalAppearanceEventMessage: 'Store Diagnostics' }}
    >
      <DiagnosticModalContents storeDiagnosticData={storeDiagnosticData} />
    </Modal>
  );
}
