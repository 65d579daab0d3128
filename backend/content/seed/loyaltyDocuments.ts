/*
 * Supplies the wording and pictures of the loyalty screens as plain content documents, each
 * identified by an `_id` and a `_type`. The two largest are built as constants, and the exported
 * list places them ahead of the small ones written inline. Wording passes through `text` or
 * `blocks` with the English first and the French second; both are plain strings, so the compiler
 * won't notice a swap. Everything is built once, when the module loads, and other documents are
 * named by id only.
 */
import {
  blocks,
  type ContentDocument,
  linkAction,
  localePicture,
  localePictures,
  refTo,
  text,
} from '../documents.ts';

const loyaltyContent: ContentDocument = {
  _id: 'loyalty-content',
  _type: 'loyaltyContent',
  birthdayLegalText: text(
    'We’ll send you a treat on your birthday. Once saved, the date can’t be changed.',
    'Une gâterie vous attendra à votre fête. Une fois enregistrée, la date ne peut plus être modifiée.',
  ),
  detailsTabName: text('My points', 'Mes points'),
  rewardSetupTabName: text('Redeem', 'Échanger'),
  historyTabName: text('History', 'Historique'),
  historyPageText: text('Your points, visit by visit', 'Vos points, visite après visite'),
  historyPageSubtext: text('What you earned, and what you spent.', 'Ce que vous avez gagné et dépensé.'),
  pointsUpdateText: text(
    'New points can take a day to show.',
    'Les nouveaux points s’affichent d’ici 24\u00a0heures.',
  ),
  rewardsUnavailableBlockText: blocks(
    'Your rewards card was issued in another country ({{country}}), and only collects points there.\nTo use it, change your region in the settings.',
    'Votre carte de récompenses a été émise dans un autre pays ({{country}}) et n’accumule des points que là-bas.\nPour l’utiliser, changez de région dans les réglages.',
  ),
  detailsHeroImage: localePictures('scene-counter', {
    en: 'A coffee and a croissant',
    fr: 'Un café et un croissant',
  }),
  detailsStepsHeading: text('How it works', 'Comment ça marche'),
  detailsSteps: [
    {
      _key: 'earn',
      title: text('Earn', 'Accumulez'),
      body: text('Get 10 points for every dollar you spend.', 'Obtenez 10 points par dollar dépensé.'),
    },
    {
      _key: 'choose',
      title: text('Choose', 'Choisissez'),
      body: text(
        'Pick the reward you’re collecting for, or bank your points for later.',
        'Choisissez la récompense qui vous tente, ou gardez vos points pour plus tard.',
      ),
    },
    {
      _key: 'enjoy',
      title: text('Enjoy', 'Savourez'),
      body: text(
        'Once you have enough points, it’s free the next time you order it.',
        'Dès que vous avez assez de points, elle est gratuite à votre prochaine commande.',
      ),
    },
  ],
  detailsTerms: blocks(
    'Points last for twelve months and have no cash value.',
    'Les points sont valides douze mois et n’ont aucune valeur monétaire.',
  ),
};

/**
 * `localePictures` takes a description for each language, while `localePicture` takes none and
 * serves here for the logo, the confetti and the like. Paths such as `/home` still go through
 * `text` although both languages share them, because the field holds a value per language.
 * `linkAction` takes its label as an `en` and `fr` pair and then the path. The marketing tiles are
 * references, so renaming a tile's id means changing it here too. By the wording of
 * `noRewardPoints`, a first order of 5 dollars brings 50 points.
 */
