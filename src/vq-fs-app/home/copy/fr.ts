/*
 * Holds the French wording of the home screen, under the same keys as the English.
 */
import type { en } from './en';

/**
 * The annotation makes a missing or extra key a compile error. The no-break space in the label for
 * adding funds keeps its last two words on one line in a narrow tile.
 */
export const fr: typeof en = {
  homeScreen: {
    screenTitle: 'Finances Kelms',
    myAccounts: 'Mes comptes',
    kelmHeading: 'Carte de crédit Kelms',
    depositHeading: 'Compte courant Kelms',
    addProducts: 'Ajouter des produits',
    point: 'Accumulez des points à chaque achat',
    termsApply: 'Des conditions s’appliquent.',
    profile: 'Profil et paramètres',
    refreshFailed: 'Impossible d’actualiser vos soldes.',
    suspended: {
      title: 'Votre compte courant est suspendu',
      help: 'Clavardez avec nous pour savoir pourquoi, et quoi faire.',
    },
    quickActions: {
      kelmPay: 'KelmPay™',
      splitBill: 'Partager l’addition',
      addFunds: 'Ajouter des\u00a0fonds',
      creditCard: 'Payer la carte',
    },
  },
};
