import { en as application } from '../application/copy/en';
import { en as components } from '../components/copy/en';
import { en as shell } from './shell/en';

export const en = {
  ...shell,
  ...application,
  ...components,
};
