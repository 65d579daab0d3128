/*
 * Builds the one document that holds the words and pictures of the Lift the Lid contest. Its
 * members are prepared in groups, for playing, prizes, the timeline, results and sharing, and
 * spread into a single object at the end. The rows in `prizes` are the common source of the
 * rewards, the listed prizes and the timeline entries, so a new row appears in all three. Words go
 * through `text` where a plain string is stored and through `blocks` where formatted text is.
 */
import { blocks, type ContentDocument, localePictures, text, textOf } from '../documents.ts';
import type { Text } from '../menu/rows.ts';
import { cupFrames } from '../pictures/campaignPictures.ts';
import { ballotKeys, type PrizeRow, prizes } from './prizes.ts';

/**
 * Takes the description in both languages; the picture itself is the same in each, and the same
 * for phone and kiosk.
 */
const pictured = (name: string, en: string, fr: string) => localePictures(name, { en, fr });
/**
 * This and the pictures below are single objects that several members share, so changing one in
 * place would change it wherever it is used.
 */
const cup = pictured('campaign-cup', 'A cup with its lid on', 'Un gobelet avec son couvercle');
/**
 * Used for the losing screen, for a link that no longer works and for the end of the earning
 * period.
 */
const emptyCup = pictured('campaign-empty-cup', 'A cup with its lid off', 'Un gobelet sans couvercle');
const ballot = pictured('prize-ballot', 'A golden ballot', 'Un bulletin doré');
const plane = pictured('campaign-plane', 'A paper airplane', 'Un avion en papier');
const hero = pictured(
  'campaign-hero',
  'A lid flies off a cup of prizes',
  'Un couvercle s’envole d’un gobelet plein de prix',
);
const allPrizes = pictured(
  'campaign-prizes',
  'Coffee, earbuds, a KelmCard and more',
  'Du café, des écouteurs, une KelmCard et plus',
);
const sponsors = pictured('campaign-sponsors', 'The marks of our partners', 'Les logos de nos partenaires');

/**
 * One lot is one lid in a hundred: 4 lots are shown as 100,000 prizes and as "Under 4 lids in
 * 100". Both texts come from the same number of lots, so they can't drift apart.
 */
const PRIZES_PER_LOT = 25_000;
/**
 * Also written into links in formatted text, where the first closing bracket ends the address, so
 * the path must not contain one.
 */
const RULES = '/lift-lid-to-win-rules';

/**
 * The message has two lines because a heading mark counts only at the start of a line: the first
 * becomes a paragraph, the prize's name a heading. The double braces stay in the text as they are,
 * to be filled in later. Prizes that don't give a code have no description of one.
 */
const toReward = ({ key, name, picture, whereItIs, gives }: PrizeRow) => ({
  key,
  rewardName: textOf(name),
  image: localePictures(picture, name),
  rewardYouWonMessageBlock: blocks(
    `Well lifted, {{name}}. You’ve won\n## ${name.en}`,
    `Bravo, {{name}}! Vous gagnez\n## ${name.fr}`,
  ),
  allSetBlurbBlock: blocks(whereItIs.en, whereItIs.fr),
  rewardCodeDescription:
    gives.kind === 'code'
      ? blocks(
          `Good for 60 days. [How to use it](${RULES})`,
          `Valide 60\u00a0jours. [Mode d’emploi](${RULES})`,
        )
      : undefined,
});

/**
 * The amount is formatted for each language before it becomes a block, with a comma between the
 * thousands in English and a space in French.
 */
const toListedPrize = ({ name, picture, lots }: PrizeRow) => ({
  image: localePictures(picture, name),
  numberAwarded: blocks(
    (lots * PRIZES_PER_LOT).toLocaleString('en-CA'),
    (lots * PRIZES_PER_LOT).toLocaleString('fr-CA'),
  ),
  header: blocks(name.en, name.fr),
  text: blocks(`Under ${lots} lids in 100`, `Sous ${lots} couvercles sur 100`),
});

/**
 * The entry has the prize's own key, the same as its reward, so both can be found from one key. An
 * offer is something to get; every other kind of prize is to be claimed.
 */
