import { cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { wordsOf } from '../childrenText';
import type { KitParts } from '../parts';
import type { LookProps } from '../theme/theme';

/** Wraps plain text in a text component, and leaves elements as they are. */
export function TextChildren({
  kit: { Text },
  look,
  children,
}: {
  kit: KitParts;
  look: unknown;
  children: ReactNode;
}) {
  return wordsOf(children) === undefined ? children : <Text {...(look as LookProps)}>{children}</Text>;
}

/** Adds a look's props to an icon. Props that the icon has already win. */
export function withLook(icon: ReactNode, look: unknown) {
  if (!look || !isValidElement(icon)) return icon;
  const element = icon as ReactElement<LookProps>;
  return cloneElement(element, { ...(look as LookProps), ...element.props });
}
