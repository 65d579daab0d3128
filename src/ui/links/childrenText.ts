import { Children, isValidElement, type PropsWithChildren, type ReactNode } from 'react';

/** The words among a component's children, however deep they lie. */
export const getTextFromChildren = (children: ReactNode): string =>
  Children.toArray(children)
    .map((child) =>
      isValidElement<PropsWithChildren>(child) ? getTextFromChildren(child.props.children) : String(child),
    )
    .join(' ')
    .replace(/\s+/g, ' ')
    .trim();

/** Whether children are words and numbers alone, which need a text element around them. */
export const areWords = (children: ReactNode) => {
  const parts = Children.toArray(children);
  return parts.length > 0 && parts.every((part) => typeof part !== 'object');
};
