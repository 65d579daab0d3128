/*
 * Makes the kit's button with named taps for monitoring, and attaches its group as Button.Group.
 */
import { addWithConfig } from '../config/withConfig';
import { kit } from '../kit';
import { withDataDogTracking } from './withDataDogTracking';

export const Button = Object.assign(addWithConfig(withDataDogTracking(kit.Button)), {
  Group: addWithConfig(kit.Button.Group),
});
