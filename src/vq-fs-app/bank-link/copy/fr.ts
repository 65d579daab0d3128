/*
 * Holds the French wording of the bank-link screens, with the same keys as the English one. The
 * English copy is imported as a type only, so this module doesn't load it at run time.
 */
import type { en } from './en';

/**
 * The annotation makes a missing or extra key a type error, while the texts themselves are plain
 * strings and free to differ. `consent` ends in "selon sa", which has to agree with the feminine
 * "politique de confidentialité" that the screen puts after it; change the two together.
 */
export const fr: typeof en = {
  CreditLimitAccountLinkScreen: {
    headerTitle: 'Lier un compte',
    pageTitle: 'Connectez-vous à votre banque',
    intro: 'Votre dépôt de garantie provient d’un compte à votre nom dans une autre banque canadienne.',
    points: {
      signIn: {
        title: 'Ouvrez une session',
        text: 'Vous passez par Flinks, notre partenaire de connexion sécurisée. Nous ne voyons jamais votre mot de passe.',
      },
      share: {
        title: 'Choisissez un compte',
        text: 'Nous recevons son numéro, son solde et le nom du titulaire, pour vérifier qu’il est bien à vous.',
      },
      control: {
        title: 'Gardez le contrôle',
        text: 'Rien n’est débité avant que vous confirmiez un montant.',
      },
    },
    consent: 'En continuant, vous acceptez que Zub Financial traite ces renseignements selon sa',
    privacyPolicyLink: 'politique de confidentialité',
    scrollToContinue: 'Faites défiler pour continuer',
    agreementConsentError: 'Impossible d’enregistrer votre consentement. Veuillez réessayer.',
  },
  FlinksFlow: {
    headerTitle: 'Connexion bancaire',
    errorToast: 'La page de connexion bancaire ne répond pas. Veuillez réessayer.',
    accountLinkErrorFlinks: 'Impossible de lier votre compte bancaire. Veuillez réessayer.',
  },
  AccountLinkLoaderScreen: {
    headerTitle: 'Vérification',
    pageTitle: 'Nous vérifions auprès de votre banque',
    pageSubtitle: 'Cela peut prendre une minute ou deux. La suite s’affichera d’elle-même.',
    fundingAddedSuccess: 'Votre compte bancaire est lié.',
  },
};
