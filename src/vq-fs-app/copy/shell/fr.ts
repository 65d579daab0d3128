/*
 * Holds the French texts of the shell under the same keys as in English. `describeForGuest` shows
 * `Global.Error.toast` to French guests in place of a more exact English error, so it has to fit
 * any failure.
 */
import type { en } from './en';

/**
 * With the type given here, a missing or misspelt key is reported in this module rather than in
 * the merged table.
 */
export const fr: typeof en = {
  Global: {
    Button: {
      Continue: 'Continuer',
      Next: 'Suivant',
      Submit: 'Soumettre',
      Update: 'Mettre à jour',
      Select: 'Sélectionner',
      Yes: 'Oui',
      No: 'Non',
      Dismiss: 'Fermer',
      TryAgain: 'Réessayer',
    },
    Error: {
      badConnection: 'Connexion impossible. Vérifiez votre connexion et réessayez.',
      noAccount: 'Nous n’avons pas trouvé votre compte.',
      toast: 'Un problème est survenu. Veuillez réessayer.',
      agreementConsentError: 'Nous n’avons pas pu enregistrer votre choix. Veuillez réessayer.',
    },
    Titles: {
      Credit: 'Carte de crédit Kelms',
      Deposit: 'Compte courant',
      KelmsFinancial: 'Finances Kelms',
    },
  },
  splashScreen: {
    failureTitle: 'Impossible d’ouvrir Finances Kelms pour le moment',
    failureMessage: 'Vérifiez votre connexion et réessayez. Votre argent n’est pas touché.',
    leave: 'Retour à Kelm Dallowby',
  },
};
