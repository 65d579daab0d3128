/*
 * Builds a kit's set of element components on top of its core. Each call pairs a native element,
 * or a factory from `./basics`, with the name of a look in the theme. That name may differ from
 * the key: `ButtonFrame` takes the look `Button`. The result also holds the core's own members, so
 * a component built from the parts can get its hooks from the same object.
 */
import {
  KeyboardAvoidingView as NativeKeyboardAvoidingView,
  View as NativeView,
  type ViewProps,
} from 'react-native';
import { createPressable, createText } from './basics';
import type { KitCore } from './kitCore';
import type { Style } from './resolve/resolveProps';

/**
 * `chooseLook` hands the element's props to a look that is a function, so a computed look of
 * `Divider` can depend on these two.
 */
interface LineProps extends ViewProps {
  orientation?: 'horizontal' | 'vertical';
  thickness?: number;
}

/**
 * In `Center` this is a base style: `styled` puts it before the resolved style, so a look or a
 * caller's `alignItems` overrides it.
 */
const centred: Style = { alignItems: 'center', justifyContent: 'center' };

/** The components that are one native element each, and from which the others are built. */
export function createParts(core: KitCore) {
  const { styled } = core;
  // The core is spread first, so a part named like one of its members would replace that member.
  return {
    ...core,
    Box: styled(NativeView, 'Box'),
    View: styled(NativeView, 'View'),
    HStack: styled(NativeView, 'HStack', { flexDirection: 'row' }),
    VStack: styled(NativeView, 'VStack', { flexDirection: 'column' }),
    Stack: styled(NativeView, 'Stack', { flexDirection: 'column' }),
    Flex: styled(NativeView, 'Flex'),
    Center: styled(NativeView, 'Center', centred),
    Container: styled(NativeView, 'Container', { maxWidth: '80%' }),
    Spacer: styled(NativeView, 'Spacer', { flexGrow: 1 }),
    Divider: styled<LineProps>(NativeView, 'Divider'),
    KeyboardAvoidingView: styled(NativeKeyboardAvoidingView, 'KeyboardAvoidingView'),
    Text: createText(core, 'Text'),
    Pressable: createPressable(core, 'Pressable'),
    ButtonFrame: createPressable(core, 'Button', centred),
    FormControlFrame: styled(NativeView, 'FormControl'),
    FormControlLabelText: createText(core, 'FormControlLabel'),
    FormControlHelperText: createText(core, 'FormControlHelperText'),
    FormControlErrorText: createText(core, 'FormControlErrorMessage'),
    LinkFrame: createPressable(core, 'Link'),
    AlertFrame: styled(NativeView, 'Alert'),
    ModalContentFrame: styled(NativeView, 'ModalContent'),
    ModalHeader: createText(core, 'ModalHeader', { accessibilityRole: 'header' }),
    ModalFooter: styled(NativeView, 'ModalFooter'),
    PopoverFrame: styled(NativeView, 'PopoverContent'),
    PopoverArrowFrame: styled(NativeView, 'PopoverArrow'),
    ActionsheetFrame: styled(NativeView, 'ActionsheetContent'),
    ActionsheetItemFrame: createPressable(core, 'ActionsheetItem'),
    SwitchFrame: createPressable(core, 'Switch'),
    SelectFrame: createPressable(core, 'Select'),
    ToastFrame: styled(NativeView, 'Toast'),
    IconButtonFrame: createPressable(core, 'IconButton', centred),
  };
}

export type KitParts = ReturnType<typeof createParts>;
