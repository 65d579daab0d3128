/*
 * Provides the round button of the limit stepper and the minus and plus signs drawn inside it.
 */
import type { PropsWithChildren } from 'react';
import Svg, { Path, type PathProps, type SvgProps } from 'react-native-svg';
import { Pressable, useTheme } from '@/vq-design-system/src';

interface IconButtonProps extends PropsWithChildren {
  onPress: () => void;
  disabled?: boolean;
  accessibilityLabel: string;
}

/**
 * `disabled` is taken out of the props and passed on as `isDisabled`, which also dims the button.
 * The rest, children included, is spread last and so overrides the defaults above it.
 */
export const IconButton = ({ disabled = false, ...props }: IconButtonProps) => (
  <Pressable
    accessibilityRole="button"
    isDisabled={disabled}
    opacity={disabled ? 0.5 : 1}
    width={44}
    height={44}
    alignItems="center"
    justifyContent="center"
    borderRadius="full"
    borderWidth={1}
    borderColor="secondary_4"
    {...props}
  />
);

interface SignProps {
  svgProps?: SvgProps;
  pathProps?: PathProps;
}

function Sign({ size, d, svgProps, pathProps }: SignProps & { size: number; d: string }) {
  const { colors } = useTheme();
  return (
    <Svg {...svgProps} width={size} height={size} viewBox={`0 0 ${size} ${size}`} fill="none">
      <Path {...pathProps} d={d} fill={colors.secondary} />
    </Svg>
  );
}

/**
 * The bar runs from 4 to 20 in a box of 24. The plus fills its box of 16, so both strokes come out
 * 16 wide and 2 thick.
 */
export const Minus = (props: SignProps) => <Sign {...props} size={24} d="M4 11h16v2H4z" />;

export const Plus = (props: SignProps) => <Sign {...props} size={16} d="M7 0h2v7h7v2H9v7H7V9H0V7h7z" />;
