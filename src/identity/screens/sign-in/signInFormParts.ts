/*
 * Layout pieces for the sign-in form: full width on small screens, a centred button of 335 from md
 * up.
 */
import ActionButton from '@/ui/buttons/ActionButton';
import { Box } from '@/universal-components';

export const TextInputWrapper = Box.withConfig({ width: 'full' });
export const StyledBoxActionButton = Box.withConfig({
  mt: '5',
  alignItems: { base: 'stretch', md: 'center' },
});
export const StyledButtonWidthLimit = ActionButton.withConfig({ width: { base: 'full', md: 335 } });
