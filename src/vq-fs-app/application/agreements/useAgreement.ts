/*
 * Fetches the credit cardholder disclosure and tracks the state of that call.
 * getDisclosureAgreement has to finish first, because getPdfUri searches a list that starts out
 * empty. Failures of the request and of the PDF viewer both end in handlePdfError.
 */
import { useState } from 'react';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { getAgreement } from '../../api/customer/agreement';
import { type AgreementDocument, AgreementType } from '../../api/table/customer/agreement';
import { useToast } from '../../components/controls/useToast';
import { getCopy, getLanguage } from '../../copy/copy';
import { appEnv } from '../../session/environment';

/**
 * Constant and type share a name, so callers import one symbol for both the values and their
 * union.
 */
export const AgreementCallState = { Busy: 'Busy', Done: 'Done', Error: 'Error' } as const;
export type AgreementCallState = (typeof AgreementCallState)[keyof typeof AgreementCallState];

const TOAST_MS = 5000;
const REFUSAL = 'Request failed with status code 403';

/** The credit cardholder disclosure, a PDF in each language. */
export function useAgreement() {
  const toast = useToast();
  const [agreements, setAgreements] = useState<AgreementDocument[]>([]);
  // Starting as Busy lets the first render show the placeholder before the load has begun.
  const [apiState, setApiState] = useState<AgreementCallState>(AgreementCallState.Busy);
  const [reloadingState, setReloadingState] = useState(true);

  function handlePdfError(error: unknown, message: string) {
    const ownMessage = error instanceof Error ? error.message : String(error);
    // The message must match exactly, and a plain string with the same text does not count.
    if (error instanceof Error && ownMessage === REFUSAL) setReloadingState(true);
    setApiState(AgreementCallState.Error);
    logFsFailure('The disclosure was not shown')(error);
    toast.caution({
      message: appEnv === 'PRODUCTION' ? message : JSON.stringify(ownMessage),
      duration: TOAST_MS,
    });
  }

  function getDisclosureAgreement() {
    setApiState(AgreementCallState.Busy);
    return accepted(getAgreement(AgreementType.CreditCardholderDisclosure)).then(
      ({ list }) => {
        setAgreements(list);
        setApiState(AgreementCallState.Done);
        setReloadingState(false);
      },
      (error: unknown) => handlePdfError(error, getCopy().signupCreditDisclosure.errors.fetchError),
    );
  }

  function getPdfUri(language?: string) {
    // Only the listed language is lowercased: 'EN' in the list matches 'en', so an argument must
    // already be lower case. With no match the uri is undefined.
    const wanted = language ?? getLanguage();
    return {
      uri: agreements.find((one) => one.language.toLowerCase() === wanted)?.agreementUrl,
      cache: true,
    };
  }

  return { getDisclosureAgreement, getPdfUri, handlePdfError, apiState, reloadingState };
}
