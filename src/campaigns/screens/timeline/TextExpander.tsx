/*
 * Draws a pressable row that shows or hides its children beneath it. One piece of state, `isOpen`,
 * picks the label, turns the arrow by 90 degrees, sets `aria-expanded` and decides whether the
 * children are handed to the fading view at all.
 */
import { type PropsWithChildren, useState } from 'react';
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import { FadeInAnimatedView } from '@/ui/motion/FadeInAnimatedView';
import { RotateAnimatedView } from '@/ui/motion/RotateAnimatedView';
import { Box, Icon, Pressable, Text } from '@/universal-components';

interface TextExpanderProps extends PropsWithChildren {
  openText: string;
  closedText: string;
  defaultExpanded?: boolean;
}

export function TextExpander({ openText, closedText, defaultExpanded = false, children }: TextExpanderProps) {
  // `defaultExpanded` counts for the first render only: a later change of the prop neither opens
  // nor closes a row that is already on screen.
  const [isOpen, setIsOpen] = useState(defaultExpanded);
  return (
    <Box>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        minHeight="44px"
        flexDirection="row"
        alignItems="center"
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text bold mr="2">
          {isOpen ? openText : closedText}
        </Text>
        <RotateAnimatedView isRotated={isOpen} toDeg={90}>
          <Icon variant="next" size="16px" color="token.icon-default" {...hiddenAccessibilityPlatformProps} />
        </RotateAnimatedView>
      </Pressable>
      <FadeInAnimatedView isVisible={isOpen}>{isOpen && children}</FadeInAnimatedView>
    </Box>
  );
}
