/*
 * Holds the French texts for choosing a product, comparing the cards and introducing the secured
 * card. The links lead to French pages and documents, so they differ from the English ones on
 * purpose and should not be shared. The type comes from the English object, which makes a missing
 * or extra key an error. The wording, the placeholders and the length of the lists are not covered
 * by that check and have to be kept in step by hand.
 */
import { financialSiteUrl } from '../../links/webSites';
import type { productsEn } from './productsEn';

/**
 * The names in ${fromRate}, ${toRate} and ${points} must stay exactly as in English, because they
 * are keys to be replaced and not words to translate. The lists disclaimers, steps and points are
 * typed as plain string arrays, so a French list with two entries against three in English would
 * compile. Amounts follow French style, with the sign after the number: "$10,000" becomes "10 000
 * $". The figures themselves, such as 15 and 12 points or the limits of 50 and 10 000, must match
 * the English ones, and so must the marks ¹ and ² that tie the points to their notes.
 */
export const productsFr: typeof productsEn = {
  productSelectionScreen: {
    title: 'Nos produits',
    homeTitle: 'Faites votre demande ici même, en quelques minutes.',
    subtitle: 'Quel produit vous intéresse?',
    point: 'Des points à chaque achat, sans frais annuels',
    depositBody: 'Payez, envoyez et recevez de l’argent, sans frais mensuels',
    purchaseInterestTitle: 'Intérêt sur les achats',
    cashAdvanceInterestTitle: 'Intérêt sur les avances de fonds',
    status: {
      InProgress: 'Demande commencée',
      InReview: 'À l’étude',
      Approved: 'Approuvée : à terminer',
      AwaitingDeposit: 'Votre dépôt est en route',
      Declined: 'Demande refusée',
      SecuredOffer: 'Carte garantie offerte',
      Closed: 'Demande fermée',
    },
    loadFailed: 'Impossible de charger nos produits.',
    disclaimersTitle: 'Renseignements importants',
    disclaimers: [
      'La carte de crédit est offerte sous réserve d’approbation. Vos taux d’intérêt dépendent de votre dossier de crédit.',
      'Notre banque partenaire, Zub Financial, émet la carte et détient le compte courant.',
      'Il faut habiter au Canada et avoir 18 ans ou plus pour faire une demande.',
    ],
  },
  learnMore: { text: 'En savoir plus', link: financialSiteUrl('/fr') },
  CreditSelectionScreen: {
    headerTitle: 'Nos cartes',
    title: 'Choisissez votre carte',
    whatsTheDifference: 'Quelle est la différence?',
    cta: {
      pointsCopy: 'Récompenses',
      UNSECURED: {
        title: 'Carte de crédit Kelms',
        subtitle: 'Sans frais annuels',
        text: 'Pour qui a déjà des antécédents de crédit.',
        points: 'Jusqu’à 15 points par dollar¹',
      },
      SECURED: {
        title: 'Carte garantie Kelms',
        subtitle: 'Sans frais annuels',
        text: 'Bâtissez votre dossier de crédit. Votre dépôt fixe votre limite.',
        points: 'Jusqu’à 12 points par dollar²',
        disclaimerText: 'Intérêt : ${fromRate} sur les achats, ${toRate} sur les avances de fonds.',
      },
    },
    creditSelectionDisclaimerDetails: {
      disclaimer1First: 'Sur les achats faits chez Kelm Dallowby avec la carte de crédit. Voir les ',
      disclaimer2First: 'Sur les achats faits chez Kelm Dallowby avec la carte garantie. Voir les ',
      kelmsCreditOffersText: 'modalités des récompenses',
      kelmsCreditOffersLink: financialSiteUrl('/credit-offers-fr.pdf'),
      disclaimerSecond: 'pour les détails.',
    },
    creditCardInfoSheet: {
      title: 'Comparer les cartes',
      atKelms: 'Chez Kelm Dallowby',
      upTo: 'Jusqu’à ${points}',
      pointsPerDollar: 'points par dollar',
      securityDeposit: 'Dépôt de garantie',
      noDeposit: 'Aucun',
      noDepositCaption: 'Nous fixons la limite',
      deposit: 'Dès 50 $',
      depositCaption: 'Vous fixez la limite',
      howItWorks: 'Comment fonctionne la carte garantie',
      steps: [
        'Choisissez votre limite de crédit, de 50 $ à 10 000 $.',
        'Versez le même montant en dépôt de garantie à partir de votre banque.',
        'Utilisez la carte et payez à temps pour bâtir votre dossier de crédit.',
      ],
    },
  },
  securedCreditCardPromo: {
    title: 'Bâtissez votre crédit avec la carte garantie Kelms',
    text: 'Aucun antécédent de crédit n’est exigé et il n’y a pas de frais annuels. Nous reprenons les renseignements que vous nous avez donnés.',
    apply: 'Obtenir la carte garantie',
  },
  setYourCreditLimitDisclosureScreen: {
    title: 'Vous fixez votre limite de crédit',
    text: 'Votre limite est couverte par un dépôt de garantie du même montant.',
    points: [
      'Le dépôt provient de votre compte dans une autre banque et peut prendre cinq jours ouvrables.',
      'Il ne sert pas à régler votre solde : vous faites quand même un paiement chaque mois.',
      'Il vous est remis quand vous fermez la carte et ne devez plus rien.',
    ],
  },
};
