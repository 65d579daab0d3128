/** The look of a plus or minus button. */
export function incrementorStyleProps({ disabled }: { disabled: boolean }) {
  const color = disabled ? 'token.icon-disabled' : 'token.text-active';
  return {
    variant: 'outline',
    width: '9',
    height: '9',
    mx: '0',
    p: '0',
    rounded: 'full',
    borderColor: color,
    _icon: { color, size: 'xs' },
  } as const;
}
