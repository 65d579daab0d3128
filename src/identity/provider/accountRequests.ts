/*
 * Wraps the main API's mutations for signing in and signing up, so that callers pass plain values
 * and get plain answers. There are two ways in: a link, sent and then checked with its token, or a
 * code, sent and then checked under the session that sending it returned. Both checks end in a
 * challenge, which still has to be answered at the user pool.
 */
import type { ApolloClient } from '@apollo/client';
import type { IsoCountryCode, SignInChallenge } from '@/api/main/generated/schema';
import {
  CreateOtpDocument,
  SignInJwtDocument,
  SignUpDocument,
  ValidateOtpDocument,
  ValidateSignInLinkDocument,
} from '@/api/main/generated/signIn';
import { platform, welcomeEmailDomain } from '@/core/config/environment';
import type { SignUpRequest } from '../authContext';
import type { OtpCredentials } from '../otpCredentials';

/** A sign-in session of the user pool, and the code that answers it. */
export type Challenge = Pick<SignInChallenge, 'email' | 'sessionId' | 'code'>;

/**
 * A function, so that platform and stage are read anew for each request that carries them.
 */
const sender = () => ({ platform: platform(), stage: welcomeEmailDomain() });

/** What the main API does for guests on their way into an account. */
export const createAccountRequests = (client: ApolloClient) => ({
  async sendLink(email: string) {
    await client.mutate({ mutation: SignInJwtDocument, variables: { input: { email, ...sender() } } });
  },

  async sendCode(address: Omit<OtpCredentials, 'sessionId'>): Promise<OtpCredentials> {
    const variables = { input: { ...address, ...sender() } };
    const { data } = await client.mutate({ mutation: CreateOtpDocument, variables });
    // The address travels with the session id, because checkCode sends both back.
    return { ...address, sessionId: data!.createOtp.sessionId };
  },

  async checkCode(credentials: OtpCredentials, otpCode: string): Promise<Challenge> {
    const { email, phoneNumber, sessionId } = credentials;
    const variables = { input: { email, phoneNumber, otpCode, sessionId } };
    const { data } = await client.mutate({ mutation: ValidateOtpDocument, variables });
    return data!.validateOtp;
  },

  // No stored session is needed: the email and token go out, and the session id comes back in the
  // challenge.
  async checkLink(email: string, jwt: string): Promise<Challenge> {
    const variables = { input: { email, jwt } };
    const { data } = await client.mutate({ mutation: ValidateSignInLinkDocument, variables });
    return data!.validateSignInLink;
  },

  async createAccount(request: SignUpRequest) {
    // Picks the members that the server accepts.
    const { email, country, name, phoneNumber, dob, zipcode, wantsPromotionalEmails, favoriteStores } =
      request;
    const details = { name, phoneNumber, dob, zipcode, wantsPromotionalEmails, favoriteStores };
    const guest = { email: email.trim(), ...details };
    const variables = { input: { ...guest, country: country as IsoCountryCode, ...sender() } };
    const { data } = await client.mutate({ mutation: SignUpDocument, variables });
    return data!.signUp;
  },
});
