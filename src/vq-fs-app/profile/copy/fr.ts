/*
 * Holds the French wording of the profile screens, grouped by screen. Each screen picks its own
 * group through `getCopy()` and reads headings, labels and toast messages from it. The document
 * titles are keyed by agreement type, so `DocumentsScreen` can look one up with the type it is
 * listing. Such a title goes further than the list: it becomes the title of the PDF screen and, on
 * sharing, the file name, so "Convention du titulaire" is shared as "Convention_Du_Titulaire.pdf".
 */
import type { en } from './en';

/**
 * Typed by the English copy, so a key that is missing here, or that exists only here, fails the
 * type check. A new text therefore has to be added to both languages together, and a new agreement
 * type needs a title in each, or its row would have no text.
 */
export const fr: typeof en = {
  ProfilePreferences: {
    headerTitle: 'Profil et préférences',
    account: 'Votre compte',
    personalDetails: 'Renseignements personnels',
    signInOptions: 'Mot de passe et connexion',
    discoverability: 'Visibilité',
    documents: 'Documents',
    chat: 'Clavarder avec nous',
    diagnostics: 'Diagnostic',
    signOut: 'Se déconnecter',
    version: 'Version',
    authOptions: {
      headerTitle: 'Options de connexion',
      password: 'Mot de passe',
      update: 'Modifier',
      biometricAuthentication: 'Connexion biométrique',
      biometricAuthenticationMessage:
        'Utilisez votre visage ou votre empreinte plutôt que votre mot de passe.',
      activate: 'La connexion biométrique est activée.',
      deactivate: 'La connexion biométrique est désactivée.',
    },
  },
  personalDetailsScreen: {
    headerTitle: 'Mes renseignements',
    phoneNumLabel: 'Numéro de téléphone',
    addressLabel: 'Adresse du domicile',
    update: 'Modifier',
    offersPersonalization: 'Offres personnalisées',
    offersPersonalizationBody1:
      'Permettez-nous de vous proposer des offres adaptées à l’activité de votre compte.',
    offersPersonalizationBody2: 'Vous pouvez changer d’avis en tout temps.',
    consentEnabledToast: 'Les offres personnalisées sont activées.',
    consentDisabledToast: 'Les offres personnalisées sont désactivées.',
  },
  profileUpdatePhoneScreen: {
    headerTitle: 'Changer de numéro',
    subtitle: 'Quel est votre nouveau numéro?',
    textUnderSubtitle: 'Nous y enverrons un code par texto pour confirmer qu’il est bien à vous.',
    ctaText: 'Envoyer le code',
  },
  profileVerifyPhoneScreen: {
    headerTitle: 'Changer de numéro',
    ctaText: 'Vérifier',
  },
  profileAddressScreen: {
    headerTitle: 'Changer d’adresse',
    title: 'Où habitez-vous maintenant?',
    text: 'C’est à cette adresse que nous envoyons vos cartes et votre courrier.',
    newAddress: 'Nouvelle adresse',
    save: 'Enregistrer l’adresse',
    saved: 'Votre adresse a été mise à jour.',
    failed: 'Nous n’avons pas pu enregistrer votre adresse. Veuillez réessayer.',
  },
  documentsScreen: {
    headerTitle: 'Documents',
    noneTitle: 'Aucun document pour l’instant',
    none: 'Vous trouverez ici les conventions de vos comptes dès que vous en aurez ouvert un.',
    failed: 'Nous n’avons pas pu ouvrir ce document. Veuillez réessayer.',
    titles: {
      DEPOSIT_ACCOUNT_AGREEMENT: 'Convention de compte',
      DEPOSIT_ACCOUNT_DISCLOSURE: 'Déclaration du compte',
      PREPAID_CARDHOLDER_AGREEMENT: 'Convention de la carte',
      PREPAID_CARDHOLDER_DISCLOSURE: 'Déclaration de la carte',
      CREDIT_CARDHOLDER_AGREEMENT: 'Convention du titulaire',
      CREDIT_CARDHOLDER_DISCLOSURE: 'Coût d’emprunt',
      CREDIT_CARDHOLDER_DISCLOSURE_MOBILE: 'Taux et frais',
    },
  },
};
