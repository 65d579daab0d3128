import { nullNoop } from '@/core/utils/noop';

// The app hosts neither step of three-domain secure, so a card whose issuer asks for one can't be used.
export const ThreeDsMethod = nullNoop;
export const ThreeDSChallengeModal = nullNoop;
