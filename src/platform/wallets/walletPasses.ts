import { requireOptionalNativeModule } from 'expo';

export { isDevice as isPhysicalDevice } from 'expo-device';

interface WalletPassesModule {
  canAddPasses(): boolean;
  /** Resolves once the wallet has the pass. */
  addPass(encodedPass: string): Promise<void>;
}

// A build without this native module can't add passes.
const getModule = () => requireOptionalNativeModule<WalletPassesModule>('WalletPasses');

export const canAddPasses = () => Boolean(getModule()?.canAddPasses());

export const addPassFromUrl = (encodedPass: string) =>
  getModule()?.addPass(encodedPass) ?? Promise.reject(new Error('This build has no wallet for passes'));
