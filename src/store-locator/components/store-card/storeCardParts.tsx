/*
 * Supplies the styled boxes, texts, buttons and the badge from which a store card is laid out.
 * Most are presets made with withConfig, and some build on others: PrimaryText refines Body2, the
 * button draws its icon through StoreCardIcon, and the error line uses the separator as its gap.
 * Nothing here keeps state; texts and press handlers come in as props.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import Styles from '@/ui/legacy-styles/styles';
import { Box, Header, HStack, Icon, IconButton, Pressable, Text } from '@/universal-components';

export const Wrapper = Box.withConfig({ shadow: '1', zIndex: Styles.zIndex.below });
export const Container = HStack.withConfig({
  alignItems: 'center',
  pr: '2',
  bg: Styles.color.cardBackground,
});
export const StoreCardViewContainer = Pressable.withConfig({
  flex: 1,
  justifyContent: 'center',
  minHeight: '24',
  pl: '4',
  py: '3',
});
export const StoreCardActionsContainer = HStack.withConfig({ alignItems: 'center', zIndex: 1 });
export const Subtitle2 = Header.withConfig({ variant: 'headerThree', m: '0' });
export const Body2 = Text.withConfig({ variant: 'copyTwo' });
export const PrimaryText = Body2.withConfig({ color: Styles.color.primary });
export const HalalContainer = Box.withConfig({});
export const StoreCardSeparator = Box.withConfig({ width: '1' });

/** Around a card and the row of its actions. */
export const StoreCardWrapper = Box.withConfig({
  borderWidth: 1,
  borderStyle: 'solid',
  borderColor: 'token.border-color-default',
});

export const StoreCardIcon = ({ variant, color }: { variant: string; color?: string }) => (
  <Icon variant={variant} color={color} size="6" />
);

interface StoreCardButtonProps {
  accessibilityLabel: string;
  onPress: () => void;
  icon: string;
  testID?: string;
}

/**
 * icon is taken out of the props because it is a variant name here but an element for IconButton.
 * The rest is spread last and reaches the button as given.
 */
export const StoreCardButton = ({ icon, ...props }: StoreCardButtonProps) => (
  <IconButton
    variant="ghost"
    icon={<StoreCardIcon variant={icon} color={Styles.color.primary} />}
    {...props}
  />
);

export const StoreCardError = ({ message }: { message: string }) => (
  <HStack alignItems="center" mt="1">
    <Icon variant="error" size="3" color={Styles.color.primary} />
    <StoreCardSeparator />
    <Text variant="formUtility" flexShrink={1} color={Styles.color.primary}>
      {message}
    </Text>
  </HStack>
);

/**
 * The bullet needs both sides: a prefix or a suffix alone is shown without it. suffix is rendered
 * as it comes, with no Body2 around it, so its text style is up to the caller.
 */
export const StoreCardCaption = ({ prefix, suffix }: { prefix?: string; suffix?: ReactNode }) => (
  <>
    {prefix ? <Body2>{prefix}</Body2> : null}
    {prefix && suffix ? <Body2>{' • '}</Body2> : null}
    {suffix}
  </>
);

const GREEN = '#1E6B3A';
const HALAL_LETTERS =
  'M18 2v8m0-4h6m0-4v8m4 0 3.5-8L35 10m-5.8-2.5h4.6M39 2v8h6m3 0 3.5-8L55 10m-5.8-2.5h4.6M59 2v8h6';

/**
 * title labels the container and is not passed on to Svg. The other props follow the default size,
 * so a caller can set another width or height, and the shapes scale with the 74 by 12 view box.
 */
export const Halal = ({ title, ...props }: SvgProps & { title: string }) => (
  <HalalContainer accessibilityRole="image" accessibilityLabel={title}>
    <Svg width={74} height={12} viewBox="0 0 74 12" fill="none" {...props}>
      <Path d="M9.5 1.1a6 6 0 1 0 0 9.8 5 5 0 1 1 0-9.8Z" fill={GREEN} />
      <Circle cx={9.5} cy={6} r={1.4} fill={GREEN} />
      <Path d={HALAL_LETTERS} stroke={GREEN} strokeWidth={1.6} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  </HalalContainer>
);
