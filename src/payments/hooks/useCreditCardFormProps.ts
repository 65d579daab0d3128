import { useIntl } from 'react-intl';
import {
  ISOs,
  postalCodeStringLocaleKey,
  regionInputProperties,
  regionStringLocaleKey,
} from '@/core/locale/countryCodes';
import { PROD_DEFAULT_REGION } from '@/core/locale/localeTables';

/** What the postal code and the region are called in a country, by its three-letter code. */
export function useCreditCardFormProps(country: string = ISOs[PROD_DEFAULT_REGION]) {
  const { formatMessage } = useIntl();
  return {
    postalCodeInputProps: {
      label: formatMessage({ id: postalCodeStringLocaleKey[country] ?? 'postalCode' }),
    },
    regionInputProps: {
      label: formatMessage({ id: regionStringLocaleKey[country] ?? 'state' }),
      ...regionInputProperties[country],
    },
  };
}
