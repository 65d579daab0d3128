import * as Network from 'expo-network';

export interface Connection {
  connected: boolean;
  connectionType: string;
}

const toConnection = ({ isConnected, type }: Network.NetworkState): Connection => ({
  connected: isConnected ?? false,
  connectionType: (type ?? 'none').toLowerCase(),
});

/** A phone that wakes up, or changes from Wi-Fi to mobile data, has no connection for a moment. */
const SHORT_LOSS_MS = 1000;

const readConnection = async () => toConnection(await Network.getNetworkStateAsync());

export async function getConnection() {
  const connection = await readConnection();
  if (connection.connected) return connection;
  await new Promise((resolve) => setTimeout(resolve, SHORT_LOSS_MS));
  return readConnection();
}

/** Calls the listener after each change, but for short losses. Returns a function that removes it. */
export const onConnectionChange = (listener: (connection: Connection) => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const subscription = Network.addNetworkStateListener((state) => {
    const connection = toConnection(state);
    clearTimeout(timer);
    if (connection.connected) listener(connection);
    else timer = setTimeout(() => listener(connection), SHORT_LOSS_MS);
  });
  return () => {
    clearTimeout(timer);
    subscription.remove();
  };
};
