/*
 * Shows a text that opens the "learn more" sheet when pressed. Title and variant go to the sheet
 * untouched, so its defaults apply to whichever is left out; the other props only style the text.
 */
import { Pressable, Text } from '@/vq-design-system/src';
import type { TextVariant } from '@/vq-design-system/src/components/primitives/text/Text';
import { type LearnMoreOptions, useLearnMoreSheet } from './useLearnMoreSheet';

interface LearnMoreLinkProps extends LearnMoreOptions {
  text: string;
  color?: string;
  textVariant?: TextVariant;
}

export function LearnMoreLink({ text, title, variant, color, textVariant = 'linkS' }: LearnMoreLinkProps) {
  const { open } = useLearnMoreSheet({ title, variant });
  return (
    <Pressable accessibilityRole="button" minHeight={44} justifyContent="center" onPress={open}>
      <Text variant={textVariant} color={color ?? 'secondary'}>
        {text}
      </Text>
    </Pressable>
  );
}
