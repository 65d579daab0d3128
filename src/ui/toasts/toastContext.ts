/*
 * Carries createToast from the provider to the components below it, and useToast adds shorthands
 * for success and error.
 */
import { createContext, useContext } from 'react';
import type { ToastVariant } from '@/core/events/toastChannel';
import noop from '@/core/utils/noop';
import type { ToastOptions } from './toastQueue';

export interface ToastContextValue {
  createToast: (variant: ToastVariant, message: string, options?: ToastOptions) => void;
}

/**
 * Outside a provider the default applies: raising a toast does nothing and throws nothing.
 */
export const ToastContext = createContext<ToastContextValue>({ createToast: noop });

/** Raises short messages at the bottom of the screen. */
export function useToast() {
  const { createToast } = useContext(ToastContext);
  // The toast object is new at every call, so in a dependency list createToast is the steadier
  // choice.
  return {
    createToast,
    toast: {
      issueSuccess: (message: string) => createToast('success', message),
      issueError: (message: string) => createToast('error', message),
    },
  };
}
