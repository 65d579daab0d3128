import { cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { wordsOf } from '../childrenText';
import type { KitParts } from '../parts';
import type { LookProps } from '../theme/theme';

/** Words need a text element around them; elements stand for themselves. */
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

/** Gives an icon the props that a look holds for it; what the icon's owner has set stays. */
export function withLook(icon: ReactNode, look: unknown) {
  if (!look || !isValidElement(icon)) return icon;
  const element = icon as ReactElement<LookProps>;
  return cloneElement(element, { ...(look as LookProps), ...element.props });
}
