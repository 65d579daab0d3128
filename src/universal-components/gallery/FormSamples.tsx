/*
 * Shows the Formik versions of the controls working together in one real form. `Formik` holds the
 * values, and each control finds its own by name: from the `FormikFormControl` around it or, as
 * the terms checkbox does, from its own `name`. The submit and reset buttons reach the same form
 * through its context, so they have to stay inside `Formik`.
 */
import { Formik } from 'formik';
import { pause } from '@/core/utils/general';
import {
  FormikCheckbox,
  FormikFormControl,
  FormikInput,
  FormikNumberInput,
  FormikRadio,
  FormikResetButton,
  FormikSelect,
  FormikSubmitButton,
  FormikSwitch,
  FormikTextArea,
  FormikToggleButtonGroup,
  VStack,
} from '..';
import { Example } from './Example';

/**
 * Each row is spread onto a `FormikSelect.Item`, so its keys must be the names of that component's
 * props.
 */
const PROVINCES = [
  { value: 'ON', label: 'Ontario' },
  { value: 'QC', label: 'Quebec' },
];
const DAYS = [
  { value: 'today', label: 'Today' },
  { value: 'tomorrow', label: 'Tomorrow' },
];

/**
 * An empty object means that the form is valid. Otherwise the key has to be the field's name, or
 * the error would not reach its control. Only the "@" is looked for: "sam" gives the error, "sam@"
 * passes.
 */
const validate = ({ email }: { email: string }) =>
  email.includes('@') ? {} : { email: 'Enter a full e-mail address' };
/**
 * Returns the promise, because Formik keeps `isSubmitting` true until it settles. Without it the
 * buttons would not show their waiting state.
 */
const send = () => pause(1500);

/**
 * The keys of `initialValues` must match the names of the fields. They are also what a reset goes
 * back to, such as 2 guests and the day "today".
 */
export const FormSamples = () => (
  <Example title="A form">
    <Formik
      initialValues={{
        email: '',
        note: '',
        guests: 2,
        province: '',
        day: 'today',
        size: 's',
        news: true,
        terms: false,
      }}
      validate={validate}
      onSubmit={send}
    >
      <VStack space="4">
        <FormikFormControl name="email" label="E-mail" helper="We send your receipt here" isRequired>
          <FormikInput keyboardType="email-address" />
        </FormikFormControl>
        <FormikFormControl name="province" label="Province">
          <FormikSelect placeholder="Choose">
            {PROVINCES.map((province) => (
              <FormikSelect.Item key={province.value} {...province} />
            ))}
          </FormikSelect>
        </FormikFormControl>
        <FormikFormControl name="guests" label="Guests">
          <FormikNumberInput numberInputProps={{ min: 1, max: 12 }} />
        </FormikFormControl>
        <FormikFormControl name="day" label="Day">
          <FormikToggleButtonGroup options={DAYS} />
        </FormikFormControl>
        <FormikFormControl name="size" label="Size">
          <FormikRadio.Group space="3">
            <FormikRadio value="s">Small</FormikRadio>
            <FormikRadio value="l">Large</FormikRadio>
          </FormikRadio.Group>
        </FormikFormControl>
        <FormikFormControl name="note" label="Note">
          <FormikTextArea />
        </FormikFormControl>
        <FormikFormControl name="news" label="News by e-mail">
          <FormikSwitch />
        </FormikFormControl>
        <FormikCheckbox name="terms">I agree to the terms</FormikCheckbox>
        <FormikSubmitButton>Send</FormikSubmitButton>
        <FormikResetButton variant="ghost">Start again</FormikResetButton>
      </VStack>
    </Formik>
  </Example>
);
