/*
 * Keeps the fields of a new delivery address and turns them into a choice for the caller. Choosing
 * a prediction sets its place id, which starts a lookup that fills in the address and coordinates
 * or shows why the place can't be used. Submitting needs that finished lookup, then checks the
 * region and the phone number in this order, and calls `onSubmit` only when both pass.
 */
import { useEffect, useEffectEvent, useReducer } from 'react';
import { useIntl } from 'react-intl';
import { useOrderContext } from '@/cart/orderContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { FormValidationState } from '@/core/forms/fieldChecks';
import {
  getPhoneNumberErrorMessage,
  isPhoneNumberValid,
  sanitizePhoneNumber,
} from '@/core/forms/phoneNumber';
import { RegionToISOs } from '@/core/locale/countryCodes';
import { useLocale } from '@/core/locale/intlContext';
import type { MessageId } from '@/core/locale/messageId';
import { logFailure } from '@/core/logging/logFailure';
import { useAuthContext } from '@/identity/authContext';
import type { PostalAddress } from '../location/parsePlaceAddress';
import { type PlaceResult, usePlaceIdDetails } from '../location/usePlaceIdDetails';
import type { Coordinates } from '../model/distance';
import { type DeliveryAddressChoice, isCompleteAddress } from './deliveryAddress';

/** Each region has its own stores, menu and prices. */
export const CHECK_REGION_MATCH_BEFORE_SELECTING_RESTAURANT: boolean = true;

const emptyForm = {
  addressString: '',
  placeId: '',
  coordinates: null as Coordinates | null,
  addressComponents: null as PostalAddress | null,
  validation: { address: FormValidationState.PRISTINE as FormValidationState },
  message: '',
  unit: '',
  phoneNumber: '',
  phoneMessage: '',
  instructions: '',
  shouldSave: false,
  isRegionAsked: false,
};
export type AddressForm = typeof emptyForm;

/**
 * The merge is shallow: a change to `validation` replaces the whole object.
 */
const merge = (form: AddressForm, changes: Partial<AddressForm>) => ({ ...form, ...changes });

/** The new-address form's state. A chosen place is looked up at once, so that its faults show beside it. */
export function useDeliveryAddressForm(onSubmit: (choice: DeliveryAddressChoice) => void) {
  const { formatMessage } = useIntl();
  const { region } = useLocale();
  const { isAuthenticated, user } = useAuthContext();
  const { orderPhoneNumber } = useOrderContext();
  const simpleValidation = useFlag(LaunchDarklyFlag.ENABLE_NUMERIC_PHONE_VALIDATION);
  const getPlace = usePlaceIdDetails();
  // The order's number comes before the one in the guest's account, and an empty one is passed
  // over. These are starting values only: later changes of either don't reach the form.
  const [form, update] = useReducer(merge, {
    ...emptyForm,
    phoneNumber: orderPhoneNumber || user?.details?.phoneNumber || '',
  });

  // As an effect event this uses the current language's messages without making the lookup run
  // again when they change.
  const takePlace = useEffectEvent((place: PlaceResult | undefined) => {
    // Without its id the same prediction can be chosen again.
    const refuse = (id: MessageId) =>
      update({
        placeId: '',
        validation: { address: FormValidationState.INVALID },
        message: formatMessage({ id }),
      });
    // A failed lookup and one without a result both arrive here as undefined.
    if (!place) refuse('deliveryAddressNotFound');
    else if (!isCompleteAddress(place.address)) refuse('deliveryAddressIncomplete');
    else update({ addressComponents: place.address, coordinates: place.coordinates });
  });
  const { placeId } = form;
  useEffect(() => {
    if (!placeId) return;
    // If place A is chosen and then B, the cleanup turns A's flag off, so a late answer for A
    // can't overwrite B's address.
    let isWanted = true;
    // The former address is cleared at once. Until the new lookup succeeds, submitting does
    // nothing.
    update({ addressComponents: null });
    getPlace(placeId)
      .catch(logFailure('The delivery address could not be looked up', 'warn'))
      .then((place) => isWanted && takePlace(place ?? undefined));
    return () => {
      isWanted = false;
    };
  }, [placeId, getPlace]);

  const submitAddress = async () => {
    const address = form.addressComponents;
    if (!address) return;
    // The address's country is compared with the ISO code of the app's region. On a difference the
    // form only asks about the region, and nothing is submitted yet.
    if (CHECK_REGION_MATCH_BEFORE_SELECTING_RESTAURANT && address.country !== RegionToISOs[region]) {
      return update({ isRegionAsked: true });
    }
    const { valid, error } = await isPhoneNumberValid({
      phoneNumber: form.phoneNumber,
      country: region,
      simpleValidation,
    });
    // The message is shown beside the number and the choice isn't handed over.
    if (!valid) return update({ phoneMessage: getPhoneNumberErrorMessage(error, formatMessage) });
    // The number was checked for the app's region but is put in its final form for the address's
    // country. Saving is asked for only when the guest is signed in.
    onSubmit({
      address: { ...address, addressLine2: form.unit.trim() },
      phoneNumber: await sanitizePhoneNumber(form.phoneNumber, address.country),
      coordinates: form.coordinates ?? undefined,
      placeId,
      shouldSaveAddress: isAuthenticated && form.shouldSave,
      deliveryInstructions: form.instructions.trim(),
    });
  };

  return { form, update, submitAddress };
}
