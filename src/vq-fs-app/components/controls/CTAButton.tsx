import { Button, type ButtonProps } from './Button';

interface CTAButtonProps extends Omit<ButtonProps, 'children'> {
  label?: string;
  isLoading?: boolean;
}

export const CTAButton = ({ label, isLoading = false, variant = 'primary', ...props }: CTAButtonProps) => (
  <Button
    variant={variant}
    size="regular"
    showSpinner={isLoading}
    spinnerState="loading"
    // White would not show on the other variants, whose spinner takes the label's colour.
    loadingColor={variant === 'primary' ? '#ffffff' : undefined}
    {...props}
  >
    {label}
  </Button>
);
