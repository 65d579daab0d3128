import { type PropsWithChildren, type ReactElement, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { getTextFromChildren } from '../childrenText';
import type { LookProps } from '../theme/theme';
import { isAlert } from './accessibleProps';

/**
 * Has its text read out when it appears or changes. iOS has no live regions. Android has, but it reads out only
 * changes, not a region that has just appeared.
 */
export function Announcement({ children, changesOnly }: PropsWithChildren<{ changesOnly?: boolean }>) {
  const text = getTextFromChildren(children);
  const isNew = useRef(true);
  useEffect(() => {
    const isUntold = isNew.current ? !changesOnly : Platform.OS === 'ios';
    isNew.current = false;
    if (text && isUntold) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text, changesOnly]);
  return null;
}

/** An element of the kit, with its announcement when its props make it an alert or a live region. */
export const announced = (props: LookProps & PropsWithChildren, element: ReactElement) =>
  isAlert(props) || props['aria-live'] ? (
    <>
      <Announcement changesOnly={!isAlert(props)}>{props.children}</Announcement>
      {element}
    </>
  ) : (
    element
  );
