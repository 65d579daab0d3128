import { type PropsWithChildren, type ReactElement, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { getTextFromChildren } from '../childrenText';
import type { LookProps } from '../theme/theme';
import { isAlert } from './accessibleProps';

/**
 * Has its words read out when they appear, and when they change. iOS has no live regions, and Android's tell of changes,
 * but not of a region that is new itself.
 */
export function Announcement({ children }: PropsWithChildren) {
  const text = getTextFromChildren(children);
  const isNew = useRef(true);
  useEffect(() => {
    const isUntold = isNew.current || Platform.OS === 'ios';
    isNew.current = false;
    if (text && isUntold) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
  return null;
}

/** An element of the kit, with its announcement when its props make it an alert. */
export const announced = (props: LookProps & PropsWithChildren, element: ReactElement) =>
  isAlert(props) ? (
    <>
      <Announcement>{props.children}</Announcement>
      {element}
    </>
  ) : (
    element
  );
