/*
 * Holds the French texts of the savings screens. Quebec customers read the deposit section from
 * here even when the app itself runs in English, so it must stand on its own as a full agreement.
 */
import type { en } from './en';

/**
 * The type enforces the same keys as in English. It sees the agreement merely as a list of
 * strings, so a paragraph missing from one language would still compile.
 */
export const fr: typeof en = {
  HisaScreen: {
    screenTitle: 'Comment ça marche?',
    addFunds: 'Déposer',
    withdraw: 'Retirer',
    interestEarned: 'Intérêts gagnés',
    title: 'Historique des transactions',
    noTransactionFound: 'Aucune transaction',
    noTransactionFoundDetails: 'Vos dépôts, vos retraits et vos intérêts s’afficheront ici.',
  },
  depositApprovedScreen: {
    headerTitle: 'Compte courant',
    title: 'Votre demande est approuvée!',
    lead: 'Lisez la convention de compte jusqu’au bout, puis acceptez-la ou refusez-la.',
    agreementTitle: 'Convention de compte de dépôt',
    agreement: [
      'Ce texte est un exemple. Il n’engage personne.',
      'Votre compte est tenu en dollars canadiens, sans frais mensuels. Vous pouvez dépenser ou envoyer le solde disponible, sans le dépasser.',
      'Gardez pour vous votre carte, votre NIP et votre mot de passe. Avisez-nous sans tarder en cas de perte ou de vol, ou si vous ne reconnaissez pas une transaction.',
      'Vous pouvez fermer le compte en tout temps. Nous vous en remettons alors le solde.',
    ],
    documentsTitle: 'Documents',
    agreementLink: 'Convention de compte de dépôt (PDF)',
    disclosureLink: 'Déclaration du compte de dépôt (PDF)',
    scrollToEnd: 'Aller à la fin',
    accept: 'Accepter',
    decline: 'Refuser',
  },
};
