import type { ComponentProps, ReactNode } from 'react';
import { makeUclComponent, Pressable, Text } from '@/universal-components';

type UnstyledButtonProps = Omit<ComponentProps<typeof Pressable>, 'children' | '_text'> & {
  children?: ReactNode;
  /** For a label that is a plain text. */
  _text?: ComponentProps<typeof Text>;
};

/** A button without a look, for variants that bring their own. */
function UnstyledButton({ children, _text, ...props }: UnstyledButtonProps) {
  const label =
    typeof children === 'string' ? (
      <Text fontFamily="heading" {..._text}>
        {children}
      </Text>
    ) : (
      children
    );
  return <Pressable {...props}>{label}</Pressable>;
}

export default makeUclComponent(UnstyledButton);
