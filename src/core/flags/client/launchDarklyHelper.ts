import { deviceId } from '@/platform/device/deviceInfo';
import { createFlagService, type FlagService, type FlagServiceConfig } from '@/platform/services/flagService';
import { createTurns } from '@/platform/takeTurns';
import { getApiKey } from '../../config/environment';
import { getServiceAddress } from '../../config/settings';
import { loadRegion } from '../../locale/localeInference';
import { defaultLogger } from '../../logging/defaultLogger';
import { logFailure } from '../../logging/logFailure';
import { init as initLogService } from '../../logging/logServiceSink';
import WebLocalStorage, { StorageKeys } from '../../storage/webLocalStorage';
import { haveSameValues, withTimeLimit } from '../../utils/general';
import noop from '../../utils/noop';
import type { FlagRecord } from '../flagValues';
import { LaunchDarklyFlag } from '../launchDarklyFlag';
import {
  createAnonymousUser,
  createAppAttributes,
  type FlagUser,
  mergeAttributes,
  normalizeUserAttributes,
} from './flagUser';

export { LaunchDarklyFlag } from '../launchDarklyFlag';
export { normalizeUserAttributes } from './flagUser';

const CHANGE_LISTENER_ID = 'CHANGE_LISTENER_ID';
const SERVICE_WAIT_MS = 2000;
/** After this, whoever waits for the flags goes on without the service. */
const START_LIMIT_MS = 3000;

type ChangeListener = (flags: FlagRecord) => void;

export interface UserUpdate {
  /** Missing when the service already knew all of it. */
  newFlags: FlagRecord | undefined;
  userAttributes: FlagUser;
}

function createDeferred() {
  let resolve: () => void = noop;
  let reject: (reason: unknown) => void = noop;
  const promise = new Promise<void>((onResolve, onReject) => {
    resolve = onResolve;
    reject = onReject;
  });
  return { promise, resolve, reject };
}

const isJson = (value: unknown) => typeof value === 'object';

/** The app's one way to the flag service. */
export class LaunchDarklyHelper {
  private static instance: LaunchDarklyHelper | undefined;

  /** The latest flags, for code that can't use an accessor. */
  allFlagsSync: FlagRecord | undefined;
  /** Resolved when the first start has ended, well or badly. */
  readonly isLaunchDarklyReadyDeferred = createDeferred();
  launchDarkly: FlagService | undefined;

  private readonly createClient: () => FlagService;
  private user = createAnonymousUser();
  /** The user whom the service has confirmed. */
  private sentUser: FlagUser | undefined;
  /**
   * Changes of the user run one after the other, so that one guest's attributes can't end up in the next one's
   * record.
   */
  private readonly takeTurn = createTurns();
  private changeListener: ChangeListener | undefined;

  constructor(createClient = (): FlagService => createFlagService(() => getServiceAddress('flags'))) {
    this.createClient = createClient;
  }

  static __hydrate(instance: LaunchDarklyHelper) {
    LaunchDarklyHelper.instance = instance;
  }

  static getInstance() {
    LaunchDarklyHelper.instance ??= new LaunchDarklyHelper();
    return LaunchDarklyHelper.instance;
  }

  static flattenFlags = (flags: FlagRecord): FlagRecord => ({ ...flags });

  /** Starts the client with the user of the app's last run. */
  static async init() {
    const helper = LaunchDarklyHelper.getInstance();
    const mobileKey = getApiKey({ key: 'launchDarklyMobileKey', region: loadRegion() });
    const stored = WebLocalStorage.getItem<FlagUser>(StorageKeys.LAUNCH_DARKLY_USER_ATTRIBUTES);
    const user = helper.initUserAttributes(stored ?? undefined);
    return helper.setClient({ mobileKey, evaluationReasons: true }, user);
  }

  get userAttributes() {
    return this.user;
  }

  initUserAttributes(stored: Partial<FlagUser> = {}): FlagUser {
    return mergeAttributes(createAnonymousUser(), stored, createAppAttributes(deviceId));
  }

  async setClient(config: FlagServiceConfig, user: FlagUser) {
    await this.close();
    const client = this.createClient();
    this.launchDarkly = client;
    this.user = user;
    this.listenForChanges();
    await client.configure(config, user, SERVICE_WAIT_MS);
    this.sentUser = user;
    return client;
  }

