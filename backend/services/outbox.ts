/*
 * Shows the messages held in the world's outbox, as JSON and as a page. Both routes read the list
 * at each request, so a new message appears without any further step.
 */
import { json, type Route } from '../servers/httpServer.ts';
import type { SentMessage } from '../world/outbox.ts';
import type { World } from '../world/world.ts';
import { html, page } from './pages/page.ts';

/**
 * Of an ISO time, slice(11, 19) keeps the clock part: 09:30:15, in UTC. A missing subject, code or
 * link renders as nothing, along with its paragraph.
 */
const article = ({ kind, to, subject, text, code, link, sentAt }: SentMessage) => html`
  <article>
    <small>${kind === 'email' ? 'E-mail' : 'Text'} to ${to}, <time>${sentAt.slice(11, 19)}</time></small>
    ${subject && html`<p><b>${subject}</b></p>`}
    ${code && html`<p class="code">${code}</p>`}
    <p>${text}</p>
    ${link && html`<p><a href="${link}">${link}</a></p>`}
  </article>
`;

/** Every e-mail and text message that guests would get: `/outbox` to read, `/outbox.json` for tests. */
export const outboxRoutes = ({ outbox }: World): Route[] => [
  { path: '/outbox.json', handle: () => json(outbox.messages) },
  {
    path: '/outbox',
    handle: () =>
      page({
        path: '/outbox',
        refresh: 3,
        body:
          outbox.messages.length > 0
            ? html`${outbox.messages.map(article)}`
            : html`<p>Nothing sent yet. Codes, texts and e-mails show up here.</p>`,
      }),
  },
];
