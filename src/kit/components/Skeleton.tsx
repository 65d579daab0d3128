/*
 * Draws pulsing placeholders, a single block or a stack of lines made of such blocks, and gives
 * way to the children once loaded.
 */
import type { ViewProps } from 'react-native';
import type { WithKit } from '../bindKit';
import { Pulse } from '../device/Pulse';
import { type Styled, useResolvedProps } from '../kitCore';

export type SkeletonProps = Styled<ViewProps> & {
  /** Shows the children in place of the placeholder. */
  isLoaded?: boolean;
};

export function Skeleton({ kit, isLoaded = false, children, ...props }: WithKit<SkeletonProps>) {
  const { style, rest } = useResolvedProps(kit, 'Skeleton', props);
  // Has to stay below the hook: `isLoaded` changes while the component is mounted, and hooks must
  // run alike on each render.
  if (isLoaded) return children;
  return <Pulse aria-busy {...rest} style={style} />;
}

export type SkeletonTextProps = SkeletonProps & { lines?: number };

/** Stands for lines of text, the last one shorter. */
export function SkeletonText({ kit, lines = 3, isLoaded, children, ...props }: WithKit<SkeletonTextProps>) {
  if (isLoaded) return children;
  // Three lines get the widths 100%, 100% and 75%. A single line stays at 100%, because `line > 0`
  // fails for it.
  return (
    <kit.VStack space="2" {...props}>
      {Array.from({ length: lines }, (_, line) => (
        <Skeleton key={line} kit={kit} h="3" w={line > 0 && line === lines - 1 ? '75%' : '100%'} />
      ))}
    </kit.VStack>
  );
}
