/**
 * Turns tagged templates into HTML and builds the developers' pages from it. `html` sends each
 * value through render, which escapes plain values but passes Markup on, so templates can be
 * nested without being escaped twice. This holds as long as Markup is made from text that is
 * already escaped; page relies on it for the style, the links and the body.
 */
const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

/** Markup made by `html`, which needs no more escaping. */
export class Markup {
  readonly text: string;

  constructor(text: string) {
    this.text = text;
  }
}

/**
 * Calls itself for arrays, so lists of templates can be put in directly and are joined without
 * commas.
 */
function render(value: unknown): string {
  if (value instanceof Markup) return value.text;
  if (Array.isArray(value)) return value.map(render).join('');
  // Lets templates write `condition && html`: a false or missing value leaves nothing behind. Zero
  // is not among these and prints as 0.
  if (value === undefined || value === null || value === false) return '';
  // One pass over the original text, so the & of a new entity isn't escaped again: 'a<b & c'
  // becomes 'a&lt;b &amp; c'. Attributes in templates need double quotes, the kind escaped here.
  return String(value).replace(/[&<>"]/g, (character) => ENTITIES[character]);
}

/** Markup in which every value is escaped, so that what the app sends can't act on the page. */
export const html = (parts: TemplateStringsArray, ...values: unknown[]) =>
  new Markup(String.raw({ raw: parts }, ...values.map(render)));

const style = html`
  :root { color-scheme: light; font: 16px/1.45 system-ui, sans-serif; color: #2b211c; background: #faf6f1 }
  body { margin: 0 auto; max-width: 720px; padding: 0 16px 48px }
  nav { display: flex; flex-wrap: wrap; gap: 4px 20px; padding: 12px 0; border-bottom: 1px solid #e4d9cd }
  a { color: #a3262a } nav a { padding: 8px 0; text-decoration: none } nav a[aria-current] { font-weight: 700 }
  h1 { font-size: 24px; margin: 24px 0 12px } h2 { font-size: 18px; margin: 28px 0 8px }
  article { background: #fff; border: 1px solid #e4d9cd; border-radius: 12px; padding: 12px 16px; margin: 12px 0 }
  article { overflow-wrap: anywhere } article p { margin: 4px 0 } small, .quiet { color: #6f625a }
  .code { font-size: 28px; font-weight: 700; letter-spacing: 4px }
  pre { white-space: pre-wrap; overflow-wrap: anywhere; font-size: 13px; margin: 4px 0 }
  form { display: flex; flex-wrap: wrap; gap: 8px; align-items: center; margin: 8px 0 }
  input, select, button { font: inherit; min-height: 44px; box-sizing: border-box; border-radius: 8px; padding: 8px 12px }
  input, select { border: 1px solid #bcaea1; background: #fff; min-width: 0; flex: 1 1 120px }
  button { border: 0; background: #a3262a; color: #fff; font-weight: 600 } button.quiet { background: #ece3d9; color: inherit }
  .row { display: flex; justify-content: space-between; align-items: center; gap: 12px; border-bottom: 1px solid #e4d9cd }
  .row > span { overflow-wrap: anywhere; min-width: 0; padding: 8px 0 } .row form { flex: none }
`;

/**
 * The menu in its order, the titles, and through `keyof` the paths that page accepts: a new page
 * needs an entry here first.
 */
const PAGES = { '/outbox': 'Outbox', '/events': 'Events', '/flags/page': 'Flags', '/control': 'Control' };

interface Page {
  path: keyof typeof PAGES;
  body: Markup;
  /** Seconds after which the page loads itself again. */
  refresh?: number;
}

/** A page for developers, made to be read on a phone as well. */
export function page({ path, body, refresh }: Page): Response {
  // Marks the link of the page being shown, which the style sets in bold.
  const links = Object.entries(PAGES).map(
    ([target, name]) => html`<a href="${target}" ${target === path && html`aria-current="page"`}>${name}</a>`,
  );
  const { text } = html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        ${refresh && html`<meta http-equiv="refresh" content="${refresh}" />`}
        <title>${PAGES[path]}</title>
        <style>${style}</style>
      </head>
      <body>
        <nav>${links}</nav>
        <h1>${PAGES[path]}</h1>
        ${body}
      </body>
    </html>`;
  return new Response(text, { headers: { 'content-type': 'text/html; charset=utf-8' } });
}
