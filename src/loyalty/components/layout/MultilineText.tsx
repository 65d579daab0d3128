import { type ComponentProps, useState } from 'react';
import { Text } from '@/vq-design-system/src';

interface MultilineTextProps extends Omit<ComponentProps<typeof Text>, 'noOfLines'> {
  noOfLines?: number;
}

/** Takes no more lines than its text needs, and no more than its limit. */
export function MultilineText({ noOfLines, numberOfLines, ...props }: MultilineTextProps) {
  const limit = noOfLines ?? numberOfLines;
  const [laidOut, setLaidOut] = useState<{ text: unknown; lines: number }>();
  // What was counted for another text would cut this one short.
  const lines = laidOut?.text === props.children ? laidOut?.lines : undefined;
  return (
    <Text
      {...props}
      numberOfLines={lines === undefined ? limit : Math.min(lines, limit ?? lines)}
      onTextLayout={({ nativeEvent }) =>
        setLaidOut({ text: props.children, lines: nativeEvent.lines.length })
      }
    />
  );
}
