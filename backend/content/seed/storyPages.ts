/*
 * Builds the pages that mix text with pictures, previews, rewards and calls to action. Small
 * helpers each make one widget or a piece of one from wording in two languages, and page wraps the
 * widgets into a staticPage document. The helper page is exported, so other seed modules can build
 * pages of the same shape.
 */
import { blocks, type ContentDocument, localePicture, text } from '../documents.ts';

/**
 * English comes first and French second. The order is all that tells them apart, and the helpers
 * spread the pair straight into text or blocks, so a swapped pair would still compile.
 */
type Wording = [en: string, fr: string];
/**
 * Just _type is required. Other fields are unknown to the compiler, so a misspelt field name in a
 * widget raises no error.
 */
type Widget = { _type: string } & Record<string, unknown>;

/**
 * The id has a dash where the path has a slash: hockey-challenge/welcome becomes
 * page-hockey-challenge-welcome, while both path fields keep the slash. A string pattern replaces
 * the first slash only, which is enough for a path of two parts. Keys come from the position,
 * widget-0 onwards, so moving a widget changes its key; a _key of the widget's own would win, as
 * it is spread later. Pages are open unless the last argument is true, as it is for members.
 */
export const page = (
  path: string,
  pathInFrench: string,
  title: Wording,
  widgets: Widget[],
  authRequired = false,
): ContentDocument => ({
  _id: `page-${path.replace('/', '-')}`,
  _type: 'staticPage',
  title: title[0],
  localeTitle: text(...title),
  path: { _type: 'slug', current: path },
  localePath: { en: { _type: 'slug', current: path }, fr: { _type: 'slug', current: pathInFrench } },
  authRequired,
  widgets: widgets.map((widget, index) => ({ _key: `widget-${index}`, ...widget })),
});

/**
 * The scene is the name of a picture, handed to localePicture; unlike the headings, it is one
 * value for both languages.
 */
const header = (heading: Wording, tagline: Wording, scene: string): Widget => ({
  _type: 'headerWidget',
  headingContent: text(...heading),
  taglineContent: text(...tagline),
  headerImage: localePicture(scene),
});

const prose = (...wording: Wording): Widget => ({
  _type: 'localeBlockTextWidget',
  localeBlockText: blocks(...wording),
});

/**
 * The content is a list, filled here with a single entry. The link is one path for both languages,
 * so French readers follow the English path.
 */
const callToAction = (heading: Wording, body: Wording, button: Wording, link: string): Widget => ({
  _type: 'callToActionWidget',
  callToActionContent: [
    { heading: text(...heading), body: text(...body), buttonText: text(...button), link: text(link, link) },
  ],
});

/**
 * An entry for previewWidget, not a widget itself, hence no _type. The link text defaults to the
 * title and an arrow, such as "Our story ›". A caller that wants other words spreads the result
 * first and sets linkText after it, as the community page does; the other way round, the default
 * would win.
 */
const preview = (title: Wording, body: Wording, image: string, linkURL: string) => ({
  titleText: text(...title),
  bodyText: text(...body),
  previewImage: localePicture(image),
  linkText: text(`${title[0]} ›`, `${title[1]} ›`),
  linkURL,
});

/**
 * One category of the carousel. An entry is the picture's name followed by the English and French
 * names, and the rest pattern gathers the last two into a Wording: 'honey-glazed', 'A doughnut',
 * 'Un beigne' gives that picture and a name in both languages. The points are a label, the same in
 * both, and nothing is calculated from them.
 */
const rewards = (points: string, ...entries: [image: string, ...name: Wording][]) => ({
  label: text(points, points),
  rewards: entries.map(([image, ...name]) => ({ name: text(...name), image: localePicture(image) })),
});

