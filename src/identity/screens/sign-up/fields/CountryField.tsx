import { useFormikContext } from 'formik';
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import { FormikFormControl } from '@/universal-components';
import type { SignUpFormValues } from '../../../model/signUpForm';
import { FormikCountrySelect } from './FormikCountrySelect';
import { FieldContainer } from './signUpParts';

/** Follows the region when the guest changes it beside the form. */
export function CountryField() {
  const { formatMessage } = useIntl();
  const { feCountryCode } = useLocale();
  const { setFieldValue } = useFormikContext<SignUpFormValues>();
  const [region, setRegion] = useState(feCountryCode);
  useEffect(() => {
    if (region === feCountryCode) return;
    setFieldValue('country', feCountryCode);
    setRegion(feCountryCode);
  }, [region, feCountryCode, setFieldValue]);

  return (
    <FieldContainer>
      <FormikFormControl name="country" label={formatMessage({ id: 'country' })} isRequired>
        {/* The select reads its value only once, so the key replaces it when the region changes. */}
        <FormikCountrySelect key={region} testID="signup-country-select" />
      </FormikFormControl>
    </FieldContainer>
  );
}
