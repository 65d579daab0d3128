import { Formik, type FormikHelpers } from 'formik';
import { useIntl } from 'react-intl';
import { VisuallyHidden } from '@/ui/accessibility/VisuallyHidden';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import { Box } from '@/universal-components';
import { useAuthContext } from '../../authContext';
import { FormikOTPInput } from './FormikOTPInput';

const FIELD = 'otp-code';

interface OtpValues {
  [FIELD]: string;
}

interface OtpFormProps {
  errorMessage?: string;
  initialCode?: string;
  loading?: boolean;
  otpCodeLength?: number;
  onSubmit: (code: string) => Promise<void>;
}

/** As high as the field that it replaces, so that the page doesn't move. */
const LoadingContainer = Box.withConfig({ height: '80px', alignItems: 'center', justifyContent: 'center' });
const FieldWrapper = Box.withConfig({ width: 'full', minHeight: '80px' });

/** Takes a one-time code and hands it on as soon as it is complete. */
export function OtpForm({
  errorMessage,
  initialCode = '',
  loading = false,
  otpCodeLength = 6,
  onSubmit,
}: OtpFormProps) {
  const { formatMessage } = useIntl();
  const { loading: isSigningIn, otpAuthError } = useAuthContext();
  const errorText = errorMessage || otpAuthError || undefined;

  const handleOtpCodeSubmit = async (values: OtpValues, { setStatus }: FormikHelpers<OtpValues>) => {
    try {
      await onSubmit(values[FIELD]);
    } catch {
      // The owner of the form shows the error message.
      setStatus({ success: false });
    }
  };

  return (
    <Formik<OtpValues>
      initialValues={{ [FIELD]: initialCode }}
      onSubmit={handleOtpCodeSubmit}
      validateOnBlur={false}
      validateOnChange={false}
    >
      {({ values, touched, isSubmitting, submitCount, submitForm, setFieldValue }) => {
        if (isSigningIn || loading || isSubmitting) {
          return (
            <LoadingContainer
              accessible
              accessibilityRole="alert"
              accessibilityLabel={formatMessage({ id: 'visuallyHiddenVerifyingOTP' })}
            >
              <LoadingAnimation />
            </LoadingContainer>
          );
        }
        const value = values[FIELD];
        return (
          <FieldWrapper>
            {submitCount === 0 && (
              <VisuallyHidden
                aria-live="polite"
                accessibilityLabel={formatMessage({ id: 'youHaveSuccessfullySubmittedTheForm' })}
              />
            )}
            <FormikOTPInput
              field={{ name: FIELD, value }}
              form={{ isSubmitting, submitForm }}
              setFieldValue={setFieldValue}
              submitOnFill
              otpCodeLength={otpCodeLength}
              errorMessage={errorText}
              isInvalid={Boolean(touched[FIELD] && errorText && value.length === otpCodeLength)}
              autoFocus
              // After a refusal the next digit replaces the old code. Not for an incomplete code: a browser selects
              // late, and the selection would swallow the first digit.
              selectTextOnFocus={value.length === otpCodeLength}
            />
          </FieldWrapper>
        );
      }}
    </Formik>
  );
}
