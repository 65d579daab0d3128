/*
 * Builds the seed documents for the app's text pages and for the menus that lead to them. Rows
 * hold their wording in English and French; toPage turns a row into a staticPage, and
 * toTextWidgets cuts its body at the headings into widgets. The exported list puts those pages
 * first, then the navigation sections, the main navigation and the footer. Sections refer to pages
 * by document id, and the navigation and footer refer to sections the same way, so a path and the
 * names given to pageLinks have to change together. The list is built once, when the module loads.
 */
import { blocks, type ContentDocument, localePicture, refTo, text, textOf } from '../documents.ts';
import type { Text } from '../menu/rows.ts';

/**
 * A page as it is written by hand, before toPage turns it into a document. The path also makes the
 * document's id, so two rows must not share one: contact-us becomes page-contact-us. Paths stand
 * here without a leading slash, whereas links inside the texts and in the navigation carry one, as
 * in /contact-us.
 */
interface PageRow {
  /** The English path. The app's links use it in every language. */
  path: string;
  /**
   * Fills the French half of localePath and plays no part in the id. French wording links by it,
   * so a rename has to be carried into those texts: /compte/demander-information in the privacy
   * policy, /conditions-recompenses in the Word Challenge terms and /nous-joindre under
   * accessibility. The mobile header button does the same with /recompenseskelms.
   */
  pathInFrench: string;
  /**
   * Used three times by toPage: the English alone as the document's title, and both languages as
   * localeTitle and as the heading of the header widget. A change here therefore shows in all
   * three places.
   */
  title: Text;
  /**
   * Also decides whether the header has a picture: toPage adds the image together with the
   * tagline, so a page without a tagline gets a header with its heading alone.
   */
  tagline?: Text;
  /**
   * Text with light markup, such as headings, list lines and links in brackets. Here just the
   * lines that start with "## " matter, since toTextWidgets cuts the body there; the rest goes to
   * blocks as written. Both languages need the same headings in the same order, because their
   * parts are paired by position and not by wording. Some words should come before the first
   * heading, as the first part never gets an anchor.
   */
  body: Text;
  /**
   * Becomes one accordion after the body. Leave it out for a page without questions: an empty list
   * counts as present, and would give an accordion that has a title and no entries.
   */
  questions?: readonly { question: Text; answer: Text }[];
}

/** Two pages, since the app links to the rules by two paths. */
const contestRules = {
  title: { en: 'Lift the Lid rules', fr: 'Règlement de Soulevez pour gagner' },
  body: {
    en: `Every order placed in the app during the round earns one roll. Your email address must be verified.
      ## Prizes
      - Offers, points and KelmCard money go to your account when you claim them.
      - A prize with a code is ordered from our partner within 60 days. The email with the code tells you where.
      - A roll that wins nothing is a ballot in that day’s draw.
      ## In Canada
      Winners answer a skill-testing question, once a round. After four wrong answers you can try again in 48 hours.`,
    fr: `Chaque commande passée dans l’appli pendant le concours donne un tour. Votre adresse courriel doit être confirmée.
      ## Prix
      - Les offres, les points et les montants KelmCard vont dans votre compte dès que vous les réclamez.
      - Un prix avec code se commande chez notre partenaire dans les 60\u00a0jours. Le courriel qui contient le code vous dit où.
      - Un tour sans prix devient un bulletin pour le tirage du jour.
      ## Au Canada
      Il faut répondre à une question d’habileté, une fois par concours. Après quatre erreurs, vous pourrez réessayer dans 48\u00a0heures.`,
  },
};

