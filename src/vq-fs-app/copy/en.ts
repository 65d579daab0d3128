/*
 * Merges the English texts of the shell and the features into the one object that `getCopy`
 * returns for English. Its inferred type is the shape that the French table must have, so a text
 * added here needs a French one to compile.
 */
import { en as accounts } from '../accounts/copy/en';
import { en as amount } from '../amount/copy/en';
import { en as application } from '../application/copy/en';
import { en as bankLink } from '../bank-link/copy/en';
import { en as cardForms } from '../card-forms/copy/en';
import { en as cards } from '../cards/copy/en';
import { en as components } from '../components/copy/en';
import { en as credit } from '../credit/copy/en';
import { en as everyday } from '../everyday/copy/en';
import { en as funding } from '../funding/copy/en';
import { en as home } from '../home/copy/en';
import { en as offers } from '../offers/copy/en';
import { en as p2p } from '../p2p/copy/en';
import { en as passcode } from '../passcode/copy/en';
import { en as pdf } from '../pdf/copy/en';
import { en as profile } from '../profile/copy/en';
import { en as savings } from '../savings/copy/en';
import { en as security } from '../security/copy/en';
import { en as signIn } from '../sign-in/copy/en';
import { en as signUp } from '../sign-up/copy/en';
import { en as support } from '../support/copy/en';
import { en as shell } from './shell/en';

/**
 * The spread is shallow: if two modules export the same top-level section, the later one replaces
 * it whole, nested texts included.
 */
export const en = {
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
