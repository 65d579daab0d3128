/*
 * Binds the country select to a Formik field, whose name comes through the hook when the caller
 * gives none, as in `CountryField`. An error is passed on only after the field is touched.
 */
import { useField } from 'formik';
import { CountrySelect, type CountrySelectProps } from '@/payments/components/card-form/CountrySelect';
import { usePropsWithFormikFormControlName } from '@/universal-components';

type FormikCountrySelectProps = CountrySelectProps & { name?: string };

export function FormikCountrySelect(given: FormikCountrySelectProps) {
  const { name, ...props } = usePropsWithFormikFormControlName(given);
  const [{ value }, { error, touched }, { setValue }] = useField<string>(name);
  return (
    <CountrySelect value={value} onChange={setValue} errorMessage={touched ? error : undefined} {...props} />
  );
}
