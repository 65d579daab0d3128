import { Children, isValidElement, type PropsWithChildren, type ReactNode } from 'react';

/** The words among a component's children, however deep they lie. */
export const getTextFromChildren = (children: ReactNode): string =>
  Children.toArray(children)
    .map((child) =>
      isValidElement<PropsWithChildren>(child) ? getTextFromChildren(child.props.children) : String(child),
    )
    .filter(Boolean)
    .join(' ');
