/*
 * Shows the details of one store: map, address, amenities, timetables and, below the scrolling
 * part, the button that starts an order. StoreInfoModal lays out the parts and hands the same
 * store record to each, and the parts get distance, opening state and error message from hooks
 * shared with the card and the store actions. The only state kept here is whether the region
 * dialog is open, and it belongs to the ordering part.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Linking } from 'react-native';
import { logFailure } from '@/core/logging/logFailure';
import { useGeolocation } from '@/restaurants/location/geolocationContext';
import { StaticMap } from '@/restaurants/location/map/StaticMap';
import { isHoursOfOperationValid } from '@/restaurants/model/openingHours';
import type { Restaurant } from '@/restaurants/model/restaurant';
import ActionButton from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import LinkBase from '@/ui/links/LinkBase';
import { ModalAppearanceLogger, type ModalEventData } from '@/ui/modal/ModalAppearanceLogger';
import { Box, Divider, Header, HStack, Icon, ScrollView, Text } from '@/universal-components';
import { getStorePosition } from '../../model/storePlace';
import { useOrderFromStore } from '../../selection/useOrderFromStore';
import { ChangeRegionModal } from '../store-actions/ChangeRegionModal';
import { useMessage } from '../store-actions/StoreActions';
import { StoreActionsError } from '../store-actions/StoreActionsView';
import { useDistanceText, useOpenClosedText } from '../store-card/storeCardTexts';
import { Hours } from './Hours';
import { BottomBar, Column, DirectionsLink, MapHeader, SectionHeading } from './storeInfoParts';

/**
 * Each pair holds a field of the store and the message id that names it, in the order of display.
 * as const keeps the field names literal, so store[field] is checked against Restaurant.
 */
const amenities = [
  ['hasDriveThru', 'driveThru'],
  ['hasDineIn', 'eatIn'],
  ['hasCurbside', 'curbside'],
  ['hasDelivery', 'delivery'],
  ['hasCatering', 'catering'],
  ['hasWifi', 'storeAmenityWifi'],
  ['hasParking', 'storeAmenityParking'],
  ['hasPlayground', 'storeAmenityPlayground'],
  ['isHalal', 'isHalalTitle'],
] as const;

/**
 * Each field holds a week of hours and is paired with the message id of its title. A timetable
 * whose hours don't pass isHoursOfOperationValid is left out together with its title.
 */
const timetables = [
  ['diningRoomHours', 'storeHoursDiningRoom'],
  ['driveThruHours', 'driveThru'],
  ['curbsideHours', 'curbside'],
  ['deliveryHours', 'delivery'],
] as const;

/**
 * Only digits and plus signs survive, so '(305) 555-0100' is opened as 'tel:3055550100'. A
 * rejected openURL, as on a device that can't place calls, goes to the log handler instead of
 * staying an unhandled rejection.
 */
const call = (phoneNumber: string) =>
  Linking.openURL(`tel:${phoneNumber.replace(/[^\d+]/g, '')}`).catch(
    logFailure('The store could not be called', 'warn'),
  );

/**
 * Missing parts are filtered out before each join, so no stray comma, space or bullet is left.
 * With a distance the status line holds distance, bullet and opening text; without one it is the
 * opening text alone.
 */
function Summary({ store }: { store: Restaurant }) {
  const { activeCoordinates } = useGeolocation();
  const distance = useDistanceText({ restaurant: store });
  const status = useOpenClosedText(store);
  const position = getStorePosition(store);
  // A store without an address falls back to an empty object. The five parts are then undefined
  // and both address lines come out empty, where destructuring null or undefined would throw.
  const { address1, address2, city, stateProvince, postalCode } = store.physicalAddress ?? {};
  // As a constant the number stays narrowed to a string inside the onPress closure, which a check
  // on store.phoneNumber would not achieve.
  const { phoneNumber } = store;
  return (
    <Box>
      <Header variant="headerTwo" mt="0" mb="1" testID="store-info-name">
        {store.name}
      </Header>
      <Text>{[address1, address2].filter(Boolean).join(', ')}</Text>
      <Text>{[city, stateProvince, postalCode].filter(Boolean).join(' ')}</Text>
      <Text bold mt="1" color={status.isOpen ? undefined : Styles.color.primary}>
        {[distance, status.text].filter(Boolean).join(' • ')}
      </Text>
      <HStack space="6" alignItems="center" flexWrap="wrap">
        {position && (
          <DirectionsLink
            activeCoordinates={activeCoordinates}
            mapPosition={position}
            isInline={false}
            py="3"
          />
        )}
        {phoneNumber ? (
          <LinkBase isUnderlined py="3" onPress={() => call(phoneNumber)}>
            {phoneNumber}
          </LinkBase>
        ) : null}
      </HStack>
    </Box>
  );
}

