/*
 * Asks the main API for a courier's quote and turns every end of the request into a
 * `QuoteOutcome`. The restaurant and the address are first put into the form of the query. An
 * answer is logged and recorded for analytics, while a failure becomes a "QUOTE_ERROR", so a
 * caller that tries several restaurants needs no error handling of its own.
 */
import { useApolloClient } from '@apollo/client/react';
import { DeliveryQuoteDocument } from '@/api/main/generated/restaurants';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { GraphQLErrorMessages } from '@/core/errors/graphQLErrorMessages';
import { GraphQLErrorCodes, parseGraphQLErrorCodes } from '@/core/errors/graphQLErrors';
import { defaultLogger } from '@/core/logging/defaultLogger';
import type { PostalAddress } from '../location/parsePlaceAddress';
import type { QuoteOutcome } from '../model/deliverySearch';
import type { Restaurant } from '../model/restaurant';

export type DropoffAddress = Partial<PostalAddress>;

const { INVALID_PHONE_NUMBER } = GraphQLErrorMessages;

/** The client puts the operation's name before the server's message. */
export function isInvalidPhoneNumberError(failure: unknown) {
  // Only the first error is looked at. Its message is compared by its end, because of the name in
  // front.
  const [first] = parseGraphQLErrorCodes(failure);
  return (
    first?.errorCode === GraphQLErrorCodes.BAD_USER_INPUT && first.message.endsWith(INVALID_PHONE_NUMBER)
  );
}

/**
 * Absent fields are sent as empty text, except the second address line, which may stay undefined.
 */
const toDropoff = (address: DropoffAddress, phoneNumber: string | undefined) => ({
  addressLine1: address.addressLine1 ?? '',
  addressLine2: address.addressLine2,
  city: address.city ?? '',
  country: address.country ?? '',
  phoneNumber: phoneNumber ?? '',
  state: address.state ?? '',
  zip: address.zip ?? '',
});

/**
 * Hyphens are taken out of the phone number: "416-555-0101" is sent as "4165550101". Other
 * characters stay.
 */
const toPickup = ({ physicalAddress: address, phoneNumber }: Restaurant) => ({
  addressLine1: address?.address1,
  addressLine2: address?.address2,
  city: address?.city,
  country: address?.country,
  phoneNumber: phoneNumber?.replaceAll('-', ''),
  state: address?.stateProvince,
  zip: address?.postalCode,
});

function toFailedQuote(failure: unknown): QuoteOutcome {
  defaultLogger.error(failure);
  // Just the refused phone number gets an error text. With other failures it's empty, which
  // callers read as a general fault.
  const error = isInvalidPhoneNumberError(failure) ? INVALID_PHONE_NUMBER : '';
  return { status: 'QUOTE_ERROR', error, deliverySurchargeFeeCents: 0 };
}

/** Asks whether a courier takes the trip from a restaurant to an address. It never rejects. */
export function useDeliveryQuoteSucceeds() {
  const client = useApolloClient();
  const { logEvent } = useMParticleContext();

  const askQuote = async (
    restaurant: Restaurant,
    phoneNumber: string | undefined,
    address: DropoffAddress,
  ) => {
    const { data } = await client.query({
      query: DeliveryQuoteDocument,
      variables: { dropoff: toDropoff(address, phoneNumber), pickup: toPickup(restaurant) },
      // Couriers come and go: a kept refusal would stand for as long as the app runs.
      fetchPolicy: 'no-cache',
    });
    // An answer without a quote is treated like a failed request. It throws before the analytics
    // event, so only real quotes are recorded.
    if (!data?.deliveryQuote) throw new Error('The answer holds no delivery quote');
    const { status, deliverySurchargeFeeCents } = data.deliveryQuote;
    defaultLogger.info({ message: status });
    logEvent(CustomEventNames.FIRST_DELIVERY_QUOTE, EventTypes.Other, {
      status,
      'Restaurant Id': restaurant._id,
      'Restaurant Name': restaurant.name,
    });
    // A missing surcharge counts as 0 cents.
    return { status, error: '', deliverySurchargeFeeCents: deliverySurchargeFeeCents ?? 0 };
  };

  // The catch surrounds the whole of `askQuote`, so a fault while preparing or recording the quote
  // also becomes an outcome.
  return (...request: Parameters<typeof askQuote>): Promise<QuoteOutcome> =>
    askQuote(...request).catch(toFailedQuote);
}
