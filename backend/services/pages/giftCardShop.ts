import type { Route } from '../../servers/httpServer.ts';
import { guestPage } from './guestPage.ts';
import { html } from './page.ts';

const card = (dollars: number) =>
  html`<article><div><h2>KelmCard</h2><p>By email or by post.</p></div><strong>$${dollars}</strong></article>`;

/** The two web shops for gift cards, which the app opens in the browser. They sell nothing. */
export const giftCardShopRoutes: Route[] = [
  {
    path: '/gift-card-shop/business',
    handle: () => guestPage('en', 'KelmCards for your team', [25, 50, 100].map(card)),
  },
  { path: '/gift-card-shop', handle: () => guestPage('en', 'Give a KelmCard', [10, 25, 50].map(card)) },
];