  async close() {
    await this.launchDarkly?.close();
  }

  /** From now on the listener gets all flags whenever they have been read anew. There is one at a time. */
  addChangeListener(listener: ChangeListener) {
    this.changeListener = listener;
    this.listenForChanges();
    return () => {
      this.changeListener = undefined;
      this.launchDarkly?.unregisterAllFlagsListener(CHANGE_LISTENER_ID);
    };
  }

  async updateCurrentUser(attributes: object): Promise<UserUpdate> {
    await this.isLaunchDarklyReadyDeferred.promise;
    return this.takeTurn(async () => {
      const user = mergeAttributes<FlagUser>(this.user, normalizeUserAttributes(attributes));
      if (this.sentUser === this.user && haveSameValues(user, this.user))
        return { newFlags: undefined, userAttributes: user };
      return this.switchUser(user);
    });
  }

  /** Goes back to a guest whom nobody knows, on the same device. */
  async clearCurrentUser(): Promise<UserUpdate> {
    await this.isLaunchDarklyReadyDeferred.promise;
    return this.takeTurn(() => {
      const device = this.user.custom?.device_id || deviceId;
      return this.switchUser(mergeAttributes(createAnonymousUser(), createAppAttributes(String(device))));
    });
  }

  /** The flags with each JSON value replaced by the name of its variation. */
  async evaluateFlagVariants(): Promise<FlagRecord> {
    await this.isLaunchDarklyReadyDeferred.promise;
    const variants = LaunchDarklyHelper.flattenFlags(await this.fetchFlags());
    for (const key of Object.keys(variants).filter((name) => isJson(variants[name]))) {
      const detail = await this.launchDarkly?.jsonVariationDetail(key, {});
      if (typeof detail?.variationIndex === 'number')
        variants[key] = `Variation ${detail.variationIndex + 1}`;
    }
    return variants;
  }

  /** Starts or restarts the service. It never rejects: after a failure it returns the flags known so far. */
  start(): Promise<FlagRecord> {
    return this.takeTurn(async () => {
      try {
        const fetching = LaunchDarklyHelper.init().then(() => this.fetchFlags());
        await withTimeLimit(fetching, START_LIMIT_MS, 'The flag service took too long');
        initLogService(this.allFlagsSync?.[LaunchDarklyFlag.DATADOG_LOG_SAMPLE_RATE] as number | undefined);
      } catch (error) {
        if (error instanceof Error) defaultLogger.error({ error, message: 'The flag service did not start' });
        const stored = WebLocalStorage.getItem<FlagRecord>(StorageKeys.LAUNCH_DARKLY_FLAGS);
        if (stored && !this.allFlagsSync) this.publishFlags(stored);
      }
      this.isLaunchDarklyReadyDeferred.resolve();
      return LaunchDarklyHelper.flattenFlags(this.allFlagsSync ?? {});
    });
  }

  private async switchUser(user: FlagUser): Promise<UserUpdate> {
    this.user = user;
    WebLocalStorage.setItem(StorageKeys.LAUNCH_DARKLY_USER_ATTRIBUTES, user);
    await this.launchDarkly?.identify(user);
    this.sentUser = user;
    const newFlags = await this.fetchFlags();
    return { newFlags: LaunchDarklyHelper.flattenFlags(newFlags), userAttributes: user };
  }

  private async fetchFlags(): Promise<FlagRecord> {
    const flags = (await this.launchDarkly?.allFlags()) ?? {};
    WebLocalStorage.setItem(StorageKeys.LAUNCH_DARKLY_FLAGS, flags);
    this.publishFlags(flags);
    return flags;
  }

  private publishFlags(flags: FlagRecord) {
    this.allFlagsSync = flags;
    this.changeListener?.(flags);
  }

  private listenForChanges() {
    if (!this.changeListener) return;
    this.launchDarkly?.registerAllFlagsListener(CHANGE_LISTENER_ID, () => {
      this.isLaunchDarklyReadyDeferred.promise
        .then(() => this.fetchFlags())
        .catch(logFailure('Changed flags could not be read'));
    });
  }
}

/** Starts or restarts the flag service; the flags are those of an earlier run, or none, when that fails. */
export const initLaunchDarkly = () => LaunchDarklyHelper.getInstance().start();
