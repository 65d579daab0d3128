/*
 * Serves the merchandise shop as a complete HTML page that depends on no shared page layout. The
 * handler puts the style and one article for each of the goods into a single template and sends
 * the resulting text.
 */
import type { Route } from '../servers/httpServer.ts';
import { html } from './page.ts';

/**
 * Prices are finished text with their currency sign; nothing calculates with them.
 */
const goods = [
  { name: 'Red enamel mug', about: 'Holds a large coffee and a fall off the porch.', price: '$18' },
  { name: 'Travel tumbler', about: 'Keeps a latte hot from Toronto to Kingston.', price: '$32' },
  { name: 'House blend, 340 g', about: 'The beans that we brew in every store.', price: '$14' },
  { name: 'Knitted toque', about: 'Warm wool with a doughnut on top.', price: '$26' },
];

/**
 * Built with the same tag as the articles, so the page's template receives both as the same kind
 * of value. The flex layout sets the price apart from the description, at the opposite edge.
 */
const style = html`
  :root { font: 16px/1.5 system-ui, sans-serif; color: #2b211c; background: #faf6f1 }
  body { margin: 0 auto; max-width: 480px; padding: 16px }
  h1 { font-size: 24px; margin: 8px 0 16px }
  article { display: flex; justify-content: space-between; gap: 16px; padding: 16px; margin: 12px 0 }
  article { background: #fff; border-radius: 16px } h2 { font-size: 18px; margin: 0 } p { margin: 4px 0 0 }
  strong { font-size: 18px; color: #a3262a }
`;

/** The merchandise shop, which the app shows in a web view. */
export const shopRoutes: Route[] = [
  {
    path: '/shop',
    handle() {
      const { text } = html`<!doctype html>
        <html lang="en">
          <head>
            <meta charset="utf-8" />
            <meta name="viewport" content="width=device-width, initial-scale=1" />
            <title>Kelm Dallowby Shop</title>
            <style>${style}</style>
          </head>
          <body>
            <h1>Take the coffee shop home</h1>
            ${goods.map(
              ({ name, about, price }) =>
                html`<article><div><h2>${name}</h2><p>${about}</p></div><strong>${price}</strong></article>`,
            )}
          </body>
        </html>`;
      // Without this header a text body would go out as plain text, and the web view would show
      // the markup.
      return new Response(text, { headers: { 'content-type': 'text/html; charset=utf-8' } });
    },
  },
];
