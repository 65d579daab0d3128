/*
 * Merges the French texts into the table that `getCopy` returns for French. English is imported as
 * a type alone, so this module needs none of its texts at run time.
 */
import { fr as accounts } from '../accounts/copy/fr';
import { fr as amount } from '../amount/copy/fr';
import { fr as application } from '../application/copy/fr';
import { fr as bankLink } from '../bank-link/copy/fr';
import { fr as cardForms } from '../card-forms/copy/fr';
import { fr as cards } from '../cards/copy/fr';
import { fr as components } from '../components/copy/fr';
import { fr as credit } from '../credit/copy/fr';
import { fr as everyday } from '../everyday/copy/fr';
import { fr as funding } from '../funding/copy/fr';
import { fr as home } from '../home/copy/fr';
import { fr as offers } from '../offers/copy/fr';
import { fr as p2p } from '../p2p/copy/fr';
import { fr as passcode } from '../passcode/copy/fr';
import { fr as pdf } from '../pdf/copy/fr';
import { fr as profile } from '../profile/copy/fr';
import { fr as savings } from '../savings/copy/fr';
import { fr as security } from '../security/copy/fr';
import { fr as signIn } from '../sign-in/copy/fr';
import { fr as signUp } from '../sign-up/copy/fr';
import { fr as support } from '../support/copy/fr';
import type { en } from './en';
import { fr as shell } from './shell/fr';

/**
 * `typeof en` makes a missing section a compile error. An extra one that comes in through a spread
 * isn't reported, but the copy test compares the paths and finds it. The order is that of the
 * English table, so a repeated section would come from the same feature in both.
 */
export const fr: typeof en = {
  ...shell,
  ...offers,
  ...credit,
  ...cardForms,
  ...bankLink,
  ...savings,
  ...funding,
  ...everyday,
  ...cards,
  ...accounts,
  ...profile,
  ...security,
  ...support,
  ...home,
  ...passcode,
  ...amount,
  ...pdf,
  ...p2p,
  ...application,
  ...components,
  ...signIn,
  ...signUp,
};
