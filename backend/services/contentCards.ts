/*
 * Offers one fixed list of campaigns in three shapes: a JSON list with a card for each language, a
 * page in the reader's language, and decisions that carry both languages in one item. Nothing is
 * stored, and each answer is built from the request alone. Picture addresses start with the origin
 * of the request, so they point to the host that the app has just reached.
 */
import { assetIdOf, pathOfAsset } from '../content/pictures/catalogue.ts';
import { pictureRoute } from '../content/pictures/pictureRoute.ts';
import { disturbed } from '../servers/disturbed.ts';
import { json, type Route } from '../servers/httpServer.ts';
import type { World } from '../world/world.ts';
import { guestPage } from './pages/guestPage.ts';
import { html } from './pages/page.ts';

type Language = 'en' | 'fr';

/**
 * The texts are a title and a description, read by position. The members `en` and `fr` are looked
 * up by language, so their names must stay those of `Language`.
 */
const campaigns = [
  {
    id: 'cold-foam',
    picture: 'cold-brew',
    url: '/menu',
    priority: 'normal',
    en: ['Cold foam is back', 'On any iced coffee, all week long.'],
    fr: ['La mousse froide est de retour', 'Sur tous les cafés glacés, toute la semaine.'],
  },
  {
    id: 'gift-card',
    picture: 'gift-card',
    url: '/gift',
    priority: 'normal',
    en: ['A coffee for a friend', 'Gift cards arrive within a minute.'],
    fr: ['Un café pour un ami', 'Les cartes-cadeaux arrivent en une minute.'],
  },
];

/**
 * The language is part of the id, so that both versions can stand in one list: `cold-foam-en` and
 * `cold-foam-fr`. The rank is the place in the list counted from 1, as text.
 */
const cardsIn = (language: Language, house: string) =>
  campaigns.map((campaign, index) => ({
    id: `${campaign.id}-${language}`,
    type: 'Classic',
    title: campaign[language][0],
    cardDescription: campaign[language][1],
    image: `${house}${pathOfAsset(assetIdOf(campaign.picture))}?w=240`,
    url: campaign.url,
    extras: { language, rank: String(index + 1), priority: campaign.priority },
  }));

const article = ({ title, cardDescription, image }: ReturnType<typeof cardsIn>[number]) =>
  html`<article><img src="${image}" alt="" /><div><h2>${title}</h2><p>${cardDescription}</p></div></article>`;

function answer(request: Request): Response {
  const { origin, searchParams } = new URL(request.url);
  if (searchParams.get('view') !== 'page') return json([...cardsIn('en', origin), ...cardsIn('fr', origin)]);
  // Only the start of the header counts: `fr-CA,en;q=0.8` gets the French page, `en-CA,fr;q=0.8`
  // the English one.
  return request.headers.get('accept-language')?.startsWith('fr')
    ? guestPage('fr', 'Quoi de neuf', cardsIn('fr', origin).map(article))
    : guestPage('en', 'What’s new', cardsIn('en', origin).map(article));
}

/** The decision service offers the same campaigns as the marketing service, in its own format. */
async function decide(request: Request): Promise<Response> {
  const { origin } = new URL(request.url);
  const { scopes = [] } = (await request.json()) as { scopes?: string[] };
  const items = campaigns.map(({ id, picture, url, priority, en, fr }) => {
    const image = `${origin}${pathOfAsset(assetIdOf(picture))}?w=240`;
    return {
      id,
      characteristics: {
        url,
        priority,
        image,
        title: en[0],
        description: en[1],
        fr_image: image,
        fr_title: fr[0],
        fr_description: fr[1],
      },
    };
  });
  // Each scope gets the same items, so two scopes make two decisions and none makes an empty list.
  return json(scopes.map((scope) => ({ id: `decision-${scope}`, scope, items })));
}

/** The marketing services' cards, the same for every guest: a list, or a page to read with `view=page`. */
export const contentCardRoutes = (world: World): Route[] => [
  { path: '/collect/marketing/content-cards', handle: disturbed(world, 'collectors', answer) },
  { path: '/decisions/propositions', handle: disturbed(world, 'collectors', decide) },
  { path: '/decisions/events', handle: () => json({}) },
  pictureRoute,
];
