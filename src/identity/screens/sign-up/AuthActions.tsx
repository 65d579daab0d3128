/*
 * Offers two buttons for the auth forms, one full-width and logged, the other text only. Both take
 * the same props, which `toButtonProps` translates for `ActionButton`, so disabled and loading
 * mean the same in either.
 */
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { ButtonWrapper } from './fields/signUpParts';

interface AuthLinkActionProps {
  primaryActionDisabled?: boolean;
  primaryActionIsLoading?: boolean;
  primaryActionLabel: string;
  /** The button's test id. */
  primaryActionQaId: string;
  onPress: () => void;
}

interface AuthActionsProps extends AuthLinkActionProps {
  /** Logged on each press. */
  eventName: string;
}

/**
 * The flags default to false, so a caller that omits them gets a button that can be pressed.
 */
const toButtonProps = ({
  primaryActionDisabled = false,
  primaryActionIsLoading = false,
  primaryActionQaId,
  onPress,
}: AuthLinkActionProps) => ({
  isDisabled: primaryActionDisabled,
  isLoading: primaryActionIsLoading,
  testID: primaryActionQaId,
  onPress,
});

export const AuthActions = ({ eventName, ...props }: AuthActionsProps) => (
  <ButtonWrapper>
    <ActionButton fullWidth eventName={eventName} {...toButtonProps(props)}>
      {props.primaryActionLabel}
    </ActionButton>
  </ButtonWrapper>
);

export const AuthLinkAction = (props: AuthLinkActionProps) => (
  <ActionButton variant={ActionButtonVariants.TEXT_ONLY} {...toButtonProps(props)}>
    {props.primaryActionLabel}
  </ActionButton>
);
