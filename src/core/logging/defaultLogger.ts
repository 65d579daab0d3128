/*
 * Builds the logger that the app shares, from fields about the build and the user and a chain of
 * middlewares that run in the listed order. The category is chosen first, on the record as the
 * caller made it. Masking comes last, so that it also covers the fields that the earlier steps
 * add.
 */
import { getRuntimeVersion, getUpdateId } from '@/platform/build/buildInfo';
import { identityStore } from '@/platform/storage/identityStore';
import { brand, env, platform } from '../config/environment';
import { StorageKeys } from '../storage/storageKeys';
import { Logger } from './logger';
import { loggingContextMiddleware } from './loggingContext';
import { deviceIdMiddleware, errorCategoryMiddleware, uuidScrubberMiddleware } from './middlewares';
import { maskSecretsMiddleware } from './secretMasking';

/** The app's logger. It is created before the storage has been read, so `userId` may still be empty. */
export const defaultLogger = Logger(
  {
    appVersionCode: getRuntimeVersion() ?? env(),
    appflowBuildId: getUpdateId(),
    brand: brand(),
    platform: platform(),
    stage: env(),
    userId: identityStore.getItem(StorageKeys.USER_AUTH_TOKEN) ?? undefined,
  },
  {},
  {
    middlewares: [
      errorCategoryMiddleware,
      uuidScrubberMiddleware,
      deviceIdMiddleware,
      loggingContextMiddleware,
      maskSecretsMiddleware,
    ],
  },
);

export default defaultLogger;
