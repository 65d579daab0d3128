/** Keeps an element, and all that is in it, from screen readers. */
export const hiddenAccessibilityPlatformProps = {
  'aria-hidden': true,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const;
