import { useEffect } from 'react';
import { useUserPhoneFromBrazeQuery } from '@/api/main/generated/user.hooks';
import { routes } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { BRAZE_ID_PARAM } from '../../sign-up-home/campaign';

/** The number that the marketing service holds for the id in a link, or the empty text. */
export function usePhoneFromBrazeId() {
  const brazeId = String(useScreenParams(routes.info)[BRAZE_ID_PARAM] ?? '');
  const { data } = useUserPhoneFromBrazeQuery({ variables: { brazeId }, skip: !brazeId });
  return data?.userPhoneFromBraze?.phone ?? '';
}

interface CompletePhoneFromBrazeIdProps {
  setFieldValue: (field: 'phoneNumber', phone: string) => unknown;
}

/** Anybody can make such a link, so mount this only while the field is editable and empty. */
export function CompletePhoneFromBrazeId({ setFieldValue }: CompletePhoneFromBrazeIdProps) {
  const phone = usePhoneFromBrazeId();
  useEffect(() => {
    if (phone) setFieldValue('phoneNumber', phone);
  }, [phone, setFieldValue]);
  return null;
}
