import { deviceStore } from '@/platform/storage/deviceStore';

/** Each is followed by the guest's `kelmpayId`. */
export const AsyncDataKeys = {
  userProfile: '@userProfile',
  AllTransactionUser: '@AllTransactionUsers',
} as const;

/** Records in the device's plain store. Nothing secret belongs here. */
export const Cache = {
  storeData: (key: string, value: unknown) => deviceStore.set(key, JSON.stringify(value)),
  async getData<Value>(key: string): Promise<Value | null> {
    const [entry] = await deviceStore.getMany([key]);
    return entry?.[1] ? JSON.parse(entry[1]) : null;
  },
};
