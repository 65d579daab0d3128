/*
 * The kit's switch, with `md` configured as its size.
 */
import { withConfig } from '../config/withConfig';
import { kit } from '../kit';

export const Switch = withConfig(kit.Switch, { size: 'md' });
