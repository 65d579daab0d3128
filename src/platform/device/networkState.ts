import * as Network from 'expo-network';

export interface Connection {
  connected: boolean;
  connectionType: string;
}

const toConnection = ({ isConnected, type }: Network.NetworkState): Connection => ({
  connected: isConnected ?? false,
  connectionType: (type ?? 'none').toLowerCase(),
});

export const getConnection = async () => toConnection(await Network.getNetworkStateAsync());

/** Calls back on every change; gives the function that ends it. */
export const onConnectionChange = (listener: (connection: Connection) => void) => {
  const subscription = Network.addNetworkStateListener((state) => listener(toConnection(state)));
  return () => subscription.remove();
};
