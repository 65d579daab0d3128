import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';

export const registerApp = (getRoot: () => ComponentType) => registerRootComponent(getRoot());
