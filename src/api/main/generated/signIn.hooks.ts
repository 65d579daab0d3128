/*
 * Binds the sign-up and sign-in documents to React hooks through the accessor factories, once when
 * the module loads, so components share the same hook functions. SignUpCompleteDocument feeds two
 * hooks, a plain query and a lazy one.
 */
import type * as Types from './schema';

import { createQuery, createLazyQuery, createMutation } from '../../accessors';
import * as Documents from './signIn';

export const useSignUpMutation = createMutation(Documents.SignUpDocument);
export const useSignUpCompleteQuery = createQuery(Documents.SignUpCompleteDocument);
export const useSignUpCompleteLazyQuery = createLazyQuery(Documents.SignUpCompleteDocument);
export const useSignInJwtMutation = createMutation(Documents.SignInJwtDocument);
export const useCreateOtpMutation = createMutation(Documents.CreateOtpDocument);
export const useValidateOtpMutation = createMutation(Documents.ValidateOtpDocument);
export const useResendCurrentLoginOtpMutation = createMutation(Documents.ResendCurrentLoginOtpDocument);
export const useValidateSignInLinkMutation = createMutation(Documents.ValidateSignInLinkDocument);
