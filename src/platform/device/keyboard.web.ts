const isTextField = (target: EventTarget | null) =>
  target instanceof HTMLElement && target.matches('textarea, input:not([type=checkbox], [type=radio])');

/** A phone's keyboard would be up for as long as a text field has the focus. */
export function onKeyboardChange(listener: (isVisible: boolean) => void) {
  const onFocus = ({ target }: FocusEvent) => listener(isTextField(target));
  const onBlur = ({ relatedTarget }: FocusEvent) => listener(isTextField(relatedTarget));
  document.addEventListener('focusin', onFocus);
  document.addEventListener('focusout', onBlur);
  if (isTextField(document.activeElement)) listener(true);
  return () => {
    document.removeEventListener('focusin', onFocus);
    document.removeEventListener('focusout', onBlur);
  };
}
