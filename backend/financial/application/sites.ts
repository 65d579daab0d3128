/*
 * Answers requests for a fixed set of sample pages in English and French, those of the bank and of
 * the sites around it. The part of the address after "/sites/" is the key to one table in memory,
 * and its entry holds all that varies from page to page. The same kind of entry feeds two outputs:
 * a key that ends in ".pdf" becomes a PDF, every other one an HTML page. Requests change nothing,
 * so a new page needs only a new entry.
 */
import type { Route } from '../../servers/httpServer.ts';
import { guestPage } from '../../services/pages/guestPage.ts';
import { html } from '../../services/pages/page.ts';
import { found } from '../frame/fields.ts';
import { pdfResponse } from '../frame/pdf.ts';

/**
 * An ordinary paragraph to the code that draws the pages. Entries that use it put it last, and for
 * pages such as the terms it is the whole text. The language isn't matched for you: a French entry
 * has to name `SAMPLE.fr` itself.
 */
const SAMPLE = { en: 'Sample text, not a real agreement.', fr: 'Texte fictif, sans valeur contractuelle.' };

/**
 * The order counts, because the handler takes an entry apart by position: the language, the
 * heading, then as many paragraphs as there are. The `satisfies` on the table holds each entry to
 * this shape, so a missing heading or a third language fails the type check instead of showing up
 * on a page.
 */
type SamplePage = [language: 'en' | 'fr', heading: string, ...paragraphs: string[]];

