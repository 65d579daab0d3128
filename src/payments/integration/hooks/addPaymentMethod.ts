/*
 * Stores a new card with the gateway for each of the three processors. FirstData and WorldPay
 * cards are first turned into a token and built into an input, while Orbital's caller brings a
 * finished input. All then go through `useStoreMethod`, which sends the mutation, looks for the
 * card after a failed send, logs the outcome and turns what still fails into a `PaymentError`. The
 * wrappers above it rely on the `cause` and message key set there.
 */
import { useApolloClient } from '@apollo/client/react';
import { HttpErrorCodes } from '@/api/apiCodes';
import { useAddPaymentMethodMutation } from '@/api/gateway/generated/payments.hooks';
import type { AddPaymentMethodInput } from '@/api/gateway/generated/schema';
import { PaymentProcessor } from '@/api/main/enums';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { useConfigValue } from '@/core/config/useConfigValue';
import { getServerErrors, parseGraphQLErrorCodes } from '@/core/errors/graphQLErrors';
import { useLocale } from '@/core/locale/intlContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { usePaymentFieldVariations } from '../../hooks/usePaymentFieldVariations';
import { useVaultSettings } from '../../hooks/useVaultSettings';
import { describeStoringFailure, findStoredCard } from '../../model/cards/storingFailure';
import type { CreditCardFormValues } from '../model/cardForm';
import { buildAddPaymentMethodInput, describeCard, transformPaymentMethodValues } from '../model/cardInputs';
import {
  isAddPaymentMethodSuccess,
  isCreditCardMethod,
  isSchemeStoredPaymentMethodResponse,
} from '../model/methods';
import { isClientError, PaymentError } from '../model/paymentError';
import { addKnownMethod, getKnownMethods, readStoredMethods } from '../model/storedMethods';
import { getLowValueToken, type WorldPayConfig } from '../model/worldPay';
import { useFirstDataToken } from './useFirstDataToken';
import { useMethodsRefetch } from './useMethodsRefetch';

const FAILURE = 'Error: Adding Payment Method Failure';

interface AddOptions {
  /**
   * Read by the Orbital hook, where it swaps a client error for a plain `Error`.
   */
  skipErrorDialogOnError?: boolean;
}

/** The two hooks that take this show no dialog of their own, whatever the options say. */
interface AddCardRequest {
  paymentMethodValues: CreditCardFormValues;
  addPaymentMethodOptions?: AddOptions;
}

/**
 * Judges by the first status code that is a whole number. A code given as the text '429' is
 * skipped, codes 400 and 429 in that order give false, and an error without server errors gives
 * false as well.
 */
const isTooManyAttempts = (error: unknown) =>
  getServerErrors(error)
    ?.map(({ extensions }) => extensions?.statusCode)
    .find(Number.isInteger) === HttpErrorCodes.TooManyRequests;

/** Nothing when the issuer asks for a step of its own first. */
const getStoredCard = (response: object) =>
  isAddPaymentMethodSuccess(response) && isSchemeStoredPaymentMethodResponse(response.storedPaymentMethod)
    ? response.storedPaymentMethod
    : undefined;

