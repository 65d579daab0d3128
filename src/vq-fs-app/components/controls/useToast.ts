import { type ReactNode, useMemo } from 'react';
import noop from '@/core/utils/noop';
import { useToast as useDesignSystemToast } from '@/vq-design-system/src';

const DURATION_MS = 3000;
/** Keeps a toast off the footer's button, which is often what the guest must press next. */
const ABOVE_FOOTER = 80;

type ShowOptions = Parameters<ReturnType<typeof useDesignSystemToast>['show']>[0] & { delay?: number };

/** The operations keep their identity. A delayed toast shows even when its screen has gone. */
export function useToast() {
  const toast = useDesignSystemToast();
  return useMemo(() => {
    const show = ({ delay = 0, duration = DURATION_MS, ...options }: ShowOptions) => {
      const open = () => toast.show({ duration, bottom: ABOVE_FOOTER, ...options });
      // Not by a timer of no time: "closeAll" would come too early for it.
      if (delay > 0) setTimeout(open, delay);
      else open();
    };
    const showAs =
      (status: ShowOptions['status']) =>
      ({ message, ctaText = '', ctaOnPress = noop, ...options }: ShowOptions & { message: ReactNode }) =>
        show({ ...options, status, toastContent: message, ctaText, ctaOnPress });
    return {
      show,
      info: showAs('info'),
      success: showAs('success'),
      warning: showAs('warning'),
      caution: showAs('caution'),
      close: toast.close,
      closeAll: toast.closeAll,
    };
  }, [toast]);
}
