/*
 * Builds the seed documents of the support section from one nested table of groups and topics.
 * `toGroup` and `toSubcategory` turn the table's rows into documents, and `toFaq` gives a topic's
 * optional answer the shape that both the subcategory and the root `support-data` document hold.
 * Documents point at each other by id through `refTo`, so an id in the table is at once a
 * document's `_id` and the target of references to it. The root document also names three of those
 * ids literally.
 */
import { blocks, type ContentDocument, refTo, text, textOf } from '../documents.ts';
import type { Text } from '../menu/rows.ts';

/**
 * One row becomes one `supportSubcategory` document. Its id serves as `_id`, as
 * `knowledgeForceIssueId` and as the target of the group's reference, so it must differ from the
 * ids of other topics and of groups.
 */
interface Topic {
  id: string;
  en: string;
  fr: string;
  /** The guest picks the order that it is about. */
  aboutOrder?: boolean;
  /**
   * Left out means false, as for `aboutOrder`: `toSubcategory` fills in the default, so the
   * document holds a boolean either way.
   */
  asksServiceMode?: boolean;
  /**
   * A topic without one gets an empty `supportSubcategoryFaqs` list, no `supportSubcategoryFaq`
   * field at all, and no entry among the root document's FAQs.
   */
  answer?: { question: Text; reply: Text };
}

interface TopicGroup {
  id: string;
  en: string;
  fr: string;
  asksRestaurant?: boolean;
  /**
   * Their order carries over to the group's references and to the FAQs of the root document.
   */
  topics: readonly Topic[];
}

/**
 * `support-orders`, `support-missing-items` and `support-never-arrived` are named again in
 * `supportDocuments`, and the first two in `examples/topics/support.ts`. Renaming one only here
 * would leave those pointing at nothing.
 */
const groups: readonly TopicGroup[] = [
  {
    id: 'support-orders',
    en: 'An order',
    fr: 'Une commande',
    topics: [
      {
        id: 'support-missing-items',
        en: 'Something was missing',
        fr: 'Il manquait quelque chose',
        aboutOrder: true,
        answer: {
          question: { en: 'Will I get my money back?', fr: 'Serai-je remboursé?' },
          reply: {
            en: 'Yes. Tell us what was missing and we’ll return its price to the card you paid with, usually within 3 to 5 days.',
            fr: 'Oui. Dites-nous ce qui manquait : nous en rembourserons le prix sur votre carte, habituellement en 3 à 5 jours.',
          },
        },
      },
      {
        id: 'support-never-arrived',
        en: 'My delivery never arrived',
        fr: 'Ma livraison n’est jamais arrivée',
        aboutOrder: true,
      },
      {
        id: 'support-wrong-order',
        en: 'I got the wrong order',
        fr: 'J’ai reçu la mauvaise commande',
        aboutOrder: true,
      },
      {
        id: 'support-quality',
        en: 'Something didn’t taste right',
        fr: 'Quelque chose n’était pas bon',
        aboutOrder: true,
      },
    ],
  },
  {
    id: 'support-payments',
    en: 'Payments and cards',
    fr: 'Paiements et cartes',
    topics: [
      {
        id: 'support-charged-twice',
        en: 'I was charged twice',
        fr: 'J’ai été facturé deux fois',
        answer: {
          question: { en: 'Why do I see two charges?', fr: 'Pourquoi deux montants apparaissent-ils?' },
          reply: {
            en: 'One may be a hold that your bank places while we confirm the order. It disappears by itself within 5 days.',
            fr: 'L’un d’eux est peut-être une retenue de votre banque pendant la confirmation. Elle disparaît d’elle-même en 5 jours.',
          },
        },
      },
      { id: 'support-kelm-card', en: 'My KelmCard doesn’t work', fr: 'Ma KelmCard ne fonctionne pas' },
    ],
  },
  {
    id: 'support-rewards',
    en: 'Points and offers',
    fr: 'Points et offres',
    topics: [
      {
        id: 'support-missing-points',
        en: 'My points are missing',
        fr: 'Il me manque des points',
        answer: {
          question: { en: 'When do points appear?', fr: 'Quand les points apparaissent-ils?' },
          reply: {
            en: 'Right after you pay in the app, and within 24 hours when you scan at the counter.',
            fr: 'Dès le paiement dans l’appli, et en moins de 24 heures si vous présentez votre code au comptoir.',
          },
        },
      },
      { id: 'support-offer', en: 'An offer didn’t work', fr: 'Une offre n’a pas fonctionné' },
    ],
  },
  {
    id: 'support-restaurant',
    en: 'A restaurant visit',
    fr: 'Une visite au restaurant',
    asksRestaurant: true,
    topics: [
      { id: 'support-service', en: 'Service', fr: 'Service', asksServiceMode: true },
      { id: 'support-cleanliness', en: 'Cleanliness', fr: 'Propreté' },
      { id: 'support-praise', en: 'Thank somebody', fr: 'Remercier quelqu’un' },
    ],
  },
  {
    id: 'support-app',
    en: 'The app',
    fr: 'L’appli',
    topics: [
      { id: 'support-sign-in', en: 'I can’t sign in', fr: 'Je n’arrive pas à me connecter' },
      { id: 'support-app-idea', en: 'I have an idea', fr: 'J’ai une idée' },
    ],
  },
];

