import type { ReactNode } from 'react';
import type { PressableProps } from '../basics';
import type { WithKit } from '../bindKit';
import { wordsOf } from '../childrenText';
import { namePicture } from '../device/namePicture';
import type { LookProps } from '../theme/theme';
import { Spinner } from './Spinner';
import { TextChildren, withLook } from './TextChildren';

export type ButtonProps = Omit<PressableProps, 'children'> & {
  children?: ReactNode;
  /** Icons before and after the label; `leftIcon` and `rightIcon` are other names for them. */
  startIcon?: ReactNode;
  endIcon?: ReactNode;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  /** Shows a spinner and takes no presses. */
  isLoading?: boolean;
  isPressableWhileLoading?: boolean;
  /** Stands in for the label while loading. */
  isLoadingText?: string;
};

/** Its look may hold `_text`, `_icon`, `_spinner`, and `_stack` for the row around them. */
export function Button({ kit, ...props }: WithKit<ButtonProps>) {
  const { children, leftIcon, rightIcon, startIcon = leftIcon, endIcon = rightIcon, ...others } = props;
  const { isLoading, isLoadingText, isPressableWhileLoading, ...given } = others;
  const isWaiting = isLoading && !isPressableWhileLoading;
  const { HStack } = kit;
  return (
    <kit.ButtonFrame
      accessibilityRole="button"
      aria-busy={isLoading}
      accessibilityLabel={isLoading && !isLoadingText ? wordsOf(children) : undefined}
      {...given}
      isDisabled={Boolean(isWaiting || given.isDisabled || given.disabled)}
    >
      {({ _text, _icon, _spinner, _stack }) => (
        <HStack alignItems="center" justifyContent="center" space="2" {...(_stack as LookProps)}>
          {isLoading ? (
            <Spinner kit={kit} {...namePicture()} {...(_spinner as LookProps)} />
          ) : (
            withLook(startIcon, _icon)
          )}
          {(!isLoading || isLoadingText) && (
            <TextChildren kit={kit} look={_text}>
              {isLoading ? isLoadingText : children}
            </TextChildren>
          )}
          {!isLoading && withLook(endIcon, _icon)}
        </HStack>
      )}
    </kit.ButtonFrame>
  );
}
