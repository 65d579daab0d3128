/*
 * Draws the main button of the carousel, with a label and test id that follow from its type.
 */
import { CTAButton } from '../../components/controls/CTAButton';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';

/**
 * The object and the type below share a name, so it serves as both value and type, and the type
 * admits only 0, 1 and 2.
 */
export const SignUpCarouselCTAType = { SignUp: 0, SignIn: 1, VerifyEmail: 2 } as const;
export type SignUpCarouselCTAType = (typeof SignUpCarouselCTAType)[keyof typeof SignUpCarouselCTAType];

/**
 * The literal labels are keys into the button copy, so the wording is looked up at render.
 */
const BUTTONS = {
  [SignUpCarouselCTAType.SignUp]: { label: 'signUp', testID: 'fs-sign-up' },
  [SignUpCarouselCTAType.SignIn]: { label: 'signIn', testID: 'orvo-sign-in' },
  [SignUpCarouselCTAType.VerifyEmail]: { label: 'verifyEmail', testID: 'orvo-verify-email' },
} as const;

export function SignUpCarouselCTA({ type, onPress }: { type: SignUpCarouselCTAType; onPress: () => void }) {
  const { label, testID } = BUTTONS[type];
  return (
    <CTAButton
      testID={getTestID(testID)}
      label={getCopy().signUpCarousel.ctaButton[label]}
      onPress={onPress}
      flex={1}
    />
  );
}
