/*
 * Supplies the roastery page and the two routes that serve what it shows, a film and a small page
 * about tours. Page and routes share the path constants, so the addresses in the document match
 * what is served.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Route } from '../../servers/httpServer.ts';
import { guestPage } from '../../services/pages/guestPage.ts';
import { html } from '../../services/pages/page.ts';
import { text } from '../documents.ts';
import { page } from './storyPages.ts';

const FILM = '/files/first-cup.webm';
const TOURS = '/files/tours';

/** Its film and the page within it lie on the content server, at this address. */
export function roasteryPage(origin: string) {
  // The origin must come without a trailing slash, as FILM starts with one.
  const film = { asset: { url: origin + FILM } };
  return page(
    'roastery',
    'torrefaction',
    ['The roastery', 'La torréfaction'],
    [
      {
        _type: 'videoWidget',
        format: 'video/webm',
        video: { en: film, fr: film },
        caption: text('The first cup of the day’s roast.', 'La première tasse de la torréfaction du jour.'),
      },
      { _type: 'webView', url: text(`${origin}${TOURS}/en`, `${origin}${TOURS}/fr`) },
    ],
  );
}

export const roasteryRoutes: Route[] = [
  {
    path: FILM,
    // Reads the film anew for each request, from this module's folder whatever the working
    // directory is.
    handle: async () =>
      new Response(await readFile(join(import.meta.dirname, 'firstCup.webm')), {
        headers: { 'content-type': 'video/webm' },
      }),
  },
  {
    path: TOURS,
    // The end of the address picks the language: /fr gives French, and anything else English.
    handle: ({ url }) =>
      url.endsWith('/fr')
        ? guestPage('fr', 'Venez nous voir', [html`<p>Visites gratuites le samedi, à 9 h et à 11 h.</p>`])
        : guestPage('en', 'Come and see', [html`<p>Free tours on Saturdays, at 9 and 11 a.m.</p>`]),
  },
];
