import { wordsOf } from '@/kit/childrenText';
import { Text, type TextProps } from '../../primitives/text/Text';

/** Sets plain words as text. An element stands for itself. */
export const Words = ({ children, ...look }: TextProps) =>
  wordsOf(children) === undefined ? children : <Text {...look}>{children}</Text>;
