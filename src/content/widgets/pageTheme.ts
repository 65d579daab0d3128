/*
 * Colours and layout choices for the content page widgets; `as const` keeps the alignment and
 * direction words as literal types.
 */
import Styles from '@/ui/legacy-styles/styles';

export const pageTheme = {
  expandedAccordionActiveAccentColor: Styles.color.primary,
  expandedAccordionBackground: Styles.color.grey.ten,
  accordionHoverBackground: Styles.color.grey.five,
  backgroundColor: Styles.color.white,
  imageWidgetCaptionAlign: 'left',
} as const;

export const headerWidgetTheme = {
  background: '#c8102e',
  textColor: Styles.color.white,
  headerFlexDirection: 'column-reverse',
} as const;
