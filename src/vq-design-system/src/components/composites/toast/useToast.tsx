import { type ComponentProps, type ReactNode, useMemo } from 'react';
import noop from '@/core/utils/noop';
import { kit } from '../../../kit';
import { Pressable } from '../../primitives/pressable/Pressable';
import { Alert, type AlertVariant } from '../alert/Alert';

type ToastService = ReturnType<typeof kit.useToast>;
type KitToastOptions = Parameters<ToastService['show']>[0];

export interface ToastOptions extends Omit<KitToastOptions, 'onCloseComplete'> {
  /** Draws the toast as an alert of this variant. */
  status?: AlertVariant;
  /** The alert's message. */
  toastContent?: ReactNode;
  ctaText?: string;
  ctaOnPress?: () => void;
  /** How far the toast keeps from the edge of the stack. */
  bottom?: ComponentProps<typeof Pressable>['mb'];
  testID?: string;
  /** Called with the toast's id when it has gone. */
  onClose?: (id: string) => void;
}

function showToast(
  service: ToastService,
  {
    status,
    toastContent,
    ctaText = '',
    ctaOnPress = noop,
    bottom = 0,
    testID = 'toast-pressable',
    onClose = noop,
    render,
    ...options
  }: ToastOptions,
): string {
  const drawAlert = () => (
    // The call to action within must stay within reach of screen readers.
    <Pressable
      accessible={false}
      accessibilityRole="none"
      tabIndex={-1}
      alignItems="center"
      width="full"
      mb={bottom}
      onPress={() => service.close(id)}
      testID={testID}
    >
      <Alert variant={status} ctaText={ctaText} ctaOnPress={ctaOnPress}>
        {toastContent}
      </Alert>
    </Pressable>
  );
  const id = service.show({
    ...options,
    render: render ?? (status && drawAlert),
    onCloseComplete: () => onClose(id),
  });
  return id;
}

/** Short-lived messages, drawn as alerts that go when they are touched. */
export function useToast() {
  const service = kit.useToast();
  return useMemo(
    () => ({
      /** Shows a toast and returns its id. */
      show: (options: ToastOptions) => showToast(service, options),
      close: service.close,
      closeAll: service.closeAll,
    }),
    [service],
  );
}
