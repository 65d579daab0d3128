/*
 * Shows one PDF under the title and address given in the route params, with an icon for sharing it
 * if the route allows that. Sharing goes through `sharePdf`, which downloads the file under a name
 * made from the title; a failure is logged and told in a toast while the document stays on screen.
 */
import { useBusyAction } from '@/core/utils/useBusyAction';
import { logFsFailure } from '../../analytics/logFsFailure';
import { PressableIcon } from '../../components/controls/PressableIcon';
import { useToast } from '../../components/controls/useToast';
import { getTestID } from '../../components/getTestID';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { getCopy } from '../../copy/copy';
import { useFsParams } from '../../navigation/useFsNavigation';
import { PdfDocument } from '../PdfDocument';
import { sharePdf } from '../sharePdf';

export function PdfDisplayScreen() {
  const { title, url, shareable } = useFsParams('pdfDisplayScreen');
  const toast = useToast();
  // The rejection is handled inside the action, so `useBusyAction` gets a promise that resolves
  // even when the download or the sharing fails.
  const [share] = useBusyAction(() =>
    sharePdf(title, url).catch((error: unknown) => {
      logFsFailure('A document could not be shared')(error);
      toast.caution({ message: getCopy().pdfDisplayScreen.sharePdfError });
    }),
  );
  return (
    <BaseScreen
      title={title}
      shadow="1"
      rightSlotDefaultClose={false}
      secondaryRightSlot={
        shareable && (
          <PressableIcon
            variant="Upload"
            testID={getTestID('pdf-display-screen-share-icon')}
            onPress={share}
          />
        )
      }
      noScrollView
      testID={getTestID('pdf-display')}
    >
      <PdfDocument url={url} />
    </BaseScreen>
  );
}
