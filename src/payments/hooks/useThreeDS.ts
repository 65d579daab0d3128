/*
 * Holds the current 3-D Secure step and the token from a challenge in two separate states.
 * Starting or cleaning a step leaves the token alone, so `useStoreCard` can still send it
 * afterwards.
 */
import { useState } from 'react';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import { type ThreeDSStep, ThreeDSType } from '../model/threeDS';

/** The step that a card's issuer has asked for. The answer to a challenge outlives its step. */
export function useThreeDS() {
  const [step, startThreeDSStep] = useState<ThreeDSStep>();
  const [threeDSChallengeTokenResponse, setThreeDSChallengeTokenResponse] = useState<string | null>(null);
  const cleanThreeDSFlow = () => startThreeDSStep(undefined);
  // Signing out must clear the token as well, since `cleanThreeDSFlow` doesn't, and it would
  // otherwise reach the next guest.
  useSignOutTask(() => {
    cleanThreeDSFlow();
    setThreeDSChallengeTokenResponse(null);
  });

  const { type, transactionId, iframeContent, acsUrl, challengeRequest } = step ?? {};
  return {
    threeDSActiveFlow: type ?? null,
    threeDSTransactionId: transactionId ?? null,
    threeDSIframeContent: iframeContent ?? null,
    threeDSAcsUrl: acsUrl ?? null,
    threeDSChallengeRequest: challengeRequest ?? null,
    threeDSChallengeTokenResponse,
    setThreeDSChallengeTokenResponse,
    startThreeDSStep,
    cleanThreeDSFlow,
    // The type alone isn't enough: a method step without its transaction id or iframe content
    // gives false.
    isThreeDSMethodFlow: () => type === ThreeDSType.METHOD && Boolean(transactionId && iframeContent),
    isChallengeRequest: () => type === ThreeDSType.CHALLENGE && Boolean(acsUrl && challengeRequest),
  };
}
