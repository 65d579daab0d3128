import { type ComponentProps, useState } from 'react';
import { Text } from '@/vq-design-system/src';

interface MultilineTextProps extends Omit<ComponentProps<typeof Text>, 'noOfLines'> {
  noOfLines?: number;
}

/** Takes as many lines as the text needs, up to the limit. */
export function MultilineText({ noOfLines, numberOfLines, ...props }: MultilineTextProps) {
  const limit = noOfLines ?? numberOfLines;
  const [laidOut, setLaidOut] = useState<{ text: unknown; lines: number }>();
  // A line count of an earlier text is ignored, or it would cut off the new one.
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
