import {
  type ComponentType,
  lazy,
  type PropsWithChildren,
  Suspense,
  use,
  useEffect,
  useId,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { useInsets } from '../device/useInsets';
import { useKeyboardHeight } from '../device/useKeyboardHeight';
import { ProviderDepth } from '../providerDepth';
import { zOrder } from '../zOrder';
import {
  addToastOutlet,
  getToasts,
  OVERLAY_DEPTH,
  subscribeToToasts,
  type Toast,
  type ToastPlacement,
} from './toasts';

const StillToast = ({ children }: PropsWithChildren) => children;

/** Loaded with the first toast. If loading fails, as without a connection, toasts appear without animation. */
const FadingToast = lazy<ComponentType<PropsWithChildren>>(() =>
  import('../device/FadingToast').catch(() => ({ default: StillToast })),
);

const PLACEMENTS: ToastPlacement[] = [
  'top',
  'top-left',
  'top-right',
  'bottom',
  'bottom-left',
  'bottom-right',
];

/** Keeps a toast at the top below the header with its back button. */
const HEADER_ROOM = 56;

const alignments = { left: 'flex-start', right: 'flex-end', middle: 'stretch' } as const;
const sideOf = (placement: ToastPlacement) =>
  placement.endsWith('left') ? 'left' : placement.endsWith('right') ? 'right' : 'middle';

const styles = StyleSheet.create({
  stack: { position: 'absolute', left: 0, right: 0, gap: 8, zIndex: zOrder.toast },
});

/** The toasts of one place, clear of the header and of the keyboard: a form is sent with the keyboard up. */
function ToastStack({ placement, children }: PropsWithChildren<{ placement: ToastPlacement }>) {
  const { top, bottom } = useInsets();
  const keyboard = useKeyboardHeight();
  const edge = placement.startsWith('top') ? { top: top + HEADER_ROOM } : { bottom: keyboard + bottom + 8 };
  return (
    <View
      pointerEvents="box-none"
      testID={`toasts-${placement}`}
      style={[styles.stack, edge, { alignItems: alignments[sideOf(placement)] }]}
    >
      {children}
    </View>
  );
}

const none: readonly Toast[] = [];

/** Where toasts appear. The app has one above its screens, and every overlay brings its own. */
export function ToastOutlet({ isInOverlay = false }: { isInOverlay?: boolean }) {
  const id = useId();
  // Returns a constant while there is no toast, so that a new outlet doesn't redraw the others.
  const getOwnToasts = () => {
    const { toasts, outlets } = getToasts();
    return toasts.length > 0 && outlets.at(-1)?.id === id ? toasts : none;
  };
  const toasts = useSyncExternalStore(subscribeToToasts, getOwnToasts, getOwnToasts);
  const providers = use(ProviderDepth);
  const depth = isInOverlay ? OVERLAY_DEPTH : providers;
  useEffect(() => addToastOutlet({ id, depth }), [id, depth]);
  return PLACEMENTS.filter((placement) => toasts.some((toast) => toast.placement === placement)).map(
    (placement) => (
      <ToastStack key={placement} placement={placement}>
        {toasts
          .filter((toast) => toast.placement === placement)
          .map((toast) => (
            <Suspense key={toast.id}>
              <FadingToast>{toast.element}</FadingToast>
            </Suspense>
          ))}
      </ToastStack>
    ),
  );
}
