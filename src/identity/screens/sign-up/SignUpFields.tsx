/*
 * Draws the sign-up inputs in a fixed order and leaves it to `isShown` which of them appear, so
 * one component serves both the single form and its steps. Values, errors and the submitting state
 * come from Formik's context, and `textField` gives the text inputs their props. Postal code and
 * birthday sit in an accordion, and a constant decides whether the phone number joins them or
 * stands above.
 */
import { useFormikContext } from 'formik';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import { FormikFormControl, FormikInput } from '@/universal-components';
import {
  DEFAULT_SIGN_UP_ACCORDION_STATE,
  LONGEST_NAME,
  SHOW_PHONE_INPUT_INSIDE_OPTIONAL_INFO,
  type SignUpFormValues,
} from '../../model/signUpForm';
import { useFieldIsRequired, validationConfig } from '../../validation/fieldRequirements';
import { SignupAccordion } from './accordion/SignupAccordion';
import { BirthdayField } from './fields/BirthdayField';
import { CountryField } from './fields/CountryField';
import { FavoriteLocationField } from './fields/FavoriteLocationField';
import { OptIn } from './fields/OptIn';
import { PromotionalEmailsLabel, TermsOfServiceLabel } from './fields/optInLabels';
import { PhoneNumberField } from './fields/PhoneNumberField';
import { PostalCodeField } from './fields/PostalCodeField';
import { FieldContainer } from './fields/signUpParts';
import type { useTextFields } from './useTextFields';

interface SignUpFieldsProps {
  isShown: (field: keyof SignUpFormValues) => boolean;
  /**
   * Takes a field's name and, optionally, the name of the field that follows it.
   */
  textField: ReturnType<typeof useTextFields>['textField'];
}

/**
 * The birthday is one string or three parts, depending on how the form was set up. A single part
 * is enough: `{ day: '01', month: '', year: '' }` gives true even without a phone number or postal
 * code.
 */
const hasOptionalInfo = ({ phoneNumber, zipcode, dob }: SignUpFormValues) =>
  Boolean(phoneNumber || zipcode || (typeof dob === 'string' ? dob : dob.year || dob.month || dob.day));

export function SignUpFields({ isShown, textField }: SignUpFieldsProps) {
  const { formatMessage } = useIntl();
  const { region } = useLocale();
  const { values, errors, touched, isSubmitting, setFieldValue } = useFormikContext<SignUpFormValues>();
  // Worked out once, on mount: values that are already there, such as those of a restored draft,
  // open the accordion so that they aren't hidden. Later typing doesn't move it, only `onInteract`
  // does. The email field names the phone number as its next field only while this is true.
  const [isInfoOpen, setIsInfoOpen] = useState(DEFAULT_SIGN_UP_ACCORDION_STATE || hasOptionalInfo(values));
  // Asked for all three fields, shown or not, because hooks have to run in the same order on every
  // render and can't hang on `isShown`.
  const isRequired = {
    dob: useFieldIsRequired(region, validationConfig, 'dob'),
    phoneNumber: useFieldIsRequired(region, validationConfig, 'phoneNumber'),
    zipcode: useFieldIsRequired(region, validationConfig, 'zipcode'),
  };

  // Built ahead because it has two possible places below, of which the constant picks one. It is
  // false when the field is hidden, and React draws nothing for that. The postal code is named as
  // the next field only if it is shown, as there would otherwise be no input to go to.
  const phoneNumber = isShown('phoneNumber') && (
    <PhoneNumberField
      isRequired={isRequired.phoneNumber}
      {...textField('phoneNumber', isShown('zipcode') ? 'zipcode' : undefined)}
    />
  );
  // When a step shows none of the three, the accordion gets `false` as its content and not a
  // fragment with nothing in it.
  const hasOptionalFields = (['phoneNumber', 'zipcode', 'dob'] as const).some(isShown);

  return (
    <>
      {isShown('name') && (
        <FieldContainer>
          <FormikFormControl name="name" label={formatMessage({ id: 'fullName' })} isRequired>
            <FormikInput
              autoComplete="name"
              autoCapitalize="words"
              autoCorrect={false}
              maxLength={LONGEST_NAME}
              testID="signup-name-input"
              {...textField('name', 'email')}
            />
          </FormikFormControl>
        </FieldContainer>
      )}
      {isShown('email') && (
        <FieldContainer>
          <FormikFormControl name="email" label={formatMessage({ id: 'emailAddress' })} isRequired>
            <FormikInput
              keyboardType="email-address"
              autoComplete="email"
              autoCapitalize="none"
              autoCorrect={false}
              testID="signup-email-input"
              {...textField('email', isInfoOpen ? 'phoneNumber' : undefined)}
            />
          </FormikFormControl>
        </FieldContainer>
      )}
      {isShown('country') && <CountryField />}
      {!SHOW_PHONE_INPUT_INSIDE_OPTIONAL_INFO && phoneNumber}
      {isShown('favoriteLocation') && (
        <FavoriteLocationField
          setFieldValue={setFieldValue}
          isInvalid={Boolean(touched.favoriteLocation && errors.favoriteLocation)}
          disabled={isSubmitting}
        />
      )}
      <SignupAccordion
        id="signup-optional-info"
        title={formatMessage({ id: 'signUpOptionalInfo' })}
        isOpen={isInfoOpen}
        onInteract={setIsInfoOpen}
        disabled={isSubmitting}
        mb="4"
      >
        {hasOptionalFields && (
          <>
            {SHOW_PHONE_INPUT_INSIDE_OPTIONAL_INFO && phoneNumber}
            {isShown('zipcode') && (
              <PostalCodeField isRequired={isRequired.zipcode} {...textField('zipcode')} />
            )}
            {isShown('dob') && <BirthdayField isRequired={isRequired.dob} />}
          </>
        )}
      </SignupAccordion>
      {isShown('agreesToTermsOfService') && (
        <OptIn
          name="agreesToTermsOfService"
          accessibilityLabel={formatMessage({ id: 'agreeToTermsOfService' })}
        >
          <TermsOfServiceLabel />
        </OptIn>
      )}
      {isShown('wantsPromotionalEmails') && (
        <OptIn
          name="wantsPromotionalEmails"
          accessibilityLabel={formatMessage({ id: 'acceptEmailsAndSpecialOffers.vq' })}
        >
          <PromotionalEmailsLabel />
        </OptIn>
      )}
    </>
  );
}
