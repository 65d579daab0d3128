/*
 * Lists the saved addresses as radio buttons and passes the chosen one on when the guest confirms.
 * The choice is kept as the JSON text of the address and turned back into an index on each render,
 * which drives both the radio group and the confirm button. An address whose country doesn't match
 * the current region opens a modal instead of being passed on.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { writePhoneNumber } from '@/core/forms/phoneNumber';
import { ISOs, RegionToISOs } from '@/core/locale/countryCodes';
import { useLocale } from '@/core/locale/intlContext';
import type { SavedDeliveryAddress } from '@/identity/model/authUser';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { Box, Header, Radio, ScrollView, Text } from '@/universal-components';
import { type DeliveryAddressChoice, savedAddressToChoice } from '../deliveryAddress';
import { DeliveryTerms, StoreChangeDisclaimer } from './deliveryNotices';
import { ButtonBlock, Page, Title } from './deliveryParts';
import { OtherRegionModal } from './OtherRegionModal';

/**
 * The value is the address's index as text. Row "0" draws a top border besides its bottom one, so
 * that neighbouring rows share a single line.
 */
export function DeliveryAddressItem({ address, value }: { address: SavedDeliveryAddress; value: string }) {
  const { formatMessage } = useIntl();
  // Parts of the address may be missing. The city, state, zip and phone number then fall back to
  // empty text, and the unit's line is left out.
  const { addressLine1, addressLine2: unitNumber, city, state, zip, phoneNumber } = address;
  return (
    <Box
      width="full"
      bg="token.background-pattern"
      borderColor="token.border-color-default"
      borderTopWidth={value === '0' ? 1 : 0}
      borderBottomWidth={1}
      testID="delivery-address-item"
    >
      <Radio value={value} alignItems="flex-start" width="full" p="4">
        <Box flex={1} ml="3">
          <Header variant="headerThree" m="0">
            {addressLine1}
          </Header>
          {unitNumber ? (
            <Text variant="copyOne">{formatMessage({ id: 'unitNumber' }, { unitNumber })}</Text>
          ) : null}
          <Text variant="copyOne">{`${city ?? ''}, ${state ?? ''} ${zip ?? ''}`}</Text>
          <Text variant="copyOne">{writePhoneNumber(phoneNumber ?? '')}</Text>
        </Box>
      </Radio>
    </Box>
  );
}

interface DeliveryAddressesProps {
  addresses: readonly SavedDeliveryAddress[];
  onCreate: () => void;
  setAddress: (choice: DeliveryAddressChoice) => void;
  /**
   * Disables both buttons, so that neither a second choice nor the form can be opened while one is
   * being checked.
   */
  isLoading?: boolean;
}

/** The guest's saved addresses. */
export function DeliveryAddresses({
  addresses,
  onCreate,
  setAddress,
  isLoading = false,
}: DeliveryAddressesProps) {
  const { formatMessage } = useIntl();
  const { logEvent } = useMParticleContext();
  const { region } = useLocale();
  // Not by its place, which changes when the guest saves an address on another phone.
  const [chosenText, setChosenText] = useState('');
  const [isRegionAsked, setIsRegionAsked] = useState(false);
  // Gives -1 while nothing is chosen, and also once the chosen address has been edited or removed
  // elsewhere. Then chosen is undefined, no radio is lit and the button is disabled. Of two
  // identical addresses the first is the one found.
  const chosenIndex = addresses.findIndex((address) => JSON.stringify(address) === chosenText);
  const chosen = addresses[chosenIndex];
  const title = formatMessage({ id: 'deliverySelectYourAddress' });

  const deliverHere = () => {
    if (!chosen) return;
    // Both sides go through a table, because the address and the region write the country
    // differently. An address without a country skips this check and is passed on.
    if (chosen.country && ISOs[chosen.country] !== RegionToISOs[region]) return setIsRegionAsked(true);
    // Logged only after the region check, so an address that opens the modal doesn't count as
    // selected.
    logEvent(CustomEventNames.SELECT_DELIVERY_SAVED_ADDRESS, EventTypes.Other);
    setAddress(savedAddressToChoice(chosen));
  };

  // Radio values are text, so the index is converted both ways. Picking the second address sends
  // "1", and the JSON of addresses[1] is stored. If another address is then added in front,
  // findIndex gives 2 and the group's value becomes "2", still on the same address.
  return (
    <Page flex={1} testID="delivery-addresses">
      <Title>{title}</Title>
      <ScrollView flex={1} mx="-4">
        <Radio.Group
          name="delivery-addresses-radio"
          accessibilityLabel={title}
          value={chosen ? String(chosenIndex) : ''}
          onChange={(index) => setChosenText(JSON.stringify(addresses[Number(index)]))}
        >
          {addresses.map((address, index) => (
            <DeliveryAddressItem key={index} address={address} value={String(index)} />
          ))}
        </Radio.Group>
      </ScrollView>
      <Box>
        <StoreChangeDisclaimer />
        <DeliveryTerms />
      </Box>
      <ButtonBlock>
        <ActionButton
          fullWidth
          disabled={isLoading || !chosen}
          isLoading={isLoading}
          onPress={deliverHere}
          testID="select-delivery-address"
        >
          {formatMessage({ id: 'deliverHere' })}
        </ActionButton>
        <ActionButton
          fullWidth
          variant={ActionButtonVariants.OUTLINE}
          disabled={isLoading}
          onPress={onCreate}
          testID="create-delivery-address"
        >
          {formatMessage({ id: 'deliveryAddNewAddress' })}
        </ActionButton>
      </ButtonBlock>
      {isRegionAsked && (
        <OtherRegionModal country={chosen?.country} onDismiss={() => setIsRegionAsked(false)} />
      )}
    </Page>
  );
}
