/*
 * Holds the French words and addresses of the built-in offers, key for key as in English. The
 * English copy is imported as a type only, so nothing of it is loaded from here at run time. The
 * addresses lead to pages under `/fr-CA`.
 */
import { financialSiteUrl } from '../../links/webSites';
import type { en } from './en';

/**
 * The annotation makes the compiler refuse a missing or an extra key. It can't check the arrays,
 * which are plain `string[]`, so keep the number and order of the English entries by hand.
 * `terms.slice(-4)` takes the text before the link, its label, its address and the text after:
 * were the last entry dropped, 'Lisez les ' would become the label and 'conditions complètes' the
 * address. The first welcome entry is the heading, and the first three steps are numbered here
 * too.
 */
export const fr: typeof en = {
  mediaCardHomePage: {
    termsLinkLabel: 'Des conditions s’appliquent',
    buttonTextApplyNow: 'Faire une demande',
    buttonTextLearnMore: 'En savoir plus',
    buttonTextClaim: 'En profiter',
    claimFailed: 'Nous n’avons pas pu activer cette offre. Veuillez réessayer.',
    claimed: 'L’offre est à vous. Le code vous a été envoyé par courriel.',
    flicklane: {
      title: 'Offre Flicklane',
      subtitlePreSignup: 'Avec la carte vient Flicklane',
      subtitlePostSignup: 'La soirée cinéma, on vous l’offre',
      description: 'La carte de crédit Kelms donne droit à trois mois de films et de séries.',
      buttonUrlClaim: financialSiteUrl('/fr-CA/offers/flicklane'),
      terms: [
        'Ce texte est un exemple. Il n’engage personne.',
        'L’offre s’adresse aux titulaires d’une carte de crédit Kelms en règle et vaut une seule fois.',
        'Elle couvre trois mois du forfait standard de Flicklane.',
        'Le forfait prend ensuite fin, à moins que vous choisissiez de le payer.',
        'L’offre n’est ni monnayable ni transférable.',
      ],
      offerSheet: {
        header: 'Votre offre',
        claimButtonText: 'Activée',
        title: 'Trois mois de Flicklane',
        description: 'Nous avons envoyé votre code à :',
        howToUseTitle: 'Comment l’utiliser',
        howToUseSteps: [
          'Ouvrez notre courriel et copiez le code.',
          'Connectez-vous à Flicklane ou créez un compte.',
          'Entrez le code sous « Échanger ».',
          'Rien reçu? Jetez un œil à vos courriels indésirables.',
        ],
      },
    },
    welcomeOffer: {
      title: 'Offre de bienvenue',
      subtitle: 'Commencez avec 2 000 points',
      description: 'Votre premier achat avec la carte de crédit Kelms vous vaut une semaine de café.',
      buttonUrlLearnMore: financialSiteUrl('/fr-CA/offers/welcome'),
      terms: [
        'Offre de bienvenue',
        'Ce texte est un exemple. Il n’engage personne.',
        'Chaque nouveau titulaire reçoit 2 000 points après son premier achat. Les avances de fonds ne comptent pas.',
        'Lisez les ',
        'conditions complètes',
        financialSiteUrl('/fr-CA/offers/welcome'),
        ' avant de faire votre demande.',
      ],
    },
    transora: {
      title: 'Offre Transora',
      subtitle: 'Plus de points en route vers le travail',
      description: 'Payez votre passage Transora avec votre carte Kelms et gagnez cinq points par dollar.',
      buttonUrlLearnMore: financialSiteUrl('/fr-CA/offers/transora'),
      terms: [
        'Ce texte est un exemple. Il n’engage personne.',
        'Les passages payés à bord avec la carte de crédit Kelms donnent cinq points par dollar.',
        'Lisez les ',
        'conditions complètes',
        financialSiteUrl('/fr-CA/offers/transora'),
        ' pour connaître les lignes participantes.',
      ],
    },
  },
};
