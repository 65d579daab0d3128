/*
 * Renders the support form and keeps its values in Formik, while the state of the request comes in
 * as props. The fields are bound through the adapters in `fieldAdapters`, which find the form
 * through `FormikProvider`. The store isn't typed: pressing the location field opens
 * `StoreSelector`, whose choice is looked up and written back as address and number. A valid
 * submit goes to `onSubmit`, and the button then stays locked while the case is being sent and
 * after one was opened.
 */
import { Field, FormikProvider, useFormik } from 'formik';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { useGetRestaurantsLazyQuery } from '@/api/content/generated/restaurants.hooks';
import { defaultLogger } from '@/core/logging/defaultLogger';
import type { DatePart } from '@/ui/inputs/DateInput';
import { TextInput } from '@/ui/inputs/TextInput';
import { useToast } from '@/ui/toasts/toastContext';
import { FormikSubmitButton, VStack } from '@/universal-components';
import { LONGEST_NAME } from '../../../model/signUpForm';
import { TermsOfServiceLabel } from '../../../screens/sign-up/fields/optInLabels';
import {
  getAddress,
  type SupportFormValues,
  simplifiedServiceModesForSupport,
  validateForm,
} from '../../model/supportForm';
import { CreateCaseState } from './caseCreation';
import {
  FormikCheckbox,
  FormikDateInput,
  FormikMaskInput,
  FormikSelect,
  FormikTextInput,
} from './fieldAdapters';
import { StoreSelector } from './StoreSelector';

interface SupportV2FormViewProps {
  initialValues: SupportFormValues;
  /**
   * Set when the order is known; the form then shows its time in a disabled field.
   */
  orderDate?: Date;
  showRestaurantSelector?: boolean;
  showServiceModeSelector?: boolean;
  createCaseState: CreateCaseState;
  /**
   * Null until a case was opened. Any other value locks the submit button.
   */
  caseReferenceNumber: string | null;
  onSubmit: (values: SupportFormValues) => Promise<unknown>;
  /** Stands above the button, where the guest looks after pressing it. */
  feedback?: ReactNode;
}

/** Returns the function that fills the form with the address and number of the store with this id. */
function useUpdateStore(setFieldValue: (name: string, value: string) => void) {
  const { formatMessage } = useIntl();
  const { toast } = useToast();
  const [findRestaurants] = useGetRestaurantsLazyQuery();
  const fillInStore = async (_id: string) => {
    const { data } = await findRestaurants({ variables: { filter: { _id }, limit: 1 } });
    // No data and an empty list both end in undefined here, and so in the error below.
    const store = data?.allRestaurants[0];
    if (!store) throw new Error('The content system doesn’t know the store');
    setFieldValue('storeAddress', getAddress(store));
    // The case needs the restaurant's number; the content id stands in only when the store has
    // none.
    setFieldValue('restaurantId', store.number ?? _id);
  };
  // Failures end here in a log entry and a toast, so callers needn't catch anything. The lookup
  // comes before both writes, so a failed one leaves the former store in the form.
  return (id: string) =>
    fillInStore(id).catch((error) => {
      defaultLogger.error({ error, message: 'The store of a support case could not be read' });
      toast.issueError(formatMessage({ id: 'errorTryAgain' }));
    });
}

