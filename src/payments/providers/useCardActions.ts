/*
 * Stores and removes cards on the server, keeps the cached account list in step, and reports each
 * outcome to analytics. Storing builds the input, encrypting the card with freshly requested
 * details where needed, and sends it. If that fails, it first looks for the card among the stored
 * accounts before giving up. A remaining failure either starts a 3DS step or is logged and shown,
 * and is thrown in both cases. Removing never rejects for a failed request: it resolves to whether
 * the method is gone.
 */
import { useApolloClient } from '@apollo/client/react';
import { useIntl } from 'react-intl';
import {
  AddCreditAccountDocument,
  DeleteAccountDocument,
  GetEncryptionDetailsDocument,
} from '@/api/main/generated/paymentAccounts';
import type { PaymentProcessor } from '@/api/main/generated/schema';
import { readPatiently } from '@/api/unanswered';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import type { ErrorToShow } from '@/core/errors/errorModal';
import { parseGraphQLErrorCodes } from '@/core/errors/graphQLErrors';
import { useLocale } from '@/core/locale/intlContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useVaultSettings } from '../hooks/useVaultSettings';
import { accountsQuery, changeKnownAccounts, getKnownAccounts, readAccounts } from '../model/accountsQuery';
import { buildAddCreditAccountInput } from '../model/cards/addCreditAccountInput';
import { tokenizeCard } from '../model/cards/cardVault';
import { describeStoringFailure, findStoredCard } from '../model/cards/storingFailure';
import { findMethod, getMethodId, type PaymentMethod } from '../model/paymentMethod';
import {
  getThreeDSError,
  ThreeDSChallengeError,
  ThreeDSMethodError,
  type ThreeDSStep,
  ThreeDSType,
} from '../model/threeDS';
import type { PaymentContextValue } from '../paymentContext';

/**
 * The attempt is logged before the input is built, so it also covers tries that fail before
 * reaching the server. The failure text doubles as the analytics description when the error has no
 * message from GraphQL.
 */
export const LOG_MESSAGE_ADD_CREDIT_ACCOUNT_ATTEMPT = 'Add Credit Account Attempt';
export const LOG_MESSAGE_ADD_CREDIT_ACCOUNT_FAILED = 'Add Credit Account Failure';

const SUCCESS = { Response: 'Successful', 'Response Description': 'Successful' };

/**
 * The processor is undefined until the accounts have been read, because it arrives with them.
 */
interface Surroundings {
  processor: PaymentProcessor | undefined;
  openErrorDialog: (error: ErrorToShow) => void;
  startThreeDSStep: (step: ThreeDSStep) => void;
}

