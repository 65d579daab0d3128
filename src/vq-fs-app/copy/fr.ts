import { fr as application } from '../application/copy/fr';
import { fr as components } from '../components/copy/fr';
import type { en } from './en';
import { fr as shell } from './shell/fr';

export const fr: typeof en = {
  ...shell,
  ...application,
  ...components,
};