export function SupportV2FormView({
  initialValues,
  orderDate,
  showRestaurantSelector,
  showServiceModeSelector,
  createCaseState,
  caseReferenceNumber,
  onSubmit,
  feedback,
}: SupportV2FormViewProps) {
  const { formatMessage, formatDate, formatTime } = useIntl();
  const [isChoosingStore, setIsChoosingStore] = useState(false);
  // Formik reads `initialValues` once unless told to reinitialize, which would also throw away
  // typed text. Later values therefore go through `fillIn`.
  const form = useFormik({
    initialValues,
    onSubmit,
    // The flag is passed on so that the validation knows whether the service mode field is on
    // screen. It has to be the same flag that renders the field.
    validate: (values) => validateForm(values, formatMessage, showServiceModeSelector),
  });
  // The guest's record may come after the page. It fills what they haven't typed themselves.
  const fillIn = useEffectEvent(() => {
    for (const field of ['name', 'email'] as const) {
      // Only empty fields are filled. If the guest has typed a name but no e-mail when the record
      // arrives, the name stays and the e-mail is set.
      if (!form.values[field]) form.setFieldValue(field, initialValues[field]);
    }
  });
  useEffect(() => {
    // The e-mail is the sign that the record is there; the name is filled in the same run. If the
    // record was there from the start, the fields already hold its values and nothing changes.
    if (initialValues.email) fillIn();
  }, [initialValues.email]);
  const updateStore = useUpdateStore(form.setFieldValue);
  const isSending = createCaseState === CreateCaseState.LOADING;

  // The e-mail field is locked while it equals the address on record. A guest without one, or who
  // typed another before the record came, can still edit it. The store modal is rendered only
  // while open, so each opening mounts it anew.
  return (
    <FormikProvider value={form}>
      <VStack space="4">
        <Field
          name="name"
          component={FormikTextInput}
          label={formatMessage({ id: 'name' })}
          autoFocus
          autoComplete="name"
          maxLength={LONGEST_NAME}
          testID="name-input"
        />
        {orderDate && (
          <TextInput
            label={formatMessage({ id: 'orderDate' })}
            value={`${formatTime(orderDate)} ${formatDate(orderDate)}`}
            isDisabled
            testID="order-date-field"
          />
        )}
        <Field
          name="email"
          component={FormikTextInput}
          label={formatMessage({ id: 'yourEmail' })}
          required
          isDisabled={initialValues.email !== '' && form.values.email === initialValues.email}
          autoCapitalize="none"
          autoComplete="email"
          keyboardType="email-address"
          testID="email-input"
        />
        {showRestaurantSelector && (
          <Field
            name="storeAddress"
            component={FormikMaskInput}
            label={formatMessage({ id: 'location' })}
            placeholder={formatMessage({ id: 'clickToSelectLocation' })}
            value={form.values.storeAddress}
            onPress={() => setIsChoosingStore(true)}
          />
        )}
        {showRestaurantSelector && (
          <Field
            name="orderDateTime"
            component={FormikDateInput}
            label={formatMessage({ id: 'orderDate' })}
            onChange={(part: DatePart, text: string) => form.setFieldValue(`orderDateTime.${part}`, text)}
            testID="order-date-time-input"
          />
        )}
        <Field
          name="comments"
          component={FormikTextInput}
          label={formatMessage({
            id: showRestaurantSelector ? 'describeIssueAndIncludePhoneNumber' : 'describeIssue',
          })}
          required
          multiline
          height="120px"
          py="3"
          textAlignVertical="top"
          testID="comments-input"
        />
        {showServiceModeSelector && (
          <Field
            name="serviceMode"
            component={FormikSelect}
            label={formatMessage({ id: 'pleaseSelectOne' })}
            required
            options={simplifiedServiceModesForSupport.map((id) => ({
              value: id,
              label: formatMessage({ id }),
            }))}
            testID="service-mode-dropdown"
          />
        )}
        <Field
          name="agreesToTermsOfService"
          component={FormikCheckbox}
          label={<TermsOfServiceLabel />}
          accessibilityLabel={formatMessage({ id: 'agreeToTermsOfService' })}
          testID="faq-support-tos"
        />
        {feedback}
        <FormikSubmitButton
          width="full"
          isLoading={isSending}
          isDisabled={isSending || caseReferenceNumber !== null}
          testID="submit-button"
        >
          {formatMessage({ id: 'submit' })}
        </FormikSubmitButton>
      </VStack>
      {isChoosingStore && (
        <StoreSelector onDismiss={() => setIsChoosingStore(false)} updateStore={updateStore} />
      )}
    </FormikProvider>
  );
}
