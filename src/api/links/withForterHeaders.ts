import { ApolloLink } from '@apollo/client/link';
import { withHeaders } from './withHeaders';

/** Tells the fraud prevention service's device id to the servers, and to whoever else must send it. */
class FraudPreventionLink extends ApolloLink {
  deviceId: string | undefined;
  ttiForterToken: string | undefined;
  private isEnabled = false;
  private readonly listeners = new Set<() => void>();

  constructor() {
    const addHeaders = withHeaders(() => ({
      'x-fraud-device-id': this.deviceId,
      'x-fraud-token': this.ttiForterToken,
    }));
    super((operation, forward) =>
      this.isEnabled ? addHeaders.request(operation, forward) : forward(operation),
    );
  }

  setEnabled(isEnabled: boolean | undefined) {
    this.isEnabled = isEnabled === true;
  }

  setDeviceId(deviceId: string | undefined) {
    this.deviceId = deviceId;
    for (const listener of this.listeners) listener();
  }

  /** The id is known some time after the start. Returns what ends the listening. */
  readonly onDeviceId = (listener: () => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };
}

export const withForterHeaders = new FraudPreventionLink();
