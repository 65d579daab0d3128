/*
 * Shows and edits the guest's profile. useUserInfoForm turns the stored details into form values,
 * validates what is typed and prepares it for the caller's onSubmit; UserInfoForm draws the fields
 * that a feature flag selects. Two settings for country play a part: the region of the app decides
 * which fields are required, while the country in the guest's record decides how the postal code
 * is labelled and typed. Later changes to the record are passed to useFollowRecord.
 */
import { FormikProvider, useFormik } from 'formik';
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultMyAccountFieldsVariation } from '@/core/flags/flagVariations';
import { countryStringLocaleKey, postalCodeInputProperties } from '@/core/locale/countryCodes';
import { useLocale } from '@/core/locale/intlContext';
import { ReloadAmountButtonGroup } from '@/scan/components/ReloadAmountButtonGroup';
import { TextInput } from '@/ui/inputs/TextInput';
import { Box, FormikSubmitButton, Text, VStack } from '@/universal-components';
import type { AuthUser } from '../../../model/authUser';
import { LONGEST_NAME } from '../../../model/signUpForm';
import {
  canEditDob,
  isUserCountryUSA,
  type PreparedUserInfo,
  prepareUserInfo,
  toUserInfoValues,
} from '../../../model/userInfoForm';
import { getDobErrors } from '../../../validation/dateOfBirthErrors';
import { isFieldRequired, validationConfig } from '../../../validation/fieldRequirements';
import { toErrorTexts } from '../../../validation/signUpErrors';
import { getFormErrors } from '../../../validation/userInfoErrors';
import { FormikBirthdayInput } from '../../sign-up/fields/FormikBirthdayInput';
import { OptIn } from '../../sign-up/fields/OptIn';
import { PromotionalEmailsLabel } from '../../sign-up/fields/optInLabels';
import { useLoyaltyContent } from '../../sign-up/fields/useLoyaltyContent';
import { useFollowRecord } from '../useFollowRecord';
import { CompletePhoneFromBrazeId } from './CompletePhoneFromBrazeId';
import { TermsSection } from './TermsSection';

/**
 * Used for countries that have no length of their own in postalCodeInputProperties.
 */
const LONGEST_POSTAL_CODE = 10;

interface UserInfoFormProps {
  user: AuthUser;
  /**
   * Gets the prepared values, not the typed ones. The form counts as submitting until this promise
   * settles.
   */
  onSubmit: (values: PreparedUserInfo) => Promise<unknown>;
  isLoading: boolean;
}

/** The form's state, and which of its fields are shown. */
function useUserInfoForm({ user: { details }, onSubmit }: UserInfoFormProps) {
  const { formatMessage } = useIntl();
  const { region } = useLocale();
  // Falls back to the default set when the flag gives no value, so that the form knows which
  // fields to show.
  const shown = useFlag(LaunchDarklyFlag.MY_ACCOUNT_FIELDS_VARIATIONS) ?? defaultMyAccountFieldsVariation;
  const simplePhoneValidation = useFlag(LaunchDarklyFlag.ENABLE_NUMERIC_PHONE_VALIDATION);
  // Built anew on each render, so that a change of region, language or flags applies to the next
  // validation.
  const validate = getFormErrors({
    formatMessage,
    region,
    myAccountFieldsVariations: shown,
    simplePhoneValidation,
  });
  // Worked out on each render, though Formik starts from the first one only, as enableReinitialize
  // isn't set. That is why the record also goes to useFollowRecord.
  const record = toUserInfoValues(details);
  const form = useFormik({
    initialValues: record,
    // The validator's results become readable texts here, so the inputs can show the entries of
    // `errors` as they are.
    validate: async (typed) => toErrorTexts(await validate(typed), formatMessage),
    // Formik calls this only when validation found no errors. Preparing the values is awaited as
    // well, so isSubmitting covers that time too.
    onSubmit: async (typed) => onSubmit(await prepareUserInfo(typed)),
  });
  // The last argument names the date of birth just when the guest may not edit it, which is also
  // when its input is disabled.
  useFollowRecord(form, record, canEditDob(details) ? [] : ['dob']);
  return { form, shown };
}

