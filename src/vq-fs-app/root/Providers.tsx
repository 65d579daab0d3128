/*
 * Nests the app's contexts around its children, from the query client on the outside to the
 * guest's data on the inside. The outer providers take what the host hands over, such as the user,
 * the logger and the optional analytics, and stay mounted through a wipe. The inner ones are built
 * from a list and sit under a key that a wipe task raises, so one wipe drops all their state
 * together with that of the screens below them.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import {
  type ComponentType,
  createElement,
  Fragment,
  type PropsWithChildren,
  type ReactNode,
  useEffect,
  useReducer,
} from 'react';
import { AddressSearchProvider } from '../application/address/AddressSearchProvider';
import { KycApplicationProvider } from '../application/store/KycApplicationProvider';
import { AccountProvider } from '../contexts/accountContext';
import { CardProvider } from '../contexts/cardsContext';
import { CustomerProvider } from '../contexts/customerContext';
import { DeviceProvider } from '../contexts/deviceContext';
import { type EventAnalysis, EventAnalyticsProvider } from '../contexts/eventAnalyticsContext';
import { type HostLogger, LoggerProvider } from '../contexts/loggerContext';
import { NavigationProvider } from '../contexts/navigationContext';
import { queryClient } from '../contexts/queryClient';
import { SubAccountTypeProvider } from '../contexts/subAccountTypeContext';
import { UserProvider, type VqUser } from '../contexts/userContext';
import { TransactionProvider } from '../p2p/TransactionProvider';
import { addWipeTask } from '../session/wipe';
import { SheetProvider } from '../sheets/SheetProvider';

/** What holds a guest's data, outermost first. */
const guestProviders: ComponentType<PropsWithChildren>[] = [
  CustomerProvider,
  AccountProvider,
  SubAccountTypeProvider,
  CardProvider,
  TransactionProvider,
  KycApplicationProvider,
  AddressSearchProvider,
  SheetProvider,
];

interface ProvidersProps {
  vqUser: VqUser;
  eventAnalysis?: EventAnalysis;
  logger: HostLogger;
}

/** Remounted when the guest's data is wiped. Even a late answer can't put it back then. */
function GuestProviders({ children }: PropsWithChildren) {
  // The reducer takes no action, so `renew` can be called bare. React keeps its identity stable,
  // which is why the effect below needs no dependencies.
  const [generation, renew] = useReducer((count: number) => count + 1, 0);
  // Whatever `addWipeTask` returns becomes the effect's cleanup on unmount.
  useEffect(() => addWipeTask(renew), []);
  // A new key makes React unmount the old subtree and mount a fresh one. `reduceRight` starts at
  // the end of the list, so SheetProvider wraps the children directly and CustomerProvider ends up
  // outermost.
  return (
    <Fragment key={generation}>
      {guestProviders.reduceRight<ReactNode>(
        (inner, Provider) => createElement(Provider, null, inner),
        children,
      )}
    </Fragment>
  );
}

export function Providers({ vqUser, eventAnalysis, logger, children }: PropsWithChildren<ProvidersProps>) {
  return (
    <QueryClientProvider client={queryClient}>
      <NavigationProvider>
        <EventAnalyticsProvider eventAnalysis={eventAnalysis}>
          <LoggerProvider logger={logger}>
            <DeviceProvider>
              <UserProvider vqUser={vqUser}>
                <GuestProviders>{children}</GuestProviders>
              </UserProvider>
            </DeviceProvider>
          </LoggerProvider>
        </EventAnalyticsProvider>
      </NavigationProvider>
    </QueryClientProvider>
  );
}
