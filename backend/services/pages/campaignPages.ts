/*
 * Builds the English and French pages that the app opens in web views. A campaign's route is made
 * once with its wording in both languages; each request then picks a language, and guestPage wraps
 * the articles together with the script that talks to the app. The donation form and the video
 * page use guestPage too, but without that script.
 */
import type { Route } from '../../servers/httpServer.ts';
import { guestPage } from './guestPage.ts';
import { html, type Markup } from './page.ts';

type Language = 'en' | 'fr';
/**
 * Needs both languages, so a text without its translation doesn't compile.
 */
type Wording = Record<Language, string>;

/**
 * The kelmsLang parameter goes before the accept-language header, which counts only when the
 * parameter is absent. Only the beginning matters: 'fr-CA' gives French, 'en-CA,fr;q=0.9' English,
 * and so does a request with neither.
 */
const languageOf = ({ url, headers }: Request): Language =>
  (new URL(url).searchParams.get('kelmsLang') ?? headers.get('accept-language'))?.startsWith('fr')
    ? 'fr'
    : 'en';

/** Logs its opening, asks the app for the guest's token to greet them, and can close itself. */
export const pageProtocol = (page: string, language: Language): Markup => html`
  <p id="guest" role="status"></p>
  <button id="close">${language === 'fr' ? 'Retour à l’appli' : 'Back to the app'}</button>
  <script data-page="${page}">
    const tell = (message) => window.ReactNativeWebView?.postMessage(JSON.stringify(message));
    addEventListener('message', ({ data, origin }) => {
      if (origin !== location.origin || typeof data !== 'string') return;
      const { type, message } = JSON.parse(data);
      if (type !== 'AUTH_REFRESH') return;
      const { email } = JSON.parse(atob(message.split('.')[1].replaceAll('-', '+').replaceAll('_', '/')));
      document.getElementById('guest').textContent = (window.language === 'fr' ? 'Compte : ' : 'Signed in as ') + email;
    });
    document.getElementById('close').onclick = () => tell({ type: 'CLOSE_WINDOW' });
    tell({ type: 'MPARTICLE_LOG', evtSource: 'campaign_page_viewed', evtMessage: { ...document.currentScript.dataset } });
    tell({ type: 'AUTH_FAILURE' });
  </script>
`;

/**
 * The name serves twice: 'hockey' makes the path /campaigns/hockey and is also the page name that
 * the script logs.
 */
function campaign(name: string, heading: Wording, entries: [title: Wording, about: Wording][]): Route {
  const handle = (request: Request) => {
    const language = languageOf(request);
    const articles = entries.map(
      ([title, about]) =>
        html`<article><div><h2>${title[language]}</h2><p>${about[language]}</p></div></article>`,
    );
    return guestPage(language, heading[language], [...articles, pageProtocol(name, language)]);
  };
  return { path: `/campaigns/${name}`, handle };
}

function donationForm(request: Request) {
  const language = languageOf(request);
  const [heading, button, thanks] =
    language === 'fr'
      ? ['Offrez un déjeuner', 'Donner', 'Merci!']
      : ['Give a breakfast', 'Donate', 'Thank you!'];
  // The sign follows the amount in French and leads in English: 5 becomes '5 $' or '$5'.
  const levels = [5, 10, 25].map(
    (dollars) =>
      html`<p><label><input type="radio" name="level" required /> ${language === 'fr' ? `${dollars} $` : `$${dollars}`}</label></p>`,
  );
  // Submitting sends nothing: returning false keeps the browser on the page. Setting textContent
  // swaps the amounts and the button for the thanks, so the form can't be submitted again. The
  // radio buttons share a name and are required, so one amount must be chosen first.
  return guestPage(language, heading, [
    html`<form id="mongo-form" data-thanks="${thanks}" onsubmit="this.textContent = this.dataset.thanks; return false">${levels}<button id="bboxdonation_btnSubmit">${button}</button></form>`,
  ]);
}

const videoPlayer = () => guestPage('en', '▶', [html`<p>The video service’s player stands here.</p>`]);

/** The pages that the app shows in web views. */
export const campaignPageRoutes: Route[] = [
  campaign('kelms-for-good', { en: 'Good things brew here', fr: 'Le bien se prépare ici' }, [
    [
      { en: 'School breakfasts', fr: 'Déjeuners à l’école' },
      {
        en: '41,000 children began today with a full plate.',
        fr: '41 000 enfants ont commencé la journée le ventre plein.',
      },
    ],
    [
      { en: 'Coffee farms', fr: 'Plantations de café' },
      {
        en: 'We buy from the same 900 families, year after year.',
        fr: 'Nous achetons aux mêmes 900 familles, année après année.',
      },
    ],
  ]),
  campaign('hockey', { en: 'Hockey Challenge', fr: 'Défi hockey' }, [
    [
      { en: 'Tonight’s games', fr: 'Les matchs de ce soir' },
      {
        en: 'Picks open at noon and close at the first face-off.',
        fr: 'Les choix ouvrent à midi et ferment à la mise au jeu.',
      },
    ],
    [
      { en: 'Seven in a row', fr: 'Sept de suite' },
      {
        en: 'A week of right picks wins a week of coffee.',
        fr: 'Une semaine de bons choix vous vaut une semaine de café.',
      },
    ],
  ]),
  { path: '/donations/donation-form.html', handle: donationForm },
  { path: '/videos/embed', handle: videoPlayer },
];
