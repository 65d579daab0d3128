/*
 * Holds the French texts for the controls, the onboarding header, the exit dialogs and the error
 * screen. The English object is imported as a type only, so this module doesn't load the English
 * texts at run time.
 */
import type { en } from './en';

export const fr: typeof en = {
  controls: {
    back: 'Retour',
    close: 'Fermer',
    help: 'Aide',
    share: 'Partager',
    info: 'Plus d’information',
    settings: 'Paramètres',
    loading: 'Chargement',
    failedTitle: 'Le chargement a échoué',
    failedMessage: 'Vérifiez votre connexion et réessayez.',
    retry: 'Réessayer',
  },
  onboardingHeader: {
    title: 'Votre demande',
    settingUp: 'Ouverture\u00a0:',
    everydayAccount: 'Compte courant',
  },
  stepIndex: { step: 'Étape', of: 'sur' },
  exitConfirmation: { title: 'Voulez-vous quitter?', no: 'Non, rester', yes: 'Oui, quitter' },
  ExitModal: {
    returnToHomeText: 'Si vous quittez maintenant, vous reviendrez à l’accueil.',
    saveYourResponseText:
      'Nous garderons les étapes terminées pour que vous puissiez reprendre où vous en étiez.',
    declineVariant: { body: 'Si vous refusez, nous ne pourrons pas poursuivre votre demande.' },
    declineDepositVariant: {
      title: 'Refuser la convention?',
      exitLabel: 'Refuser',
      body: 'Si vous refusez, nous ne pourrons pas ouvrir votre compte courant Kelms.',
    },
    replacementCard: 'Si vous quittez maintenant, votre carte de remplacement ne sera pas commandée.',
    general: 'Si vous quittez maintenant, ce que vous avez saisi ne sera pas enregistré.',
    bankLink: 'Vous pouvez quitter maintenant et revenir plus tard pour finir de lier votre compte bancaire.',
    agreements: {
      paragraph1: 'Vous devez accepter les conventions pour utiliser Finances Kelms.',
      paragraph2: 'Pour toute question à leur sujet, vous pouvez ',
      link: 'nous joindre',
    },
  },
  errorScreen: { title: 'Erreur', message: 'Oups! Votre demande n’a pas abouti.' },
};
