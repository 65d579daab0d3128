import { randomUUID } from 'expo-crypto';
import { deviceStore } from '../storage/deviceStore';

const ENTRY = 'installationId';

/** Made at the first call, and kept until the app is removed. */
export async function getInstallationId() {
  const [[, stored] = []] = await deviceStore.getMany([ENTRY]);
  if (stored) return stored;
  const id = randomUUID();
  await deviceStore.set(ENTRY, id);
  return id;
}
