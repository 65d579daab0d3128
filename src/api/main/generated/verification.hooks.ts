/*
 * Creates one mutation hook for each verification document at module load. There are no queries
 * here, so createMutation is the only factory needed.
 */
import type * as Types from './schema';

import { createMutation } from '../../accessors';
import * as Documents from './verification';

export const useResendVerificationEmailMutation = createMutation(Documents.ResendVerificationEmailDocument);
export const useSendPhoneVerificationMutation = createMutation(Documents.SendPhoneVerificationDocument);
export const useVerifyPhoneNumberMutation = createMutation(Documents.VerifyPhoneNumberDocument);