export function UserInfoForm(props: UserInfoFormProps) {
  const { formatMessage } = useIntl();
  const { region } = useLocale();
  const { birthdayLegalText } = useLoyaltyContent();
  const canEditPhone = useFlag(LaunchDarklyFlag.ENABLE_CUSTOMER_CAN_EDIT_OWN_PHONE_NUMBER);
  const { form, shown } = useUserInfoForm(props);
  // The setters accept paths: `dob.` followed by a part changes that part of the date and leaves
  // the others as they are.
  const { values, errors, touched, setFieldValue, setFieldTouched } = form;
  // isSubmitting also covers the preparation before the parent's save begins. Both together keep
  // the button disabled from the press to the end, which prevents a second submit.
  const isBusy = props.isLoading || form.isSubmitting;
  // Follows the guest's record, not the app's region. A guest from the USA sees the zip code label
  // and a number pad, even when the app is set to another region.
  const isInUSA = isUserCountryUSA(values.isoCountryCode);
  // Undefined for a country without an entry, in which case the country field stays empty.
  const countryLabel = countryStringLocaleKey[values.isoCountryCode];
  const postalCodeLabel = formatMessage({ id: isInUSA ? 'zipCode' : 'postalCode' });
  // The region decides here, unlike for the postal code's label above.
  const required = (field: keyof typeof validationConfig) => isFieldRequired(region, validationConfig, field);

  // Gives a text field its value, handlers and error. Suppose that the stored phone number is
  // invalid: its error shows at once, disappears when the guest starts to change the number, and
  // returns on leaving the field if the new number is invalid too.
  const bind = (field: 'name' | 'phoneNumber' | 'zipcode') => ({
    value: values[field],
    // Letters of a postal code are capitalized while typing, so 'k1a 0b1' is stored and validated
    // as 'K1A 0B1'.
    onChangeText: (text: string) => setFieldValue(field, field === 'zipcode' ? text.toUpperCase() : text),
    onBlur: () => setFieldTouched(field),
    // An invalid stored value shows its error at once, or the button would be disabled with no explanation.
    errorMessage: touched[field] || values[field] === form.initialValues[field] ? errors[field] : undefined,
  });

  // The provider hands the form to nested parts such as OptIn, which gets only a field name. The
  // number from a marketing link is looked up only while the phone field is shown, editable, empty
  // and not yet left by the guest. As soon as a number is in the field, that component unmounts,
  // so it can't overwrite what the guest enters.
  return (
    <FormikProvider value={form}>
      {shown.phone && canEditPhone && !values.phoneNumber && !touched.phoneNumber && (
        <CompletePhoneFromBrazeId setFieldValue={setFieldValue} />
      )}
      <VStack space="4">
        {shown.email && (
          <Box testID="email">
            <TextInput
              label={formatMessage({ id: 'yourEmail' })}
              value={values.email}
              required
              isDisabled
              testID="account-info-email-input"
            />
          </Box>
        )}
        {shown.name && (
          <TextInput
            label={formatMessage({ id: 'name' })}
            {...bind('name')}
            required
            maxLength={LONGEST_NAME}
            autoComplete="name"
            testID="account-info-name-input"
          />
        )}
        {shown.phone && (
          <TextInput
            label={formatMessage({ id: 'phoneNumber' })}
            placeholder={formatMessage({ id: 'phoneNumber' })}
            {...bind('phoneNumber')}
            required={required('phoneNumber')}
            isDisabled={!canEditPhone}
            autoComplete="tel"
            keyboardType="phone-pad"
            testID="signup-phone-input"
          />
        )}
        {shown.dob && (
          <FormikBirthdayInput
            {...values.dob}
            onChange={(part, text) => setFieldValue(`dob.${part}`, text)}
            onBlur={(part) => setFieldTouched(`dob.${part}`)}
            dobTouched={touched.dob}
            dobErrors={(errors.dob && getDobErrors(values.dob, formatMessage, region)) || undefined}
            disabled={!canEditDob(props.user.details)}
            hintMessage={birthdayLegalText}
            isRequired={required('dob')}
          />
        )}
        {shown.country && (
          <Box testID="account-info-country">
            <TextInput
              label={formatMessage({ id: 'country' })}
              value={countryLabel ? formatMessage({ id: countryLabel }) : ''}
              isDisabled
            />
          </Box>
        )}
        {shown.zip && (
          <TextInput
            label={postalCodeLabel}
            placeholder={postalCodeLabel}
            {...bind('zipcode')}
            required={required('zipcode')}
            maxLength={postalCodeInputProperties[values.isoCountryCode]?.maxLength ?? LONGEST_POSTAL_CODE}
            keyboardType={isInUSA ? 'phone-pad' : 'default'}
            autoCapitalize="characters"
            autoComplete="postal-code"
            testID="account-info-zip-input"
          />
        )}
        <VStack space="2">
          <Text>{formatMessage({ id: 'chooseTheDefaultAmountToReloadYourGiftCard' })}</Text>
          <ReloadAmountButtonGroup
            currentValue={values.defaultReloadAmt}
            onChangeValue={(amount) => setFieldValue('defaultReloadAmt', amount)}
          />
        </VStack>
        <OptIn
          name="promotionalEmails"
          accessibilityLabel={formatMessage({ id: 'acceptEmailsAndSpecialOffers.vq' })}
        >
          <PromotionalEmailsLabel />
        </OptIn>
        <FormikSubmitButton
          width="full"
          isDisabled={!form.isValid || isBusy}
          isLoading={isBusy}
          testID="account-info-form-submit-button"
        >
          {formatMessage({ id: 'update' })}
        </FormikSubmitButton>
        <TermsSection />
      </VStack>
    </FormikProvider>
  );
}
