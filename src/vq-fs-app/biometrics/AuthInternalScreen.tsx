/*
 * Draws the password form and calls the caller's `onAuthSuccess` once the password is accepted.
 * usePasswordSignIn supplies the field, the submit function and the button's state, while `isOpen`
 * ties its callback to the life of this component. The other way out is the forgotten-password
 * link, which closes the sheet and starts the reset.
 */
import { useEffect, useRef } from 'react';
import { Text, VStack } from '@/vq-design-system/src';
import { CTAButton } from '../components/controls/CTAButton';
import { LinkButton } from '../components/controls/LinkButton';
import { getTestID } from '../components/getTestID';
import { getCopy } from '../copy/copy';
import { useFsNavigation } from '../navigation/useFsNavigation';
import { useSheet } from '../sheets/sheetContext';
import { PasswordInput } from '../sign-in/components/PasswordInput';
import type { ForgotPasswordRoute } from '../sign-in/screenTable';
import { usePasswordSignIn } from '../sign-in/usePasswordSignIn';

interface AuthInternalScreenProps {
  onAuthSuccess: () => unknown;
  /**
   * Becomes the params of the first reset screen, for example `routeTo: 'creditAccount'`. Left
   * out, that screen is opened without params.
   */
  forgotPasswordRoute?: ForgotPasswordRoute;
}

/** The body of the sign-in sheet. */
export function AuthInternalScreen({ onAuthSuccess, forgotPasswordRoute }: AuthInternalScreenProps) {
  const copy = getCopy().signInModal;
  const navigation = useFsNavigation();
  const { closeSheet } = useSheet();

  // If the guest closes the sheet before the answer arrives, nothing sensitive is shown.
  const isOpen = useRef(false);
  useEffect(() => {
    // Set here as well as cleared below, so that an effect that runs again after its cleanup, as
    // in React's strict mode, turns it back on.
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  const { field, submit, canSubmit, isBusy } = usePasswordSignIn(() => isOpen.current && onAuthSuccess());

  const resetPassword = () => {
    closeSheet();
    navigation.navigate('ForgotPasswordStep1Password', forgotPasswordRoute);
  };

  return (
    <VStack space="4" pb="4">
      <Text variant="bodyMd">{copy.confirmItIsYou}</Text>
      <VStack space="1">
        <PasswordInput {...field} isInSheet returnKeyType="go" />
        <LinkButton role="link" label={copy.forgotPassword} onPress={resetPassword} />
      </VStack>
      <CTAButton
        testID={getTestID('signin-submit')}
        label={copy.signInButton}
        isDisabled={!canSubmit}
        isLoading={isBusy}
        onPress={() => submit()}
      />
    </VStack>
  );
}
