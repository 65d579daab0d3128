import { isProduction } from '../config/environment';
import type { ServiceMode } from '../constants/ordering';
import noop from '../utils/noop';
import { createQuietContext } from '../utils/quietContext';
import type { FlagUser } from './client/flagUser';
import type { FlagRecord, FlagValue } from './flagValues';
import type { LaunchDarklyFlag } from './launchDarklyFlag';

export { LaunchDarklyFlag } from './launchDarklyFlag';

export interface SignedInUser {
  cognitoId?: string | null;
  vqLegacyCognitoId?: string | null;
  details?: object | null;
}

export interface SelectedStore {
  _id?: string | null;
  number?: string | null;
  physicalAddress?: object | null;
}

export interface LDContextValue {
  /** Asks for the flag's value for a user with these attributes. False if the service doesn't answer soon. */
  attemptGetUpdatedLdFlag: <Flag extends LaunchDarklyFlag>(
    flag: Flag,
    attributes?: Partial<FlagUser>,
  ) => Promise<FlagValue<Flag> | false>;
  flags: FlagRecord;
  flagOverrides: FlagRecord;
  ldUser: FlagUser | null;
  /** True once the flag service knows the signed-in guest. */
  ldUserIsAuthenticated: boolean;
  login: (user: SignedInUser) => void;
  logout: () => void;
  updateCheckoutSelections: (selections: object) => void;
  updateServiceMode: (serviceMode: ServiceMode | null) => void;
  /** Merges fields of the record itself, such as `email`. */
  updateUser: (fields: Partial<FlagUser>) => void;
  /** Merges custom attributes. */
  updateUserAttributes: (attributes: object) => void;
  updateUserDeviceId: (deviceId: string) => void;
  updateUserLiveLocation: (position: { lat: number; lng: number }) => void;
  updateUserLocale: (locale: { language: string; region: string }) => void;
  updateUserStore: (store: SelectedStore | null) => void;
}

const flagContext = createQuietContext<LDContextValue>({
  attemptGetUpdatedLdFlag: async () => false,
  flags: {},
  flagOverrides: {},
  ldUser: null,
  ldUserIsAuthenticated: false,
  login: noop,
  logout: noop,
  updateCheckoutSelections: noop,
  updateServiceMode: noop,
  updateUser: noop,
  updateUserAttributes: noop,
  updateUserDeviceId: noop,
  updateUserLiveLocation: noop,
  updateUserLocale: noop,
  updateUserStore: noop,
});

export const LDContext = flagContext.Provider;
export const useLDContext = flagContext.useMembers;
const { useSelected } = flagContext;

/** The flag's value, or nothing when the service gave none: callers bring their own default. */
export function useFlag<Flag extends LaunchDarklyFlag>(flag: Flag): FlagValue<Flag> | undefined {
  return useSelected(({ flags, flagOverrides }) => {
    const override = isProduction ? undefined : flagOverrides[flag];
    return (override ?? flags[flag] ?? undefined) as FlagValue<Flag> | undefined;
  });
}
