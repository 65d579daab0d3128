import type { ComponentType } from 'react';

/** Will show the component in the mobile header, in place of its back button, for as long as it is mounted. */
export const portalToHeader =
  <Props>(_component: ComponentType<Props>): ComponentType<Props> =>
  () =>
    null;
