import type { ReactElement } from 'react';

export interface SignUpProps {
  /** Told whenever the form gets busy or idle. */
  emitLoading?: (isLoading: boolean) => void;
  /** A one-time code is pending in the sign-in tab. */
  skipRedirect: boolean;
  initialEmail?: string;
  /** A campaign's own fields. */
  authCampaignExtraFields?: ReactElement | null;
}

/** The form that makes an account. */
export function SignUp({ authCampaignExtraFields }: SignUpProps) {
  return authCampaignExtraFields;
}
