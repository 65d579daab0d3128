/*
 * Keeps the device's push token for the components below; it is undefined until someone sets it.
 */
import { createContext, type PropsWithChildren, use, useCallback, useState } from 'react';
import noop from '@/core/utils/noop';

export interface PushNotificationToken {
  type: string;
  data: string;
}

interface DeviceValue {
  pushNotificationToken?: PushNotificationToken;
  setPushNotificationToken: (token: PushNotificationToken) => void;
}

export const DeviceContext = createContext<DeviceValue>({ setPushNotificationToken: noop });

export const useDeviceContext = () => use(DeviceContext);

export function DeviceProvider({ children }: PropsWithChildren) {
  const [pushNotificationToken, setToken] = useState<PushNotificationToken>();
  // Stores a copy, so later changes to the caller's object don't reach the state. Setting the same
  // token again still renders again, since the copy is a new object.
  const setPushNotificationToken = useCallback((token: PushNotificationToken) => setToken({ ...token }), []);
  return (
    <DeviceContext value={{ pushNotificationToken, setPushNotificationToken }}>{children}</DeviceContext>
  );
}
