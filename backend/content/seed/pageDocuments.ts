import { blocks, type ContentDocument, localePicture, refTo, text, textOf } from '../documents.ts';
import type { Text } from '../menu/rows.ts';

interface PageRow {
  /** The path in English, which is the page's path in every link of the app. */
  path: string;
  pathInFrench: string;
  title: Text;
  tagline?: Text;
  body: Text;
  questions?: readonly { question: Text; answer: Text }[];
}

const pages: readonly PageRow[] = [
  {
    path: 'delivery-terms',
    pathInFrench: 'conditions-de-livraison',
    title: { en: 'Delivery terms', fr: 'Conditions de livraison' },
    body: {
      en: `Our couriers bring your order from the restaurant that you choose.
        ## Prices and fees
        Prices for delivery are higher than at the counter. The delivery fee and the service fee stand in your order before you pay.
        ## When you aren’t there
        The courier calls, waits for five minutes and may then leave with the order. We can’t refund it.`,
      fr: `Nos livreurs apportent votre commande du restaurant que vous choisissez.
        ## Prix et frais
        Les prix en livraison sont plus élevés qu’au comptoir. Les frais de livraison et de service figurent dans votre commande avant le paiement.
        ## En votre absence
        Le livreur appelle, attend cinq minutes et peut ensuite repartir avec la commande. Nous ne pouvons pas la rembourser.`,
    },
  },
  {
    path: 'offer-terms',
    pathInFrench: 'conditions-des-offres',
    title: { en: 'Offer terms', fr: 'Conditions des offres' },
    body: {
      en: `One offer an order, at participating restaurants, while supplies last.
        - Offers can’t be combined, sold or exchanged for cash.
        - An offer is used up when the order is placed.
        - Taxes are worked out on the full price where the law says so.`,
      fr: `Une offre par commande, aux restaurants participants, jusqu’à épuisement des stocks.
        - Les offres ne peuvent être combinées, vendues ni échangées contre de l’argent.
        - Une offre est utilisée dès que la commande est passée.
        - Les taxes sont calculées sur le plein prix là où la loi l’exige.`,
    },
  },
  {
    path: 'terms-of-service',
    pathInFrench: 'conditions-de-service',
    title: { en: 'Terms of service', fr: 'Conditions de service' },
    body: {
      en: `These terms apply when you order, pay or collect points with us.
        ## Your account
        Keep your one-time codes to yourself. Tell us at once when somebody else uses your account.
        ## Orders
        An order is binding when the restaurant has accepted it. Prices are those of the restaurant on that day.`,
      fr: `Ces conditions s’appliquent lorsque vous commandez, payez ou amassez des points chez nous.
        ## Votre compte
        Gardez vos codes à usage unique pour vous. Prévenez-nous dès qu’une autre personne utilise votre compte.
        ## Commandes
        Une commande est ferme une fois acceptée par le restaurant. Les prix sont ceux du restaurant ce jour-là.`,
    },
  },
  {
    path: 'privacy-policy',
    pathInFrench: 'politique-de-confidentialite',
    title: { en: 'Privacy policy', fr: 'Politique de confidentialité' },
    body: {
      en: `We keep what we need to make your order, and nothing for longer than we need it.
        ## What we keep
        - Your name, e-mail address and phone number
        - Your orders and points
        - Your location, only while you look for a restaurant and only if you allow it
        ## Your choices
        You can ask for a copy of your information or delete your account in the app, under Account.`,
      fr: `Nous conservons ce qu’il faut pour préparer votre commande, et rien plus longtemps que nécessaire.
        ## Ce que nous conservons
        - Votre nom, votre adresse courriel et votre numéro de téléphone
        - Vos commandes et vos points
        - Votre position, seulement pendant que vous cherchez un restaurant et si vous le permettez
        ## Vos choix
        Vous pouvez demander une copie de vos renseignements ou supprimer votre compte dans l’appli, sous Compte.`,
    },
  },
  {
    path: 'trademarks',
    pathInFrench: 'marques-de-commerce',
    title: { en: 'Trademarks', fr: 'Marques de commerce' },
    body: {
      en: 'Kelm Dallowby, Kelms Rewards and the names of our drinks and dishes are trademarks of the Kelm Dallowby company.',
      fr: 'Kelm Dallowby, Récompenses Kelms et les noms de nos boissons et de nos plats sont des marques de commerce de l’entreprise Kelm Dallowby.',
    },
  },
  {
    path: 'kelms-rewards-faq',
    pathInFrench: 'faq-recompenses-kelms',
    title: { en: 'Kelms Rewards: questions', fr: 'Récompenses Kelms : questions' },
    body: {
      en: 'Short answers about points and rewards.',
      fr: 'Réponses brèves sur les points et les récompenses.',
    },
    questions: [
      {
        question: { en: 'How do I collect points?', fr: 'Comment amasser des points?' },
        answer: {
          en: 'Order in the app, or scan your code at the counter before you pay.',
          fr: 'Commandez dans l’appli, ou balayez votre code au comptoir avant de payer.',
        },
      },
      {
        question: { en: 'Do points expire?', fr: 'Les points expirent-ils?' },
        answer: {
          en: 'After twelve months without an order. We remind you before that.',
          fr: 'Après douze mois sans commande. Nous vous prévenons avant.',
        },
      },
      {
        question: { en: 'Can I use points for delivery?', fr: 'Puis-je utiliser mes points en livraison?' },
        answer: { en: 'Yes, on everything but the fees.', fr: 'Oui, sur tout sauf les frais.' },
      },
    ],
  },
  {
    path: 'kelm-card',
    pathInFrench: 'carte-kelm',
    title: { en: 'The Kelm Card', fr: 'La carte Kelm' },
    tagline: { en: 'Load it, tap it, gift it.', fr: 'Rechargez, payez, offrez.' },
    body: {
      en: `Put money on your card in the app and pay with one scan. Turn on automatic reload and it never runs dry.
        Lost your card? The balance is safe in your account.`,
      fr: `Rechargez votre carte dans l’appli et payez d’un seul geste. Activez la recharge automatique et elle ne sera jamais à sec.
        Carte perdue? Le solde reste en sécurité dans votre compte.`,
    },
  },
  {
    path: 'terms-of-use',
    pathInFrench: 'conditions-d-utilisation',
    title: { en: 'Terms of use', fr: 'Conditions d’utilisation' },
    body: {
      en: `The app is free. Your carrier may charge for data.
        We change it often, and we may switch a feature off for a while to mend it.`,
      fr: `L’appli est gratuite. Votre fournisseur peut facturer les données.
        Nous la modifions souvent et pouvons désactiver une fonction le temps de la réparer.`,
    },
  },
  {
    path: 'kelmsrewards',
    pathInFrench: 'recompenseskelms',
    title: { en: 'Kelms Rewards', fr: 'Récompenses Kelms' },
    tagline: { en: 'Ten points for every dollar.', fr: 'Dix points par dollar.' },
    body: {
      en: `1. Join in the app. It’s free.
        2. Order, or scan at the counter.
        3. Trade your points for coffee, doughnuts and lunch.`,
      fr: `1. Inscrivez-vous dans l’appli. C’est gratuit.
        2. Commandez, ou balayez votre code au comptoir.
        3. Échangez vos points contre un café, un beigne ou un dîner.`,
    },
  },
  {
    path: 'terms-conditions-rewards',
    pathInFrench: 'conditions-recompenses',
    title: { en: 'Rewards terms and conditions', fr: 'Modalités des récompenses' },
    body: {
      en: `You may hold one account. Points belong to it and can’t be moved or sold.
        We take points back when an order is refunded.`,
      fr: `Un seul compte par personne. Les points y sont rattachés et ne peuvent être transférés ni vendus.
        Nous reprenons les points d’une commande remboursée.`,
    },
  },
  {
    path: 'mobile-app-faq',
    pathInFrench: 'faq-appli-mobile',
    title: { en: 'The app: questions', fr: 'L’appli : questions' },
    body: { en: 'Ordering ahead, in brief.', fr: 'Commander d’avance, en bref.' },
    questions: [
      {
        question: { en: 'When should I arrive?', fr: 'Quand dois-je arriver?' },
        answer: {
          en: 'The app shows when your order is ready. Hot drinks are made last.',
          fr: 'L’appli indique quand votre commande est prête. Les boissons chaudes sont faites en dernier.',
        },
      },
      {
        question: { en: 'Can I change an order?', fr: 'Puis-je modifier une commande?' },
        answer: {
          en: 'Not once it is placed. Talk to the team at the restaurant, they’ll do what they can.',
          fr: 'Pas après l’avoir passée. Parlez à l’équipe du restaurant, elle fera son possible.',
        },
      },
      {
        question: { en: 'Can I bring my own cup?', fr: 'Puis-je apporter ma tasse?' },
        answer: {
          en: 'Yes. Hand it over when you pick up, and we fill it there and then.',
          fr: 'Oui. Remettez-la au comptoir et nous la remplirons sur-le-champ.',
        },
      },
    ],
  },
  {
    path: 'contact-us',
    pathInFrench: 'nous-joindre',
    title: { en: 'Contact us', fr: 'Nous joindre' },
    body: {
      en: `The quickest way is [support in the app](/support): it knows your order already.
        By phone: 1-888-555-0142, every day from 7 a.m. to 9 p.m.`,
      fr: `Le plus rapide est [l’aide dans l’appli](/support) : elle connaît déjà votre commande.
        Par téléphone : 1 888 555-0142, tous les jours de 7 h à 21 h.`,
    },
  },
  {
    path: 'donation-terms',
    pathInFrench: 'conditions-des-dons',
    title: { en: 'Donations', fr: 'Dons' },
    body: {
      en: 'Every dollar goes to school breakfasts in the town where you order. We send no tax receipts for donations made at checkout.',
      fr: 'Chaque dollar finance des déjeuners à l’école dans la ville où vous commandez. Nous n’envoyons pas de reçu fiscal pour ces dons.',
    },
  },
];

