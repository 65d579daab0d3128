/*
 * Fills the shared footer bar with a single call-to-action button, enabled and without a spinner
 * unless the props say otherwise.
 */
import { getCopy } from '../../copy/copy';
import type { ButtonProps } from '../controls/Button';
import { CTAButton } from '../controls/CTAButton';
import { getTestID } from '../getTestID';
import { Footer as FooterBar } from '../screen/Footer';

interface FooterProps {
  /**
   * If left out, the button takes the copy's `Global.Button.Next`.
   */
  label?: string;
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
  /**
   * Left undefined, it becomes `primary` in `CTAButton`, which also picks the spinner's colour by
   * it.
   */
  variant?: ButtonProps['variant'];
  testID?: string;
}

/** A footer with one button. */
export const Footer = ({
  label,
  onPress,
  disabled = false,
  loading = false,
  variant,
  testID = 'cta-button',
}: FooterProps) => (
  <FooterBar>
    <CTAButton
      label={label ?? getCopy().Global.Button.Next}
      variant={variant}
      isDisabled={disabled}
      isLoading={loading}
      testID={getTestID(testID)}
      onPress={() => onPress?.()}
    />
  </FooterBar>
);
