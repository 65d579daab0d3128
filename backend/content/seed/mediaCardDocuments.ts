/*
 * Turns short descriptions into marketing card documents and gathers the cards into two groups.
 * `card` shapes one entry, adding the link and the terms only where they are given. `group` refers
 * to cards by id, so one card can stand in both groups, as the transora card does. The links to
 * offers and full terms are built on a local address.
 */
import { localPorts } from '../../ports.ts';
import {
  blocks,
  type ContentDocument,
  linkAction,
  localePictures,
  refTo,
  text,
  textOf,
} from '../documents.ts';
import type { Text } from '../menu/rows.ts';

interface MediaCard {
  /**
   * Becomes the document's `_id`, which the groups repeat as a plain string.
   */
  id: string;
  scene: string;
  /** The app shows the card described as "transora" only to those who are eligible. */
  imageDescription: string;
  header: Text;
  description: Text;
  /** The app acts on the English words "Apply now" and "Claim offer". Any others open the link. */
  action: Text;
  /**
   * Needed when the English action is neither of the two special wordings, since the button then
   * has to open something.
   */
  link?: Text;
  /**
   * Its presence alone sets `hasTerms` and adds the terms button and text.
   */
  terms?: Text;
}

/**
 * The image description goes into both languages unchanged, so the marker "transora" reads the
 * same in French. Spreading an undefined `terms` adds no keys: the transora card ends with
 * `hasTerms: false` and no button for terms, while the welcome card, which has no link, gets a
 * call to action with text only.
 */
const card = ({ id, scene, imageDescription, header, description, action, link, terms }: MediaCard) => ({
  _id: id,
  _type: 'marketingCard',
  image: localePictures(scene, { en: imageDescription, fr: imageDescription }),
  header: textOf(header),
  description: textOf(description),
  callToAction: link ? linkAction(action, link.en, link.fr) : { actionText: textOf(action) },
  hasTerms: terms !== undefined,
  ...(terms && {
    termsButton: { actionText: text('Terms apply', 'Des conditions s’appliquent') },
    termsText: blocks(terms.en, terms.fr),
  }),
});

/**
 * `map` also hands `refTo` the index, so a second parameter added to `refTo` would be filled by
 * accident. The order of the ids is kept.
 */
const group = (id: string, cardIds: string[]) => ({
  _id: id,
  _type: 'marketingCardGroup',
  Cards: cardIds.map(refTo),
});

/**
 * Has no closing slash, because each use adds its own path; the French pages put `/fr-CA` in front
 * of theirs.
 */
const site = `http://localhost:${localPorts.services}/sites/financial`;

/** What marketing shows on the home page of the financial services. */
export const mediaCardDocuments: ContentDocument[] = [
  card({
    id: 'financial-card-welcome',
    scene: 'money-welcome',
    imageDescription: 'A credit card beside a cup of coffee',
    header: { en: 'Start with 2,000 points', fr: 'Commencez avec 2 000 points' },
    description: {
      en: 'Get the Kelms Credit Card, and your first purchase earns a week of coffee.',
      fr: 'Obtenez la carte de crédit Kelms : votre premier achat vous vaut une semaine de café.',
    },
    action: { en: 'Apply now', fr: 'Faire une demande' },
    terms: {
      en: `**Welcome offer**\nThis is a sample text. The points come once per new cardholder, after a first purchase.\nRead the [full terms](${site}/offers/welcome).`,
      fr: `**Offre de bienvenue**\nCe texte est un exemple. Les points sont remis une fois par nouveau titulaire, après un premier achat.\nLisez les [conditions complètes](${site}/fr-CA/offers/welcome).`,
    },
  }),
  card({
    id: 'financial-card-flicklane',
    scene: 'money-streaming',
    imageDescription: 'A television',
    header: { en: 'Movie night is on us', fr: 'La soirée cinéma, on vous l’offre' },
    description: {
      en: 'Your credit card comes with three months of Flicklane.',
      fr: 'Votre carte de crédit vous donne droit à trois mois de Flicklane.',
    },
    action: { en: 'Claim offer', fr: 'Profiter de l’offre' },
    terms: {
      en: '**Flicklane offer**\nThis is a sample text. The offer can be claimed once, by a customer with an open account.',
      fr: '**Offre Flicklane**\nCe texte est un exemple. L’offre vaut une seule fois, pour un client dont le compte est ouvert.',
    },
  }),
  card({
    id: 'financial-card-transora',
    scene: 'money-transit',
    imageDescription: 'transora',
    header: { en: 'More points on your commute', fr: 'Plus de points en route vers le travail' },
    description: {
      en: 'Pay your Transora fare with your Kelms card and earn five points on every dollar.',
      fr: 'Payez votre passage Transora avec votre carte Kelms et gagnez cinq points par dollar.',
    },
    action: { en: 'Learn more', fr: 'En savoir plus' },
    link: { en: `${site}/offers/transora`, fr: `${site}/fr-CA/offers/transora` },
  }),
  group('kelmsFinancialMediaCardsPreSignUp', ['financial-card-welcome', 'financial-card-transora']),
  group('kelmsFinancialMediaCards', ['financial-card-flicklane', 'financial-card-transora']),
];
