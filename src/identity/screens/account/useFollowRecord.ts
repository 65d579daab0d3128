import type { FormikProps } from 'formik';
import { useEffect, useEffectEvent } from 'react';

/**
 * What the guest has changed on another phone appears in the form's fields, but for those that they have changed here.
 * A field that can't be changed any more always shows the record.
 */
export function useFollowRecord<Values extends object>(
  form: Pick<FormikProps<Values>, 'values' | 'initialValues' | 'resetForm' | 'setValues'>,
  record: Values,
  fixedFields: readonly (keyof Values)[] = [],
) {
  const follow = useEffectEvent((text: string) => {
    const { values, initialValues } = form;
    if (JSON.stringify(initialValues) === text) return;
    const isTyped = (field: keyof Values) =>
      !fixedFields.includes(field) && JSON.stringify(values[field]) !== JSON.stringify(initialValues[field]);
    const typed = Object.entries(values).filter(([field]) => isTyped(field as keyof Values));
    form.resetForm({ ...form, values: record });
    form.setValues({ ...record, ...Object.fromEntries(typed) });
  });
  const recordText = JSON.stringify(record);
  useEffect(() => follow(recordText), [recordText]);
}
