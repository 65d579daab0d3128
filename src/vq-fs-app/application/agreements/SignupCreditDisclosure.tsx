/*
 * Loads the credit disclosure, shows its PDF and records the applicant's consent to it. The load
 * starts on mount and drives apiState, which selects a placeholder, a retry panel or the PDF.
 * Accepting posts the consent and then finishes the disclosure step.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Text, VStack } from '@/vq-design-system/src';
import { AccountType } from '../../api/table/banking/accounts';
import { FailedState } from '../../components/content/FailedState';
import { CardPlaceholder } from '../../components/content/placeholders';
import { Footer } from '../../components/onboarding/Footer';
import { Header } from '../../components/onboarding/Header';
import { Screen } from '../../components/screen/Screen';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { useFsParams } from '../../navigation/useFsNavigation';
import { PdfDocument } from '../../pdf/PdfDocument';
import { Consents, KYCStepsCredit } from '../model/applicationEnums';
import { AgreementCallState, useAgreement } from './useAgreement';
import { useConsentStep } from './useConsentStep';

/** The disclosure can be accepted only after it has been shown. */
export function SignupCreditDisclosure() {
  const { subAccountType } = useFsParams('SignupCreditDisclosure');
  const copy = getCopy().signupCreditDisclosure;
  const { getDisclosureAgreement, getPdfUri, handlePdfError, apiState } = useAgreement();
  const product = { accountType: AccountType.credit, subAccountType };
  const [accept, isBusy] = useConsentStep(
    Consents.CREDIT_DISCLOSURE_AGREEMENT,
    KYCStepsCredit.disclosureAgreement,
    product,
  );
  // The PDF's onLoad sets this and nothing here sets it back. After a later error it is isLoaded,
  // now false, that keeps the button disabled.
  const [wasShown, setWasShown] = useState(false);
  useBackHandler();

  // getDisclosureAgreement is a new function on each render and changes state when called, so as
  // an effect dependency it would load over and over.
  const load = useEffectEvent(getDisclosureAgreement);
  useEffect(() => void load(), []);

  const { uri } = getPdfUri();
  // Done says only that the list has arrived; it may still hold no document in the current
  // language.
  const isLoaded = apiState === AgreementCallState.Done;
  const reportMissing = useEffectEvent(() =>
    handlePdfError(new Error('There is no disclosure in this language'), copy.errors.fetchError),
  );
  // Reporting the missing document sets the state to Error, which turns isLoaded false. A retry
  // that again finds no document makes it true once more, so the problem is reported again.
  useEffect(() => {
    if (isLoaded && !uri) reportMissing();
  }, [isLoaded, uri]);

  return (
    <Screen
      scrolls={false}
      header={
        <Header hideBackButton showChatbotButton title={copy.headerTitle} accountType={AccountType.credit} />
      }
      footer={
        <Footer label={copy.accept} disabled={!isLoaded || !wasShown} loading={isBusy} onPress={accept} />
      }
    >
      <VStack flex={1} space="4">
        <Text color="secondary_1">{copy.text}</Text>
        {apiState === AgreementCallState.Busy && <CardPlaceholder height={360} />}
        {apiState === AgreementCallState.Error && <FailedState onRetry={getDisclosureAgreement} />}
        {isLoaded && uri && (
          <PdfDocument
            url={uri}
            onLoad={() => setWasShown(true)}
            onError={(error) => handlePdfError(error, copy.errors.displayError)}
          />
        )}
      </VStack>
    </Screen>
  );
}
