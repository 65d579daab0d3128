/*
 * Draws the page on which a guest picks a sample bank account, and the blank page where that ends.
 * The form names no method, so the browser opens the blank page with `loginId` and `tag` in its
 * query. Nothing is linked by that: linking takes a separate request, which names a `loginId` from
 * the same list.
 */
import type { Route } from '../../servers/httpServer.ts';
import { guestPage } from '../../services/pages/guestPage.ts';
import { html } from '../../services/pages/page.ts';

export const LOGINS = [
  { loginId: 'L1', institutionName: 'Tamarack Bank', nickname: 'Chequing ···· 4417' },
  { loginId: 'L2', institutionName: 'Caisse du Héron', nickname: 'Épargne ···· 0952' },
];

const TEXTS = {
  en: {
    heading: 'Choose an account',
    lead: 'These sample banks ask for no password.',
    connect: 'Connect account',
  },
  fr: {
    heading: 'Choisissez un compte',
    lead: 'Ces banques d’essai ne demandent aucun mot de passe.',
    connect: 'Lier ce compte',
  },
};

/**
 * The bank page always ends here. It ignores its `redirectUrl`, so that it can't be used to send guests elsewhere.
 */
export const blankPage = {
  path: '/blank.html',
  handle: () => guestPage('en', '', []),
} satisfies Route;

/**
 * The first choice starts out checked, so the form can't be sent without one.
 */
const choice = ({ loginId, institutionName, nickname }: (typeof LOGINS)[number], index: number) =>
  html`<label><article>
    <input type="radio" name="loginId" value="${loginId}" ${index === 0 && html`checked`} />
    <div><h2>${institutionName}</h2><p>${nickname}</p></div>
  </article></label>`;

export function bankPage(request: Request) {
  const query = new URL(request.url).searchParams;
  // Only the exact value "fr" gives French; "fr-CA" or no value gives English.
  const language = query.get('language') === 'fr' ? 'fr' : 'en';
  const { heading, lead, connect } = TEXTS[language];
  return guestPage(language, heading, [
    html`<style>input { width: 24px; height: 24px; accent-color: #c8102e } button { width: 100%; height: 48px }</style>`,
    html`<p>${lead}</p>`,
    html`<form action="${blankPage.path}">
      ${LOGINS.map(choice)}
      <input type="hidden" name="tag" value="${query.get('tag')}" />
      <button>${connect}</button>
    </form>`,
  ]);
}
