/*
 * Serves a chat page that needs no conversation on the server: every question and its answer are
 * already in the page, and opening a question reveals the answer. The request's query picks the
 * language and the bot. The general bot's page holds only the exchanges, while the money bot's
 * page adds the guest's name, a button that ends the chat and a script through which the app
 * steers the page.
 */
import type { Route } from '../../servers/httpServer.ts';
import { guestPage } from './guestPage.ts';
import { html } from './page.ts';

/**
 * Questions are the keys, and the page shows them in the order written here. Both languages need
 * the same fields, because chatPage reads them by language.
 */
const conversations = {
  en: {
    greeting: 'Hi, I’m Kelmbot. What can I help with?',
    answers: {
      'Where is my order?': 'The home page follows it for you, from the kitchen to the counter.',
      'My points are missing':
        'Points from the counter take up to 24 hours. After that, write to us under Help and support.',
      'I’d like to talk to a person': 'Write to us under Help and support. Somebody answers within two days.',
    },
  },
  fr: {
    greeting: 'Bonjour, ici Kelmbot. Comment puis-je vous aider?',
    answers: {
      'Où est ma commande?': 'La page d’accueil la suit pour vous, de la cuisine au comptoir.',
      'Il me manque des points':
        'Les points du comptoir arrivent en 24 heures. Passé ce délai, écrivez-nous sous Aide et soutien.',
      'Je veux parler à quelqu’un': 'Écrivez-nous sous Aide et soutien. Nous répondons en deux jours.',
    },
  },
};

/**
 * Besides the greeting and answers, this bot needs the words before the guest's name and those on
 * the closing button.
 */
const moneyConversations = {
  en: {
    greeting: 'Hi, I’m Kelmbot. What would you like to know about your money?',
    guest: 'Chatting as',
    end: 'End the chat',
    answers: {
      'I’ve lost my card': 'Freeze it at once in your account’s settings. You can order a new one there too.',
      'I can’t get into my account':
        'Reset your password on the sign-in page. If access is frozen, we’ll call you.',
      'I don’t recognize a purchase': 'Freeze your card, then open the purchase to see where it was made.',
    },
  },
  fr: {
    greeting: 'Bonjour, ici Kelmbot. Que voulez-vous savoir sur votre argent?',
    guest: 'Vous clavardez au nom de',
    end: 'Terminer',
    answers: {
      'J’ai perdu ma carte':
        'Bloquez-la aussitôt dans les réglages du compte. Vous pouvez aussi y en commander une autre.',
      'Je n’arrive pas à me connecter':
        'Réinitialisez votre mot de passe. Si l’accès est suspendu, nous vous appellerons.',
      'Je ne reconnais pas un achat': 'Bloquez votre carte, puis ouvrez l’achat pour voir où il a été fait.',
    },
  },
};

/**
 * The value of the query's handle that selects the money bot.
 */
const MONEY_BOT = 'kelms-financial';

/** What the app's chat view calls. */
const bridge = html`<script>
  window.chat = {
    setLanguage(language) {
      const address = new URL(location.href);
      address.searchParams.set('language', language);
      if (language !== document.documentElement.lang) location.replace(address);
    },
    setMetaFields({ name }) {
      document.querySelector('#guest').hidden = !name;
      document.querySelector('#guest b').textContent = name;
    },
  };
</script>`;

/**
 * The guest line stays hidden until the app calls setMetaFields with a name, which is written as
 * text and not as markup. setLanguage reloads only when the language differs, and changes just
 * that parameter, so the handle survives and the same bot comes back. The button needs the object
 * that React Native's web view puts on the window.
 */
function moneyChatPage(language: 'en' | 'fr') {
  const { greeting, guest, end, answers } = moneyConversations[language];
  return guestPage(language, greeting, [
    html`<p id="guest" hidden>${guest} <b></b></p>`,
    ...Object.entries(answers).map(exchange),
    html`<button onclick="window.ReactNativeWebView.postMessage('conversationEnded')">${end}</button>`,
    bridge,
  ]);
}

/**
 * Takes one entry of an answers object. The browser's own details element does the opening and
 * closing, so no script is needed.
 */
const exchange = ([question, answer]: [string, string]) =>
  html`<article><details><summary style="padding: 10px 0; font-weight: 600">${question}</summary><p>${answer}</p></details></article>`;

function chatPage(request: Request) {
  const { searchParams } = new URL(request.url);
  // Anything but exactly "fr", a missing language included, becomes English, so the lookups by
  // language cannot miss.
  const language = searchParams.get('language') === 'fr' ? 'fr' : 'en';
  if (searchParams.get('handle') === MONEY_BOT) return moneyChatPage(language);
  const { greeting, answers } = conversations[language];
  return guestPage(language, greeting, Object.entries(answers).map(exchange));
}

/** The support chat, whose two bots each know three questions. */
export const supportChatRoutes: Route[] = [{ path: '/support-chat', handle: chatPage }];
