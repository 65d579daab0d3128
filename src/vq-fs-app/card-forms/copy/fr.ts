/*
 * Holds the French texts for activating a card, for the hosted forms and for the screens after a
 * PIN change. Some titles and messages come in two versions, under the keys CREDIT and PREPAID.
 * Longer sentences are cut into pieces so that the card's last digits or the number of days can
 * stand between them, which means that a piece has to be translated together with its neighbours.
 */
import type { en } from './en';

/**
 * The type makes a missing or surplus key a compile error, but it cannot tell whether a text fits
 * its place. Mind the joins: `beforeCard` ends without a space and `afterCard` opens with a comma,
 * since the digits stand between them. `days` carries the full stop that ends its sentence, while
 * `bodyText1Days` has none.
 */
export const fr: typeof en = {
  activateCard: {
    title: { CREDIT: 'Activer la carte de crédit', PREPAID: 'Activer votre carte' },
    yourCardIsOnItsWay: {
      CREDIT: 'Votre carte de crédit Kelms est en route',
      PREPAID: 'La carte de votre compte courant est en route',
    },
    virtualCard: 'En l’attendant, magasinez avec votre carte virtuelle.',
    activateOrCheckStatus: 'Activez-la ou voyez où elle en est',
    createAccount: 'Ouvrir votre compte',
    confirmAddress: 'Confirmer votre adresse',
    setPin: 'Choisir votre NIP',
    activateYourCard: 'Activer votre carte',
    receivedCard: 'J’ai reçu ma carte',
    none: 'Vous n’avez aucune carte à activer.',
    yourCardHasBeenActivated: 'Votre carte est activée.',
    errorMessages: { failed: 'Impossible d’activer votre carte. Vérifiez ses données et réessayez.' },
  },
  cardForms: {
    formLabel: 'Formulaire sécurisé de notre banque partenaire',
    pinFailed: 'Impossible d’enregistrer votre NIP. Veuillez réessayer.',
    noCard: 'Ce compte n’a aucune carte active.',
    tryAgain: 'Réessayer',
  },
  ResetPINScreen: {
    titles: { set: 'Votre NIP', change: 'Changer votre NIP', reset: 'Réinitialiser le NIP' },
  },
  everydayPinChangeSuccess: {
    title: 'Vous y êtes presque!',
    beforeCard: 'Pour confirmer le nouveau NIP de votre carte se terminant par',
    afterCard: ', utilisez-le pour un achat en magasin ou un retrait au guichet d’ici',
    days: '7 jours.',
    warning: 'Le terminal peut afficher « NIP invalide » jusqu’à 3 fois et vous demander une signature.',
    learnMore: 'En savoir plus.',
  },
  pinChangeSuccess: {
    headerTitle: 'NIP modifié',
    title: 'Une dernière étape',
    bodyText1a: 'Pour confirmer le nouveau NIP de votre carte se terminant par',
    bodyText1b: ', insérez-la en magasin ou au guichet et entrez ce NIP d’ici',
    bodyText1Days: '7 jours',
    bodyText2:
      'Le terminal peut afficher « NIP invalide » jusqu’à 3 fois, le temps de mettre la puce à jour.',
    bodyText3: 'Un pépin? Voyez comment',
    confirmYourPinLinkText: 'confirmer votre NIP',
    ctaButton: 'Compris',
  },
};
