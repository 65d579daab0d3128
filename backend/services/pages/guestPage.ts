/*
 * Wraps a heading and finished pieces of markup in a whole HTML document with its own style, and
 * returns it as a response. The heading is a plain string and gets escaped in both places; the
 * body's pieces are Markup and go in unchanged, one after another.
 */
import { html, type Markup } from './page.ts';

/**
 * Has to be Markup: as a plain string, the > in `article > div` would be escaped to an entity,
 * which browsers don't decode inside a style element.
 */
const style = html`
  :root { font: 16px/1.5 system-ui, sans-serif; color: #2b211c; background: #faf6f1 }
  body { margin: 0 auto; max-width: 480px; padding: 16px }
  h1 { font-size: 24px; margin: 8px 0 16px }
  article { display: flex; align-items: center; gap: 16px; padding: 16px; margin: 12px 0 }
  article { background: #fff; border-radius: 16px } h2 { font-size: 18px; margin: 0 } p { margin: 4px 0 0 }
  article > div { flex: 1 } img { width: 72px; height: 72px; object-fit: contain }
  button { min-height: 44px; margin-top: 16px; padding: 0 24px; border: 0; border-radius: 22px }
  button { font: inherit; font-weight: 700; color: #fff; background: #c8102e }
  strong { font-size: 18px; color: #a3262a }
`;

/** A page that the app shows to guests in a web view. */
export function guestPage(language: 'en' | 'fr', heading: string, body: Markup[]): Response {
  const { text } = html`<!doctype html>
    <html lang="${language}">
      <head>
        <meta charset="utf-8" />
        <!-- Lets the frame that stands for a web view in a browser speak with the page. -->
        <script>if (parent !== window) (0, eval)(name)</script>
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${heading}</title>
        <style>${style}</style>
      </head>
      <body>
        <h1>${heading}</h1>
        ${body}
      </body>
    </html>`;
  return new Response(text, { headers: { 'content-type': 'text/html; charset=utf-8' } });
}
