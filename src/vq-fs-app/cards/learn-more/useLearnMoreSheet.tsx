/*
 * Opens the sheet with the "learn more" body. The body is created on opening, and an undefined
 * variant falls through to the default of LearnMoreBody, the freeze, which the fallback title
 * matches.
 */
import { getCopy } from '../../copy/copy';
import { useSheet } from '../../sheets/sheetContext';
import { LearnMoreBody, type LearnMoreVariant } from './LearnMoreBody';

export interface LearnMoreOptions {
  title?: string;
  variant?: LearnMoreVariant;
}

export function useLearnMoreSheet({ title, variant }: LearnMoreOptions = {}) {
  const { openSheet } = useSheet();
  const open = () =>
    openSheet({
      sheetContent: { bodyContent: <LearnMoreBody variant={variant} /> },
      sheetProps: {
        headerProps: { closeOnX: true, title: title ?? getCopy().useLearnMoreSheet.variants.freeze.title },
      },
    });
  return { open };
}