const toTimelineEntry = ({ key, name, picture, gives }: PrizeRow) => ({
  key,
  timelineHeader: text('Winner', 'Gagné'),
  description: textOf(name),
  image: localePictures(picture, name),
  buttonText: gives.kind === 'offer' ? text('Get it', 'Obtenir') : text('Claim', 'Réclamer'),
});

/**
 * The sum has no words, so both languages share it. The correct answer must be among those listed,
 * and nothing here checks that. For example, (7 × 6) − 12 + 2 is 42 − 12 + 2 = 32, whereas 28 is
 * what comes out if 12 + 2 is added first.
 */
const question = (sum: string, correctAnswer: number, answersList: number[]) => ({
  mathBlock: blocks(sum, sum),
  correctAnswer,
  answersList,
});

/**
 * The path is the same in both languages; only the words differ. The key has to be unique among
 * the footer's links.
 */
const footerLink = (_key: string, title: Text, body: Text, label: Text, path: string) => ({
  _key,
  footerTitle: textOf(title),
  footerText: textOf(body),
  footerLinkText: textOf(label),
  footerLinkLocalizedPath: text(path, path),
});

/**
 * The header's mark makes it a heading because it goes through `blocks`. In a member made with
 * `text`, such as the button for guests who aren't signed in, the same mark would show up as
 * characters.
 */
const playNow = {
  gamePlayHeader: blocks('## Lift the Lid', '## Soulevez pour gagner'),
  gamePlayTextBlock: blocks(
    'Every order brings a roll, and every roll a chance to win.',
    'Chaque commande donne un tour, et chaque tour une chance de gagner.',
  ),
  gamePlayImage: hero,
  desktopGamePlayImage: hero,
  gamePlayButtonText: blocks('Roll now', 'Jouer'),
  gamePlayUnauthButtonText: text('Sign in to play', 'Se connecter pour jouer'),
  gamePlayUnauthButtonVariant: 'GOLD',
  shareYourRollsLinkText: text('Share your rolls', 'Partager vos tours'),
  footerLinks: [
    footerLink(
      'earning',
      { en: 'How do I get rolls?', fr: 'Comment obtenir des tours?' },
      { en: 'Every order in the app earns one.', fr: 'Chaque commande dans l’appli en donne un.' },
      { en: 'Start an order', fr: 'Commander' },
      '/menu',
    ),
    footerLink(
      'rules',
      { en: 'The small print', fr: 'Les petits caractères' },
      {
        en: 'In Canada, winners answer a skill-testing question.',
        fr: 'Au Canada, il faut répondre à une question d’habileté.',
      },
      { en: 'Contest rules', fr: 'Règlement du concours' },
      RULES,
    ),
  ],
};

/**
 * The page for phones and the one for desktops get the same pictures here. The prizes are listed
 * in the order of their rows, so moving a row moves it on the page too.
 */
const prizePages = {
  planeImage: plane,
  prizesButtonText: blocks('See all prizes', 'Voir tous les prix'),
  prizesImage: allPrizes,
  desktopPrizesImage: allPrizes,
  prizesHeader: blocks('## What’s under the lid?', '## Que cache le couvercle?'),
  prizesSeparator: blocks('Coffee, doughnuts, KelmCards and more', 'Cafés, beignes, KelmCards et plus'),
  prizesTextBlock: blocks(
    'No prize? You’re in the daily draw.',
    'Pas de prix? Vous participez au tirage du jour.',
  ),
  sponsorTitle: text('With our partners', 'Avec nos partenaires'),
  sponsorsImage: sponsors,
  desktopSponsorsImage: sponsors,
  prizesTabHeader: blocks('**Over a million prizes**', '**Plus d’un million de prix**'),
  prizesTabDescriptionText: text(
    'Here’s all there is to win this round.',
    'Voici tout ce qu’il y a à gagner.',
  ),
  prizesDisclaimerText: text(
    'The odds are those at the start of the round.',
    'Les chances indiquées sont celles du début du concours.',
  ),
  moneyStackImage: pictured('prize-points', 'Golden coins', 'Des pièces d’or'),
  rulesLinkText: text('Contest rules', 'Règlement du concours'),
  rulesLinkPath: text(RULES, RULES),
  prizes: prizes.map(toListedPrize),
};

