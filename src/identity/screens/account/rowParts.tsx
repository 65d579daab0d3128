/*
 * Holds the shared look of a menu row: its outer spacing and border, the line that spreads its
 * content, its label and its arrow.
 */
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import { HStack, Icon, Text } from '@/universal-components';

/** What the rows of account and support menus share. */
export const row = {
  width: 'full',
  px: '0',
  py: '5',
  borderBottomWidth: 1,
  borderColor: 'token.border-color-default',
} as const;

export const RowContent = HStack.withConfig({
  width: 'full',
  alignItems: 'center',
  justifyContent: 'space-between',
});

/**
 * Shrinks and stops at 90% of the width, so a long label wraps and leaves room for the arrow.
 */
export const RowLabel = Text.withConfig({
  variant: 'copyOne',
  textAlign: 'left',
  flexShrink: 1,
  maxWidth: '90%',
});

export const RowArrow = () => (
  <Icon variant="next" color="token.icon-default" size="4" {...hiddenAccessibilityPlatformProps} />
);
