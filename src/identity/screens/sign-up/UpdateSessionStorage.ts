import { useFormikContext } from 'formik';
import { useEffect } from 'react';
import { addSignOutTask } from '@/core/storage/signOutTasks';
import WebSessionStorage, { SessionStorageKeys } from '@/core/storage/webSessionStorage';
import type { SignUpFormValues } from '../../model/signUpForm';

const forgetForm = () => WebSessionStorage.removeItem(SessionStorageKeys.USER_FORM);

/** Stands inside the form, draws nothing, and keeps what was typed for this run of the app. */
export function UpdateSessionStorage() {
  const { values } = useFormikContext<SignUpFormValues>();
  useEffect(() => {
    // Never removed, because the stored values outlive this component.
    addSignOutTask(forgetForm);
  }, []);
  useEffect(() => WebSessionStorage.setItem(SessionStorageKeys.USER_FORM, values), [values]);
  return null;
}