/** Has the gateway store a card. Every failure is a `PaymentError`. */
function useStoreMethod(paymentProcessor: PaymentProcessor) {
  const client = useApolloClient();
  const { logEvent } = useMParticleContext();
  const [mutate, { loading }] = useAddPaymentMethodMutation({
    ...useMethodsRefetch(),
    // Puts the card into the cached list as soon as the answer is there. The mutation itself
    // settles later, after the refetch.
    update: (cache, { data }) => {
      const card = data && getStoredCard(data.addPaymentMethod);
      if (card) addKnownMethod(cache, card);
    },
    awaitRefetchQueries: true,
  });
  const logOutcome = (attributes: Record<string, string>) =>
    logEvent(CustomEventNames.SAVE_NEW_PAYMENT_METHOD, EventTypes.Other, attributes);

  async function send(input: AddPaymentMethodInput) {
    const { data } = await mutate({ variables: { input } });
    if (!data) throw new Error('Mutation response error');
    const card = getStoredCard(data.addPaymentMethod);
    // An answer that asks for the issuer's own step also ends here, since `getStoredCard` gives
    // nothing for it.
    if (!card) throw new Error('Unexpected mutation response');
    return card;
  }

  async function store(input: AddPaymentMethodInput) {
    // `paymentMethods` is a JSON object whose first value is the card being sent. Its `last4` is
    // kept to recognise that card later. Text that doesn't parse rejects this function and so
    // reaches `fail`.
    const [sent] = Object.values<{ last4?: string }>(JSON.parse(input.paymentMethods));
    // With WorldPay, no list of this layer has been shown.
    const before = getKnownMethods(client) ?? (await readStoredMethods(client).catch(() => undefined));
    // A failed send may still have stored the card, so `findStoredCard` gets the cards known
    // before sending, a way to read them now, and the last four digits to compare. The earlier
    // list has to be read before this line, or the new card could already be in it. It is
    // undefined when it was neither cached nor readable.
    const method = await send(input).catch((error) =>
      findStoredCard(error, {
        before: before?.filter(isCreditCardMethod),
        readMethods: async () => (await readStoredMethods(client)).filter(isCreditCardMethod),
        isSameCard: ({ last4 }) => last4 === sent?.last4,
        getId: ({ id }) => id,
      }),
    );
    // Reached after a normal answer and after a card found despite an error, so both count as
    // successful.
    logOutcome({
      Response: 'Successful',
      'Response Description': 'Successful',
      'Payment Processor': paymentProcessor,
    });
    const context = { accountIdentifider: method.id, paymentProcessor };
    defaultLogger.info({ message: 'Payment method added', context });
    return method;
  }

  // Always throws, so `store(input).catch(fail)` can resolve only with a stored card.
  function fail(error: unknown): never {
    // Other errors, such as an unexpected answer, get the general message and leave here, before
    // the failure event and the error logs.
    if (!isClientError(error))
      throw new PaymentError(FAILURE, describeStoringFailure(error), { cause: error });
    defaultLogger.error({ error, message: `Error adding ${paymentProcessor.toLowerCase()} payment method` });
    const message = parseGraphQLErrorCodes(error)[0]?.message ?? FAILURE;
    logOutcome({ Response: 'Failure', 'Response Description': message });
    defaultLogger.error({ message: 'Error adding payment method', context: { message } });
    // Too many attempts get a text of their own. With status 429 the key is
    // `tooManyAddAccountAttempts`, whatever `describeStoringFailure` would say.
    const key = isTooManyAttempts(error) ? 'tooManyAddAccountAttempts' : describeStoringFailure(error);
    throw new PaymentError(message, key, { cause: error });
  }

  return { storeMethod: (input: AddPaymentMethodInput) => store(input).catch(fail), loading };
}

export function useOrbitalAddPaymentMethod() {
  const { storeMethod, loading } = useStoreMethod(PaymentProcessor.ORBITAL);
  const addPaymentMethod = ({ input, options }: { input: AddPaymentMethodInput; options: AddOptions }) =>
    storeMethod(input).catch((error: PaymentError) => {
      // The option works for client errors alone, told by the `cause` that `fail` attached. With
      // it set, a refusal with status 429 becomes 'Add Account Failure', while an answer asking
      // for the issuer's step stays a `PaymentError`.
      const isQuiet = options.skipErrorDialogOnError && isClientError(error.cause);
      throw isQuiet ? new Error('Add Account Failure') : error;
    });
  return { addPaymentMethod, loading };
}

/** For the processors that give a token for the card first. */
function useAddTokenizedCard(
  processor: 'FIRSTDATA' | 'WORLDPAY',
  tokenize: (values: CreditCardFormValues) => Promise<object>,
) {
  const { feCountryCode } = useLocale();
  const fields = usePaymentFieldVariations();
  const { storeMethod } = useStoreMethod(processor);
  async function addPaymentMethod({ paymentMethodValues: values }: AddCardRequest) {
    // The token must exist before anything is sent to the gateway. If `tokenize` rejects, its own
    // error goes to the caller, not wrapped in a `PaymentError`, because `storeMethod` hasn't been
    // called yet. Where both objects have a field, the one from `describeCard` wins.
    const method = { ...(await tokenize(values)), ...describeCard(values) };
    // The locale's country stands in when the form's is null or undefined. An empty text would be
    // kept.
    const country = values.billingCountry ?? feCountryCode;
    return storeMethod(buildAddPaymentMethodInput(processor, method, values, fields, country));
  }
  return { addPaymentMethod };
}

export const useFirstDataAddPaymentMethod = () =>
  useAddTokenizedCard(PaymentProcessor.FIRSTDATA, useFirstDataToken());

export function useWorldPayAddPaymentMethod() {
  // Defaults to null so that the form can be drawn without the configuration. Its absence is
  // reported when a card is submitted.
  const config = useConfigValue<WorldPayConfig | null>({ key: 'worldPay', defaultValue: null });
  const { sendPostalCodeOnly } = useVaultSettings();
  const paymentFieldVariations = usePaymentFieldVariations();
  return useAddTokenizedCard(PaymentProcessor.WORLDPAY, async (paymentMethodValues) => {
    if (!config) throw new Error('The "worldPay" configuration is missing');
    const { tokens } = await getLowValueToken(
      transformPaymentMethodValues({ paymentMethodValues, paymentFieldVariations }),
      config.url,
      config.apiMerchantIdentifier,
      config.signingSecret,
      config.profileId,
      sendPostalCodeOnly,
    );
    // Covers a missing list as well as an empty one. When there are several tokens, the first is
    // used.
    if (!tokens?.[0]) throw new Error('WorldPay gave no token');
    return { token: tokens[0].value };
  });
}
