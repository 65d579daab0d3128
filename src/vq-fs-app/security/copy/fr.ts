/*
 * Holds the French texts for biometric sign-in, discoverability and the password change.
 */
import type { en } from './en';

/**
 * Missing or extra keys fail to compile, but the type can't check what is inside a string.
 * `${title}` must therefore be kept letter for letter, in plain quotes as in English, or the name
 * of the biometric check has no place to go.
 */
export const fr: typeof en = {
  biometricPrompt: {
    signIn: 'Connexion',
    cancel: 'Annuler',
    usePassword: 'Utiliser le mot de passe Kelm Pay',
  },
  biometricKinds: { face: 'Reconnaissance faciale', fingerprint: 'Empreinte digitale' },
  biometricAlert: {
    title: '${title}',
    message:
      'Pour protéger vos comptes, n’activez l’option « ${title} » que si vous êtes la seule personne que cet appareil reconnaît.',
    notNow: 'Plus tard',
    enable: 'Activer',
    lockout: 'Trop de tentatives ont échoué. Verrouillez puis déverrouillez votre téléphone pour réessayer.',
  },
  discoverabilityScreen: {
    headerTitle: 'Visibilité et vie privée',
    heading: 'Visibilité',
    text: 'Permettez à vos amis de vous trouver quand ils synchronisent leurs contacts.',
    on: 'Oui',
    off: 'Non',
  },
  updatePasswordScreen: {
    headerTitle: 'Mot de passe',
    title: 'Choisissez un nouveau mot de passe',
    current: 'Mot de passe actuel',
    save: 'Enregistrer',
    saved: 'Votre mot de passe a été modifié.',
    wrong: 'Ce n’est pas votre mot de passe actuel.',
    locked: 'Trop de tentatives. Veuillez réessayer plus tard.',
  },
};
