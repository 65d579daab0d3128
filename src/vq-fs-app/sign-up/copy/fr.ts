/*
 * Holds the French wording of the sign-up as one nested object, grouped by the screen or component
 * that shows it. Components read such groups through `getCopy()`, mostly by a fixed key. Some keys
 * are looked up at run time instead: `useCodeEntry` picks `wrongCode`, `expiredCode` or
 * `tooManyAttempts` by what `getCodeRefusal` returns, and the four upper-case groups under
 * `signUpStepAgreements` are spelled like the values of `AgreementNames`. Renaming one of these
 * means changing the code that yields the key as well.
 */
import type { en } from './en';

/**
 * Typed as `typeof en`, so a key that is missing or added on one side alone fails to compile.
 * `${phone}` stands in an ordinary quoted string, so it is literal text here and must survive
 * translation unchanged. Some strings are fragments: the resend line reads "Nouvel envoi possible
 * dans 30 secondes" once the count is put between two of them. Limits are written out by hand and
 * have to follow the constants: 6 digits for a code, 10 for a phone number, 3 to 20 characters for
 * a username. Apostrophes are typographic, since a straight one would end the string.
 */
export const fr: typeof en = {
  signUpCarousel: {
    title: 'Finances Kelms',
    learnMoreText: 'En savoir plus',
    learnMoreLink: '/fr',
    ctaButton: { signUp: 'Commencer', signIn: 'Se connecter', verifyEmail: 'Vérifier le courriel' },
    cards: {
      title: 'Des cartes qui paient le café',
      text: 'Accumulez des points sur vos achats courants, avec une carte de crédit ou un compte courant.',
      paginationCaption: 'L’inscription prend environ trois minutes.',
    },
    welcomeOffer: {
      title: 'Un accueil chaleureux',
      text: 'Obtenez des points bonis en commençant à utiliser votre nouvelle carte de crédit Kelms.',
      paginationCaption: 'Pour les nouveaux titulaires, sur approbation du crédit.',
    },
    sendMoney: {
      title: 'Les bons comptes, en un instant',
      text: 'Envoyez de l’argent, demandez-en ou partagez l’addition entre amis, à même l’application.',
      paginationCaption: 'Avec un compte courant Kelms.',
    },
  },
  signUpStepPassword: {
    screenTile: 'Inscription',
    next: 'Suivant',
    createAPassword: 'Créez un mot de passe',
    failed: 'Impossible d’enregistrer votre mot de passe. Veuillez réessayer.',
  },
  emailInput: {
    emailAddress: 'Adresse courriel',
    emailHint:
      'Finances Kelms utilise l’adresse courriel de votre compte Kelm Dallowby. Le mot de passe que vous créez ici ne sert qu’à Finances Kelms.',
    emailFooterText: 'Compris',
    about: 'À propos de cette adresse courriel',
  },
  signUpStepPhoneScreen: {
    signUp: 'Inscription',
    subtitle: 'Quel est votre numéro de cellulaire?',
    usedToHelpSecureAccount:
      'Il nous aide à protéger votre compte. Nous vous enverrons un code par texto pour le confirmer.',
    nextCTAButton: 'Suivant',
  },
  updatePhoneScreen: {
    phoneNumber: 'Numéro de téléphone',
    enterTenDigitPhone: 'Entrez un numéro à 10 chiffres.',
    phoneAssociatedWithAnother: 'Ce numéro est associé à un autre compte. Entrez-en un autre.',
    enterCanadianPhone:
      'Impossible d’envoyer un texto à ce numéro. Vérifiez votre connexion, et qu’il s’agit d’un cellulaire canadien.',
  },
  signUpStepVerifyPhoneScreen: { signUp: 'Inscription', ctaText: 'Vérifier' },
  verifyPhoneScreen: { title: 'Consultez vos textos', sentTo: 'Nous avons envoyé un code au ${phone}.' },
  digitsCodeInput: {
    enterCode: 'Entrez le code à 6 chiffres',
    checkCode: 'Vérifiez le code et réessayez.',
    wrongCode: 'Ce n’est pas le code que nous avons envoyé. Vérifiez-le et réessayez.',
    expiredCode: 'Ce code est expiré. Demandez-en un nouveau.',
    tooManyAttempts: 'Trop de tentatives. Réessayez plus tard.',
    codeSent: 'Nous vous avons envoyé un nouveau code.',
    codeNotSent: 'Impossible d’envoyer un nouveau code. Veuillez réessayer.',
    didNotReceive: 'Vous n’avez rien reçu?',
    resendCode: 'Renvoyer le code',
    resendUnavailableFor: 'Nouvel envoi possible dans',
    seconds: 'secondes',
    checkNumber: 'Mauvais numéro?',
    editNumber: 'Modifier le numéro',
    emptyBox: 'Code de vérification, chiffre',
  },
  signUpStepBiometricAuth: {
    signUpForKelmFinancial: 'Inscription',
    enableTitle: 'Connectez-vous d’un regard ou d’un doigt',
    body: 'Utilisez votre visage ou votre empreinte au lieu de votre mot de passe. Vous pourrez changer d’avis dans votre profil.',
    illustration: 'Illustration de la reconnaissance faciale',
    title: 'Connexion biométrique',
    toggleBody:
      'Toute personne dont le visage ou l’empreinte est enregistré sur ce téléphone pourra se connecter.',
    unavailable:
      'Activez d’abord le déverrouillage par visage ou par empreinte dans les réglages de votre téléphone.',
    next: 'Suivant',
  },
  signUpStepQuebecResidency: {
    title: 'Inscription',
    heading: 'Habitez-vous au Québec?',
    description: 'Certaines de nos conventions diffèrent pour les résidents du Québec.',
  },
  signUpStepAgreements: {
    title: 'Inscription',
    heading: 'Passez en revue les conventions',
    description: 'Lisez et acceptez chacune d’elles pour terminer votre inscription.',
    submit: 'Accepter et continuer',
    notSaved: 'Impossible d’enregistrer votre consentement. Veuillez réessayer.',
    accepted: 'Accepté',
    KELMS_FINANCIAL_TERMS_AND_CONDITIONS: { title: 'Modalités', checkboxTitle: 'J’accepte les modalités' },
    KELMS_FINANCIAL_PRIVACY_POLICY: {
      title: 'Politique de confidentialité',
      checkboxTitle: 'J’accepte la politique de confidentialité',
    },
    ACKNOWLEDGE_PARTNERS: {
      title: 'Nos partenaires',
      checkboxTitle: 'Je comprends le rôle de vos partenaires',
    },
    CONSENT_FOR_PERSONALIZED_OFFERS: {
      title: 'Offres personnalisées',
      checkboxTitle: 'Je consens aux offres personnalisées',
    },
  },
  signUpStepDiscoverability: {
    title: 'Inscription',
    heading: 'Aidez vos amis à vous trouver',
    body: 'Vos amis vous verront en synchronisant leurs contacts et pourront aussitôt vous envoyer ou vous demander de l’argent. Vous pourrez modifier ce choix en tout temps.',
    neverStored: 'Kelm Pay ne conserve jamais vos contacts. Pour en savoir plus, consultez nos',
    terms: 'modalités de visibilité',
    termsLink: '/fr/discoverability',
    enable: 'Activer la visibilité',
    decline: 'Rester invisible',
  },
  signUpStepProfile: {
    title: 'Inscription',
    heading: 'Choisissez votre nom d’utilisateur',
    body: 'Vos amis le verront quand vous enverrez ou demanderez de l’argent.',
    label: 'Nom d’utilisateur',
    hint: 'De 3 à 20 lettres ou chiffres.',
    notAllowed: 'Pour protéger votre vie privée, évitez les suites de cinq chiffres ou plus.',
    alreadyExists: 'Ce nom est déjà pris. Essayez-en un autre.',
    available: 'Ce nom est à vous.',
    choosePhoto: 'Choisir une photo',
    photoFailed: 'Impossible d’utiliser cette photo. Vos amis verront plutôt votre initiale.',
  },
};
