import { useLayoutEffect, useState } from 'react';
import { createErrorModal, type ErrorModalOptions } from '@/core/errors/errorModal';
import { ErrorModalView, type ErrorModalViewProps } from './ErrorModalView';

function createAccessor(options: ErrorModalOptions) {
  const modal = createErrorModal(options);
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each screen, which then keeps it
  const ErrorDialog = (props: ErrorModalViewProps) => <ErrorModalView {...props} modal={modal} />;
  return { modal, result: [ErrorDialog, modal.open, modal.dismiss] as const };
}

/**
 * Shows failures to the guest. Gives the dialog to place in the screen, and the functions that open and
 * dismiss it; all three stay the same for as long as the screen lives.
 */
export function useErrorModal(options: ErrorModalOptions = {}) {
  const [{ modal, result }] = useState(() => createAccessor(options));
  useLayoutEffect(() => modal.setOptions(options));
  return result;
}
