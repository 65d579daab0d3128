/*
 * Draws the kit's button in one of three forms: a skeleton, a spinner, or its normal content. The
 * theme's look is read beforehand, because the spinner takes the colour of the label it replaces.
 * In the normal and spinner forms the caller's props come last and replace the defaults; the
 * skeleton sets its ink, border and isDisabled after them, so that those hold.
 */
import type { ComponentProps, ReactNode } from 'react';
import { wordsOf } from '@/kit/childrenText';
import type { LookProps } from '@/kit/theme/theme';
import { kit } from '../../../kit';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { useFocusStyles } from '../../../theme/focusStyles';
import { EverydayIcons } from '../../icons/everydayIcons';
import { Spinner, type SpinnerProps } from '../spinner/Spinner';
import type { ButtonOverride } from './buttonOverride';

/**
 * Left out because this wrapper has its own sections, spinner, and variant and size names.
 */
type KitButtonProps = Omit<
  ComponentProps<typeof kit.Button>,
  'size' | 'variant' | 'leftIcon' | 'rightIcon' | 'startIcon' | 'endIcon' | 'isLoading' | 'isLoadingText'
>;

export type ButtonProps = KitButtonProps &
  Pick<
    SpinnerProps,
    'spinnerState' | 'loadingColor' | 'successColor' | 'failColor' | 'onAnimationFinished'
  > & {
    variant?: keyof typeof ButtonOverride.variants;
    size?: keyof typeof ButtonOverride.sizes;
    /** Icons take the label's colour, unless they bring their own. */
    leftSection?: ReactNode;
    rightSection?: ReactNode;
    /** What a button of the variant "icon" shows. */
    icon?: ReactNode;
    /** Shows a spinner in place of the content, and takes no presses. */
    showSpinner?: boolean;
    disableSkeleton?: boolean;
  };

export function Button({
  children,
  leftSection,
  rightSection,
  icon,
  disabled,
  isDisabled,
  showSpinner = false,
  spinnerState,
  loadingColor,
  successColor,
  failColor,
  onAnimationFinished,
  disableSkeleton = false,
  ...props
}: ButtonProps) {
  const isLoading = useIsSkeletonLoading() && !disableSkeleton;
  const outline = useFocusStyles();
  const { _text } = kit.useLookProps('Button', props);
  const isIcon = props.variant === 'icon';
  // An icon button has a single slot, filled by icon or else a chevron. Its sections are ignored,
  // and its children serve only as the spoken label while a spinner shows.
  const sections = isIcon
    ? { leftIcon: icon ?? <EverydayIcons.ChevronLeft /> }
    : { leftIcon: leftSection, rightIcon: rightSection };

  // Content and sections stay in place in the skeleton colour, so the placeholder takes up the
  // room of the real button.
  if (isLoading) {
    return (
      <kit.Button
        borderRadius="s"
        backgroundColor="surface_4"
        {...sections}
        {...props}
        _text={{ color: 'skeleton' }}
        _icon={{ color: 'skeleton' }}
        borderColor="transparent"
        isDisabled
      >
        {isIcon ? undefined : children}
      </kit.Button>
    );
  }

  // The props no longer hold showSpinner or isDisabled, so this is the colour of an enabled label,
  // such as alwaysWhite for primary.
  const labelColor = (_text as LookProps | undefined)?.color as string | undefined;
  const content = showSpinner ? (
    <Spinner
      spinnerState={spinnerState}
      width="24px"
      loadingColor={loadingColor ?? labelColor}
      successColor={successColor ?? labelColor}
      failColor={failColor ?? labelColor}
      onAnimationFinished={onAnimationFinished}
      testID={`${props.testID}-spinner`}
    />
  ) : (
    !isIcon && children
  );
  // With the spinner the visible label is gone, so its words become the accessibility label.
  // showSpinner is passed on too, since the theme's variants use it to tell a busy button from a
  // disabled one.
  return (
    <kit.Button
      {...(showSpinner
        ? { showSpinner, 'aria-busy': true, accessibilityLabel: wordsOf(children) }
        : sections)}
      _focusVisible={isIcon ? { ...outline, borderRadius: 100 } : outline}
      disabled={showSpinner || disabled}
      isDisabled={showSpinner || isDisabled}
      {...props}
    >
      {content}
    </kit.Button>
  );
}
