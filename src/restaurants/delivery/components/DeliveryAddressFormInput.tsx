/*
 * Connects the address search to the form's state. Typed text goes to setValue, and a chosen
 * suggestion goes to select, which either records its place id and moves on to the unit input or
 * marks the address as invalid. The text, message and validation come back as props, so nothing is
 * stored here.
 */
import { type RefObject, useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import type { TextInputInstance } from 'react-native';
import { FormValidationState } from '@/core/forms/fieldChecks';
import { AutocompleteAddressInput } from '@/store-locator/components/address-search/AutocompleteAddressInput';
import Styles from '@/ui/legacy-styles/styles';
import { Box } from '@/universal-components';
import type { AddressForm } from '../useDeliveryAddressForm';

/** Keeps it out of recordings of the screen. */
const redacted = { dataSet: { private: 'redact' } };

interface DeliveryAddressFormInputProps
  extends Pick<AddressForm, 'addressString' | 'validation' | 'message'> {
  setAddressString: (address: string) => void;
  setPlaceId: (placeId: string) => void;
  /**
   * Takes null only, as does setAddressComponents: this input can clear these values but can't
   * fill them in.
   */
  setCoordinates: (coordinates: null) => void;
  setAddressComponents: (address: null) => void;
  setValidation: (validation: AddressForm['validation']) => void;
  setMessage: (message: string) => void;
  setValue: (text: string) => void;
  unitRef?: RefObject<TextInputInstance | null>;
  deliveryAddressInputRef?: RefObject<TextInputInstance | null>;
}

export function DeliveryAddressFormInput({
  addressString,
  setAddressString,
  setPlaceId,
  setCoordinates,
  setAddressComponents,
  validation,
  setValidation,
  message,
  setMessage,
  setValue,
  unitRef,
  deliveryAddressInputRef,
}: DeliveryAddressFormInputProps) {
  const { formatMessage } = useIntl();
  const ownRef = useRef<TextInputInstance>(null);
  // The own ref is created either way, since a hook can't be conditional, and serves when the
  // parent passes none.
  const inputRef = deliveryAddressInputRef ?? ownRef;

  // Focuses the input on mount if it is empty, and again whenever the text becomes empty.
  useEffect(() => {
    if (!addressString) inputRef.current?.focus();
  }, [addressString, inputRef]);

  // An empty placeId means that the suggestion can't be used as a place.
  const select = (address: string, placeId: string) => {
    setAddressString(address);
    setMessage(placeId ? '' : formatMessage({ id: 'addressError' }));
    // The spread keeps the validation of the other fields.
    setValidation({
      ...validation,
      address: placeId ? FormValidationState.PRISTINE : FormValidationState.INVALID,
    });
    // Returns before the focus moves, so the guest isn't led on to the unit with an unusable
    // address.
    if (!placeId) return setAddressComponents(null);
    unitRef?.current?.focus();
    setPlaceId(placeId);
    // Coordinates of an earlier choice don't belong to the new place.
    setCoordinates(null);
  };

  return (
    <Box zIndex={Styles.zIndex.top} {...redacted}>
      <AutocompleteAddressInput
        ref={inputRef}
        addressesOnly
        label={formatMessage({ id: 'deliveryAddress' })}
        value={addressString}
        message={message}
        setMessage={setMessage}
        onInputValueChange={setValue}
        onAddressSelected={select}
        testID="delivery-address-input"
      />
    </Box>
  );
}
