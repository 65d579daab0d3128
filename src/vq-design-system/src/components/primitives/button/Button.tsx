import { type ComponentType, cloneElement, type ReactElement, type ReactNode } from 'react';
import { createPressable, type PressableProps } from '@/kit/basics';
import type { LookProps } from '@/kit/theme';
import { kit } from '../../../kit';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { useFocusStyles } from '../../../theme/focusStyles';
import { Icons } from '../../icons/icons';
import { useFocusMark } from '../pressable/useFocusMark';
import { Spinner, type SpinnerProps } from '../spinner/Spinner';
import type { ButtonOverride } from './buttonOverride';

/** The look asks for `showSpinner`. */
const KitButton: ComponentType<PressableProps & { showSpinner?: boolean }> = createPressable(kit, 'Button');

type IconElement = ReactElement<{ color?: string }>;

export type ButtonProps = Omit<PressableProps, 'children' | 'size' | 'variant'> &
  Pick<
    SpinnerProps,
    'spinnerState' | 'loadingColor' | 'successColor' | 'failColor' | 'onAnimationFinished'
  > & {
    variant?: keyof typeof ButtonOverride.variants;
    size?: keyof typeof ButtonOverride.sizes;
    children?: ReactNode;
    leftSection?: IconElement;
    rightSection?: IconElement;
    /** What a button of the variant "icon" shows. */
    icon?: IconElement;
    /** Shows a spinner in place of the content, and takes no presses. */
    showSpinner?: boolean;
    disableSkeleton?: boolean;
  };

interface ContentProps {
  /** The look's props for the inner parts: `_stack`, `_text`, `_icon`. */
  look: LookProps;
  left?: IconElement;
  right?: IconElement;
  children?: ReactNode;
}

const isText = (children: ReactNode) =>
  [children].flat().every((child) => typeof child === 'string' || typeof child === 'number');

/** Icons take the label's colour, unless they bring their own. */
function Content({ look, left, right, children }: ContentProps) {
  const text = (look._text ?? {}) as LookProps & { color?: string };
  const draw = (icon?: IconElement) =>
    icon && cloneElement(icon, { color: text.color, ...(look._icon as LookProps), ...icon.props });
  return (
    <kit.HStack maxWidth="full" {...(look._stack as LookProps)}>
      {draw(left)}
      {isText(children) ? (
        <kit.Text
          flexShrink={1}
          textAlign="center"
          noOfLines={1}
          adjustsFontSizeToFit
          maxFontSizeMultiplier={1.5}
          {...text}
        >
          {children}
        </kit.Text>
      ) : (
        children
      )}
      {draw(right)}
    </kit.HStack>
  );
}

export function Button({
  children,
  leftSection,
  rightSection,
  icon = <Icons.ChevronLeft />,
  disabled,
  isDisabled,
  showSpinner = false,
  spinnerState,
  loadingColor,
  successColor,
  failColor,
  onAnimationFinished,
  onFocus,
  onBlur,
  disableSkeleton = false,
  ...props
}: ButtonProps) {
  const isLoading = useIsSkeletonLoading() && !disableSkeleton;
  const focusStyles = useFocusStyles();
  const { isFocused, handleFocus, handleBlur } = useFocusMark();
  const isIcon = props.variant === 'icon';
  const left = isIcon ? icon : leftSection;
  const right = isIcon ? undefined : rightSection;

  if (isLoading) {
    return (
      <KitButton
        borderRadius="s"
        backgroundColor="surface_4"
        {...props}
        _text={{ color: 'skeleton' }}
        borderColor="transparent"
        onPress={undefined}
        disabled
      >
        {(look: LookProps) => (
          <Content look={look} left={left} right={right}>
            {children}
          </Content>
        )}
      </KitButton>
    );
  }

  const drawSpinner = (look: LookProps) => {
    const label = look._text as { color?: string };
    const color = props.variant === 'primary' ? 'alwaysWhite' : label?.color;
    return (
      <Spinner
        spinnerState={spinnerState}
        width="24px"
        loadingColor={loadingColor ?? color}
        successColor={successColor ?? color}
        failColor={failColor ?? color}
        onAnimationFinished={onAnimationFinished}
        testID={`${props.testID}-spinner`}
      />
    );
  };
  return (
    <KitButton
      accessibilityRole="button"
      onFocus={(event) => {
        onFocus?.(event);
        handleFocus(event);
      }}
      onBlur={(event) => {
        onBlur?.(event);
        handleBlur(event);
      }}
      style={isFocused ? { ...focusStyles, ...(isIcon && { borderRadius: 100 }) } : undefined}
      disabled={showSpinner || disabled}
      isDisabled={showSpinner || isDisabled}
      {...props}
      showSpinner={showSpinner}
    >
      {(look: LookProps) =>
        showSpinner ? (
          drawSpinner(look)
        ) : (
          <Content look={look} left={left} right={right}>
            {isIcon ? undefined : children}
          </Content>
        )
      }
    </KitButton>
  );
}