/**
 * Callers check `topic.answer` first, since the parameter's type rules out `undefined`.
 */
const toFaq = ({ question, reply }: NonNullable<Topic['answer']>) => ({
  supportFaqTitle: textOf(question),
  supportFaqContent: blocks(reply.en, reply.fr),
  supportFaqMParticleEvent: 'Support FAQ',
});

const toSubcategory = (topic: Topic): ContentDocument => ({
  _id: topic.id,
  _type: 'supportSubcategory',
  _createdAt: '2026-01-05T09:00:00Z',
  _updatedAt: '2026-01-05T09:00:00Z',
  _rev: '1',
  name: text(topic.en, topic.fr),
  knowledgeForceIssueId: topic.id,
  directTicketProcessingPercentage: 100,
  supportSubcategoryForwardToOrders: topic.aboutOrder ?? false,
  supportSubcategoryServiceModeSelector: topic.asksServiceMode ?? false,
  supportSubcategorySubmitToVendor: false,
  supportSubcategoryFaqs: topic.answer ? [toFaq(topic.answer)] : [],
  ...(topic.answer && { supportSubcategoryFaq: toFaq(topic.answer) }),
});

/**
 * Holds only references to its topics. The documents behind them come from `toSubcategory`, so
 * both must run over the same table.
 */
const toGroup = (group: TopicGroup): ContentDocument => ({
  _id: group.id,
  _type: 'supportCategoryGroup',
  name: text(group.en, group.fr),
  showRestaurantSelector: group.asksRestaurant ?? false,
  supportSubcategories: group.topics.map((topic) => refTo(topic.id)),
});

/**
 * One root, five groups and thirteen topics make 19 documents. The root's FAQs are gathered across
 * the groups in table order, here three: missing items, the double charge and missing points. A
 * topic without an answer yields an empty array, which `flatMap` drops.
 */
export const supportDocuments: readonly ContentDocument[] = [
  {
    _id: 'support-data',
    _type: 'supportData',
    supportCategoryGroups: groups.map((group) => refTo(group.id)),
    orderingIssuesCategoryGroup: refTo('support-orders'),
    deliveryMissingItemsSubcategory: refTo('support-missing-items'),
    deliveryNeverArriveSubcategory: refTo('support-never-arrived'),
    supportDataFaqs: groups.flatMap((group) =>
      group.topics.flatMap((topic) => (topic.answer ? [toFaq(topic.answer)] : [])),
    ),
  },
  ...groups.map(toGroup),
  ...groups.flatMap((group) => group.topics.map(toSubcategory)),
];
