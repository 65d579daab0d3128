import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Platform, type TextInputInstance } from 'react-native';
import { kit } from '../../../kit';
import { TextInput, type TextInputProps } from '../../inputs/TextInput';
import { HStack } from '../../primitives/layout/layout';
import { Pressable } from '../../primitives/pressable/Pressable';

export type TextAreaProps = Omit<TextInputProps, 'ref' | 'minHeight' | 'maxHeight' | 'rightElement'> & {
  ref?: Ref<TextInputInstance>;
  /** Stands at the bottom right. A press on it leads into the field. */
  rightElement?: ReactElement;
  minHeight?: number;
  maxHeight?: number;
};

/** What the field's borders take of its height. */
const BORDERS = 4;

/** A text field of several lines, which grows with its text while it is between its two heights. */
export function TextArea({ ref, rightElement, minHeight, maxHeight, ...props }: TextAreaProps) {
  const { space } = kit.useTheme();
  const field = useRef<TextInputInstance>(null);
  const [height, setHeight] = useState(minHeight);
  const elementHeight = useRef(0);
  useImperativeHandle(ref, () => field.current as TextInputInstance);

  const grow: TextInputProps['onContentSizeChange'] = ({ nativeEvent }) => {
    const next =
      nativeEvent.contentSize.height + elementHeight.current + (Platform.OS === 'ios' ? space[3] : 0);
    if (!minHeight || !maxHeight || next <= minHeight || next >= maxHeight) return;
    // A browser reports at least the height that the text has between the borders.
    if (Math.abs(next - (height ?? 0)) > BORDERS) setHeight(next);
  };
  return (
    <TextInput
      multiline
      alignItems="flex-start"
      flexDirection="column"
      textAlignVertical="top"
      pb={rightElement ? '2' : '3'}
      pr={39}
      width="full"
      height={height}
      minHeight={minHeight}
      maxHeight={maxHeight}
      onContentSizeChange={grow}
      rightElement={
        rightElement && (
          <Pressable
            accessibilityRole="none"
            tabIndex={-1}
            pb="3"
            onPress={() => field.current?.focus()}
            onLayout={({ nativeEvent }) => {
              elementHeight.current = nativeEvent.layout.height;
            }}
          >
            <HStack width="full" ml="4" pr="2" alignItems="center" justifyContent="flex-end">
              {rightElement}
            </HStack>
          </Pressable>
        )
      }
      _rightElementContainer={{ width: 'full', pr: '4', _android: { height: 28 } }}
      {...props}
      ref={field}
    />
  );
}
