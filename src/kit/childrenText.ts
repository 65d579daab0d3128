import { Children, isValidElement, type PropsWithChildren, type ReactNode } from 'react';

const isText = (child: ReactNode) => typeof child === 'string' || typeof child === 'number';

/** The words among a component's children, when it holds nothing else. They need a text element around them. */
export function wordsOf(children: ReactNode) {
  const parts = Children.toArray(children);
  return parts.length > 0 && parts.every(isText) ? parts.join('') : undefined;
}

/** The words among a component's children, however deep they lie. */
export const getTextFromChildren = (children: ReactNode): string =>
  Children.toArray(children)
    .map((child) =>
      isValidElement<PropsWithChildren>(child) ? getTextFromChildren(child.props.children) : String(child),
    )
    .join(' ')
    .replace(/\s+/g, ' ')
    .trim();
