import { getCopy } from '@/vq-fs-app/copy/copy';
import { useSheet } from '@/vq-fs-app/sheets/sheetContext';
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
