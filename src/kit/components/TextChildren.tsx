import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import type { KitParts } from '../parts';
import type { LookProps } from '../theme';

const isText = (child: ReactNode) => typeof child === 'string' || typeof child === 'number';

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
  const parts = Children.toArray(children);
  return parts.length > 0 && parts.every(isText) ? (
    <Text {...(look as LookProps)}>{children}</Text>
  ) : (
    children
  );
}

/** Gives an icon the props that a look holds for it; what the icon's owner has set stays. */
export function withLook(icon: ReactNode, look: unknown) {
  if (!look || !isValidElement(icon)) return icon;
  const element = icon as ReactElement<LookProps>;
  return cloneElement(element, { ...(look as LookProps), ...element.props });
}
