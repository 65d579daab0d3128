/*
 * Shows the account's details as a form and saves what the guest changes. `Profile` waits for the
 * user, then `ProfileForm` flattens the record into Formik values, checks them as the guest types
 * and puts the date together again on submit. `useFollowRecord` brings later changes of the record
 * into the form, and `useSaveUserInfo` does the saving. A toast tells how it ended.
 */
import { useFormik } from 'formik';
import { useCallback } from 'react';
import { useIntl } from 'react-intl';
import { countryStringLocaleKey } from '@/core/locale/countryCodes';
import { useLocale } from '@/core/locale/intlContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { ROUTES } from '@/core/navigation/routes';
import { now } from '@/core/time/clock';
import { useInsets } from '@/kit/device/useInsets';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { Button, Checkbox, HStack, Text, useToast, VStack } from '@/vq-design-system/src';
import { useAuthContext } from '../../../authContext';
import { FormLoadingView } from '../../../components/pageStates';
import type { UserDetails } from '../../../model/authUser';
import { canEditDob, isUserCountryUSA, prepareUserInfo, toUserInfoValues } from '../../../model/userInfoForm';
import { getFormErrors } from '../../../validation/userInfoErrors';
import { LayoutRoot } from '../LayoutRoot';
import { useFollowRecord } from '../useFollowRecord';
import { useSaveUserInfo } from '../useSaveUserInfo';
import { AmountSelector } from './AmountSelector';
import { ControlledTextInput } from './ControlledTextInput';
import { checkDob, DATE_PARTS, getDobErrorText } from './dobErrors';

const toasts = {
  saved: { id: 'Account-profile-Success-Toast', status: 'success', message: 'profileUpdateSuccess' },
  failed: { id: 'Account-profile-fail-Toast', status: 'caution', message: 'profileUpdateError' },
} as const;

/**
 * One pattern for each character, so a day or month takes at most two digits and a year four. The
 * ranges are left to `checkDob`.
 */
const masks = { day: [/\d/, /\d/], month: [/\d/, /\d/], year: [/\d/, /\d/, /\d/, /\d/] };

function useProfileToast() {
  const { formatMessage } = useIntl();
  const { bottom } = useInsets();
  const toast = useToast();
  // The toast's own `id` is what its button closes, so `toasts` gives each outcome a different
  // one.
  return ({ id, status, message }: (typeof toasts)[keyof typeof toasts]) =>
    toast.show({
      id,
      status,
      bottom,
      toastContent: formatMessage({ id: message }),
      ctaText: formatMessage({ id: 'dismiss' }),
      ctaOnPress: () => toast.close(id),
    });
}

/**
 * Lifts day, month and year to the top level, where each is a form field with its own value and
 * error under the names in `DATE_PARTS`. `onSubmit` undoes this.
 */
function toProfileValues(details: UserDetails) {
  const { dob, ...others } = toUserInfoValues(details);
  return { ...others, ...dob };
}