/**
 * Most of the words come in two versions, the second for the time when orders no longer earn
 * rolls; a change to one often calls for the same change to the other. The entries are told apart
 * by key: a roll to play, rolls given away, a ballot for each value of ballotKeys, and each prize.
 * Keys must therefore not repeat between these sources. Ballots are marked as claimed and have no
 * button, as there is nothing left to do with them.
 */
const timeline = {
  timelineHeader: blocks('## Your timeline', '## Votre activité'),
  timelineTextBlock: blocks('Your rolls and what they won.', 'Vos tours et ce qu’ils ont rapporté.'),
  timelineTextBlockEarningPeriodEnded: blocks(
    'Orders no longer earn rolls. Play those you still have.',
    'Les commandes ne donnent plus de tours. Jouez ceux qui restent.',
  ),
  timelineImageEarningPeriodEnded: emptyCup,
  timelineButtonText: blocks('See everything', 'Tout voir'),
  emptyTimelineTextBlock: blocks(
    'No rolls yet. Your next order brings the first.',
    'Aucun tour pour l’instant. Votre prochaine commande vous en donnera un.',
  ),
  emptyTimelineButtonBlock: blocks('Start an order', 'Commander'),
  emptyTimelineImage: cup,
  emptyTimelineEarningPeriodEndedTextBlock: blocks(
    'This round is over. See you at the next one!',
    'Le concours est terminé. À la prochaine!',
  ),
  emptyTimelineEarningPeriodEndedButtonBlock: blocks('See the menu', 'Voir le menu'),
  emptyTimelineEarningPeriodEndedImage: emptyCup,
  timelineEntries: [
    {
      key: 'roll',
      timelineHeader: text('New roll', 'Nouveau'),
      description: text('A lid to lift', 'Un couvercle à soulever'),
      image: cup,
      buttonText: text('Roll', 'Jouer'),
    },
    {
      key: 'shared',
      timelineHeader: text('Shared', 'Partagé'),
      headerColor: '#21384A',
      description: text('Rolls given away: {{rolls}}', 'Tours offerts\u00a0: {{rolls}}'),
      image: plane,
    },
    ...Object.values(ballotKeys).map((key) => ({
      key,
      timelineHeader: text('Daily draw', 'Tirage'),
      headerColor: '#7a4a00',
      description: text('A ballot for the draw of {{date}}', 'Un bulletin pour le tirage du {{date}}'),
      image: ballot,
      state: 'claimed',
    })),
    ...prizes.map(toTimelineEntry),
  ],
};

/**
 * The frames follow the order of the names in cupFrames, so that order is the order of the
 * animation. The coffee prize appears among the rewards twice, under its own key and as
 * free-coffee, so that either key finds the same words; the copy is made before toReward and
 * doesn't reach the prize list or the timeline. If the row's key changed, the filter would find
 * nothing and the second reward would silently disappear.
 */
