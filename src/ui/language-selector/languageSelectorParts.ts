/*
 * Holds the styled pieces of the language row and the dialog, so that the components carry
 * behaviour and little layout. Each is a universal component with preset props, and the components
 * add handlers, values and test ids where they use them.
 */
import { Box, HStack, Pressable, Radio, Text, VStack } from '@/universal-components';
import { ModalHeading } from '../modal/modalParts';

export const LanguageSelectorContainer = Box.withConfig({ alignItems: 'center', py: '4' });
/**
 * A minimum height rather than a fixed one, so the row can grow with larger text.
 */
export const LanguageSelectorButton = Pressable.withConfig({
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: '44px',
  px: '2',
});
export const LanguageSelectorText = Text.withConfig({ variant: 'copyOne', mx: '2' });

/**
 * Still a radio group: the dialog's contents give it the value and onChange that tie the radios
 * together.
 */
export const LanguageSelectionContainer = Radio.Group.withConfig({ width: 'full' });
export const LanguageSelectionCell = HStack.withConfig({ alignItems: 'center', py: '3' });
export const Disclaimer = Text.withConfig({ variant: 'copyTwo', mt: '4' });
export const ActionsWrapper = Box.withConfig({ mt: '6', width: 'full' });
export const ContentContainer = VStack.withConfig({ px: '4', pb: '6', width: 'full' });

export const ModalAdditionalContentWrapper = VStack.withConfig({ px: '4', pb: '4', space: '2' });
/** The dialog's heading looks like any other. */
export const modalHeadingStyles = {};
/**
 * The style object is empty, so the heading gets nothing beyond what ModalHeading brings.
 */
export const StyledModalHeading = ModalHeading.withConfig(modalHeadingStyles);
export const PrimaryText = Text.withConfig({ variant: 'copyOne', textAlign: 'center' });
export const SecondaryText = Text.withConfig({ variant: 'copyTwo', textAlign: 'center' });
