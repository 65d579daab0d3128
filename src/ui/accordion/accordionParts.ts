/*
 * Holds the styled boxes from which an accordion section is built, and the test ids by which tests
 * find its parts.
 */
import { Box, HStack, Pressable } from '@/universal-components';

export const AccordionWrapper = Box.withConfig({
  borderWidth: 1,
  borderColor: 'token.border-color-options',
  rounded: 'xl',
});
export const AccordionContentWrapper = Box.withConfig({ p: '4' });
export const SpreadContentContainer = HStack.withConfig({
  alignItems: 'center',
  justifyContent: 'space-between',
  width: 'full',
});
export const AccordionActivatorButton = Pressable.withConfig({ width: 'full', bg: 'transparent', p: '4' });

/**
 * The same for every section, so a screen with several sections has several matches for each id.
 */
export const accordionItemTestIds = {
  accordionItemTestId: 'accordion-item',
  accordionActivatorButtonTestId: 'accordion-item-activation-button',
  accordionItemTitleTestId: 'accordion-item-title',
  accordionItemContentTestId: 'accordion-item-content',
} as const;
