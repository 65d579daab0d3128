import { useSheet } from '@/vq-fs-app/sheets/sheetContext';
import { PARTICIPANTS_TITLE, ParticipantScreen } from './ParticipantScreen';

export function useParticipants() {
  const { openSheet } = useSheet();
  const openParticipantSheet = () =>
    openSheet({
      sheetProps: {
        headerProps: { title: PARTICIPANTS_TITLE, closeOnX: true },
        bodyProps: { removeParentScrollView: true },
      },
      sheetContent: { bodyContent: <ParticipantScreen /> },
    });
  return { openParticipantSheet };
}
