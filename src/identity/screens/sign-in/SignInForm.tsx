import { useFormik } from 'formik';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { getServerErrors } from '@/core/errors/graphQLErrors';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocale } from '@/core/locale/intlContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import ActionButton from '@/ui/buttons/ActionButton';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { TextInput } from '@/ui/inputs/TextInput';
import { Box, InlineAlert } from '@/universal-components';
import { useAuthContext } from '../../authContext';
import { useAuthFlow } from '../../guards/useAuthFlow';
import { OTPAuthDeliveryMethod } from '../../model/otpDelivery';
import { getSignInErrorText, isAccountUnknown } from '../../model/signInFailure';
import { useOtpFeature } from '../../useOtpFeature';
import type { SignInProps } from './SignIn';
import { readSignInAddress, type SignInAddress } from './signInAddress';
import { type EntryMessages, useFormattedMessages } from './useFormattedMessages';

const TextInputWrapper = Box.withConfig({ width: 'full' });
const StyledBoxActionButton = Box.withConfig({
  mt: '5',
  alignItems: { base: 'stretch', md: 'center' },
});
const StyledButtonWidthLimit = ActionButton.withConfig({ width: { base: 'full', md: 335 } });

/**
 * Returns the function that reads an entry as an e-mail address or phone number, by the rules of region and flags.
 */
function useAddressReader() {
  const { enableOtpFlagValue: method } = useOtpFeature();
  const { region, feCountryCode: country } = useLocale();
  const simpleValidation = useFlag(LaunchDarklyFlag.ENABLE_NUMERIC_PHONE_VALIDATION) ?? false;
  return (entry: string) => readSignInAddress(entry, { method, region, country, simpleValidation });
}

/** Tells why nothing was sent, and offers to sign up where there is no account. */
function useSignInFailure() {
  const { formatMessage } = useIntl();
  const { setParams } = useNavigation();
  const [ErrorDialog, open, dismiss] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Auth Failure',
  });

  const explain = (error: unknown, address: SignInAddress) => {
    if (!isAccountUnknown(error)) {
      const hasAnswer = getServerErrors(error) !== undefined;
      const message = hasAnswer
        ? getSignInErrorText(error, formatMessage)
        : formatMessage({ id: 'serversUnreachable' });
      open({ error, message });
      return;
    }
    open({
      error,
      title: formatMessage({ id: 'accountNotFound' }),
      message: formatMessage({ id: 'accountNotFoundMessage' }),
      confirmationText: formatMessage({ id: 'signUp' }),
      dismissText: formatMessage({ id: 'tryAgain' }),
      onDismiss: dismiss,
      onConfirm: () => {
        dismiss();
        setParams({
          activeRouteIsSignIn: false,
          newGuestEmail: 'email' in address ? address.email : undefined,
        });
      },
    });
  };
  return { ErrorDialog, explain };
}

/** Sends a one-time code, or a link while codes are off, to the address that the guest gives. */
export function SignInForm({
  initialEntry,
  authCampaignExtraFields,
  emitLoading,
}: SignInProps & { initialEntry: string }) {
  const { formatMessage } = useIntl();
  const { signIn } = useAuthContext();
  const { errorMessage } = useAuthFlow();
  const { enableOtpFlagValue: method, jwtEmailEnabled } = useOtpFeature();
  const messages = useFormattedMessages()(method);
  const readAddress = useAddressReader();
  const { ErrorDialog, explain } = useSignInFailure();
  const [linkRecipient, setLinkRecipient] = useState('');

  /** Errors are ids of texts, so that the message follows a change of language. */
  const validate = async ({ entry }: { entry: string }) => {
    if (!entry.trim()) return { entry: 'emptyError' };
    return (await readAddress(entry)) ? {} : { entry: 'invalidError' };
  };

  const form = useFormik({
    initialValues: { entry: initialEntry },
    validate,
    onSubmit: async ({ entry }) => {
      const address = await readAddress(entry);
      if (!address) return;
      setLinkRecipient('');
      emitLoading?.(true);
      try {
        await signIn(address);
        if (jwtEmailEnabled) setLinkRecipient(entry.trim());
      } catch (error) {
        explain(error, address);
      }
      emitLoading?.(false);
    },
  });

  const error = form.touched.entry ? messages[form.errors.entry as keyof EntryMessages] : undefined;
  const hint = () => {
    if (linkRecipient) return formatMessage({ id: 'linkSentTo' }, { address: linkRecipient });
    return formatMessage({ id: jwtEmailEnabled ? 'signInLinkHint' : 'signInCodeHint' });
  };
  const isPhoneOnly = method === OTPAuthDeliveryMethod.SMS;
  const submit = () => {
    if (!form.isSubmitting) form.handleSubmit();
  };
  return (
    <Box>
      {errorMessage && form.submitCount === 0 && (
        <InlineAlert status="warning" message={errorMessage} mb="4" accessibilityRole="alert" />
      )}
      <TextInputWrapper>
        <TextInput
          label={messages.label}
          required
          value={form.values.entry}
          onChangeText={form.handleChange('entry')}
          // A field that is left empty shows no error.
          onBlur={() => form.values.entry && form.setFieldTouched('entry')}
          onSubmitEditing={submit}
          errorMessage={error}
          hintMessage={hint()}
          keyboardType={isPhoneOnly ? 'phone-pad' : 'email-address'}
          autoComplete={isPhoneOnly ? 'tel' : 'email'}
          textContentType={isPhoneOnly ? 'telephoneNumber' : 'emailAddress'}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          testID="sign-in-input"
        />
      </TextInputWrapper>
      {authCampaignExtraFields}
      <StyledBoxActionButton>
        <StyledButtonWidthLimit isLoading={form.isSubmitting} onPress={submit} testID="sign-in-button">
          {formatMessage({ id: 'continue' })}
        </StyledButtonWidthLimit>
      </StyledBoxActionButton>
      <ErrorDialog />
    </Box>
  );
}
