interface Named {
  readonly accessibilityLabel?: string;
  readonly 'aria-label'?: string;
}

/** What makes a drawing a picture to screen readers when it has a label. Without one it is decoration. */
export const namePicture = (props: Named = {}): object | undefined =>
  (props.accessibilityLabel ?? props['aria-label'])
    ? { accessible: true, accessibilityRole: 'image' }
    : undefined;
