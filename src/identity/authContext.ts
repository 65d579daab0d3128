import noop, { asyncNoop } from '@/core/utils/noop';
import { createQuietContext } from '@/core/utils/quietContext';
import type { AuthUser, CommunicationPreference, FavoriteStore, UserInfoChanges } from './model/authUser';

export interface IdentitySession {
  /** Goes to the chain's own servers as the bearer token. */
  idToken: string;
  accessToken: string;
  username: string;
}

export interface SignInRequest {
  email?: string;
  phoneNumber?: string;
  /** Shows the code form once the code is sent, unless false. */
  navigateOnSuccess?: boolean;
  navigateOnSuccessParams?: Record<string, unknown>;
}

/** The sign-up form's values, made ready to send. */
export interface SignUpRequest {
  email: string;
  name: string;
  /** Three letters. */
  country: string;
  phoneNumber?: string;
  dob?: string;
  zipcode?: string;
  wantsPromotionalEmails?: boolean;
  favoriteStores?: FavoriteStore[];
}

export interface UpdateOptions {
  shouldMuteUserInfoErrors?: boolean;
  shouldThrowException?: boolean;
}

export interface AuthContextValue {
  isAuthenticated: boolean;
  /** True until it is known whether a guest is signed in and who it is. */
  loading: boolean;
  user: AuthUser | null;
  /** Where to go after sign-in: a route name, or a path with its query. */
  originLocation: string | null;
  setOriginLocation: (location: string | null) => void;
  /** Sends a one-time code or a sign-in link. */
  signIn: (request: SignInRequest) => Promise<void>;
  /** Signs in with the typed code, then takes the guest to `originLocation` or home. */
  validateOtpCode: (typed: { otpCode: string }) => Promise<void>;
  /** Signs in with the token of a sign-in link. */
  validateLogin: (login: { username: string; jwt: string }) => Promise<void>;
  signUp: (request: SignUpRequest, signInAfterwards?: () => Promise<void>) => Promise<{ jwt?: string }>;
  signOut: () => Promise<void>;
  getCurrentSession: () => Promise<IdentitySession | null>;
  refreshCurrentUser: () => Promise<void>;
  /**
   * The record, after a reading of it that is under way; null if it can't be read. For changes that build on what is
   * saved, such as lists.
   */
  getLatestUser: () => Promise<AuthUser | null>;
  updateUserInfo: (changes: UserInfoChanges, options?: UpdateOptions) => Promise<void>;
  updateUserCommPrefs: (
    preferences: readonly CommunicationPreference[],
    options?: UpdateOptions,
  ) => Promise<void>;
  updateUserFavStores: (stores: readonly FavoriteStore[], options?: UpdateOptions) => Promise<void>;
  updateUserSkillsTestStatus: (outcome: { hasPassed: boolean }, options?: UpdateOptions) => Promise<void>;
  useUpdateMeMutationLoading: boolean;
  otpAuthError: string | null;
  setOtpAuthError: (error: string | null) => void;
}

const authContext = createQuietContext<AuthContextValue>({
  isAuthenticated: false,
  loading: false,
  user: null,
  originLocation: null,
  setOriginLocation: noop,
  signIn: asyncNoop,
  validateOtpCode: asyncNoop,
  validateLogin: asyncNoop,
  signUp: async () => ({}),
  signOut: asyncNoop,
  getCurrentSession: async () => null,
  refreshCurrentUser: asyncNoop,
  getLatestUser: async () => null,
  updateUserInfo: asyncNoop,
  updateUserCommPrefs: asyncNoop,
  updateUserFavStores: asyncNoop,
  updateUserSkillsTestStatus: asyncNoop,
  useUpdateMeMutationLoading: false,
  otpAuthError: null,
  setOtpAuthError: noop,
});

export const AuthContext = authContext.Provider;
export const useAuthContext = authContext.useMembers;
/** Returns a function that reads the context. For event handlers whose component needn't redraw when it changes. */
export const useAuthGetter = authContext.useGetter;
