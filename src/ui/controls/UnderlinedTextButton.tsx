import type { ComponentProps } from 'react';
import Styles from '@/ui/legacy-styles/styles';
import { Pressable, Text } from '@/universal-components';

type UnderlinedTextButtonProps = Omit<ComponentProps<typeof Text>, 'onPress'> & {
  onPress?: () => void;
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