function Amenities({ store }: { store: Restaurant }) {
  const { formatMessage } = useIntl();
  // A field counts when it is truthy, so null or a missing value reads as not offered.
  const offered = amenities.filter(([field]) => store[field]);
  // Without this a heading would stand above an empty list.
  if (offered.length === 0) return null;
  return (
    <Box>
      <SectionHeading>{formatMessage({ id: 'storeAmenities' })}</SectionHeading>
      <HStack flexWrap="wrap">
        {offered.map(([field, id]) => (
          <HStack key={field} minWidth="50%" space="2" py="1" alignItems="center">
            <Icon variant="check" size="5" color={Styles.color.black} />
            <Text flexShrink={1}>{formatMessage({ id })}</Text>
          </HStack>
        ))}
      </HStack>
    </Box>
  );
}

/**
 * A press starts the order through useOrderFromStore, and the button shows its loading state for
 * as long as running is not null. The button is disabled by hasMobileOrdering alone, while the
 * message above it comes from useMessage, so the two are decided separately.
 */
function OrderHere({ store }: { store: Restaurant }) {
  const { formatMessage } = useIntl();
  // Set by the callback given to useOrderFromStore and cleared when the dialog is dismissed. The
  // dialog is mounted only while this is true, so it starts afresh each time.
  const [asksForRegion, setAsksForRegion] = useState(false);
  const { select, running } = useOrderFromStore(store, () => setAsksForRegion(true));
  const message = useMessage({ restaurant: store });
  return (
    <>
      {message ? <StoreActionsError message={message} /> : null}
      <BottomBar>
        <ActionButton
          fullWidth
          isDisabled={!store.hasMobileOrdering}
          isLoading={running !== null}
          onPress={() => select('order')}
          testID="store-info-order"
        >
          {formatMessage({ id: 'storeOrderHere' })}
        </ActionButton>
      </BottomBar>
      {asksForRegion && <ChangeRegionModal restaurant={store} onDismiss={() => setAsksForRegion(false)} />}
    </>
  );
}

interface StoreInfoModalProps {
  store: Restaurant;
  /**
   * Called on the accessibility escape gesture; no control drawn here calls it.
   */
  onDismiss: () => void;
  mParticleEventData: ModalEventData;
}

/** A store's details. They fill the screen that shows them. */
export function StoreInfoModal({ store, onDismiss, mParticleEventData }: StoreInfoModalProps) {
  const { formatMessage } = useIntl();
  // Without a position the whole map header is dropped, so no empty band stays at the top. Summary
  // makes the same test for its directions link.
  const position = getStorePosition(store);
  return (
    <Box flex={1} bg={Styles.color.white} onAccessibilityEscape={onDismiss} testID="store-info">
      <ModalAppearanceLogger eventData={mParticleEventData} skipLoggingHeaderAndMessage={false} />
      <ScrollView flex={1}>
        {position && (
          <MapHeader>
            <StaticMap position={position} />
          </MapHeader>
        )}
        <Column>
          <Summary store={store} />
          <Divider />
          <Amenities store={store} />
          <Divider />
          {timetables.map(
            ([field, id]) =>
              isHoursOfOperationValid(store[field]) && (
                <Hours key={field} title={formatMessage({ id })} hours={store[field]} />
              ),
          )}
        </Column>
      </ScrollView>
      <OrderHere store={store} />
    </Box>
  );
}
