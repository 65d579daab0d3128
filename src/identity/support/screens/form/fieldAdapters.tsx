/*
 * Connects the app's inputs to Formik. A `Field` hands each adapter its `field` and `form`; the
 * adapter shows the value, writes changes back with `setFieldValue` and shows the error from
 * `errorOf`. The mask and date inputs differ: they leave writing the value to their caller.
 */
import type { FieldProps } from 'formik';
import type { ComponentProps, ReactNode } from 'react';
import { useIntl } from 'react-intl';
import type { DateOfBirth } from '@/core/forms/dateOfBirth';
import { DateInput, type DateInputProps } from '@/ui/inputs/DateInput';
import { getRequiredLabel } from '@/ui/inputs/requiredLabel';
import { TextInput, type TextInputProps } from '@/ui/inputs/TextInput';
import { Box, Checkbox, FormControl, HStack, Pressable, Select, Text } from '@/universal-components';

// Each of these is the `component` of a `Field`.

type Bound<Value, Props> = Pick<FieldProps<Value>, 'field' | 'form'> & Props;

/**
 * Holds an error back until the field is touched, so a guest isn't told off for fields they
 * haven't reached. Formik touches the fields itself on submit, so by then the messages show.
 */
function errorOf({ field, form }: Pick<FieldProps, 'field' | 'form'>) {
  const { error, touched } = form.getFieldMeta(field.name);
  return touched ? error : undefined;
}

export const FormContainer = HStack.withConfig({ alignItems: 'center', minHeight: 44 });
export const LabelContainer = Box.withConfig({ flex: 1 });

export function FormikCheckbox({
  field,
  form,
  label,
  ...props
}: Bound<boolean, Partial<ComponentProps<typeof Checkbox>> & { label: ReactNode }>) {
  // The checkbox has no blur handler here, so its error first shows after a submit or when other
  // code touches the field.
  const error = errorOf({ field, form });
  return (
    <FormControl isInvalid={Boolean(error)}>
      <FormContainer>
        <Checkbox
          value={field.name}
          isChecked={Boolean(field.value)}
          onChange={(isChecked) => form.setFieldValue(field.name, isChecked)}
          {...props}
        />
        <LabelContainer>{label}</LabelContainer>
      </FormContainer>
      <FormControl.ErrorMessage>{error}</FormControl.ErrorMessage>
    </FormControl>
  );
}

interface MaskInputProps {
  label: string;
  /**
   * The text shown is this prop and not `field.value`, so the caller has to pass the form's value
   * in.
   */
  value?: string;
  placeholder?: string;
  onPress: () => void;
}

/** Looks like a field, but its value is chosen elsewhere. */
export function FormikMaskInput({
  field,
  form,
  label,
  value,
  placeholder,
  onPress,
}: Bound<string, MaskInputProps>) {
  const isInvalid = Boolean(form.errors[field.name]);
  // There is no text input that could lose focus, so the press itself marks the field as touched.
  // If the guest then leaves without choosing, the error can show.
  const press = () => {
    form.setFieldTouched(field.name, true);
    onPress();
  };
  // An empty value counts as none: both the visible text and the accessibility label fall back to
  // the placeholder.
  return (
    <FormControl isInvalid={isInvalid}>
      <FormControl.Label>{label}</FormControl.Label>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${label}: ${value || placeholder}`}
        onPress={press}
        minHeight="12"
        justifyContent="center"
        px="4"
        py="2"
        bg="white"
        rounded="2xl"
        borderWidth={2}
        borderColor={isInvalid ? 'kit.danger' : 'token.border-color-input'}
      >
        <Text color={value ? 'token.text-default' : 'token.text-input-placeholder'}>
          {value || placeholder}
        </Text>
      </Pressable>
      <FormControl.ErrorMessage>{errorOf({ field, form })}</FormControl.ErrorMessage>
    </FormControl>
  );
}

interface SelectFieldProps extends ComponentProps<typeof Select> {
  label: string;
  required?: boolean;
  hintMessage?: string;
  options: readonly { value: string; label: string }[];
}

export function FormikSelect({
  field,
  form,
  label,
  required,
  hintMessage,
  options,
  ...props
}: Bound<string, SelectFieldProps>) {
  // The error takes the place of the hint, so the two never stand together.
  const error = errorOf({ field, form });
  return (
    <FormControl isInvalid={Boolean(error)}>
      <FormControl.Label>{getRequiredLabel(label, required)}</FormControl.Label>
      <Select
        selectedValue={field.value}
        onValueChange={(value) => form.setFieldValue(field.name, value)}
        {...props}
      >
        {options.map((option) => (
          <Select.Item key={option.value} {...option} />
        ))}
      </Select>
      {hintMessage && !error ? <FormControl.HelperText>{hintMessage}</FormControl.HelperText> : null}
      <FormControl.ErrorMessage>{error}</FormControl.ErrorMessage>
    </FormControl>
  );
}

/**
 * Other props are spread last, so a caller can override the binding, for instance with its own
 * `onBlur`. `ref` is passed on as `wrapperRef` and thus points to the input's wrapper.
 */
export const FormikTextInput = ({
  field,
  form,
  ref,
  ...props
}: Bound<string, Omit<TextInputProps, 'ref'> & { ref?: TextInputProps['wrapperRef'] }>) => (
  <TextInput
    value={field.value}
    onChangeText={(text) => form.setFieldValue(field.name, text)}
    onBlur={() => form.setFieldTouched(field.name)}
    errorMessage={errorOf({ field, form })}
    wrapperRef={ref}
    {...props}
  />
);

/**
 * `onChange` comes from the caller because the date is edited in parts. The support form writes
 * each one to a nested path, such as `orderDateTime.day`.
 */
type DateFieldProps = Pick<DateInputProps, 'label' | 'onChange' | 'testID' | 'autoComplete'>;

export function FormikDateInput({
  field,
  form,
  label = '',
  onChange,
  testID,
  autoComplete,
}: Bound<DateOfBirth | undefined, DateFieldProps>) {
  const { formatMessage } = useIntl();
  // A field without a value, or with some parts absent, gives empty strings, so the input gets a
  // string for each part.
  const { day = '', month = '', year = '' } = field.value ?? {};
  // Blurring touches the whole date under the field's name and not the single part, which is also
  // where the error is looked up.
  return (
    <DateInput
      {...{ day, month, year, label, onChange, autoComplete }}
      labelYear={formatMessage({ id: 'year' })}
      labelMonth={formatMessage({ id: 'month' })}
      labelDay={formatMessage({ id: 'day' })}
      labelYearFormat={formatMessage({ id: 'yearPlaceholder' })}
      labelMonthFormat={formatMessage({ id: 'monthPlaceholder' })}
      labelDayFormat={formatMessage({ id: 'dayPlaceholder' })}
      errorMessage={errorOf({ field, form })}
      onBlur={() => form.setFieldTouched(field.name)}
      testID={testID ?? field.name}
    />
  );
}