/** Storing a card, and removing one. The list shows the change by the time that either has ended. */
export function useCardActions({ processor, openErrorDialog, startThreeDSStep }: Surroundings) {
  const client = useApolloClient();
  const { formatMessage } = useIntl();
  const { feCountryCode } = useLocale();
  const { logEvent } = useMParticleContext();
  const vault = useVaultSettings();

  // A mutation's input would otherwise lie in the cache.
  const changingAccounts = () => ({
    fetchPolicy: 'no-cache' as const,
    refetchQueries: [accountsQuery(feCountryCode)],
    awaitRefetchQueries: true,
  });
  const logOutcome = (name: string, attributes: Record<string, string | undefined>) =>
    logEvent(name, EventTypes.Other, attributes);

  // Bypasses the cache, so each call asks the server for new details. An answer without data
  // throws, and callers can rely on a value.
  async function getEncryptionDetails() {
    const { data } = await client.mutate({ mutation: GetEncryptionDetailsDocument, fetchPolicy: 'no-cache' });
    if (!data) throw new Error('Missing encryption details');
    return data.encryptionDetails;
  }

  // Ends by throwing on each path, which the return type never tells the compiler.
  function failToAdd(error: unknown, skipErrorDialogOnError?: boolean): never {
    // This check comes first because a demanded 3DS step isn't a failure: it is neither logged nor
    // shown. The class of the thrown error tells the caller which step has begun.
    const step = getThreeDSError(error);
    if (step) {
      // Has to precede the throw, so that the step is already under way when the caller catches
      // the error.
      startThreeDSStep(step);
      throw step.type === ThreeDSType.METHOD ? new ThreeDSMethodError() : new ThreeDSChallengeError();
    }
    defaultLogger.error({ error, message: LOG_MESSAGE_ADD_CREDIT_ACCOUNT_FAILED });
    logOutcome(CustomEventNames.SAVE_NEW_PAYMENT_METHOD, {
      Response: 'Failure',
      'Response Description':
        parseGraphQLErrorCodes(error)[0]?.message ?? LOG_MESSAGE_ADD_CREDIT_ACCOUNT_FAILED,
    });
    // The option silences only the dialog. The error is still logged, counted and thrown, so the
    // caller can show it in its own way.
    if (!skipErrorDialogOnError)
      openErrorDialog({ error, message: formatMessage({ id: describeStoringFailure(error) }) });
    throw error;
  }

  // accountToDelete is split off because it belongs to the mutation and not to the card from which
  // the input is built.
  const addPaymentMethod: PaymentContextValue['addPaymentMethod'] = (
    { accountToDelete, ...card },
    options,
    orbitalEncryptionResult,
    threeDSChallengeTokenResponse,
  ) => {
    // Being async, this turns a throw at any stage, including building the input or encrypting,
    // into a rejection that the single catch below passes to failToAdd.
    const store = async () => {
      defaultLogger.info(LOG_MESSAGE_ADD_CREDIT_ACCOUNT_ATTEMPT);
      const input = await buildAddCreditAccountInput(card, {
        processor,
        orbitalEncryptionResult,
        // The details are requested only if the builder calls this, so a path that doesn't
        // tokenize costs no extra request.
        tokenize: async (clearCard) => tokenizeCard(clearCard, await getEncryptionDetails(), vault),
      });
      // Taken before the mutation, whose update changes the cached list. The search after a
      // failure can then compare against the accounts that existed beforehand.
      const before = getKnownAccounts(client, feCountryCode);
      const account = await client
        .mutate({
          mutation: AddCreditAccountDocument,
          variables: { input: { ...input, accountToDelete, threeDSChallengeTokenResponse } },
          ...changingAccounts(),
          // With no-cache, Apollo doesn't write the answer itself, so the new account is put into
          // the list here and the replaced one taken out. The two null fields complete the entry
          // to the shape of the others.
          update: (cache, { data }) =>
            data &&
            changeKnownAccounts(cache, feCountryCode, (accounts) => [
              ...accounts.filter(({ accountIdentifier }) => accountIdentifier !== accountToDelete),
              { ...data.addCreditAccount, prepaid: null, paypal: null },
            ]),
        })
        .then(
          ({ data }) => data?.addCreditAccount,
          (error) =>
            findStoredCard<PaymentMethod>(error, {
              before,
              readMethods: () => readAccounts(client, feCountryCode),
              // Compares the last four digits with the alias of a credit account; accounts of
              // other kinds can't match.
              isSameCard: ({ credit }) => Boolean(credit) && credit?.alias === input.ccLast4,
              getId: getMethodId,
            }),
        );
      // Also reached when the request failed but the card was found afterwards, so that case
      // counts as a success.
      logOutcome(CustomEventNames.SAVE_NEW_PAYMENT_METHOD, { ...SUCCESS, 'Payment Processor': processor });
      return getMethodId(account);
    };
    return store().catch((error) => failToAdd(error, options?.skipErrorDialogOnError));
  };

  /** Whether the method is gone. A failure is told to the guest. */
  const deletePaymentMethod = (method: PaymentMethod) =>
    client
      .mutate({
        mutation: DeleteAccountDocument,
        variables: {
          input: { accountIdentifier: method.accountIdentifier, fdAccountId: method.fdAccountId },
        },
        ...changingAccounts(),
        // Takes the method out of the cached list only after the server has confirmed the
        // deletion. Ids are compared through getMethodId, as in the check after a failure.
        update: (cache, { data }) =>
          data?.deleteAccount &&
          changeKnownAccounts(cache, feCountryCode, (accounts) =>
            accounts.filter((account) => getMethodId(account) !== getMethodId(method)),
          ),
      })
      .then(({ data }) => {
        // An answer that denies the deletion becomes an error, so it goes through the same second
        // look at the accounts as a lost request.
        if (!data?.deleteAccount) throw new Error('Deleting a payment method failed');
      })
      .catch(async (error) => {
        // It may be gone all the same: removed on another phone, or by a request whose answer was lost.
        const left = await readPatiently(() => readAccounts(client, feCountryCode)).catch(() =>
          Promise.reject(error),
        );
        // Not throwing here leads to the success branch below. If the method is still listed, or
        // the list can't be read, the original error is passed on.
        if (findMethod(left, getMethodId(method))) throw error;
      })
      .then(
        () => {
          logOutcome(CustomEventNames.DELETE_PAYMENT_METHOD, SUCCESS);
          return true;
        },
        (error) => {
          // The failure ends here as false, so a caller must check the result instead of catching
          // an error.
          logOutcome(CustomEventNames.DELETE_PAYMENT_METHOD, { Response: 'Failure' });
          openErrorDialog({ error, message: formatMessage({ id: 'paymentDeletingError' }) });
          return false;
        },
      );

  // Only getEncryptionDetails keeps its identity between renders. The other two are new each time,
  // and usePayment wraps them in stable callbacks of its own.
  return {
    getEncryptionDetails: useStableCallback(getEncryptionDetails),
    addPaymentMethod,
    deletePaymentMethod,
  };
}
