/*
 * Wraps an underlined text in a pressable area with padding above and below. The press handler and
 * test id go to that area; other props go to the text and can replace its defaults.
 */
import type { ComponentProps } from 'react';
import { Pressable, Text } from '@/universal-components';
import Styles from '../legacy-styles/styles';

type UnderlinedTextButtonProps = Omit<ComponentProps<typeof Text>, 'onPress'> & {
  onPress?: () => void;
  /**
   * A textAlign among the text props wins over this.
   */
  centered?: boolean;
};

/** A line of text that acts as a button. */
export function UnderlinedTextButton({
  onPress,
  testID,
  centered = false,
  color = Styles.color.black,
  ...text
}: UnderlinedTextButtonProps) {
  return (
    <Pressable role="button" onPress={onPress} testID={testID} py="20px">
      {({ isHovered }) => (
        <Text
          variant="copyOne"
          underline
          textAlign={centered ? 'center' : 'left'}
          color={isHovered ? Styles.color.tertiary : color}
          {...text}
        />
      )}
    </Pressable>
  );
}
