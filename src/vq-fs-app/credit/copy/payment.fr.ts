/*
 * Holds the French texts for paying the credit card and for statements that cannot be loaded,
 * shared or displayed. Typing it by the English object makes the compiler demand the same keys in
 * both languages.
 */
import type { paymentEn } from './payment.en';

/**
 * The ${amount} marks are literal text inside single quotes, to be replaced later, so 25 $ turns
 * the pay label into "Payer 25 $". The messages notReceived and unknown differ in substance: the
 * first states that no payment arrived, the second leaves the outcome open and promises that a
 * retry counts once.
 */
export const paymentFr: typeof paymentEn = {
  creditPayment: {
    titles: {
      amount: 'Faire un paiement',
      account: 'Compte à débiter',
      review: 'Vérifiez le paiement',
    },
    kinds: {
      StatementBalance: 'Reste du solde du relevé',
      CurrentBalance: 'Solde actuel',
      MinAmount: 'Paiement minimum',
      CustomAmount: 'Autre montant',
    },
    available: '${amount} disponibles',
    review: 'Vérifier le paiement',
    reviewAmount: 'Continuer avec ${amount}',
    pay: 'Payer ${amount}',
    received: 'Paiement reçu. Merci!',
    countedOnce: 'Cet essai et le précédent ne comptent qu’une fois.',
    notReceived: 'Un problème est survenu et votre paiement n’a pas été reçu. Veuillez réessayer plus tard.',
    unknown: 'Nous n’avons pas pu confirmer votre paiement. Réessayez : il ne sera fait qu’une fois.',
    amount: 'Montant',
    amountInDollars: 'Montant en dollars',
    everydayAccount: 'Compte courant',
    selectMethod: 'Choisir un mode de paiement',
    needsAccount: 'Il vous faut un compte courant ouvert pour payer ici.',
    payFrom: 'Compte à débiter',
    from: 'De',
    to: 'Vers',
    noAccount: 'Vous n’avez aucun compte de crédit ouvert.',
    nothingToPay: 'Vous n’avez rien à payer',
    overBalance: 'Plus que votre solde actuel',
    notEnough: 'Fonds insuffisants',
  },
  creditStatementErrors: {
    list: 'Impossible de charger vos relevés.',
    share: 'Impossible de partager votre relevé.',
    display: 'Impossible d’afficher votre relevé.',
    platform: 'Cet appareil ne peut pas afficher les relevés.',
    fetch: 'Impossible de charger votre relevé.',
  },
};
