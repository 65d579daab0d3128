import { useState } from 'react';
import { sanitizeNumber } from '@/core/forms/fieldChecks';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted, statusOf } from '../api/answers';
import { getProfile } from '../api/customer/profile';
import { requestVerificationCode } from '../api/customer/user';
import { canOfferBiometrics } from '../biometrics/biometrics';
import { LaunchDarkly } from '../flags/launchDarkly';
import { LaunchDarklyBool } from '../flags/launchDarklyBool';
import { useFsNavigation } from '../navigation/useFsNavigation';
import { AuthFlowEmitterEvent, emitAuthFlow } from '../session/authEmitter';
import type { FsCognitoUser } from '../session/identityPool';
import { getNextStep, type SignUpFacts } from '../sign-up/model/nextStep';
import { PHONE_DIGITS } from '../sign-up/model/phoneNumber';

type ProfileRead = Pick<SignUpFacts, 'status' | 'profile'> & { errorText?: string };

/** Nothing for a frozen guest, who has already been sent elsewhere. */
async function readProfile(): Promise<ProfileRead | undefined> {
  try {
    const answer = await getProfile();
    // A refusal may arrive as an answer instead of an error. `accepted` throws then.
    return answer && { status: answer.status, profile: (await accepted(Promise.resolve(answer))) || {} };
  } catch (error) {
    const status = statusOf(error);
    if (status === undefined) throw error;
    return { status, profile: {}, errorText: status === 404 ? undefined : (error as Error).message };
  }
}

/** Sends a guest who has just signed in on into the mini-app, or to the first step of sign-up that is still open. */
export function useDispatchSignupFlow() {
  const navigation = useFsNavigation();
  const [signUpErrorText, setSignUpErrorText] = useState<string>();

  const dispatchSignupFlow = async (user: FsCognitoUser | undefined) => {
    if (!user) return;
    const read = await readProfile();
    if (!read || !navigation.isFocused()) return;
    if (read.errorText) setSignUpErrorText(read.errorText);

    const claims = user.signInUserSession.idToken.payload;
    switch (getNextStep({ ...read, claims })) {
      case 'finished':
        return emitAuthFlow(AuthFlowEmitterEvent.FromSignInSuccess);
      case 'phone':
        return navigation.replace('SignUpStepPhone');
      case 'verifyPhone': {
        // The code from the last visit has probably expired. If sending a new one fails, the next screen can do it.
        const phone = claims.phone_number ?? '';
        await requestVerificationCode(phone).catch(logFsFailure('No new code was sent', 'warn'));
        return navigation.replace('SignUpStepVerifyPhone', {
          phone: sanitizeNumber(phone).slice(-PHONE_DIGITS),
        });
      }
      case 'biometrics':
        return navigation.replace('SignUpStepBiometricAuth', {
          isBiometricAuthAvailable: await canOfferBiometrics(),
        });
      case 'quebecResidency': {
        const isAsked = await LaunchDarkly.fetchBoolFlag(LaunchDarklyBool.SignUpStepQuebecResidencyScreen);
        return navigation.replace(isAsked ? 'SignUpStepQuebecResidency' : 'SignUpStepAgreements');
      }
      case 'agreements':
        return navigation.replace('SignUpStepAgreements');
    }
  };

  return { dispatchSignupFlow, isSignupFlowError: signUpErrorText !== undefined, signUpErrorText };
}
