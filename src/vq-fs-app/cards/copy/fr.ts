/*
 * Gives the French texts of the card screens under the same keys as en.ts. Only the type is
 * imported, so the English texts are not loaded through here. LearnMoreBody walks the values of
 * freeze.body, acceptedIdBody and notAcceptedIdBody in the order in which they are written, so
 * moving a line here reorders the French list and leaves the English one as it was. With the
 * present keys freeze.body gives five bullets, from online to preAuths, between the texts of
 * instantlyDisable and reminder.
 */
import type { en } from './en';

/**
 * As en is declared without "as const", its texts have the type string and French wording fits.
 * The keys are strict: one that is missing here, or that en lacks, fails the type check, so a text
 * is added to or removed from both files together. The check does not look at the wording, so a
 * text left in English would still compile. The delivery time of 5 to 10 days stands in
 * shippingDays, shippingTimeText and subHeading, in both languages, and has to be changed in each
 * of them.
 */
export const fr: typeof en = {
  useLearnMoreSheet: {
    variants: {
      freeze: {
        title: 'Bloquer votre carte',
        body: {
          instantlyDisable: 'Le blocage empêche aussitôt :',
          online: 'Les achats en ligne',
          inStore: 'Les achats en magasin',
          digitalWallet: 'Les paiements par portefeuille numérique',
          cashAdvances: 'Les avances de fonds et les retraits au guichet',
          preAuths: 'Les nouveaux paiements préautorisés',
          reminder:
            'Les remboursements et les paiements déjà autorisés sont quand même traités. Vous pouvez débloquer votre carte en tout temps.',
        },
      },
      identification: {
        title: 'Pièces d’identité',
        acceptedIdText: 'Pièces acceptées',
        acceptedIdBody: {
          CanadianPassportText: 'Passeport canadien',
          ProvincialDriverLicenseText: 'Permis de conduire provincial',
          ProvincialIdentificationText: 'Carte d’identité provinciale avec photo',
          IndianCertificateText: 'Certificat sécurisé de statut d’Indien',
          CanadianPRText: 'Carte de résident permanent du Canada',
        },
        notAcceptedIdText: 'Pièces refusées',
        notAcceptedIdBody: {
          ProvincialHealthCard: 'Carte d’assurance maladie',
          NonCanadianPassport: 'Passeport d’un autre pays',
          CitizenshipCertificate: 'Certificat de citoyenneté',
        },
      },
      cashAccountPurpose: {
        body: {
          text1: 'La loi nous demande de savoir qui ouvre un compte, et à quoi il servira.',
          text2: 'Vos réponses nous aident à protéger votre compte contre la fraude.',
        },
      },
    },
  },
  cardPicture: {
    everyday: 'La carte de votre compte courant',
    credit: 'Votre carte de crédit',
    front: 'Votre carte',
    masked: 'Le verso de votre carte, aux numéros masqués',
    revealed: 'Votre carte, avec ses numéros',
    inactive: 'Carte non activée',
    frozen: 'Bloquée',
  },
  cardCare: {
    freezeFailed: 'Nous n’avons pas pu bloquer votre carte. Veuillez réessayer.',
    unfreezeFailed: 'Nous n’avons pas pu débloquer votre carte. Veuillez réessayer.',
    freezeUnknown: 'Nous ne savons pas si votre carte est bloquée. Veuillez réessayer.',
    deactivating: 'Carte à désactiver',
    everydayAccount: 'Compte courant',
    shippingAddress: 'Adresse de livraison',
    shippingTime: 'Délai de livraison',
    shippingDays: '5 à 10 jours',
    waitTitle: 'Nous désactivons votre carte',
    waitText:
      'Cela peut prendre une minute, merci de votre patience. Vous choisirez ensuite le NIP de votre nouvelle carte.',
    addressFailed: 'Nous n’avons pas pu charger votre adresse.',
    reissueFailed: 'Nous n’avons pas pu remplacer votre carte. Veuillez réessayer.',
    reissueUnknown:
      'Nous n’avons pas pu confirmer votre nouvelle carte. Réessayez : vous n’en recevrez qu’une.',
    allSet: 'C’est fait!',
    startUsing: 'Utilisez votre carte dès aujourd’hui!',
    addToWallet:
      'Ajoutez votre carte virtuelle Kelms à votre portefeuille numérique pour payer sans attendre.',
    viewCardDetails: 'Voir les détails de la carte',
    maybeLater: 'Plus tard',
  },
  ShippingAndDelivery: {
    shippingAddress: 'Adresse de livraison',
    shippingTimeLabel: 'Délai de livraison',
    shippingTimeText: '5 à 10 jours',
  },
  EverydayCardOnTheWayScreen: {
    heading: 'Votre carte est en route!',
    subHeading: 'Elle devrait arriver dans 5 à 10 jours. Vous l’activerez ici.',
    headingSecond: 'Pas besoin d’attendre',
    subHeadingSecond: 'Votre compte est ouvert : déposez et envoyez de l’argent dès aujourd’hui.',
    continue: 'Aller à l’accueil',
  },
  resetPINCardStatusCheckScreen: {
    headerTitle: 'Réinitialiser le NIP',
    title: 'Activez d’abord votre carte',
    bodyText1: 'Vous pourrez changer votre NIP après avoir activé la carte que nous vous avons postée.',
    bodyText2: 'Toujours rien après 10 jours?',
    contactSupport: 'Écrivez-nous',
    ctaButton: 'Activer la carte',
  },
  phoneWallet: {
    genericFailure: 'Nous n’avons pas pu ajouter votre carte au portefeuille. Veuillez réessayer.',
    bannerTitle: 'Payez avec votre téléphone',
    bannerText: 'Ajoutez votre carte à votre portefeuille et payez sans contact.',
    apple: { successMessage: 'Votre carte a été ajoutée à Apple Wallet.' },
    google: {
      successMessage: 'Votre carte a été ajoutée à Google Wallet.',
      add: 'Ajouter à Google Wallet',
      added: 'Ajoutée à Google Wallet',
    },
  },
};
