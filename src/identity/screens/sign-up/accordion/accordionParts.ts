import { Box, HStack, Pressable, Text } from '@/universal-components';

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

export const SignupAccordionItem = Box.withConfig({});
export const ContentContainer = Box.withConfig({});
export const SignupAccordionActivatorButton = AccordionActivatorButton.withConfig({ p: 0 });
export const SignupAccordionListItemContainer = HStack.withConfig<{ isActive: boolean }>(({ isActive }) => ({
  display: isActive ? 'none' : 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 44,
}));
export const SignupAccordionTitle = Text.withConfig({ variant: 'copyTwo', color: 'token.text-default' });
