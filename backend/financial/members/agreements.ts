/*
 * Offers the agreements in English and French, first as a list of addresses and then as PDFs made
 * on request. `getAgreement` builds one address per language from `FOLDER`, the language and the
 * type. `agreementFiles` takes such an address apart again, looks the type up in `documents` and
 * hands title and blocks to `pdfResponse`. The two must agree on the shape of the path, or the
 * listed addresses would lead nowhere.
 */
import { AgreementType, agreementTable } from '../../../src/vq-fs-app/api/table/customer/agreement.ts';
import type { Route } from '../../servers/httpServer.ts';
import { found, requireOneOf } from '../frame/fields.ts';
import { serve } from '../frame/flow.ts';
import { type Block, pdfResponse } from '../frame/pdf.ts';

/**
 * Both the start of the listed addresses and the path of the route that serves them, so a change
 * here moves the two together.
 */
const FOLDER = '/financial-documents/agreements';
const LANGUAGES = ['en', 'fr'] as const;
/**
 * Needs an entry for every one of `LANGUAGES`; a language added there won't compile until each
 * text has it.
 */
type Texts<T> = Record<(typeof LANGUAGES)[number], T>;

const sample: Texts<string> = {
  en: 'Sample text. This document stands in for a legal one and binds nobody.',
  fr: 'Texte d’exemple. Ce document tient lieu d’un texte juridique et n’engage personne.',
};

/**
 * Plain strings are drawn as paragraphs. The lists of two in `fees` and `rates` become table rows
 * with the amount set to the right.
 */
const terms: Texts<Block[]> = {
  en: [
    { heading: 'Using your account' },
    'The account and its card are for your personal use. Keep your password and your PIN to yourself.',
    { heading: 'If your card is lost or stolen' },
    'Freeze it in the app at once and order a new one. You do not pay for purchases that you did not make.',
    { heading: 'Changes and closing' },
    'We tell you of any change 30 days ahead. You may close the account at any time.',
  ],
  fr: [
    { heading: 'Utilisation du compte' },
    'Le compte et sa carte sont réservés à votre usage personnel. Ne révélez ni votre mot de passe ni votre NIP.',
    { heading: 'Carte perdue ou volée' },
    'Bloquez-la aussitôt dans l’appli et commandez-en une autre. Vous ne payez pas les achats que vous n’avez pas faits.',
    { heading: 'Modifications et fermeture' },
    'Nous vous avisons de tout changement 30 jours à l’avance. Vous pouvez fermer le compte en tout temps.',
  ],
};

const fees: Texts<Block[]> = {
  en: [{ heading: 'Fees' }, ['Monthly fee', '$0.00'], ['Transfers', '$0.00'], ['Replacement card', '$0.00']],
  fr: [
    { heading: 'Frais' },
    ['Frais mensuels', '0,00 $'],
    ['Virements', '0,00 $'],
    ['Carte de remplacement', '0,00 $'],
  ],
};

/**
 * Ends with the rows of `fees`, heading included, so those who read the rates see the fees below
 * them. `fees` must therefore be declared first.
 */
const rates: Texts<Block[]> = {
  en: [
    { heading: 'Annual interest rates' },
    ['Purchases', '20.99%'],
    ['Cash advances', '22.99%'],
    ['Secured card: purchases', '25.99%'],
    ['Secured card: cash advances', '27.99%'],
    ...fees.en,
  ],
  fr: [
    { heading: 'Taux d’intérêt annuels' },
    ['Achats', '20,99 %'],
    ['Avances de fonds', '22,99 %'],
    ['Carte garantie : achats', '25,99 %'],
    ['Carte garantie : avances de fonds', '27,99 %'],
    ...fees.fr,
  ],
};

/**
 * The language members hold the title and `body` the blocks, which several types share: a change
 * to `terms` shows in three agreements. The `Record` type demands an entry for each
 * `AgreementType`.
 */
const documents: Record<AgreementType, Texts<string> & { body: Texts<Block[]> }> = {
  DEPOSIT_ACCOUNT_AGREEMENT: { en: 'Account Agreement', fr: 'Convention de compte', body: terms },
  DEPOSIT_ACCOUNT_DISCLOSURE: { en: 'Account Disclosure', fr: 'Déclaration relative au compte', body: fees },
  PREPAID_CARDHOLDER_AGREEMENT: {
    en: 'Prepaid Card Agreement',
    fr: 'Convention de carte prépayée',
    body: terms,
  },
  PREPAID_CARDHOLDER_DISCLOSURE: {
    en: 'Prepaid Card Disclosure',
    fr: 'Déclaration : carte prépayée',
    body: fees,
  },
  CREDIT_CARDHOLDER_AGREEMENT: {
    en: 'Credit Card Agreement',
    fr: 'Convention de carte de crédit',
    body: terms,
  },
  CREDIT_CARDHOLDER_DISCLOSURE: {
    en: 'Credit Card Disclosure',
    fr: 'Déclaration : carte de crédit',
    body: rates,
  },
  CREDIT_CARDHOLDER_DISCLOSURE_MOBILE: { en: 'Rates and Fees', fr: 'Taux et frais', body: rates },
};

/**
 * Used both for the list and for the file, so an address is given out only for a type that the
 * file route accepts too.
 */
const readType = (value: unknown) => requireOneOf(value, 'types', Object.values(AgreementType));

export const agreementEndpoints = serve(agreementTable, {
  // Both languages are listed whatever the guest's own is. The `language` member is in capitals
  // ("FR"), while the address keeps the small letters ("/fr/") that the file route compares with.
  getAgreement: ({ world, query }) => ({
    list: LANGUAGES.map((language) => ({
      language: language.toUpperCase(),
      agreementUrl: `${world.servicesAddress}${FOLDER}/${language}/${readType(query.types)}.pdf`,
    })),
  }),
});

export const agreementFiles: Route = {
  path: FOLDER,
  handle({ url }) {
    // "/financial-documents/agreements/fr/CREDIT_CARDHOLDER_DISCLOSURE.pdf" gives "fr" and
    // "CREDIT_CARDHOLDER_DISCLOSURE". A path of another form leaves both undefined, and the search
    // for the language then finds nothing.
    const [, given, type] = /\/(\w+)\/(\w+)\.pdf$/.exec(new URL(url).pathname) ?? [];
    const language = found(
      LANGUAGES.find((known) => known === given),
      'document',
    );
    const document = documents[readType(type)];
    // The sample notice comes before the body, so every document opens with it whatever its type.
    return pdfResponse(document[language], [sample[language], ...document.body[language]], 'phone');
  },
};
