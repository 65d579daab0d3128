import type { ComponentType } from 'react';
import { kit } from '../kit';
import { addWithConfig } from './withConfig';

/** Lets a component take the kit's style props, and gives it the theme's look of that name. */
export const makeNBComponent = <Props>(component: ComponentType<Props>, name = 'fake_component') =>
  kit.styled(component, name);

/** The same, and lets it make variants of itself. */
export const makeUclComponent = <Props>(component: ComponentType<Props>, name?: string) =>
  addWithConfig(makeNBComponent(component, name));
