/*
 * Holds the styled parts that a quantity input is put together from: a plain row, an outlined row,
 * the field, a box that replaces the field, and the round buttons' base. The measures depend on
 * each other, so the margins of the buttons and the padding of the outline have to be changed
 * together.
 */
import type { ComponentProps, ReactNode } from 'react';
import {
  Box,
  HStack,
  IconButton as LibraryIconButton,
  Input as LibraryInput,
  Text,
} from '@/universal-components';

type BoxProps = ComponentProps<typeof Box>;
/** Extra style, which may depend on whether the part is disabled. */
export type PartStyle<Props> = (state: { disabled: boolean }) => Partial<Props>;

/**
 * Serves as the outer row, and as the inner one when the buttons bring their own style.
 */
export const Wrapper = HStack.withConfig({ alignItems: 'center' });

/** Holds the field and its buttons together. Its padding takes up the buttons' negative margins. */
export const Outline = HStack.withConfig({
  alignItems: 'center',
  px: '3',
  bg: '__legacyToken.background-input',
  borderWidth: 1,
  borderColor: 'token.border-color-input',
  rounded: 'full',
});

/**
 * The border is there but transparent at rest, so that focus changes only its colour and the text
 * does not shift.
 */
export const Input = LibraryInput.withConfig({
  height: '12',
  width: '12',
  m: '0',
  px: '0',
  textAlign: 'center',
  color: 'token.text-default',
  bg: '__legacyToken.background-input',
  borderWidth: '1px',
  borderRadius: '4px',
  borderColor: 'transparent',
  _focus: { borderColor: '__legacyToken.border-color-input' },
  _disabled: { borderColor: 'transparent', color: 'token.text-disabled' },
});

interface DisplayedValueProps {
  disabled: boolean;
  width?: BoxProps['width'];
  /**
   * Spread after the box's own props, so it can override any of them but the text inside.
   */
  styleProps: BoxProps;
  testID: string;
  children?: ReactNode;
}

/** Stands in the field's place, for values that aren't typed. */
export const DisplayedValue = ({ disabled, width, styleProps, testID, children }: DisplayedValueProps) => (
  <Box
    height="12"
    width={width}
    minWidth="12"
    maxWidth="20"
    bg="__legacyToken.background-input"
    mx="2"
    my="0"
    rounded="4px"
    alignItems="center"
    justifyContent="center"
    testID={testID}
    {...styleProps}
  >
    <Text isTruncated mx="2" color={disabled ? 'token.text-disabled' : 'token.text-default'}>
      {children}
    </Text>
  </Box>
);

type IconButtonProps = ComponentProps<typeof LibraryIconButton>;

/**
 * The negative side margins let a button reach over its neighbours. Raising the pressed one keeps
 * it on top of them.
 */
export const IconButton = LibraryIconButton.withConfig<IconButtonProps>({
  width: '12',
  height: '12',
  mx: '-3',
  _icon: { color: 'token.icon-default' },
  _disabled: { _icon: { color: 'token.icon-disabled' } },
  _pressed: { zIndex: 1 },
});
