import { useField } from 'formik';
import { isWebPlatform } from '@/core/config/environment';

/** One field of the form around it, as a control shows and changes it. */
export function useBoundField<Value>(name: string) {
  const [{ value }, { error, touched }, { setValue, setTouched }] = useField<Value>(name);
  const touch = () => setTouched(true);
  return {
    value,
    hasError: Boolean(error),
    /** An error shows only once the guest has been at the field. */
    isInvalid: Boolean(touched && error),
    setValue: (next: Value) => setValue(next),
    touch,
    /** Validates once, with the new value. */
    touchAndSetValue(next: Value) {
      setTouched(true, false);
      return setValue(next);
    },
  };
}

/** Marks the field as touched when a choice is made. Only the web product waits until the field is left. */
export function useBoundChoice<Value>(name: string) {
  const field = useBoundField<Value>(name);
  const isTouchedOnBlur = isWebPlatform();
  return {
    ...field,
    choose: isTouchedOnBlur ? field.setValue : field.touchAndSetValue,
    onBlur: isTouchedOnBlur ? field.touch : undefined,
  };
}
