/*
 * Shows content next to the element that opens it. A press on the trigger measures where that
 * element is in the window, stores its edges and then opens the overlay. The edges decide whether
 * the content goes below or above, and the middle reaches the arrow through a context. The open
 * state may be held by the caller or by the popover.
 */
import { createContext, type ReactNode, type RefObject, use, useRef, useState } from 'react';
import { type HostInstance, useWindowDimensions, type ViewProps } from 'react-native';
import type { WithKit } from '../../bindKit';
import type { Styled } from '../../kitCore';
import { useControllableState } from '../../useControllableState';
import { Overlay, type OverlayProps } from './Overlay';

interface TriggerProps {
  readonly ref: RefObject<HostInstance | null>;
  readonly onPress: () => void;
  readonly 'aria-expanded': boolean;
}

export type PopoverProps = Omit<OverlayProps, 'size'> & {
  /** Draws what opens the popover; spread the given props on it. */
  trigger: (props: TriggerProps) => ReactNode;
  /**
   * Called after the trigger has been measured, not at the moment of the press.
   */
  onOpen?: () => void;
};

const GAP = 8;
const MARGIN = 16;
/**
 * Taken off the middle together with MARGIN, because the overlay's padding already moves the
 * content in: a middle of 200 gives the arrow a left margin of 200 - 16 - 6 = 178.
 */
const HALF_ARROW = 6;

/** The middle of the element that the popover belongs to. */
const AnchorContext = createContext(0);

/** Content beside the element that opens it: below, or above where there is more room. */
export function Popover({ kit, trigger, isOpen, onOpen, onClose, ...props }: WithKit<PopoverProps>) {
  const anchor = useRef<HostInstance>(null);
  const window = useWindowDimensions();
  const [edges, setEdges] = useState({ top: 0, bottom: 0, middle: 0 });
  const [isShown, setIsShown] = useControllableState({
    value: isOpen,
    defaultValue: false,
    handleValueChange: (shown) => (shown ? onOpen?.() : onClose?.()),
  });
  // Measuring answers through a callback, so showing waits for it; otherwise the content would
  // first be placed by old edges. If the trigger doesn't put `ref` on an element, nothing opens.
  const open = () => {
    anchor.current?.measureInWindow((x, y, width, height) => {
      setEdges({ top: y, bottom: y + height, middle: x + width / 2 });
      setIsShown(true);
    });
  };
  // The same as asking whether the room below is at least the room above. In a window of 800, an
  // element from 100 to 140 gives 140 <= 700: below, with `pt` 148. One from 600 to 640 gives 640
  // <= 200, which fails: above, with `pb` 208.
  const isBelow = edges.bottom <= window.height - edges.top;
  const place = isBelow
    ? { flexDirection: 'column' as const, pt: edges.bottom + GAP }
    : { flexDirection: 'column-reverse' as const, pb: window.height - edges.top + GAP };
  return (
    <AnchorContext value={edges.middle}>
      {trigger({ ref: anchor, onPress: open, 'aria-expanded': isShown })}
      <Overlay
        alignItems="center"
        px={MARGIN}
        {...place}
        {...props}
        kit={kit}
        isOpen={isShown}
        onClose={() => setIsShown(false)}
        backdrop="transparent"
      />
    </AnchorContext>
  );
}

/** Points from the content to the element that opened it. */
export const PopoverArrow = ({ kit, ...props }: WithKit<Styled<ViewProps>>) => (
  <kit.PopoverArrowFrame ml={use(AnchorContext) - MARGIN - HALF_ARROW} {...props} />
);

export const PopoverContent = ({ kit, ...props }: WithKit<Styled<ViewProps>>) => (
  <kit.PopoverFrame role="dialog" accessibilityViewIsModal {...props} />
);
