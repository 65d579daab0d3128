import type { ComponentType, PropsWithChildren } from 'react';
import type { BlockStyles } from '@/content/SanityBlockRenderer';

/** Makes styled texts the block renderer's styles or marks: they get the words, and none of its other props. */
export const blockStyles = (texts: Record<string, ComponentType<PropsWithChildren>>) =>
  Object.fromEntries(
    Object.entries(texts).map(([style, Styled]) => [
      style,
      ({ children }: PropsWithChildren) => <Styled>{children}</Styled>,
    ]),
  ) satisfies BlockStyles;
