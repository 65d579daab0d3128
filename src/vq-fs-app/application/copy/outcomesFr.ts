/*
 * Holds the French texts for the credit check, the identity check, the decision and the mailing of
 * the card. The object is typed by its English counterpart, so the two must keep the same keys at
 * every level. Only the shape is checked: the values are plain strings, and a text left in English
 * or put under the wrong key would still compile. A change of meaning in one language therefore
 * has to be carried to the other by hand, above all in the consent and credit check texts.
 */
import type { outcomesEn } from './outcomesEn';

/**
 * The pieces around a link must read as one sentence in French as well. "chez ", "TransUnion" and
 * ". Vous pouvez" join into "chez TransUnion. Vous pouvez", so the space and the full stop belong
 * to the pieces. An article before a link agrees with the link text: "selon sa" and "Consultez la"
 * expect the feminine "politique de confidentialité", and a new link text may need another
 * article. Apostrophes are typographic, which also keeps them from ending the single-quoted
 * strings. A colon has a space before it, while question and exclamation marks have none.
 */
export const outcomesFr: typeof outcomesEn = {
  creditCheckAgreement: {
    headerTitle: 'Votre crédit',
    agree: 'Accepter et envoyer',
    sample: 'Texte fictif, sans valeur contractuelle.',
    privacyIntro: 'Notre banque partenaire, Zub Financial, traite vos renseignements selon sa',
    privacyLink: 'politique de confidentialité',
    quebec:
      'Au Québec, vous pouvez demander à voir le dossier sur lequel repose notre décision et la faire réviser par une personne.',
    Unsecured: {
      heading: 'Pouvons-nous vérifier votre crédit?',
      body: 'Pour étudier votre demande, nous obtiendrons votre dossier auprès d’une agence d’évaluation du crédit.',
      softThenHard:
        'Cette première vérification ne touche pas votre cote de crédit. Une enquête complète, qui peut l’influencer, n’aura lieu que si vous acceptez notre offre.',
      hard: 'Cette enquête figurera à votre dossier et peut influencer votre cote de crédit.',
    },
    Secured: {
      heading: 'Une vérification pour commencer',
      body: 'La carte garantie n’exige aucun antécédent de crédit. Une agence d’évaluation du crédit confirmera vos renseignements.',
      softThenHard:
        'L’enquête complète n’aura lieu qu’après votre acceptation de la déclaration au titulaire.',
      hard: 'Une enquête complète suivra votre acceptation de la déclaration au titulaire et peut influencer votre cote de crédit.',
    },
  },
  SecuredCreditCheckAgreement: {
    byContinuing: 'En continuant, vous permettez à Zub Financial d’utiliser vos renseignements selon sa',
    zubPrivacyPolicy: 'politique de confidentialité',
    doNotImpact: 'Cette première vérification ne touche pas votre cote de crédit. Consultez la',
    forMoreInfo: 'pour en savoir plus.',
  },
  DepositPrivacyAgreement: {
    heading: 'L’utilisation de vos renseignements',
    firstContentText: 'Votre compte courant est détenu par notre banque partenaire, Zub Financial.',
    secondContentText: 'La banque recueille et utilise vos renseignements personnels selon sa',
    zubFinancialLink: 'politique de confidentialité',
    thirdContentText: 'Elle en a besoin pour ouvrir et tenir votre compte.',
    fourthContentText:
      'Elle ne les communique qu’aux entreprises qui assurent le service de votre compte, ou lorsque la loi l’exige.',
    fifthContentText: 'Vous pouvez demander à les consulter ou à les corriger à l’adresse indiquée dans la',
    sixthContentText:
      'Vous pouvez aussi retirer votre consentement, ce qui peut entraîner la fermeture du compte.',
    seventhContentText: 'Texte fictif, sans valeur contractuelle.',
  },
  signupCreditDisclosure: {
    headerTitle: 'Déclaration',
    text: 'Votre demande est préapprouvée. Lisez les taux et les frais : si vous acceptez, nous ferons une enquête de crédit complète.',
    accept: 'Accepter et continuer',
    errors: {
      fetchError: 'Impossible de charger la déclaration. Réessayez.',
      displayError: 'Impossible d’afficher la déclaration. Réessayez.',
    },
  },
  photoVerificationLegalAgreementScreen: {
    title: 'Confirmons votre identité',
    text: 'Vous prendrez une photo de votre pièce d’identité et une de votre visage. Comptez deux minutes.',
    consent:
      'En continuant, vous consentez à ce que notre service de vérification compare les deux photos et vous acceptez la politique de confidentialité de notre banque partenaire.',
    link: 'Lire la politique de confidentialité',
    agree: 'Accepter et continuer',
  },
  photoVerificationMethodsScreen: {
    title: 'Quelle pièce d’identité utiliserez-vous?',
    text: 'Elle doit être canadienne et encore valide.',
    passport: 'Passeport',
    driversLicense: 'Permis de conduire',
    nationalIdCard: 'Carte d’identité provinciale',
    nationalIdOrStatusCard: 'Carte d’identité provinciale ou carte de statut',
    prCard: 'Carte de résident permanent',
    whichFormsOfIdTitle: 'Quelles pièces puis-je utiliser?',
    whichFormsOfIdSubTitle: 'Voir celles que nous acceptons',
  },
  cameraVerificationScreen: {
    headerTitle: 'Vérification',
    heading: 'Il nous faut votre appareil photo',
    subHeadingContent1:
      'Sans photo de votre pièce d’identité et de votre visage, nous ne pouvons pas vous identifier.',
    subHeadingContent2:
      'Autorisez l’appareil photo dans vos réglages, puis revenez. Votre demande est enregistrée.',
    settingCTAButton: 'Ouvrir les réglages',
    exitCTAButton: 'Quitter pour l’instant',
  },
  accountVerificationScreen: {
    headerTitle: 'Vérification',
    heading: 'Nous vérifions votre identité',
    subHeading:
      'Cela prend d’ordinaire moins d’une minute. Vous pouvez partir et reprendre plus tard au même endroit.',
    expiredHeading: 'C’est plus long que d’habitude',
    expiredSubHeading:
      'La vérification se poursuit. Inutile d’attendre ici : vous reprendrez au même endroit.',
    busy: 'En cours',
  },
  applicationProcessingScreen: { heading: 'Nous traitons votre demande' },
  kycFailureScreen: {
    unreadable: {
      title: 'Nous n’avons pas pu confirmer votre identité',
      text: 'Les photos étaient peut-être floues ou mal cadrées. Réessayez sous un bon éclairage, en montrant les quatre coins de la pièce.',
    },
    refused: {
      title: 'Nous ne pouvons pas vérifier votre identité',
      text: 'Votre demande ne peut pas aller plus loin. Si vous croyez à une erreur, notre équipe de soutien s’en occupera.',
    },
    credit: {
      title: 'Nous ne pouvons pas vous offrir de carte pour l’instant',
      text: 'Aucun dossier de crédit ne correspond à vos renseignements. Notre équipe de soutien vous dira quoi faire.',
    },
    tryAgain: 'Réessayer',
    contactSupport: 'Joindre le soutien',
    returnHome: 'Retour à l’accueil',
  },
  creditDeniedScreen: {
    headerTitle: 'Votre demande',
    sorryApplicationText: 'Nous ne pouvons malheureusement pas approuver votre demande',
    notApprovedText:
      'Merci de votre intérêt. Les renseignements dont nous disposons ne nous permettent pas de vous ouvrir un compte.',
    notApprovedLinkText: 'Pourquoi ce refus?',
    creditDeniedInfo: 'À propos de cette décision',
    returnCTAButton: 'Retour à l’accueil',
  },
  creditDeniedInfo: {
    notApprovedInfo1: 'Notre décision repose sur vos réponses et sur votre dossier de crédit chez ',
    notApprovedInfoLink: 'TransUnion',
    notApprovedInfo2: '. Vous pouvez en demander une copie gratuite et y faire corriger toute erreur.',
    notApprovedAdditionalInfo: 'Pour toute question sur la décision, visitez notre ',
    notApprovedInfoLinkFooter: 'site de soutien',
  },
  CreditApplicationInReviewScreen: {
    headerTitle: 'Votre demande',
    heading: 'Nous y regardons de plus près',
    additionalReviewText:
      'Un membre de notre équipe examine votre demande. Cela peut prendre deux jours ouvrables.',
    thanksYouForYourPatienceText: 'Merci de votre patience. Inutile d’attendre ici.',
    returnCTAButton: 'Retour à l’accueil',
  },
  creditApprovedScreen: {
    title: 'Demande approuvée!',
    text: 'Il reste deux étapes : confirmer où envoyer votre carte et choisir son NIP.',
    creditLimit: 'Limite de crédit',
  },
  confirmShippingAddressScreen: {
    depositTitle: 'Votre compte est ouvert!',
    depositText: 'Nous posterons votre carte à votre domicile. Vous choisirez ensuite son NIP.',
    creditTitle: 'Où ira votre carte',
    creditText: 'Nous la posterons à votre domicile. Vous choisirez ensuite son NIP.',
    address: 'Adresse postale',
    wrongAddress: 'Cette adresse est inexacte',
    confirm: 'Confirmer l’adresse',
  },
};