/** Pages that tell a story, with more than text. */
export const storyPages: readonly ContentDocument[] = [
  page(
    'community',
    'entraide',
    ['Community', 'Entraide'],
    [
      header(
        ['Good neighbours', 'De bons voisins'],
        ['Every cup gives a little back.', 'Chaque tasse redonne un peu.'],
        'scene-morning',
      ),
      prose(
        'Our restaurants belong to people who live around the corner. They coach the team, feed the school and know your order.',
        'Nos restaurants appartiennent à des gens du coin. Ils entraînent l’équipe, nourrissent l’école et connaissent votre commande.',
      ),
      {
        _type: 'previewWidget',
        previewContent: [
          {
            ...preview(
              ['School breakfasts', 'Déjeuners à l’école'],
              ['Five dollars feed a child for a week.', 'Cinq dollars nourrissent un enfant une semaine.'],
              'maple-bacon-muffin',
              '/donate',
            ),
            linkText: text('Give a breakfast', 'Offrir un déjeuner'),
          },
          {
            ...preview(
              ['Our story', 'Notre histoire'],
              ['From one counter to your corner.', 'D’un seul comptoir à votre coin de rue.'],
              'house-coffee',
              '/our-story',
            ),
            linkText: text('Read our story', 'Lire notre histoire'),
          },
          {
            ...preview(
              ['Members’ corner', 'Le coin des membres'],
              ['What regulars get, and nobody else.', 'Ce qui est réservé aux habitués.'],
              'honey-glazed',
              '/members',
            ),
            linkText: text('For members', 'Pour les membres'),
          },
        ],
      },
      callToAction(
        ['Kelms for Good', 'Kelms, bon pour tous'],
        ['See what your coffee has helped with this year.', 'Voyez ce que votre café a permis cette année.'],
        ['See the projects', 'Voir les projets'],
        '/kelms-for-good',
      ),
    ],
  ),
  page(
    'donate',
    'faire-un-don',
    ['Donate', 'Faire un don'],
    [
      header(
        ['School breakfasts', 'Déjeuners à l’école'],
        ['Nobody learns on an empty stomach.', 'On n’apprend pas le ventre vide.'],
        'scene-morning',
      ),
      { _type: 'webViewWidget', id: 'school-breakfasts', css: '' },
    ],
  ),
  page(
    'our-story',
    'notre-histoire',
    ['Our story', 'Notre histoire'],
    [
      header(
        ['Our story', 'Notre histoire'],
        ['One counter, six stools.', 'Un comptoir, six tabourets.'],
        'scene-doughnuts',
      ),
      prose(
        'We opened beside a rink, because somebody had to be up as early as the hockey parents.',
        'Nous avons ouvert à côté d’un aréna : il fallait bien se lever aussi tôt que les parents des joueurs.',
      ),
      {
        _type: 'multiWidget',
        widgets: [
          {
            _key: 'restaurant',
            _type: 'imageWidget',
            image: localePicture('restaurant'),
            caption: text(
              'The first restaurant, much as it looks today.',
              'Le premier restaurant, à peu près tel qu’aujourd’hui.',
            ),
          },
          { _key: 'film', _type: 'youtubeWidget', videoId: 'first-morning', videoAutoplay: false },
        ],
      },
      callToAction(
        ['The roastery', 'La torréfaction'],
        ['Where every cup begins.', 'Là où chaque tasse commence.'],
        ['Look inside', 'Jeter un coup d’œil'],
        '/roastery',
      ),
    ],
  ),
  page(
    'members',
    'membres',
    ['Members’ corner', 'Le coin des membres'],
    [
      header(
        ['Members’ corner', 'Le coin des membres'],
        ['Thank you for being a regular.', 'Merci de votre fidélité.'],
        'scene-cold',
      ),
      {
        _type: 'rewardsCarouselWidget',
        rewardsCarouselTitle: text('What points can get you', 'Ce que vos points vous offrent'),
        rewardsCarouselDescription: text(
          'Choose your reward under Rewards.',
          'Choisissez votre récompense sous Récompenses.',
        ),
        rewardCarouselCategories: [
          rewards(
            '300',
            ['honey-glazed', 'A doughnut', 'Un beigne'],
            ['hash-brown', 'A hash brown', 'Une galette de pommes de terre'],
          ),
          rewards(
            '400',
            ['house-coffee', 'A coffee', 'Un café'],
            ['butter-croissant', 'A croissant', 'Un croissant'],
          ),
        ],
      },
    ],
    true,
  ),
  page(
    'hockey-challenge/welcome',
    'defi-hockey/bienvenue',
    ['Hockey Challenge', 'Défi hockey'],
    [
      header(
        ['Hockey Challenge', 'Défi hockey'],
        ['Pick the scorers, win the coffee.', 'Devinez les marqueurs, gagnez le café.'],
        'scene-office',
      ),
      callToAction(
        ['Members play for free', 'Les membres jouent gratuitement'],
        [
          'Choose three players each game night. Every goal brings points.',
          'Choisissez trois joueurs chaque soir de match. Chaque but rapporte des points.',
        ],
        ['Join to play', 'S’inscrire pour jouer'],
        '/signup',
      ),
    ],
  ),
];
