/*
 * Finds the Markdown text of an agreement from its name, the reader's language and the kind of
 * list. The Record types demand both languages for every agreement name, so a new name does not
 * compile until its texts are added.
 */
import { AgreementNames } from '../../model/agreements';
import * as english from './english';
import * as french from './french';

type Texts = Record<'en' | 'fr', string>;

const creditTexts: Record<AgreementNames, Texts> = {
  KELMS_FINANCIAL_TERMS_AND_CONDITIONS: {
    en: english.termsAndConditionsEnglish,
    fr: french.termsAndConditionsFrench,
  },
  KELMS_FINANCIAL_PRIVACY_POLICY: { en: english.privacyPolicyEnglish, fr: french.privacyPolicyFrench },
  ACKNOWLEDGE_PARTNERS: { en: english.acknowledgePartnersEnglish, fr: french.acknowledgePartnersFrench },
  CONSENT_FOR_PERSONALIZED_OFFERS: { en: english.marketingOffersEnglish, fr: french.marketingOffersFrench },
};

/**
 * The terms and the offers are shared with the credit list. The replacements have to follow the
 * spread, or the credit texts would overwrite them.
 */
const depositTexts: Record<AgreementNames, Texts> = {
  ...creditTexts,
  KELMS_FINANCIAL_PRIVACY_POLICY: {
    en: english.depositPrivacyPolicyEnglish,
    fr: french.depositPrivacyPolicyFrench,
  },
  ACKNOWLEDGE_PARTNERS: { en: english.depositAckPartnersEnglish, fr: french.depositAckPartnersFrench },
};

interface Reader {
  language: 'en' | 'fr';
  isQuebecResident: boolean;
  isDepositList: boolean;
}

/** In Markdown. */
export function getAgreementText(
  name: AgreementNames,
  { language, isQuebecResident, isDepositList }: Reader,
) {
  // Checked before the tables because it holds for both lists. A Quebec resident who reads French
  // gets the general French text.
  if (name === AgreementNames.ConsentForPersonalizedOffers && isQuebecResident && language === 'en') {
    return english.marketingOffersQCEnglish;
  }
  return (isDepositList ? depositTexts : creditTexts)[name][language];
}
