/*
 * Turns a short message into a toast of the kit: fills in the defaults, maps the variant to an
 * alert status and renders `ToastTemplate`.
 */
import { useMemo } from 'react';
import type { AlertStatus } from '@/kit/components/Alert';
import type { ToastPlacement } from '@/kit/toasts/toasts';
import { kit } from '../kit';
import { ToastTemplate } from './ToastTemplate';

/**
 * `neutral` maps to undefined on purpose: without a status the template leaves out the icon.
 */
const STATUS = {
  informative: 'info',
  positive: 'success',
  negative: 'error',
  neutral: undefined,
} satisfies Record<string, AlertStatus | undefined>;

export interface ToastMessage {
  text: string;
  variant?: keyof typeof STATUS;
  placement?: ToastPlacement;
}

/** Shows short messages over the screen. The record stays the same for as long as its caller lives. */
export function useToast() {
  const toast = kit.useToast();
  // Keeps the record's identity while `toast` is unchanged, so it can stand in dependency lists.
  return useMemo(
    () => ({
      show({ text, variant = 'neutral', placement = 'top' }: ToastMessage) {
        toast.show({
          placement,
          duration: 5000,
          // The id is handed over at render time, so a press closes this very toast and no other.
          render: ({ id }) => (
            <ToastTemplate text={text} status={STATUS[variant]} onClose={() => toast.close(id)} />
          ),
        });
      },
    }),
    [toast],
  );
}