/** By their paths under "/sites/". */
const pages = new Map<string, SamplePage>(
  Object.entries({
    'financial/': [
      'en',
      'Kelms Financial',
      'The Everyday Account lets you spend, send and receive money with no monthly fee.',
      'The Kelms Credit Card earns points on every purchase. The secured card helps you build a credit history.',
    ],
    'financial/fr': [
      'fr',
      'Finances Kelms',
      'Le compte courant permet de payer, d’envoyer et de recevoir de l’argent sans frais mensuels.',
      'La carte de crédit Kelms donne des points à chaque achat. La carte garantie aide à bâtir un dossier de crédit.',
    ],
    'financial/credit-offers-en.pdf': [
      'en',
      'Rewards terms',
      'At Kelm Dallowby, the credit card earns up to 15 points per dollar and the secured card up to 12.',
      'Cash advances, interest and fees earn no points.',
      SAMPLE.en,
    ],
    'financial/credit-offers-fr.pdf': [
      'fr',
      'Modalités des récompenses',
      'Chez Kelm Dallowby, la carte de crédit donne jusqu’à 15 points par dollar et la carte garantie, jusqu’à 12.',
      'Les avances de fonds, les intérêts et les frais ne donnent pas de points.',
      SAMPLE.fr,
    ],
    'financial/terms': ['en', 'Terms and conditions', SAMPLE.en],
    'financial/fr/terms': ['fr', 'Modalités', SAMPLE.fr],
    'financial/privacy': ['en', 'Privacy policy', SAMPLE.en],
    'financial/fr/privacy': ['fr', 'Politique de confidentialité', SAMPLE.fr],
    'financial/partners': ['en', 'Our partners', SAMPLE.en],
    'financial/fr/partners': ['fr', 'Nos partenaires', SAMPLE.fr],
    'financial/discoverability': ['en', 'Discoverability terms', SAMPLE.en],
    'financial/fr/discoverability': ['fr', 'Modalités de visibilité', SAMPLE.fr],
    'financial/faq': ['en', 'Frequently asked questions', 'This page stands in for the answers.'],
    'financial/fr/faq': ['fr', 'Foire aux questions', 'Cette page remplace les réponses.'],
    'financial/offers/welcome': ['en', 'Welcome offer', 'A first purchase earns 2,000 points.', SAMPLE.en],
    'financial/fr-CA/offers/welcome': [
      'fr',
      'Offre de bienvenue',
      'Un premier achat donne 2 000 points.',
      SAMPLE.fr,
    ],
    'financial/offers/flicklane': [
      'en',
      'Flicklane offer',
      'Cardholders get three months for free.',
      SAMPLE.en,
    ],
    'financial/fr-CA/offers/flicklane': [
      'fr',
      'Offre Flicklane',
      'Trois mois sont offerts aux titulaires.',
      SAMPLE.fr,
    ],
    'financial/offers/transora': [
      'en',
      'Transora offer',
      'Fares earn five points on every dollar.',
      SAMPLE.en,
    ],
    'financial/fr-CA/offers/transora': [
      'fr',
      'Offre Transora',
      'Chaque dollar payé à bord donne cinq points.',
      SAMPLE.fr,
    ],
    'support/': ['en', 'Kelms Financial support', 'This page stands in for the support site.'],
    'support/hc/fr-ca': ['fr', 'Soutien de Finances Kelms', 'Cette page remplace le site de soutien.'],
    'support/hc/en-ca': ['en', 'Kelms Financial support', 'This page stands in for the help centre.'],
    'support/hc/en-ca/articles/12812966323867': [
      'en',
      'Disputing a transaction',
      'Ask the merchant first. If that doesn’t settle it, chat with us within 60 days of your statement.',
    ],
    'support/hc/fr-ca/articles/12812966323867': [
      'fr',
      'Contester une transaction',
      'Adressez-vous d’abord au marchand. Sinon, écrivez-nous dans les 60 jours suivant votre relevé.',
    ],
    'support/hc/en-ca/articles/12812924556059-Setting-up-my-PIN-for-Kelms-Credit-Card': [
      'en',
      'Setting up my PIN',
      'Insert your card at a store or an ATM and enter your new PIN. Tapping doesn’t confirm it.',
    ],
    'partner-bank/legal/pre-authorized-debit': [
      'en',
      'Pre-authorized debit agreement',
      'You authorize one withdrawal of the amount that you confirm, as your card’s security deposit.',
      SAMPLE.en,
    ],
    'partner-bank/fr-CA/legal/pre-authorized-debit': [
      'fr',
      'Accord de débit préautorisé',
      'Vous autorisez un seul retrait du montant confirmé, à titre de dépôt de garantie de votre carte.',
      SAMPLE.fr,
    ],
    'credit-bureau/': ['en', 'Your credit report', 'This page stands in for the credit bureau’s site.'],
    'credit-bureau/fr': [
      'fr',
      'Votre dossier de crédit',
      'Cette page remplace le site de l’agence de crédit.',
    ],
    'partner-bank/legal/privacy-policy': [
      'en',
      'Zub Financial privacy policy',
      'We use your personal information to confirm who you are, and to open and run your accounts.',
      'You may ask to see it or to have it corrected at privacy@zub.example.',
      SAMPLE.en,
    ],
    'partner-bank/fr-CA/legal/privacy-policy': [
      'fr',
      'Politique de confidentialité de Zub Financial',
      'Nous utilisons vos renseignements personnels pour confirmer votre identité, puis ouvrir et tenir vos comptes.',
      'Vous pouvez demander à les consulter ou à les corriger à privacy@zub.example.',
      SAMPLE.fr,
    ],
  } satisfies Record<string, SamplePage>),
);

/** The web sites to which an application links. */
export const siteRoute: Route = {
  path: '/sites/',
  // Nothing but the address is read here, so neither a header nor the guest's own language can
  // change the answer. French pages have keys of their own.
  handle({ url }) {
    // `pathname` leaves out the query, so "/sites/financial/fr/terms?from=app" becomes
    // "financial/fr/terms". The match is exact from there on, the final slash included:
    // "financial/" is a key and "financial" isn't, while "financial/fr" is a key without one.
    const path = new URL(url).pathname.replace('/sites/', '');
    // A Map holds only the keys it was given. A path such as "constructor" therefore finds
    // nothing, where a lookup in a plain object would return an inherited member.
    const [language, heading, ...paragraphs] = found(pages.get(path), 'page');
    // The key's ending alone makes the choice. The PDF gets the bare strings and no language, so
    // "financial/credit-offers-fr.pdf" is French only through its texts.
    if (path.endsWith('.pdf')) return pdfResponse(heading, paragraphs);
    // Here the language goes along with the heading, and each string gets a `<p>` of its own.
    return guestPage(
      language,
      heading,
      paragraphs.map((text) => html`<p>${text}</p>`),
    );
  },
};
