/*
 * Draws the form for choosing a PIN or, when given a card's last digits, the one for activating
 * that card. The browser's own submission is stopped; a script posts the digits to the page's
 * address and expects a `success` flag back. It sends its window one message before the request
 * and one after it, both with `report` as their type. The script is the same for every form, so
 * its texts reach it through the form's data attributes.
 */
import { guestPage } from '../../services/pages/guestPage.ts';
import { html } from '../../services/pages/page.ts';

const TEXTS = {
  en: {
    pinHeading: 'Choose a 4-digit PIN',
    pinLead: 'You’ll enter it in stores and at ATMs. Pick one that is hard to guess.',
    pin: 'New PIN',
    repeat: 'Confirm PIN',
    save: 'Save PIN',
    differs: 'The two PINs don’t match.',
    cardHeading: 'Have your new card at hand',
    cardLead: 'This sample bank mails no cards. Yours would end in',
    last4: 'Last 4 digits of the card',
    activate: 'Activate card',
    refused: 'That didn’t work. Check the digits and try again.',
    provider: 'Secured by Zub Financial',
  },
  fr: {
    pinHeading: 'Choisissez un NIP à 4 chiffres',
    pinLead: 'Vous l’entrerez en magasin et au guichet. Évitez ce qui se devine.',
    pin: 'Nouveau NIP',
    repeat: 'Confirmez le NIP',
    save: 'Enregistrer le NIP',
    differs: 'Les deux NIP sont différents.',
    cardHeading: 'Ayez votre nouvelle carte en main',
    cardLead: 'Cette banque d’essai ne poste aucune carte. La vôtre se terminerait par',
    last4: '4 derniers chiffres de la carte',
    activate: 'Activer la carte',
    refused: 'Ça n’a pas fonctionné. Vérifiez les chiffres et réessayez.',
    provider: 'Sécurisé par Zub Financial',
  },
};

/**
 * The browser tests the pattern before the script's submit handler runs, so "123" never gets as
 * far as a request. The name matters as well, since the script reads the values by it.
 */
const field = (name: string, label: string, type: string) =>
  html`<label>${label}<input name="${name}" type="${type}" inputmode="numeric" pattern="[0-9]{4}" maxlength="4" autocomplete="off" required /></label>`;

/**
 * Posts its reports to its own window. The PIN forms add an attempt number, because the app ignores a repeated
 * report.
 */
const script = html`<script>
  const form = document.forms[0];
  const { report: type, differs, refused } = form.dataset;
  const button = form.querySelector('button');
  const problem = form.querySelector('[role=alert]');
  let attempt = 0;
  form.onsubmit = async (event) => {
    event.preventDefault();
    const { digits, again } = Object.fromEntries(new FormData(form));
    problem.textContent = again && again !== digits ? differs : '';
    if (problem.textContent) return;
    const counted = again ? { attempt: ++attempt } : {};
    button.disabled = true;
    postMessage({ type, loading: true, ...counted }, location.origin);
    const { success = false } = await fetch(location.href, { method: 'POST', body: JSON.stringify({ digits }) })
      .then((response) => response.json())
      .catch(() => ({}));
    button.disabled = success;
    problem.textContent = success ? '' : refused;
    postMessage({ type, loading: false, success, ...counted }, location.origin);
  };
</script>`;

/**
 * All that differs between the forms. The address's query comes in whole as `colors`, but only the
 * names asked for below are read from it.
 */
interface FormPage {
  language: keyof typeof TEXTS;
  report: string;
  colors: URLSearchParams;
  /** The last digits of the card to activate. Without them the form asks for a PIN. */
  mailedLast4?: string;
}

export function formPage({ language, report, colors, mailedLast4 }: FormPage) {
  const texts = TEXTS[language];
  // The value comes from the address and goes straight into the style sheet, so the whole of it
  // must be a colour: "#a3262a" and "rgb(163, 38, 42)" pass, while "red", "#fff" or anything with
  // a semicolon or a brace gives the fallback.
  const color = (name: string, fallback: string) =>
    /^#[\da-f]{6}$|^rgb\([\d, ]+\)$/i.exec(colors.get(name) ?? '')?.[0] ?? fallback;
  // Only `digits` is sent. `again` is compared in the browser: 1234 and 1243 show the `differs`
  // text, and no request is made. Its presence also turns on the attempt number, so the activation
  // form goes without one.
  const fields = mailedLast4
    ? [field('digits', texts.last4, 'text')]
    : [field('digits', texts.pin, 'password'), field('again', texts.repeat, 'password')];

  // The script must stay behind the form, because it looks up `document.forms[0]` as soon as it
  // runs. A request that fails or brings no JSON counts as a refusal and frees the button for
  // another try; after a success the button stays disabled.
  return guestPage(language, mailedLast4 ? texts.cardHeading : texts.pinHeading, [
    html`<style>
      :root { color: ${color('textColor', '#2b211c')}; background: #fff }
      label { display: block; margin-top: 20px; font-weight: 600 }
      input { display: block; box-sizing: border-box; width: 100%; height: 52px; margin-top: 4px; padding: 0 16px }
      input { font: inherit; font-size: 22px; letter-spacing: 8px; border: 1px solid #9a8780; border-radius: 12px }
      button { width: 100%; height: 48px; border-radius: 24px; color: ${color('buttonTextColor', '#fff')} }
      button { background: ${color('buttonBackgroundColor', '#a3262a')} } button:disabled { opacity: 0.6 }
      button:hover { background: ${color('buttonBackgroundColorHover', '#a3262a')} }
      [role='alert'] { min-height: 24px; color: #b42318 } small { display: block; margin-top: 16px; text-align: center }
    </style>`,
    html`<p>${mailedLast4 ? `${texts.cardLead} ${mailedLast4}.` : texts.pinLead}</p>`,
    html`<form data-report="${report}" data-differs="${texts.differs}" data-refused="${texts.refused}">
      ${fields}
      <p role="alert"></p>
      <button>${mailedLast4 ? texts.activate : texts.save}</button>
    </form>`,
    html`<small>${texts.provider}</small>`,
    script,
  ]);
}