const toPage = ({ path, pathInFrench, title, tagline, body, questions }: PageRow): ContentDocument => ({
  _id: `page-${path}`,
  _type: 'staticPage',
  title: title.en,
  localeTitle: textOf(title),
  path: { _type: 'slug', current: path },
  localePath: { en: { _type: 'slug', current: path }, fr: { _type: 'slug', current: pathInFrench } },
  authRequired: false,
  widgets: [
    {
      _key: 'header',
      _type: 'headerWidget',
      headingContent: textOf(title),
      ...(tagline && { taglineContent: textOf(tagline), headerImage: localePicture('scene-counter') }),
    },
    { _key: 'body', _type: 'localeBlockTextWidget', localeBlockText: blocks(body.en, body.fr) },
    ...(questions
      ? [
          {
            _key: 'questions',
            _type: 'accordionWidget',
            accordionTitle: text('Questions and answers', 'Questions et réponses'),
            accordionContent: questions.map(({ question, answer }) => ({
              collapsedContent: textOf(question),
              expandedContent: textOf(answer),
            })),
          },
        ]
      : []),
  ],
});

const pageLinks = (...paths: string[]) => paths.map((path) => refTo(`page-${path}`));

const link = (key: string, label: Text, path: string) => ({
  _key: key,
  navLink: { _key: key, _type: 'linkWidget', text: textOf(label), link: text(path, path) },
});

