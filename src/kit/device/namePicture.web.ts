interface Named {
  readonly accessibilityLabel?: string;
  readonly 'aria-label'?: string;
}

/** A browser's reader stops at every drawing that isn't hidden. */
export function namePicture(props: Named = {}): object | undefined {
  const label = props.accessibilityLabel ?? props['aria-label'];
  return label ? { role: 'img', 'aria-label': label } : { 'aria-hidden': true };
}
