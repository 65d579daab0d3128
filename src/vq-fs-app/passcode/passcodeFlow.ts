import { formatHiddenEmail, formatHiddenPhone, normalizePhoneNumber } from '../format/contacts';
import type { NavigationTarget } from '../navigation/routes';
import type { UserAttribute } from '../session/identityPool';

/** The values are the identity pool's names for the attributes. */
export const VerificationMethod = { email: 'email', phone_number: 'phone_number' } as const;
export type VerificationMethod = (typeof VerificationMethod)[keyof typeof VerificationMethod];

export interface MethodOption {
  method: VerificationMethod;
  maskedContact: string;
}

/** What a caller tells the two screens about the flow that they are a part of. */
export interface PasscodeFlow {
  title: string;
  /** Opened once a passcode is accepted. */
  submitNextScreenName: NavigationTarget['route'];
  submitNextRouteParams?: object;
  submitCloseScreenName: NavigationTarget['route'];
  submitCloseRouteParams?: object;
  /** Shows the close button of the credit card's reissue. */
  primaryRightSlot?: boolean;
  stepTotalCount: number;
  stepCurrentIndex: number;
}

export const getMethodOptions = (attributes: UserAttribute[]) =>
  [...attributes].reverse().flatMap(({ Name, Value }): MethodOption[] => {
    if (Name === VerificationMethod.email) return [{ method: Name, maskedContact: formatHiddenEmail(Value) }];
    if (Name !== VerificationMethod.phone_number) return [];
    return [{ method: Name, maskedContact: formatHiddenPhone(normalizePhoneNumber(Value)) }];
  });
