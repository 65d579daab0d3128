import { readBuildSettings } from '../build/buildSettings';
import { requestJson } from '../services/http';

// A browser has no updates. Given the address of the local stand-in, it goes through their steps with an id alone.

const RUNNING = 'runningUpdateId';

const getAddress = () => readBuildSettings<{ services: { updates?: string } }>().services?.updates;
const getRunningId = () => sessionStorage.getItem(RUNNING) ?? undefined;

export const updateService = {
  isEnabled: () => getAddress() !== undefined,
  getRunningId,
  getChannel: () => undefined,
  async checkForUpdateAsync() {
    const { id } = await requestJson<{ id?: string }>(`${getAddress()}/manifest`);
    return id ? { isAvailable: true, manifest: { id } } : { isAvailable: false };
  },
  async fetchUpdateAsync() {
    const { id } = await requestJson<{ id: string }>(`${getAddress()}/bundle`);
    const isNew = id !== getRunningId();
    sessionStorage.setItem(RUNNING, id);
    return { isNew };
  },
  reloadAsync: async () => location.reload(),
  getConfigValues: () => ({}),
};
