// biome-ignore-all lint/suspicious/noTemplateCurlyInString: placeholders for `interpolate`
import type { en } from './en';

/**
 * The type makes a key that is missing here, or one that en lacks, a compile error. Placeholders
 * must stay in ordinary quotes, since backticks would evaluate them as code. Two forms are in use:
 * texts such as transfer and limits hold ${amount} and are filled by interpolate, while minError
 * and maxError hold {amount} and are handed unfilled to AmountInput. The keys under tabs are
 * looked up by funding method, so they must match those values. The sums in fundingPropsData are
 * plain text that no constant feeds, so a changed limit has to be edited here too.
 */
export const fr: typeof en = {
  addFunds: {
    titles: {
      AddFunds: 'Ajouter des fonds',
      DebitCard: 'Carte de débit',
      PaymentMethod: 'Mode de paiement',
      AmountSelect: 'Ajouter des fonds',
    },
    paymentMethodsTitle: 'Mode de paiement',
    tabs: { debit: 'Débit', cash: 'Comptant', interac: 'Interac', eft: 'Virement' },
    fundingPropsData: {
      debit: {
        title: 'Carte de débit',
        description: 'Ajoutez votre carte et déposez aussitôt jusqu’à 500 $.',
        processingTime: 'Instantané',
      },
      cash: {
        title: 'Comptant',
        description: 'Déposez de l’argent comptant dans un restaurant Kelms participant.',
        processingTime: 'Instantané',
      },
      eft: {
        title: 'Virement bancaire',
        description:
          'Liez votre compte bancaire et virez jusqu’à 250 $. Le dépôt peut prendre quelques jours.',
        processingTime: '2 à 3 jours',
      },
      interac: {
        title: 'Virement Interac',
        description: 'Envoyez ou recevez de l’argent par courriel ou par texto.',
        processingTime: 'Jusqu’à 3 heures',
      },
      directDeposit: {
        title: 'Dépôt direct',
        description: 'Faites verser votre paie directement dans votre compte.',
        processingTime: 'Recommandé',
      },
    },
    cashStub: 'Choix du montant en argent comptant',
    interacStub: 'Choix du montant par Interac',
    from: 'De',
    to: 'Vers',
    add: 'Ajouter ${amount}',
    selectAmount: 'Choisissez un montant',
    autoRefill: 'Recharge automatique?',
    noCard: 'Ajouter un mode de paiement',
    addCard: 'Ajouter un mode de paiement',
    expired: 'Expirée',
    confirm: 'Confirmer le dépôt',
    added: 'La somme de ${amount} a été déposée dans votre compte.',
    onItsWay: 'La somme de ${amount} est en route vers votre compte.',
    countedOnce: 'Cet essai et le précédent comptent pour un seul dépôt.',
    declined: 'Votre banque a refusé ce dépôt. Aucun montant n’a été prélevé.',
    unknown: 'Nous n’avons pas pu confirmer ce dépôt. Réessayez : il ne sera pas fait deux fois.',
  },
  debitCardScreen: {
    number: 'Numéro de carte',
    expiry: 'Expiration (MM/AA)',
    cvc: 'Code de sécurité',
    numberError: 'Vérifiez le numéro.',
    expiryError: 'Vérifiez la date.',
    cvcError: 'Entrez 3 chiffres.',
    debitOnly: 'Utilisez une carte de débit canadienne à votre nom.',
    save: 'Enregistrer la carte',
    notDebit: 'Ce n’est pas une carte de débit. Veuillez en utiliser une autre.',
    declined: 'Votre banque a refusé cette carte. Veuillez en utiliser une autre.',
    failed: 'Nous n’avons pas pu enregistrer votre carte. Veuillez réessayer.',
  },
  EftComposeScreen: {
    headerTitle: 'Virement bancaire',
    chooseAccount: 'Choisir un compte bancaire',
    linkAccount: 'Lier un compte bancaire',
    limits: 'Jusqu’à ${amount}. Le dépôt prend 2 à 3 jours.',
    minError: 'Le minimum est de {amount}.',
    maxError: 'Le maximum est de {amount}.',
    transfer: 'Virer ${amount}',
    sentTitle: 'Virement envoyé',
    arrivedTitle: 'Fonds ajoutés',
    done: 'Terminé',
  },
  EftAccountLinkScreen: {
    headerTitle: 'Votre banque',
    pageTitle: 'Ajoutez des fonds depuis votre banque',
    description1:
      'Liez votre compte bancaire une seule fois, puis virez de l’argent dans votre compte courant quand bon vous semble.',
    description2: 'Le compte doit être :',
    description2Bullet1: 'Un compte chèques ou d’épargne canadien',
    description2Bullet2: 'À votre nom',
    description3:
      'Vous vous connecterez à votre banque à la page suivante. Nous ne voyons jamais votre mot de passe bancaire.',
    zubFinancialText: 'Zub Financial traite vos renseignements bancaires selon sa',
    zubFinancialLinkText: 'politique de confidentialité',
    zubFinancialText2: 'et ne s’en sert que pour vos virements.',
    ctaLabel: 'Lier mon compte',
  },
};
