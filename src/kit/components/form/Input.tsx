/*
 * Draws a text field in a box that may also hold an element on either side. One look is resolved
 * for both and then split by the names of its style properties. Focus is tracked here and fed into
 * the look, so that the box can show it.
 */
import { type ReactNode, type Ref, useState } from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
} from 'react-native';
import type { WithKit } from '../../bindKit';
import { accessibleProps } from '../../device/accessibleProps';
import { type Styled, useColor, useResolvedProps } from '../../kitCore';
import { partByName } from '../../resolve/partByName';
import { type FormControlState, useFieldError, useFieldName, useFieldStates } from './formControlContext';

export type InputProps = Styled<TextInputProps> &
  FormControlState & {
    ref?: Ref<TextInputInstance>;
    /** Drawn inside the field's border, before and after the text. */
    leftElement?: ReactNode;
    rightElement?: ReactNode;
  };

/** These style properties go to the text field, all others to the box around it. */
const TEXT_STYLE = /^(padding|font|color|text|letterSpacing|lineHeight)/;

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center' },
  // The box around it shows the focus. `minWidth` lets the field shrink, which a browser wouldn't by default.
  text: { flex: 1, alignSelf: 'stretch', minWidth: 0, outlineStyle: 'solid', outlineWidth: 0 },
  lines: { textAlignVertical: 'top' },
});

export function Input({ kit, leftElement, rightElement, onFocus, onBlur, ...props }: WithKit<InputProps>) {
  const [isFocused, setIsFocused] = useState(false);
  // `isRequired` is kept apart because the other states select the look, while this one is passed
  // on for accessibility.
  const { isRequired, ...states } = useFieldStates(props);
  const fieldName = useFieldName(props);
  const fieldError = useFieldError();
  const name = props.multiline ? 'TextArea' : 'Input';
  // `states` comes after `props`, so the values from `useFieldStates` win over the raw props.
  const { style, rest } = useResolvedProps(kit, name, { ...props, ...states }, { ...states, isFocused });
  // `fontSize`, `paddingLeft` and `color` go to the text; `borderWidth`, `margin` and
  // `backgroundColor` go to the box, since the pattern only matches at the start of a name.
  const [text, box] = partByName(StyleSheet.flatten(style) ?? {}, TEXT_STYLE);
  const placeholderColor = useColor(kit, String(rest.placeholderTextColor ?? 'kit.muted'));
  return (
    <kit.View style={[styles.box, box]}>
      {leftElement}
      <TextInput
        {...fieldName}
        {...fieldError}
        aria-disabled={states.isDisabled}
        {...{ 'aria-invalid': states.isInvalid, 'aria-required': isRequired }}
        editable={!states.isDisabled && !states.isReadOnly}
        {...accessibleProps(rest)}
        placeholderTextColor={placeholderColor}
        style={[styles.text, props.multiline && styles.lines, text]}
        onFocus={(event: FocusEvent) => {
          // `onFocus` was taken out of the props above, so it has to be called here or the caller
          // would never hear of it. The same holds for `onBlur`.
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event: BlurEvent) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
      />
      {rightElement}
    </kit.View>
  );
}

/**
 * `multiline` stands after the props, so a caller can't switch it off.
 */
export const TextArea = (props: WithKit<InputProps>) => <Input {...props} multiline />;
