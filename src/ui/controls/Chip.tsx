/*
 * Builds a small pill from a container, an optional icon and a text, each with theme defaults that
 * a caller can override. General props go to the container and those in _text to the label. The
 * icon is hidden from screen readers, so the label has to carry the meaning.
 */
import type { ComponentProps } from 'react';
import { HStack, Icon, type IconProps, makeUclComponent, Text, theme } from '@/universal-components';
import { hiddenAccessibilityPlatformProps } from '../accessibility/hiddenAccessibilityPlatformProps';

/**
 * The container's own _text is taken out, so that the name can stand for the props of the label.
 */
export type ChipProps = Omit<ComponentProps<typeof HStack>, '_text'> & {
  icon?: IconProps;
  roundedCorners?: boolean;
  _text?: ComponentProps<typeof Text>;
};

const ChipContainer = HStack.withConfig({
  bg: theme.token('background-chip'),
  height: theme.token('height-chip'),
  minWidth: '$6',
  py: '$0',
  px: '$2',
  alignItems: 'center',
  alignSelf: 'flex-start',
});
const ChipIcon = Icon.withConfig({
  color: theme.token('icon-reversed'),
  size: theme.token('width-icon-small'),
});
const ChipText = Text.withConfig({ variant: 'copyTwo', color: theme.token('text-reversed') });

/**
 * The icon's test id is derived from the chip's: "offer" gives "offer-icon". Without one the icon
 * gets none either, instead of "undefined-icon".
 */
const PlainChip = ({ icon, roundedCorners = false, testID, _text, children, ...props }: ChipProps) => (
  <ChipContainer
    rounded={roundedCorners ? '12px' : theme.token('border-radius-chip')}
    testID={testID}
    {...props}
  >
    {icon && <ChipIcon {...icon} testID={testID && `${testID}-icon`} {...hiddenAccessibilityPlatformProps} />}
    <ChipText pl={icon ? '$1' : '$0'} {..._text}>
      {children}
    </ChipText>
  </ChipContainer>
);

/** A short text on a dark pill, for the older screens. The design system has a `Chip` of its own. */
export const Chip = makeUclComponent(PlainChip);
