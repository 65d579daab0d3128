/*
 * Serves the merchandise shop as one English page. Each request turns the fixed list of goods into
 * articles and gives them to guestPage, which receives the heading and the page's parts.
 */
import type { Route } from '../../servers/httpServer.ts';
import { pageProtocol } from './campaignPages.ts';
import { guestPage } from './guestPage.ts';
import { html } from './page.ts';

const goods = [
  { name: 'Red enamel mug', about: 'Holds a large coffee and a fall off the porch.', price: '$18' },
  { name: 'Travel tumbler', about: 'Keeps a latte hot from Toronto to Kingston.', price: '$32' },
  { name: 'House blend, 340 g', about: 'The beans that we brew in every store.', price: '$14' },
  { name: 'Knitted toque', about: 'Warm wool with a doughnut on top.', price: '$26' },
];

/**
 * The parameter's type comes from the list itself, so a field added to the goods is known here at
 * once.
 */
const article = ({ name, about, price }: (typeof goods)[number]) =>
  html`<article><div><h2>${name}</h2><p>${about}</p></div><strong>${price}</strong></article>`;

/** The merchandise shop, which the app shows in a web view. */
export const shopRoutes: Route[] = [
  {
    path: '/shop',
    // The articles come first and pageProtocol last, in the order of this array.
    handle: () =>
      guestPage('en', 'Take the coffee shop home', [...goods.map(article), pageProtocol('shop', 'en')]),
  },
];
