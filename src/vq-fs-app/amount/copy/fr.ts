/*
 * Holds the French texts for amounts and deposits. Non-breaking spaces keep the digits and the
 * dollar sign on one line.
 */
import type { en } from './en';

export const fr: typeof en = {
  funding: {
    amount: 'Montant',
    enterAmount: 'Entrez un montant',
    depositTime: 'Délai du dépôt',
    period: 'Instantané',
  },
  amountInput: {
    label: 'Montant',
    custom: 'Autre',
    placeholder: 'Entrez un montant',
    maximumHint: 'Dépôt maximal de 1\u00a0000\u00a0$',
    maximumError: 'Le dépôt maximal est de 1\u00a0000\u00a0$. Veuillez réessayer',
  },
};
