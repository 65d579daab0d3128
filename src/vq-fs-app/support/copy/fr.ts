/*
 * Holds the French wording of the support screens. Typing it as `typeof en` makes a missing or
 * misspelt key a compile error, but a translation that no longer matches the English text goes
 * unnoticed.
 */
import type { en } from './en';

export const fr: typeof en = {
  supportAccessRequest: {
    title: 'Demande du soutien',
    subtitle: 'Êtes-vous en ligne avec nous?',
    bodyText:
      'Notre service de soutien demande l’accès à votre compte. Acceptez seulement si c’est vous qui nous avez appelés et que l’appel est en cours.',
    rejectButtonText: 'Refuser',
    acceptButtonText: 'Accepter',
  },
  supportPages: {
    chat: 'Clavarder avec nous',
    closeChat: 'Fermer le clavardage',
    chatFailed: 'Le clavardage n’est pas offert pour le moment. Vérifiez votre connexion et réessayez.',
    pageFailed: 'Nous n’avons pas pu charger cette page. Vérifiez votre connexion et réessayez.',
  },
};
