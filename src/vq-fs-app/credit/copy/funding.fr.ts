/*
 * Holds the French texts for funding a credit limit: choosing the first deposit, raising the limit
 * with a further one, reviewing that transfer, waiting for the money, and the screen after a
 * declined application. The English object serves as the type, so the compiler reports a key that
 * is missing or misspelled here. It is a type-only import and adds no English text at run time.
 * Screens reach these texts by key through getCopy, as the declined application screen does with
 * creditCheckFailedScreen.
 */
import type { fundingEn } from './funding.en';

/**
 * Marks such as ${limit} and ${amount} stand in ordinary single quotes, so they are plain
 * characters to be filled in later; backticks would make them expressions evaluated here. With 500
 * $ for the limit, the subtitle reads "votre limite de 500 $ augmentera d’autant". The type sees
 * just strings, so a misspelled mark would compile. The 50 $ step and 10 000 $ maximum are
 * repeated in the hint and the error messages and must change together, as must the 3 to 5 working
 * days on both pending screens. Failed says nothing was debited, while unknown covers an unclear
 * outcome, so they cannot be swapped.
 */
export const fundingFr: typeof fundingEn = {
  CreditLimitFunding: {
    headerTitle: 'Votre dépôt',
    pageTitle: 'Fixez votre limite de crédit',
    pageSubtitle:
      'Votre dépôt devient votre limite. Il vous est rendu quand vous fermez votre carte sans solde.',
    limitLabel: 'Limite de crédit',
    lower: 'Baisser la limite',
    raise: 'Hausser la limite',
    hint: 'Par tranches de 50 $, jusqu’à 10 000 $',
    cta: 'Vérifier le dépôt',
    reviewTitle: 'Vérifiez votre dépôt',
    errorMessages: {
      multipleOf50: 'Entrez un multiple de 50 $.',
      moreThan10k: 'La limite maximale est de 10 000 $.',
      lowerThanCurrentLimit: 'La nouvelle limite ne peut pas être inférieure à l’actuelle.',
    },
  },
  CreditLimitIncreaseRequest: {
    headerTitle: 'Augmenter la limite',
    pageTitle: 'Choisissez votre nouvelle limite',
    pageSubtitle: 'Ajoutez à votre dépôt de garantie et votre limite de ${limit} augmentera d’autant.',
    cta: 'Vérifier la hausse',
    fundFrom: 'Compte à débiter',
    chooseAccount: 'Choisir un compte bancaire',
    linkAccount: 'Lier un compte bancaire',
    linkAnotherAccount: 'Lier un compte de plus',
    linkDifferentAccount: 'Lier un autre compte',
    loadFailed: 'Impossible de charger vos comptes bancaires.',
    tryAgain: 'Réessayer',
  },
  creditLimitIncreaseReviewSheet: {
    headerTitle: 'Vérifiez la hausse',
    currentLimit: 'Limite actuelle',
    newLimit: 'Nouvelle limite',
    deposit: 'Dépôt de garantie',
    authorization: 'En confirmant, vous autorisez un seul retrait de ${amount} dans ce compte.',
    agreementLink: 'Accord de débit préautorisé',
    cta: 'Virer ${amount}',
    failed: 'Le virement n’a pas pu être lancé. Rien n’a été débité. Veuillez réessayer.',
    unknown: 'Impossible de confirmer le virement. Réessayez : il ne sera fait qu’une fois.',
  },
  CreditFundsPendingScreen: {
    headerTitle: 'Votre dépôt',
    headerTitle2: 'Dépôt refusé',
    pageTitle: 'Votre dépôt est en route',
    pageTitleFailure: 'Nous n’avons pas reçu votre dépôt',
    pageSubHeader: 'Nous vous écrirons dès son arrivée. Revenez ensuite ici pour terminer votre demande.',
    pageSubHeaderFailure:
      'Votre banque a refusé le virement. Vérifiez votre solde ou choisissez un autre compte.',
    ctaLabelTryAgain: 'Réessayer',
    ctaLabelReturnToHomepage: 'Retour à l’accueil',
    steps: {
      setCreditLimit: { title: 'Fixez votre limite', subtitle: 'Vous avez choisi votre dépôt de garantie.' },
      waitForFundsToTransfer: {
        title: 'Attendez le virement',
        subtitle: 'Comptez de 3 à 5 jours ouvrables.',
        failedStatus: { title: 'Le virement a échoué', subtitle: 'Rien n’a été retiré de votre compte.' },
      },
      acceptAgreements: { title: 'Acceptez les conventions', subtitle: 'Lisez vos taux et vos conditions.' },
      startUsingCard: {
        title: 'Utilisez votre carte',
        subtitle: 'Votre carte virtuelle fonctionne aussitôt.',
      },
    },
  },
  creditLimitIncreaseEducationScreen: {
    headerTitle: 'Limite de crédit',
    pageTitle: 'Comment obtenir une limite plus élevée',
    pageSubHeader: 'Aucune demande à faire : nous examinons votre compte régulièrement.',
    ctaLabelGotIt: 'Compris',
    steps: {
      keepSpending: { title: 'Utilisez votre carte', subtitle: 'Payez à temps et respectez votre limite.' },
      waitAFewMonths: {
        title: 'Patientez quelques mois',
        subtitle: 'Nous regardons plusieurs relevés de suite.',
      },
      notify: {
        title: 'Nous vous ferons signe',
        subtitle: 'Votre limite ne monte jamais sans votre accord.',
      },
    },
  },
  creditLimitIncreasePendingScreen: {
    headerTitle: 'Limite de crédit',
    pageTitle: 'Votre hausse est en cours',
    pageSubHeader:
      'Votre limite montera dès l’arrivée du dépôt. D’ici là, utilisez votre carte comme d’habitude.',
    ctaLabelGotIt: 'Compris',
    steps: {
      securityFunds: {
        title: 'Ajoutez à votre dépôt',
        subtitle: 'Nous avons demandé les fonds à votre banque.',
      },
      waitForFundsToTransfer: {
        title: 'Attendez le virement',
        subtitle: 'Comptez de 3 à 5 jours ouvrables.',
      },
      limitIncreaseConfirmed: {
        title: 'Profitez de votre limite',
        subtitle: 'Un courriel vous le confirmera.',
      },
    },
  },
  creditCheckFailedScreen: {
    headerTitle: 'Votre demande',
    title: 'Une autre carte pourrait vous convenir',
    bodyText:
      'Nous ne pouvons pas vous offrir la carte de crédit Kelms aujourd’hui, mais vous pouvez demander notre carte garantie.',
    securedSection: {
      title: 'Carte garantie Kelms',
      bodyText:
        'Fixez votre limite avec un dépôt remboursable, bâtissez votre crédit et accumulez des points.',
      cta: 'Demander cette carte',
    },
    learnMore: 'Pourquoi ce refus?',
    learnMoreSheet: { title: 'Notre décision' },
  },
};