export const pageDocuments: readonly ContentDocument[] = [
  ...pages.map(toPage),
  {
    _id: 'navigation-rewards',
    _type: 'navigationSection',
    name: text('Kelms Rewards', 'Récompenses Kelms'),
    pages: pageLinks('kelmsrewards', 'kelms-rewards-faq', 'kelm-card'),
  },
  {
    _id: 'navigation-help',
    _type: 'navigationSection',
    name: text('Help', 'Aide'),
    pages: pageLinks('mobile-app-faq', 'contact-us'),
  },
  {
    _id: 'navigation-legal',
    _type: 'navigationSection',
    name: text('Small print', 'Mentions légales'),
    pages: pageLinks(
      'terms-of-service',
      'privacy-policy',
      'terms-conditions-rewards',
      'offer-terms',
      'delivery-terms',
      'trademarks',
    ),
  },
  {
    _id: 'feature-navigation',
    _type: 'featureNavigation',
    navigationDesktop: {
      navigationLinks: [
        link('menu', { en: 'Menu', fr: 'Menu' }, '/menu'),
        link('restaurants', { en: 'Restaurants', fr: 'Restaurants' }, '/store-locator'),
        link('rewards', { en: 'Rewards', fr: 'Récompenses' }, '/kelmsrewards'),
      ],
    },
    navigationMobileHeaderButton: {
      _key: 'rewards',
      icon: localePicture('points'),
      iconActive: localePicture('points'),
      link: text('/kelmsrewards', '/recompenseskelms'),
    },
    navigationSections: ['navigation-rewards', 'navigation-help', 'navigation-legal'].map(refTo),
  },
  {
    _id: 'feature-footer',
    _type: 'featureFooter',
    sections: ['navigation-rewards', 'navigation-help', 'navigation-legal'].map(refTo),
  },
];
