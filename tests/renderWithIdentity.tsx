import { createHash } from 'node:crypto';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { waitFor } from '@testing-library/react-native';
import { type ComponentType, type PropsWithChildren, useEffect } from 'react';
import { NEVER } from 'rxjs';
import { createClient } from '@/api/createClient';
import { settings } from '@/core/config/settings';
import { LaunchDarklyFlag, LDContext, useLDContext } from '@/core/flags/flagContext';
import { navigationRef } from '@/core/navigation/navigationRef';
import { doubtSession, getCurrentSession } from '@/core/session/session';
import noop from '@/core/utils/noop';
import { AuthProvider } from '@/identity/AuthProvider';
import { type AuthContextValue, useAuthContext } from '@/identity/authContext';
import { OTPAuthDeliveryMethod } from '@/identity/model/otpDelivery';
import { fetchInTime } from '@/platform/services/http';
import type { Servers } from './miniatureServers';
import { renderWithProviders } from './renderWithProviders';

interface IdentityApp {
  servers: Servers;
  /** By route name; the first one is open at the start. */
  screens: Record<string, ComponentType>;
  otpMethod?: OTPAuthDeliveryMethod;
  /** Gets the auth context's value whenever it is drawn anew. */
  onAuth?: (auth: AuthContextValue) => void;
}

const Stack = createNativeStackNavigator();

const createTestClient = ({ main, gateway }: Servers['addresses']) =>
  createClient({
    addresses: { main: `${main}/graphql`, gateway: `${gateway}/graphql` },
    headers: {},
    localeChanges: NEVER,
    getSession: getCurrentSession,
    doubtSession,
    getFlags: () => ({}),
    logger: { warn: noop, error: noop },
    digest: async (text) => createHash('sha256').update(text).digest('hex'),
    fetch: fetchInTime,
  });

function Flags({ otpMethod, children }: PropsWithChildren<{ otpMethod: OTPAuthDeliveryMethod }>) {
  const flags = { [LaunchDarklyFlag.ENABLE_ONE_TIME_PASSWORD]: otpMethod };
  return <LDContext value={{ ...useLDContext(), flags }}>{children}</LDContext>;
}

function AuthReader({ onAuth }: Required<Pick<IdentityApp, 'onAuth'>>) {
  const auth = useAuthContext();
  useEffect(() => onAuth(auth));
  return null;
}

/** Opens screens in an app whose guests sign in and out at the miniature servers. */
export async function renderWithIdentity({
  servers,
  screens,
  otpMethod = OTPAuthDeliveryMethod.All,
  onAuth = noop,
}: IdentityApp) {
  settings.services = { userPool: `${servers.addresses.services}/user-pool` };
  let isSettled = false;
  const observe = (auth: AuthContextValue) => {
    isSettled = !auth.loading;
    onAuth(auth);
  };
  const app = await renderWithProviders(
    <Flags otpMethod={otpMethod}>
      <ApolloProvider client={createTestClient(servers.addresses)}>
        <AuthProvider>
          <AuthReader onAuth={observe} />
          <NavigationContainer navigationInChildEnabled ref={navigationRef}>
            <Stack.Navigator>
              {Object.entries(screens).map(([name, component]) => (
                <Stack.Screen component={component} key={name} name={name} />
              ))}
            </Stack.Navigator>
          </NavigationContainer>
        </AuthProvider>
      </ApolloProvider>
    </Flags>,
  );
  await waitFor(() => expect(isSettled).toBe(true));
  return app;
}
