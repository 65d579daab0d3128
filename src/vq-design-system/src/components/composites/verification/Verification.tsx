/*
 * Spreads one code over a row of single-character boxes and joins it again. The value belongs to
 * the owner: each handler works out the next code from the current characters, reports it through
 * onChange and moves the focus, while the row keeps nothing but references to its boxes. A box
 * reports one of four things: a character entered, a backspace, text typed onto a full box, or a
 * paste.
 */
import { type ComponentProps, useRef } from 'react';
import type { HostInstance, TextInputInstance, TextInputProps } from 'react-native';
import noop from '@/core/utils/noop';
import { moveFocus } from '@/kit/device/moveFocus';
import type { Box } from '../../primitives/layout/Box';
import { HStack } from '../../primitives/layout/layout';
import { dropPresent, fillBehind, fitCode, isBlank, setCharacter, splitCode } from './codeEntry';
import { VerificationItem } from './VerificationItem';

type VerificationProps = Omit<ComponentProps<typeof Box>, 'children'> & {
  /** The number of boxes. */
  length: number;
  /** One character for each box, a space for an empty one. */
  value?: string;
  onChange?: (value: string) => void;
  /** Takes a pasted text whole; without it the row spreads the text over its boxes. */
  onPaste?: (text: string) => void;
  keyboardType?: TextInputProps['keyboardType'];
  readonly?: boolean;
  /** Capitalises every character. */
  autoCapitalize?: boolean;
  autoFocus?: boolean;
  isInvalid?: boolean;
  /** What a screen reader says of an empty box, before its number. */
  emptyLabel?: string;
  color?: string;
};

interface BoxElements {
  box?: HostInstance | null;
  field?: TextInputInstance | null;
}

/** Takes a one-time code, each character in a box of its own. */
export function Verification({
  length,
  value = '',
  onChange = noop,
  onPaste,
  keyboardType = 'default',
  readonly = false,
  autoCapitalize = false,
  autoFocus = false,
  isInvalid = false,
  emptyLabel = 'Enter verification code digit',
  color,
  testID = 'verification',
  ...props
}: VerificationProps) {
  const characters = splitCode(value, length);
  const elements = useRef<BoxElements[]>([]);
  // The box and its field arrive through separate ref callbacks, so each is merged into the entry
  // without losing the other.
  const keep = (index: number, refs: BoxElements) => {
    elements.current[index] = { ...elements.current[index], ...refs };
  };
  // An index outside the row finds no element and does nothing, so callers may step past either
  // end.
  const focus = (index: number) => elements.current[index]?.field?.focus();

  // Puts a character into this box and goes on to the next. After the last box the focus stays,
  // and moveFocus is given null.
  const enter = (index: number, character: string) => {
    focus(index + 1);
    onChange(setCharacter(characters, index, character));
    moveFocus({ current: elements.current[index + 1]?.box ?? null });
  };
  const erase = (index: number) => {
    focus(index - 1);
    // An empty box has nothing to clear, so the same code is reported, but the focus has still
    // gone back one box.
    onChange(isBlank(characters[index]) ? characters.join('') : setCharacter(characters, index));
  };
  // Handles a full box that received more text. If "27" arrives in a box holding 2 with empty
  // boxes behind it, the 7 goes into the next one.
  const typeOn = (index: number, text: string) => {
    const filled = fillBehind(characters, index, text);
    // With nothing filled behind, the newest character replaces this box's own: "67" in the last
    // box leaves 7.
    if (!filled) return enter(index, text.slice(-1));
    // Stops at the last box: in a row of six, a last filled index of 5 gives 5, not 6.
    focus(Math.min(filled.last + 1, length - 1));
    onChange(filled.code);
  };
  const paste = (index: number, entered: string) => {
    // The reported text may still contain the box's own character: "9123456" in a box holding 9
    // becomes "123456".
    const text = dropPresent(entered, characters[index] ?? '', length);
    // With a handler, the row reports no code itself; the owner has to set the value.
    if (onPaste) onPaste(text);
    else onChange(fitCode(text, length));
    // Goes to the last box that the text reaches: index 5 for nine characters in six boxes, 1 for
    // "12". An empty text gives -1, which moves nothing.
    focus(Math.min(text.length, length) - 1);
  };

  // The index can serve as the key, because boxes never change places. Only the first box may take
  // the focus at the start.
  return (
    <HStack testID={testID} {...props}>
      {Array.from({ length }, (_, index) => (
        <VerificationItem
          key={index}
          ref={(field: TextInputInstance | null) => keep(index, { field })}
          boxRef={(box: HostInstance | null) => keep(index, { box })}
          ml={index === 0 ? '0' : '2'}
          testID={`${testID}-${index}-${index}`}
          label={isBlank(characters[index]) ? `${emptyLabel} ${index + 1}` : characters[index]}
          value={characters[index]}
          onValueEntered={(character) => enter(index, character)}
          onBackSpace={() => erase(index)}
          onTypedOn={(text) => typeOn(index, text)}
          onPaste={(text) => paste(index, text)}
          keyboardType={keyboardType}
          readonly={readonly}
          capitalize={autoCapitalize}
          autoFocus={autoFocus && index === 0}
          isInvalid={isInvalid}
          color={color}
        />
      ))}
    </HStack>
  );
}