function ProfileForm({ details }: { details: UserDetails }) {
  const { formatMessage } = useIntl();
  const { region } = useLocale();
  const { save, isLoading } = useSaveUserInfo();
  const showToast = useProfileToast();
  const checkTexts = getFormErrors({
    formatMessage,
    region,
    myAccountFieldsVariations: { name: true, zip: true },
  });
  // Built anew at each render. Formik takes `initialValues` only at the start unless told
  // otherwise, so `useFollowRecord` has to carry a changed record into the form.
  const record = toProfileValues(details);
  const form = useFormik({
    initialValues: record,
    // The text checks get an empty `dob`, since the date is checked by its parts here. Those give
    // kinds such as `'REQUIRED'`, not texts, and `getDobErrorText` words them later. An empty
    // object lets the submit go on.
    validate: async (typed) => ({
      ...(await checkTexts({ ...typed, dob: '' })),
      ...checkDob(typed, now()),
    }),
    // The second handler takes a failed `save`, so the promise still fulfils and Formik ends the
    // submit. The typed values stay for another try.
    onSubmit: async ({ day, month, year, ...others }) =>
      save(await prepareUserInfo({ ...others, dob: { day, month, year } })).then(
        () => showToast(toasts.saved),
        (error) => {
          showToast(toasts.failed);
          defaultLogger.error({ error, path: ROUTES.ACCOUNT.INFO });
        },
      ),
  });
  // While the date can be edited, typed parts outlive a change of the record. Once it can't, its
  // parts are fixed fields and show what is stored.
  useFollowRecord(form, record, canEditDob(details) ? [] : DATE_PARTS);
  const { values, errors, validateForm, setFieldValue } = form;
  // Memoised, because the fields restart their pause before a check when this function changes.
  const trigger = useCallback(() => void validateForm(), [validateForm]);
  // Pairs of a field name and the message ID of its label. The name of the postal code follows the
  // country in the form.
  const texts = [
    ['name', 'name'],
    ['phoneNumber', 'phoneNumber'],
    ['zipcode', isUserCountryUSA(values.isoCountryCode) ? 'zipCode' : 'postalCode'],
  ] as const;
  // A country without a message leaves this undefined; the line of text then drops it together
  // with its separator.
  const countryLabel = countryStringLocaleKey[values.isoCountryCode];
  // The three date inputs only turn red. Their shared text stands once below them, because it may
  // concern more than one part.
  const dobError = getDobErrorText(errors, formatMessage);

  return (
    <VStack p="4" space="4">
      <Text color="secondary_1">
        {[values.email, countryLabel && formatMessage({ id: countryLabel })].filter(Boolean).join(' · ')}
      </Text>
      {texts.map(([name, id]) => (
        <VStack key={name} space="1">
          <Text variant="bodyS">{formatMessage({ id })}</Text>
          <ControlledTextInput
            {...{ control: form, name, trigger }}
            accessibilityLabel={formatMessage({ id })}
            keyboardType={name === 'phoneNumber' ? 'phone-pad' : 'default'}
            isInvalid={Boolean(errors[name])}
            errorText={errors[name]}
          />
        </VStack>
      ))}
      <VStack space="1">
        <Text variant="bodyS">{formatMessage({ id: 'dateOfBirth' })}</Text>
        <HStack space="2">
          {DATE_PARTS.map((name) => (
            <ControlledTextInput
              key={name}
              {...{ control: form, name, trigger }}
              additionallyValidate={DATE_PARTS.filter((other) => other !== name)}
              mask={masks[name]}
              flex={1}
              keyboardType="number-pad"
              placeholder={formatMessage({ id: name })}
              accessibilityLabel={formatMessage({ id: name })}
              isDisabled={!canEditDob(details)}
              isInvalid={Boolean(errors[name])}
            />
          ))}
        </HStack>
        {dobError ? (
          <Text variant="bodyS" color="error" accessibilityLiveRegion="polite">
            {dobError}
          </Text>
        ) : null}
      </VStack>
      <Text variant="bodyS">{formatMessage({ id: 'chooseTheDefaultAmountToReloadYourGiftCard' })}</Text>
      <AmountSelector
        selectedValue={values.defaultReloadAmt}
        isoCountryCode={values.isoCountryCode}
        precision={0}
        onChange={(amount) => setFieldValue('defaultReloadAmt', amount)}
      />
      <Checkbox
        value="promotionalEmails"
        isChecked={values.promotionalEmails}
        onPress={() => setFieldValue('promotionalEmails', !values.promotionalEmails)}
      >
        {formatMessage({ id: 'acceptEmailsAndSpecialOffers.vq' })}
      </Checkbox>
      <Button variant="primary" isDisabled={isLoading || form.isSubmitting} onPress={form.submitForm}>
        {formatMessage({ id: 'update' })}
      </Button>
    </VStack>
  );
}

/** The account's details in the newer component set. No route opens it yet. */
export function Profile() {
  const { formatMessage } = useIntl();
  // The form mounts only when there is a user, so its first values come from a real record and not
  // from an empty one.
  const { user } = useAuthContext();
  return (
    <BaseScreen title={formatMessage({ id: 'profile' })}>
      {user ? (
        <ProfileForm details={user.details} />
      ) : (
        <LayoutRoot>
          <FormLoadingView />
        </LayoutRoot>
      )}
    </BaseScreen>
  );
}
