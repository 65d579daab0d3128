/*
 * Serves a support chat whose questions and answers are all in the page from the start. The
 * query's language picks one of two conversations, and each of its entries becomes a question that
 * opens to show its answer.
 */
import type { Route } from '../servers/httpServer.ts';
import { guestPage } from './guestPage.ts';
import { html } from './page.ts';

/**
 * Both languages must keep the same fields, since chatPage reads either one in the same way.
 * Questions appear in the order written.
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
 * The details element opens and closes by itself, without a script.
 */
const exchange = ([question, answer]: [string, string]) =>
  html`<article><details><summary style="padding: 10px 0; font-weight: 600">${question}</summary><p>${answer}</p></details></article>`;

function chatPage(request: Request) {
  // Every value other than "fr", or none, gives English.
  const language = new URL(request.url).searchParams.get('language') === 'fr' ? 'fr' : 'en';
  const { greeting, answers } = conversations[language];
  return guestPage(language, greeting, Object.entries(answers).map(exchange));
}

/** The support chat, whose bot knows three questions. */
export const supportChatRoutes: Route[] = [{ path: '/support-chat', handle: chatPage }];