/**
 * The order here is the order in the exported list. The two contest pages come from one text:
 * contestRules is spread first, then path and pathInFrench are added, both set to the same English
 * path. That yields page-lift-lid-to-win-rules and page-lltw-rules with equal titles and bodies,
 * so a change to the rules reaches both. Removing either entry would leave one of the two paths
 * without its page.
 */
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
  ...['lift-lid-to-win-rules', 'lltw-rules'].map((path) => ({ ...contestRules, path, pathInFrench: path })),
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
        - Your name, email address and phone number
        - Your orders and points
        - Your location, only while you look for a restaurant and only if you allow it
        ## Who sees it
        The restaurant sees your first name and your order. A courier sees your address and phone number until the order has arrived. Your card’s number goes straight to the bank’s vault, and we never see it.
        ## How long we keep it
        Receipts stay for seven years, as tax law asks. Everything else goes thirty days after you delete your account.
        ## Your choices
        You can [ask for a copy of your information](/account/request-info), or delete your account in the app, under Account.`,
      fr: `Nous conservons ce qu’il faut pour préparer votre commande, et rien plus longtemps que nécessaire.
        ## Ce que nous conservons
        - Votre nom, votre adresse courriel et votre numéro de téléphone
        - Vos commandes et vos points
        - Votre position, seulement pendant que vous cherchez un restaurant et si vous le permettez
        ## Qui y a accès
        Le restaurant voit votre prénom et votre commande. Le livreur voit votre adresse et votre numéro jusqu’à la livraison. Le numéro de votre carte va directement à la banque, et nous ne le voyons jamais.
        ## Durée de conservation
        Les reçus sont conservés sept ans, comme l’exige le fisc. Tout le reste disparaît trente jours après la suppression de votre compte.
        ## Vos choix
        Vous pouvez [demander une copie de vos renseignements](/compte/demander-information) ou supprimer votre compte dans l’appli, sous Compte.`,
    },
  },
  {
    path: 'account/request-info',
    pathInFrench: 'compte/demander-information',
    title: { en: 'Request your information', fr: 'Demander vos renseignements' },
    body: {
      en: '[Write to us](/support) while you are signed in, and say that you would like a copy of your information. We’ll put together what we know about you and send it to your account’s email address within 30 days.',
      fr: '[Écrivez-nous](/support) après avoir ouvert votre session, en précisant que vous voulez une copie de vos renseignements. Nous rassemblerons ce que nous savons de vous et l’enverrons à l’adresse courriel de votre compte d’ici 30\u00a0jours.',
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
    pathInFrench: 'foire-aux-questions-de-kelmfolio',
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
          fr: 'Commandez dans l’appli, ou présentez votre code au comptoir avant de payer.',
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
    title: { en: 'The KelmCard', fr: 'La KelmCard' },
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
    pathInFrench: 'conditions-dutilisation',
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
        2. Commandez, ou présentez votre code au comptoir.
        3. Échangez vos points contre un café, un beigne ou un dîner.`,
    },
  },
  {
    path: 'accept-gift',
    pathInFrench: 'accepter-un-cadeau',
    title: { en: 'A treat for you', fr: 'Une gâterie pour vous' },
    tagline: { en: 'Somebody has thought of you.', fr: 'Quelqu’un a pensé à vous.' },
    body: {
      en: 'Show the email that told you of it at the counter of any Kelm Dallowby.',
      fr: 'Présentez le courriel qui vous l’annonce au comptoir de n’importe quel Kelm Dallowby.',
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
          en: 'Give us a few minutes. If you order for later, the app says when it will be ready. Hot drinks are made last.',
          fr: 'Laissez-nous quelques minutes. Pour une commande à plus tard, l’appli indique l’heure. Les boissons chaudes sont faites en dernier.',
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
    path: 'kelm-card-faq',
    pathInFrench: 'faq-carte-kelm',
    title: { en: 'The KelmCard: questions', fr: 'La KelmCard : questions' },
    body: {
      en: `Loading, paying and moving a balance.`,
      fr: `Recharger, payer et transférer un solde.`,
    },
    questions: [
      {
        question: { en: 'Does my balance expire?', fr: 'Mon solde expire-t-il?' },
        answer: { en: 'Never, and we charge no fees.', fr: 'Jamais, et nous ne prélevons aucuns frais.' },
      },
      {
        question: { en: 'Can I add a gift card to it?', fr: 'Puis-je y ajouter une carte-cadeau?' },
        answer: {
          en: 'Yes. Add the gift card under Payment methods, and its balance moves over.',
          fr: 'Oui. Ajoutez la carte-cadeau sous Modes de paiement et son solde sera transféré.',
        },
      },
      {
        question: { en: 'What if I lose my phone?', fr: 'Et si je perds mon téléphone?' },
        answer: {
          en: 'The balance belongs to your account. Sign in on another phone and it is there.',
          fr: 'Le solde est rattaché à votre compte. Connectez-vous sur un autre téléphone pour le retrouver.',
        },
      },
    ],
  },
  {
    path: 'kelm-card-terms',
    pathInFrench: 'conditions-carte-kelm',
    title: { en: 'KelmCard terms', fr: 'Conditions de la KelmCard' },
    body: {
      en: `The card holds Canadian dollars and pays at our restaurants in Canada.
        - The balance doesn’t expire and earns no interest.
        - It can’t be exchanged for cash, except where the law says so.
        - You can turn off automatic reload at any time.`,
      fr: `La carte contient des dollars canadiens et sert à payer dans nos restaurants du Canada.
        - Le solde n’expire pas et ne porte pas intérêt.
        - Il n’est pas monnayable, sauf là où la loi l’exige.
        - Vous pouvez désactiver la recharge automatique en tout temps.`,
    },
  },
  {
    path: 'kelm-card-terms-us',
    pathInFrench: 'conditions-carte-kelm-etats-unis',
    title: { en: 'KelmCard terms (United States)', fr: 'Conditions de la KelmCard (États-Unis)' },
    body: {
      en: `The card holds US dollars and pays at our restaurants in the United States. The balance doesn’t expire, and is paid out in cash only where state law says so.`,
      fr: `La carte contient des dollars américains et sert à payer dans nos restaurants des États-Unis. Le solde n’expire pas et n’est remboursé en argent que si la loi de l’État l’exige.`,
    },
  },
  {
    path: 'kelms-it-forward-faq',
    pathInFrench: 'faq-cafe-offert',
    title: { en: 'Kelms It Forward: questions', fr: 'Un café offert : questions' },
    body: {
      en: `Sending somebody a coffee, in brief.`,
      fr: `Offrir un café, en bref.`,
    },
    questions: [
      {
        question: { en: 'How does my friend get it?', fr: 'Comment mon ami le reçoit-il?' },
        answer: {
          en: 'We send a link. Whoever opens it finds the coffee among their offers.',
          fr: 'Nous envoyons un lien. La personne qui l’ouvre trouve le café parmi ses offres.',
        },
      },
      {
        question: { en: 'Do they need an account?', fr: 'Faut-il un compte?' },
        answer: { en: 'Yes, and joining is free.', fr: 'Oui, et l’inscription est gratuite.' },
      },
    ],
  },
  {
    path: 'kelms-it-forward-terms',
    pathInFrench: 'conditions-cafe-offert',
    title: { en: 'Kelms It Forward terms', fr: 'Conditions du café offert' },
    body: {
      en: `A gift is paid for when you send it, and can be accepted once. It is good at participating restaurants and can’t be exchanged for cash.`,
      fr: `Un cadeau est payé à l’envoi et ne peut être accepté qu’une fois. Il est valable aux restaurants participants et n’est pas monnayable.`,
    },
  },
  {
    path: 'kelms-word-challenge',
    pathInFrench: 'defi-de-mots-croises-de-kelm-dallowby',
    title: { en: 'Word Challenge terms', fr: 'Conditions du Défi de mots' },
    body: {
      en: `The game is free, and no purchase is needed.
        - One player to an account.
        - Points won in the game follow the [rewards terms](/terms-conditions-rewards).
        - We take back what was won by a program or by a fault.`,
      fr: `Le jeu est gratuit et aucun achat n’est requis.
        - Un seul joueur par compte.
        - Les points gagnés sont soumis aux [modalités des récompenses](/conditions-recompenses).
        - Nous reprenons ce qui a été gagné grâce à un programme ou à une erreur.`,
    },
  },
  {
    path: 'accessibility',
    pathInFrench: 'accessibilite',
    title: { en: 'Accessibility', fr: 'Accessibilité' },
    body: {
      en: `The app works with screen readers and large text. Service animals are welcome in every restaurant.
        If something stands in your way, [tell us](/contact-us).`,
      fr: `L’appli fonctionne avec les lecteurs d’écran et le texte agrandi. Les animaux d’assistance sont les bienvenus dans tous nos restaurants.
        Si quelque chose vous fait obstacle, [dites-le-nous](/nous-joindre).`,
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

/** A text with headings gets a table of contents after its first words, and an anchor before each heading. */
function toTextWidgets(body: Text) {
  // The m flag lets the pattern match at the start of any line, and the lookahead leaves "## " in
  // the part that follows, where headingOf needs it. What the split removes is the white space
  // before the heading, which comes from the indentation of the template strings. Other lines keep
  // theirs. The contest rules give three parts: the opening words, the part that starts with "##
  // Prizes" and the one that starts with "## In Canada". A line with "### " isn't a cut, since a
  // space must follow the second sign.
  const [en, fr] = [body.en, body.fr].map((whole) => whole.split(/^\s*(?=## )/m));
  // Takes the rest of the part's first line, as the dot stops at a line break: "## Prizes" and the
  // list below it give "Prizes". Without the m flag, a heading sign further down can't match. A
  // part with no heading gives an empty string, and so does a missing one, through the default;
  // that covers a French text with fewer parts than the English.
  const headingOf = (part = '') => /^## (.*)/.exec(part)?.[1] ?? '';
  // The English parts set the number of widgets, and the French part with the same index joins
  // each. A French part too many is dropped, and one too few leaves the French anchor name and
  // text empty. Three parts give six widgets in this order: body-0, contents, anchor-1, body-1,
  // anchor-2, body-2. A body without headings gives body-0 alone, since a table of contents needs
  // a second part. The contents widget carries no list of its own. The index in the keys keeps
  // them distinct within the page.
  return (en ?? []).flatMap((part, index, parts) => [
    ...(index > 0
      ? [
          {
            _key: `anchor-${index}`,
            _type: 'anchorWidget',
            anchorName: text(headingOf(part), headingOf(fr?.[index])),
          },
        ]
      : []),
    {
      _key: `body-${index}`,
      _type: 'localeBlockTextWidget',
      localeBlockText: blocks(part, fr?.[index] ?? ''),
    },
    ...(index === 0 && parts.length > 1 ? [{ _key: 'contents', _type: 'anchorLinksWidget' }] : []),
  ]);
}

/**
 * Puts the widgets in reading order: header, body, then questions. The fixed keys header and
 * questions can't clash with those from toTextWidgets, which are contents or end in a number.
 * Optional pieces are spread in, so a missing tagline or question list adds no field or widget at
 * all, rather than one that is undefined. The page kelm-card shows the effect: its tagline brings
 * the picture scene-counter, its body has no heading, and so it ends up with two widgets, header
 * and body-0. These pages are all open without signing in.
 */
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
    ...toTextWidgets(body),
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

/**
 * Takes English paths without a slash and builds ids by the same pattern as toPage, so kelm-card
 * refers to page-kelm-card. The two patterns must stay alike, or the sections would refer to ids
 * that no page has. The references keep the order of the arguments. Because the parameter is a
 * plain string, the compiler doesn't notice a path that is missing from the rows.
 */
const pageLinks = (...paths: string[]) => paths.map((path) => refTo(`page-${path}`));

/**
 * One entry of the desktop navigation. The label differs by language but the path doesn't: both
 * halves of the link get the same one, so French guests are sent to /kelmsrewards too. The key is
 * written on the entry and again on the widget inside it, and has to differ between the entries of
 * one list.
 */
const link = (key: string, label: Text, path: string) => ({
  _key: key,
  navLink: { _key: key, _type: 'linkWidget', text: textOf(label), link: text(path, path) },
});

/**
 * The navigation and the footer share the same three sections by reference, so a page added to a
 * section appears under both. Their ids are repeated as strings in both lists, and renaming a
 * section means changing its _id and each of these. They go to refTo whole, without the page-
 * prefix that pageLinks adds. As refTo is handed straight to map, it is also called with the index
 * and the array, which matters if its parameters change. Unlike the desktop links, the mobile
 * button has a path for each language.
 */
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
