/*
 * Gives the variables for signing in, signing up and verifying a guest. Operations that need a
 * code first ask for one through `town.ask` and then read it from the world's outbox with
 * `lastCode`.
 */
import { type Examples, email, lastCode, type Values } from '../town.ts';

export const examples: Examples = {
  api: {
    CreateOtp: () => ({ input: { email } }),
    async ResendCurrentLoginOtp(town) {
      // Resending presupposes a code that was already sent to this address.
      await town.ask('main', 'CreateOtp', { input: { email } });
      return { input: { email } };
    },
    ResendVerificationEmail: () => ({ input: {} }),
    SendPhoneVerification: () => ({ input: { sessionId: 'phone' } }),
    SignInJwt: () => ({ input: { email } }),
    SignUp: () => ({ input: { email: 'nell@example.com', name: 'Nell Ward', country: 'CAN' } }),
    UpdateMe: () => ({ input: { name: 'Robin' } }),
    async ValidateOtp(town) {
      const { createOtp } = await town.ask('main', 'CreateOtp', { input: { email } });
      // The fields of the `CreateOtp` answer go back together with the code, which that answer
      // doesn't supply here.
      return { input: { ...(createOtp as Values), email, otpCode: lastCode(town.world) } };
    },
    ValidateSignInLink: (town) => ({
      input: { email, jwt: town.world.userPools.host.issueSignInToken(email) },
    }),
    async VerifyPhoneNumber(town) {
      // Both calls must name the same session, `phone`.
      await town.ask('main', 'SendPhoneVerification', { input: { sessionId: 'phone' } });
      return { input: { sessionId: 'phone', code: lastCode(town.world) } };
    },
  },
};
