/*
 * Holds a one-time code in a small Formik form and passes it to onSubmit when the input is full.
 * While a check runs, or the auth context is loading, a spinner takes the place of the input. The
 * form state lives in this component and not in the input, so the typed code is still there when
 * the input returns. The error text comes from the parent or, failing that, from the auth context.
 */
import { useFormik } from 'formik';
import { useIntl } from 'react-intl';
import { VisuallyHidden } from '@/ui/accessibility/VisuallyHidden';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import { Box, Center } from '@/universal-components';
import { useAuthContext } from '../../../authContext';
import { FormikOTPInput } from '../../sign-in/FormikOTPInput';

const FIELD = 'otp-code';

interface OtpInputFieldProps {
  errorMessage?: string;
  initialCode?: string;
  loading?: boolean;
  otpCodeLength?: number;
  onSubmit: (code: string) => Promise<unknown>;
}

/** Sends its code with the last digit. */
export function OtpInputField({
  errorMessage,
  initialCode = '',
  loading,
  otpCodeLength = 6,
  onSubmit,
}: OtpInputFieldProps) {
  const { formatMessage } = useIntl();
  const { loading: isAuthLoading, otpAuthError } = useAuthContext();
  // A code handed in from outside counts as touched from the start, so its refusal can be shown
  // although nobody typed.
  const form = useFormik({
    initialValues: { [FIELD]: initialCode },
    initialTouched: { [FIELD]: initialCode !== '' },
    // Returning the promise keeps isSubmitting true until the check ends. A rejection becomes a
    // status here and goes no further, so the parent has to prepare its error message before it
    // rejects.
    onSubmit: (values, { setStatus }) =>
      onSubmit(values[FIELD]).then(
        () => setStatus({ success: true }),
        () => setStatus({ success: false }),
      ),
  });

  if (isAuthLoading || loading || form.isSubmitting) {
    return (
      <Center
        minHeight="80px"
        accessibilityRole="alert"
        accessibilityLabel={formatMessage({ id: 'visuallyHiddenVerifyingOTP' })}
      >
        <LoadingAnimation />
      </Center>
    );
  }
  const value = form.values[FIELD];
  // An error is shown only beside a complete code. With a length of 6, a refused "123456" shows
  // it, and deleting one digit hides it while the guest corrects the code.
  const isJudged = form.touched[FIELD] && value.length === otpCodeLength;
  return (
    <Box width="full" minHeight="80px">
      {form.status?.success && (
        <Box accessibilityLiveRegion="polite">
          <VisuallyHidden accessibilityLabel={formatMessage({ id: 'youHaveSuccessfullySubmittedTheForm' })} />
        </Box>
      )}
      <FormikOTPInput
        label={formatMessage({ id: 'phoneCodeLabel' })}
        field={{ name: FIELD, value }}
        form={form}
        setFieldValue={form.setFieldValue}
        submitOnFill
        otpCodeLength={otpCodeLength}
        errorMessage={isJudged ? errorMessage || otpAuthError : undefined}
        autoFocus
      />
    </Box>
  );
}
