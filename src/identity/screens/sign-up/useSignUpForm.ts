/*
 * Runs the sign-up form in one step or two, depending on an experiment. Validation covers the
 * whole form and then drops errors of fields that are switched off. `press` validates, marks the
 * faulty fields as touched and then either moves to the second step or submits. `isShown` uses the
 * same switches and step, so a field's display and its checks follow the same settings.
 */
import { type FormikTouched, useFormik } from 'formik';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { RunningExperiments, useExperiments } from '@/core/experiments/experimentsContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultSignUpFieldsVariation } from '@/core/flags/flagVariations';
import { useLocale } from '@/core/locale/intlContext';
import type { SignUpFormValues } from '../../model/signUpForm';
import type { SignUpFields } from '../../model/signUpRequest';
import { toErrorTexts, validateSignupFormError } from '../../validation/signUpErrors';

type FieldName = keyof SignUpFormValues;

/** Some fields have another name among the switches than in the form. */
const switches: Record<FieldName, keyof SignUpFields> = {
  email: 'email',
  name: 'name',
  phoneNumber: 'phone',
  zipcode: 'zip',
  dob: 'dob',
  country: 'country',
  agreesToTermsOfService: 'agreesToTermsOfService',
  wantsPromotionalEmails: 'wantsPromotionalEmails',
  favoriteLocation: 'favoriteStoreSelector',
};

/**
 * The flag is spread over the defaults, so a switch it leaves out keeps its default value.
 */
export const useSignUpFields = (): SignUpFields => ({
  ...defaultSignUpFieldsVariation,
  ...useFlag(LaunchDarklyFlag.SIGN_UP_FIELDS_VARIATIONS),
});

export const useEnableTwoStepSignUp = () =>
  useExperiments().variant(RunningExperiments.TwoStepSignUp, 'treatment') === true;

/**
 * Decides both which fields the first step shows and which errors can hold it back.
 */
const firstStepFields: readonly FieldName[] = ['name', 'email', 'country'];

/**
 * Gives `{ email: true }` for the single name "email".
 */
const markTouched = (names: readonly string[]): FormikTouched<SignUpFormValues> =>
  Object.fromEntries(names.map((name) => [name, true]));

interface SignUpFormOptions {
  fields: SignUpFields;
  initialValues: SignUpFormValues;
  onSubmit: Parameters<typeof useFormik<SignUpFormValues>>[0]['onSubmit'];
}

/** The form's values and checks, and what a press on its button does. */
export function useSignUpForm({ fields, initialValues, onSubmit }: SignUpFormOptions) {
  const { formatMessage } = useIntl();
  const { region } = useLocale();
  const { signUpEvent } = useMParticleContext();
  const simpleValidation = useFlag(LaunchDarklyFlag.ENABLE_NUMERIC_PHONE_VALIDATION) ?? false;
  const isTwoStep = useEnableTwoStepSignUp();
  // The experiment is read into this state only on the first render.
  const [isFirstStep, setIsFirstStep] = useState(isTwoStep);

  const findErrors = validateSignupFormError({ formatMessage, region, simpleValidation });
  const form = useFormik<SignUpFormValues>({
    initialValues,
    onSubmit,
    // With the switch `phone` off, for example, an error at `phoneNumber` is dropped here and
    // can't block a guest who has no such field to correct.
    validate: async (values) => {
      const errors = Object.entries(toErrorTexts(await findErrors(values), formatMessage));
      // Drops errors of fields that the form doesn't show.
      return Object.fromEntries(errors.filter(([name]) => fields[switches[name as FieldName]]));
    },
  });

  /** Returns the names of the fields with errors. */
  async function press() {
    const errors = await form.validateForm();
    const names = Object.keys(errors) as FieldName[];
    if (isFirstStep) {
      // Errors in later fields must not stop the guest yet: with errors at `email` and `zipcode`,
      // only `email` is marked and returned.
      const inFirstStep = names.filter((name) => firstStepFields.includes(name));
      // The false skips another validation, since the errors were found just above.
      await form.setTouched(markTouched(inFirstStep), false);
      if (inFirstStep.length === 0) setIsFirstStep(false);
      return inFirstStep;
    }
    await form.setTouched(markTouched(names), false);
    // Formik's `submitForm` validates once more before it calls `onSubmit`.
    if (names.length === 0) await form.submitForm();
    else signUpEvent({ success: false, message: Object.values(errors).join(' ') });
    return names;
  }

  // In two steps a field appears when its place matches the current step: `zipcode` isn't in the
  // first list, so it is hidden while `isFirstStep` is true and shown afterwards. In one step only
  // the switch counts.
  const isShown = (name: FieldName) =>
    fields[switches[name]] && (!isTwoStep || firstStepFields.includes(name) === isFirstStep);
  return { form, press, isShown, isFirstStep };
}
