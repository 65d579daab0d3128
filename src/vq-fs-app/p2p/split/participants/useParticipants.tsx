/*
 * Gives callers a function that opens the participant picker as the body of a sheet; the title is
 * read from the copy at each opening, not when the hook runs.
 */
import { getCopy } from '../../../copy/copy';
import { useSheet } from '../../../sheets/sheetContext';
import { ParticipantScreen } from './ParticipantScreen';

export function useParticipants() {
  const { openSheet } = useSheet();
  const openParticipantSheet = () =>
    openSheet({
      sheetProps: {
        headerProps: { title: getCopy().p2pSplit.selectParticipants, closeOnX: true },
        bodyProps: { removeParentScrollView: true },
      },
      sheetContent: { bodyContent: <ParticipantScreen /> },
    });
  return { openParticipantSheet };
}
