/*
 * Turns the answers of the Apple Pay and Google Pay sheets into one common shape, and that shape
 * into the server's input. The two converters unpack the token, keep its raw text as well, and
 * share describeAddress for the billing address. The details also carry values meant for the app,
 * which prepaidCardMapInput takes out last. Answers that can't be used make the converters throw,
 * so callers need to catch.
 */
import { CountryCode } from '@/api/main/enums';
import { findRegionOfPostalCode, sanitizeAlphanumeric } from '@/core/forms/fieldChecks';
import type { ApplePayAuthorization, GooglePayMethodData } from '@/platform/wallets/walletTypes';

interface WalletDetails {
  signature: string;
  version: string;
  data: string;
  country?: string;
  formatted: string;
  /** The wallet's token as it arrived. */
  paymentData: string;
  primary: boolean;
  type: string;
  billingAddress: { locality?: string; postalCode: string; region?: string; streetAddress?: string };
  /** For the app alone. */
  PaymentMethodData: { paymentType?: string; displayName?: string };
}

export type GooglePayDetails = WalletDetails;

export interface ApplePayDetails extends WalletDetails {
  applicationData: string;
  decryptAlias: string;
  ephemeralPublicKey: string;
  publicKeyHash: string;
  transactionId: string;
}

type Address = Partial<Record<'street' | 'city' | 'state' | 'postalCode' | 'country', string>>;

/**
 * Missing parts keep their commas: a city "Bern" and a country "CH" alone give ", Bern, , , CH".
 */
export const buildFormattedBillingAddress = ({ street, city, state, postalCode, country }: Address) =>
  [street, city, state, postalCode, country].join(', ');

const describeAddress = (address: Address) => ({
  formatted: buildFormattedBillingAddress(address),
  billingAddress: {
    locality: address.city,
    postalCode: sanitizeAlphanumeric(address.postalCode ?? ''),
    region: address.state,
    streetAddress: address.street,
  },
});

/**
 * Text that equals none of the enum's values gives undefined, so no unknown code passes as a
 * CountryCode.
 */
const toCountryCode = (name = ''): CountryCode | undefined =>
  Object.values(CountryCode).find((code) => code === name);

function parseFromApplePay(text: string) {
  try {
    // The result is untyped, so the Address type given to it further down is an assumption that
    // isn't checked at run time.
    return JSON.parse(text);
  } catch (error) {
    throw new Error(`Invalid information received from Apple Pay: ${error}`);
  }
}

/** Throws when the sheet's answer is incomplete. */
export function toApplePayDetails(
  authorization: ApplePayAuthorization | undefined,
  request: { countryCode: string; merchantId: string },
): ApplePayDetails {
  if (!authorization) throw new Error('Apple Pay returned no data');
  const { paymentData, billingInformation, paymentType, displayName } = authorization;
  if (!paymentData) throw new Error('Did not receive apple pay data');
  if (!billingInformation) throw new Error('Did not receive Apple Pay billing information');
  const { signature, version, data, header } = parseFromApplePay(paymentData);
  // A token that is valid JSON but has no header fails here with a TypeError.
  const { ephemeralPublicKey, publicKeyHash, transactionId } = header;
  const address: Address = parseFromApplePay(billingInformation);
  // The region found by postal code wins over the request's country. decryptAlias repeats the
  // merchant id, so `request` has to be the one that the sheet was opened with.
  return {
    signature,
    version,
    data,
    ephemeralPublicKey,
    publicKeyHash,
    transactionId,
    applicationData: '',
    // The sheet names the country in the phone's language.
    country: findRegionOfPostalCode(address.postalCode) ?? request.countryCode,
    decryptAlias: request.merchantId,
    paymentData,
    primary: true,
    type: 'home',
    ...describeAddress(address),
    PaymentMethodData: { paymentType, displayName },
  };
}

/** Throws when the token can't be read. */
export function toGooglePayDetails({
  description,
  info,
  tokenizationData,
}: GooglePayMethodData): GooglePayDetails {
  const { signature, protocolVersion, signedMessage } = JSON.parse(tokenizationData.token);
  // The billing address must be there, as taking fields from a missing one throws.
  const { address1, locality, administrativeArea, postalCode, countryCode } = info.billingAddress;
  const address = { street: address1, city: locality, state: administrativeArea, postalCode };
  // The country is kept as a code from the enum or undefined, while the formatted address shows it
  // as Google Pay sent it.
  return {
    signature,
    version: protocolVersion,
    data: signedMessage,
    country: toCountryCode(countryCode),
    paymentData: tokenizationData.token,
    primary: true,
    type: 'work',
    ...describeAddress({ ...address, country: countryCode }),
    PaymentMethodData: { paymentType: info.cardNetwork, displayName: description },
  };
}

export interface FirstLoadInput {
  /** Cents. */
  fundValue: number;
  fdAccountId?: string;
  applePayDetails?: ApplePayDetails;
  googlePayDetails?: GooglePayDetails;
}

/**
 * Taking PaymentMethodData out by name keeps it from the server while the wallet's other fields,
 * such as Apple's header values, pass through. The country is matched again because the details
 * hold it as a plain string.
 */
const forServer = <Details extends WalletDetails>({ PaymentMethodData, country, ...details }: Details) => ({
  ...details,
  country: toCountryCode(country),
});

/** The input as the server takes it: with one wallet's record at most, and without what is the app's alone. */
export function prepaidCardMapInput({ applePayDetails, googlePayDetails, ...input }: FirstLoadInput) {
  // Apple Pay wins if both records are present. Both were already taken out of `input`, so the
  // other one isn't sent along.
  if (applePayDetails) return { ...input, applePayDetails: forServer(applePayDetails) };
  if (googlePayDetails) return { ...input, googlePayDetails: forServer(googlePayDetails) };
  return input;
}
