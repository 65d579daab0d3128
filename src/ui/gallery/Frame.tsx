import { NavigationContainer } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { theme, UclProvider } from '@/universal-components';

/** What shared pieces need around them. Links lead nowhere here. */
export const Frame = ({ children }: PropsWithChildren) => (
  <NavigationContainer>
    <UclProvider theme={theme}>{children}</UclProvider>
  </NavigationContainer>
);