const gameplay = {
  liftlidAnimationFrames: Object.keys(cupFrames).map((name) =>
    pictured(name, 'A cup of coffee', 'Un gobelet de café'),
  ),
  rewardsHeaderText: text('Winner!', 'Gagné!'),
  rewardsHeaderSubtitleText: text('That was a lucky cup.', 'C’était le bon gobelet.'),
  rewards: [
    ...prizes,
    ...prizes.filter(({ key }) => key === 'win-coffee').map((row) => ({ ...row, key: 'free-coffee' })),
  ].map(toReward),
  allSetHeaderText: text('It’s all yours!', 'C’est à vous!'),
  allSetEmailSentText: text(
    'We’ve sent the details to {{email}}.',
    'Nous avons envoyé les détails à {{email}}.',
  ),
  allSetClaimFailedHeaderText: text(
    'Your prize is safe, but the claim didn’t go through',
    'Votre prix vous attend, mais la demande a échoué',
  ),
  allSetLegalBlock: blocks(
    `The [contest rules](${RULES}) apply.`,
    `Le [règlement du concours](${RULES}) s’applique.`,
  ),
  losingScreenTitle: text('Not this time', 'Pas cette fois'),
  losingScreenSubtitle: text(
    'That coin isn’t a winner. But you still have a chance today.',
    'Ce jeton n’est pas gagnant. Mais il vous reste une chance aujourd’hui.',
  ),
  losingScreenButtonText: text('Continue', 'Continuer'),
  losingScreenImage: emptyCup,
  dailyDrawEntryScreenTitle: text('You’re in the draw', 'Vous participez au tirage'),
  dailyDrawEntryScreenSubtitle: text('Tonight one ballot wins', 'Ce soir, un bulletin remporte'),
  dailyDrawEntryScreenPrizeName: text('Coffee for a year', 'Un an de café'),
  dailyDrawEntryScreenPrizeImage: ballot,
  dailyDrawEntryScreenEmailSentText: blocks(
    'We’ve sent your ballot by email.',
    'Votre bulletin vous a été envoyé par courriel.',
  ),
  dailyDrawEntryScreenOfficialRulesText: blocks('Official rules', 'Règlement officiel'),
  skillsQuestionHeaderText: text('One quick question', 'Une petite question'),
  skillsQuestionsGroup: [
    question('(6 × 4) + 8 − 12', 20, [16, 20, 24]),
    question('(9 × 3) − 7 + 15', 35, [35, 41, 45]),
    question('(40 ÷ 5) + 14 − 4', 18, [12, 16, 18]),
    question('(7 × 6) − 12 + 2', 32, [28, 32, 36]),
  ],
  lockoutScreenTextBlock: blocks(
    '## Time for a coffee break\nThat wasn’t the right answer. You can try again in 48 hours, and your prize and rolls will wait for you.',
    '## C’est l’heure de la pause-café\nCe n’était pas la bonne réponse. Réessayez dans 48\u00a0heures\u00a0: votre prix et vos tours vous attendront.',
  ),
  lockoutScreenImage: cup,
  lockoutScreenButtonText: text('Back to home', 'Retour à l’accueil'),
};

/**
 * The words for a link that doesn't work cover both causes, rolls already taken and rolls taken
 * back, so the page needs no reason to show them.
 */
const sharing = {
  shareRollYouHave: text('You have', 'Vous avez'),
  shareRollShare: text('share', 'partager'),
  shareRollTextBlock: blocks(
    'Make somebody’s morning: send them a link with some of your rolls.',
    'Faites plaisir à quelqu’un\u00a0: envoyez-lui quelques tours par un lien.',
  ),
  howManyTextBlock: blocks('How many?', 'Combien?'),
  shareRollsDisclaimer: blocks(
    'The first person to open a link gets its rolls.',
    'La première personne qui ouvre un lien reçoit ses tours.',
  ),
  shareRollReclaimButtonText: text('Take back', 'Reprendre'),
  shareRollReclaimQuestionText: text('Take these rolls back?', 'Reprendre ces tours?'),
  shareRollReclaimDescriptionText: text('The link will stop working.', 'Le lien ne fonctionnera plus.'),
  sharedLandingBadLinkHeaderBlock: blocks('## This link has gone cold', '## Ce lien a refroidi'),
  sharedLandingBadLinkTextBlock: blocks(
    'Somebody has used it already, or its sender took the rolls back.',
    'Quelqu’un l’a déjà utilisé, ou ses tours ont été repris.',
  ),
  sharedLandingBadLinkButtonBlock: blocks('Go to the contest', 'Aller au concours'),
  sharedLandingBadLinkImage: emptyCup,
};

/**
 * Later groups win over earlier ones when a name occurs twice, and over the id and type above
 * them, so member names must stay distinct across the groups.
 */
export const campaignDocument: ContentDocument = {
  _id: 'lift-the-lid',
  _type: 'liftTheLid',
  ...playNow,
  ...prizePages,
  ...timeline,
  ...gameplay,
  ...sharing,
};