const loyaltyUi: ContentDocument = {
  _id: 'loyalty-ui',
  _type: 'loyaltyUI',
  rewardsLogo: localePicture('points'),
  shortCodeConfirmationModalContent: {
    header: text('Enjoy!', 'Bon appétit!'),
    body: text(
      'The counter has your rewards and offers.',
      'Le comptoir a reçu vos récompenses et vos offres.',
    ),
    image: localePictures('packing-bag', { en: 'A paper bag', fr: 'Un sac de papier' }),
    actionButton: { buttonText: text('Back home', 'Retour à l’accueil'), buttonPath: text('/home', '/home') },
    dismissButtonText: text('Close', 'Fermer'),
  },
  overrideShortCodeModalContent: {
    header: text('Change your list?', 'Modifier votre liste?'),
    body: text(
      'You’ll need a new code for the new list.',
      'Il vous faudra un nouveau code pour la nouvelle liste.',
    ),
    confirmButton: text('Change it', 'La modifier'),
    discardButton: text('Keep my code', 'Garder mon code'),
  },
  surpriseAndDelightModalContent: {
    backgroundImage: localePicture('confetti'),
    title: text('Surprise!', 'Surprise!'),
    description: text(
      'Thanks for stopping by. This one’s on us.',
      'Merci de votre visite. C’est notre tournée.',
    ),
    prompt: text('Pick your treat', 'Choisissez votre gâterie'),
    buttonText: text('Add it to my order', 'Ajouter à ma commande'),
    noThanksText: text('No thanks', 'Non merci'),
    termsText: blocks(
      'One surprise an order. It can’t be combined with other offers.',
      'Une surprise par commande. Ne peut être jumelée à aucune autre offre.',
    ),
  },
  noRewardPoints: {
    image: localePictures('honey-glazed', { en: 'A glazed doughnut', fr: 'Un beigne glacé' }),
    headerText: text('Kelms Rewards', 'Récompenses Kelms'),
    title: text('No points yet', 'Pas encore de points'),
    subtitle: text('Your first order will change that.', 'Votre première commande va changer ça.'),
    description: blocks('Every dollar brings you 10 points.', 'Chaque dollar vous rapporte 10 points.'),
    terms: blocks('Points last for twelve months.', 'Les points sont valides douze mois.'),
    buttonAction: linkAction({ en: 'Join now', fr: 'S’inscrire' }, '/signup'),
    marketingTileList: { tiles: [refTo('tile-order-ahead'), refTo('tile-collect-points')] },
  },
};

/**
 * An `_id` and its `_type` need not resemble each other, as `points-section` shows, so both have
 * to be kept exactly as written. `rewards-section` consists of nothing but these two fields, and
 * `earning-calculation` adds a single number, a cooldown of 0. The path `/signup` is also the
 * target of the button in `loyaltyUi`, so a move of that page touches both places. In the French
 * modal text a non-breaking space stops the colon from wrapping onto a line of its own.
 */
export const loyaltyDocuments: readonly ContentDocument[] = [
  loyaltyContent,
  loyaltyUi,
  {
    _id: 'claim-points-ui',
    _type: 'claimPointsUI',
    claimOnHistory: { linkText: blocks('Missing points? Claim them', 'Des points manquants? Réclamez-les') },
  },
  {
    _id: 'loyalty-offers-ui',
    _type: 'loyaltyOffersUI',
    endOfOffersLoggedIn: {
      endOfOffersMessage: text('That’s all for now.', 'C’est tout pour le moment.'),
      endOfOffersImage: localePicture('empty-plate'),
    },
    endOfOffersLoggedOut: {
      title: text('There’s more for members', 'Les membres en ont plus'),
      body: text('Sign up for offers made for you.', 'Inscrivez-vous pour des offres sur mesure.'),
      ctaButtonText: text('Join now', 'S’inscrire'),
      link: text('/signup', '/signup'),
    },
  },
  {
    _id: 'loyalty-quests-ui',
    _type: 'loyaltyQuestsUI',
    notEnrolledButton: text('Start', 'Commencer'),
    enrolledButton: text('Keep going', 'Continuer'),
    completedButton: text('Completed', 'Terminé'),
    genericStepText: text('Place an order', 'Passez une commande'),
  },
  { _id: 'earning-calculation', _type: 'earningCalculation', offerRedemptionCooldownPeriod: 0 },
  { _id: 'rewards-section', _type: 'rewardsSection' },
  {
    _id: 'points-section',
    _type: 'kelmsRewardsPointsSection',
    welcomeText: text('Welcome back', 'Bon retour'),
  },
  {
    _id: 'promotion-points',
    _type: 'systemwidePromotion',
    promoMessage: text('10 points for every dollar', '10 points par dollar'),
  },
  {
    _id: 'feature-scan-and-pay',
    _type: 'featureScanAndPay',
    header: text('Scan and pay', 'Numériser et payer'),
    activeStateText: blocks(
      'One scan collects your points and pays.',
      'Une seule lecture pour vos points et votre paiement.',
    ),
    inactiveStateText: blocks(
      'Turn it on to pay with the same scan.',
      'Activez l’option pour payer du même coup.',
    ),
    addNewPaymentMethodStateText: blocks(
      'Add a card to pay by scanning.',
      'Ajoutez une carte pour payer en numérisant.',
    ),
    paymentMethodDeletionModalText: {
      paymentMethodDeletionModalTextHeader: text('Remove this card?', 'Retirer cette carte?'),
      paymentMethodDeletionModalTextBody: blocks(
        'Scan and pay uses it: you’ll have to choose another.',
        'L’option Numériser et payer l’utilise\u00a0: il faudra en choisir une autre.',
      ),
    },
  },
];
