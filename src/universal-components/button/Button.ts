import type { ComponentProps, Ref } from 'react';
import type { HostInstance } from 'react-native';
import { addWithConfig } from '../config/withConfig';
import { kit } from '../kit';
import { withDataDogTracking } from './withDataDogTracking';

type KitButtonProps = ComponentProps<typeof kit.Button> & { ref?: Ref<HostInstance> };

export const Button = Object.assign(addWithConfig(withDataDogTracking<KitButtonProps>(kit.Button)), {
  Group: addWithConfig(kit.Button.Group),
});
