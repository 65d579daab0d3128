/*
 * Styles the pieces of the sign-up accordion, building its button on the shared activator button
 * with the padding set to zero.
 */
import { AccordionActivatorButton } from '@/ui/accordion/accordionParts';
import { Box, HStack, Text } from '@/universal-components';

export const SignupAccordionItem = Box.withConfig({});
export const ContentContainer = Box.withConfig({});
export const SignupAccordionActivatorButton = AccordionActivatorButton.withConfig({ p: 0 });
export const SignupAccordionListItemContainer = HStack.withConfig<{ isActive: boolean }>(({ isActive }) => ({
  display: isActive ? 'none' : 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 44,
}));
/**
 * Shrinks when the title is long, so that the icon keeps its room in the row.
 */
export const SignupAccordionTitle = Text.withConfig({
  flexShrink: 1,
  variant: 'copyTwo',
  color: 'token.text-default',
});
