import type { PropsWithChildren } from 'react';
import { PortalRenderer, theme, UclProvider } from '@/universal-components';

/** Lets a screen of the design system show the component library's toasts and the like. */
export const UclWrapper = ({ children }: PropsWithChildren) => (
  <UclProvider theme={theme}>
    {children}
    <PortalRenderer />
  </UclProvider>
);
