/** The looks that the component library's button has for each. */
export const ActionButtonVariants = {
  PRIMARY: 'solid',
  OUTLINE: 'outline',
  TEXT_ONLY: 'ghost',
  INVERSE: 'solid-reversed',
} as const;
export type ActionButtonVariants = (typeof ActionButtonVariants)[keyof typeof ActionButtonVariants];

export const ActionButtonSizes = { SMALL: 'sm', LARGE: 'lg' } as const;
export type ActionButtonSizes = (typeof ActionButtonSizes)[keyof typeof ActionButtonSizes];
