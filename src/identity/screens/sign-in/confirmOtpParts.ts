/*
 * Styled pieces for the screen where a guest types the code: headline, sent address, notices, and
 * the row that offers another code. They hold looks and accessibility hints but no text or state.
 */
import LinkBase from '@/ui/links/LinkBase';
import { HStack, Text } from '@/universal-components';

export const TransformedHeadline = Text.withConfig({ variant: 'headerOne', textAlign: 'left' });
export const CodeSentText = Text.withConfig({ variant: 'copyOne', textAlign: 'left', mb: '5' });
export const SentEmailText = Text.withConfig({ color: 'token.text-default', fontWeight: 'bold' });
/**
 * The alert role lets screen readers announce a failure when it appears, without the guest moving
 * focus.
 */
export const ErrorMessage = Text.withConfig({
  variant: 'copyOne',
  color: 'token.text-error',
  accessibilityRole: 'alert',
  textAlign: 'center',
  mt: '2',
});
export const SentNotice = Text.withConfig({
  variant: 'copyOne',
  accessibilityLiveRegion: 'polite',
  textAlign: 'center',
  mt: '2',
});
/**
 * Wraps, so a long translation puts the link below its question.
 */
export const NotReceived = HStack.withConfig({
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'center',
  minHeight: '44px',
  mt: '2',
});
export const CodeText = Text.withConfig({ variant: 'copyOne', textAlign: 'center', mr: '1' });
export const PressableTextWrapper = LinkBase.withConfig({
  isUnderlined: true,
  color: 'token.text-default',
  minHeight: '44px',
  justifyContent: 'center',
  alignSelf: 'center',
  px: '1',
});
