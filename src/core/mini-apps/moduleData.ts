export const FS_ENVIRONMENT: Readonly<Record<string, string | undefined>> = {
  localdev: 'DEVELOPMENT',
  dev: 'DEVELOPMENT',
  staging: 'STAGING',
  prod: 'PRODUCTION',
  qa: 'QA',
  sandbox: 'SANDBOX',
  test: 'TEST',
};

/** What the host can be asked. */
export type ModuleQuery =
  | 'country'
  | 'email'
  | 'gameJwt'
  | 'greeting'
  | 'isoCountryCode'
  | 'jwtToken'
  | 'name'
  | 'phoneNumber'
  | 'postalCode'
  | 'vqLegacyCognitoId'
  | 'zipcode';

/** A mini-app's only way to the host. Its functions keep their identity for as long as the host's screen lives. */
export interface ModuleData {
  /** One of `FS_ENVIRONMENT`. */
  build: string;
  language: string;
  isAuthenticated: boolean;
  userHasToVerify: boolean;
  loyaltyPoints?: { currentPointsCount: number };
  /** After a mini-app has spent points. Never fails. */
  refreshLoyaltyPoints?: () => Promise<void>;
  /** Nothing when the host doesn't know. Rejects a name that this mini-app may not ask. */
  query: (name: ModuleQuery) => Promise<string | undefined>;
  setHideBottomBar: (isHidden: boolean) => void;
  onEntry: () => void;
  onExit: () => Promise<void>;
  /** Opens the host's sign-in, which leads back here. */
  onTapParentAppSignIn?: () => void;
  onTapParentAppEmailVerification?: () => void;
}
