import { useBusyAction } from '@/core/utils/useBusyAction';
import { logFsFailure } from '@/vq-fs-app/analytics/logFsFailure';
import { accepted } from '@/vq-fs-app/api/answers';
import { postClaimFlicklaneOffer } from '@/vq-fs-app/api/customer/offers';
import { useToast } from '@/vq-fs-app/components/controls/useToast';
import { getCopy } from '@/vq-fs-app/copy/copy';
import { useSheet } from '@/vq-fs-app/sheets/sheetContext';
import { ContinueButton } from './components/ContinueButton';
import { FlicklaneOffer } from './components/FlicklaneOffer';

/** Claims the offer, and then tells how to use it. */
export function useClaimFlicklaneOffer() {
  const { openSheet } = useSheet();
  const toast = useToast();
  const copy = getCopy().mediaCardHomePage;

  const showClaimed = () =>
    openSheet({
      sheetContent: { bodyContent: <FlicklaneOffer />, footerContent: <ContinueButton /> },
      sheetProps: {
        headerProps: { closeOnX: true, title: copy.flicklane.offerSheet.header },
        bodyProps: { withoutMargin: true, removeParentScrollView: false, hasHeader: true, maxHeight: 450 },
      },
    });

  const [claim] = useBusyAction(() =>
    accepted(postClaimFlicklaneOffer()).then(showClaimed, (error) => {
      logFsFailure('Unable to claim the Flicklane offer')(error);
      toast.caution({ message: copy.claimFailed });
    }),
  );
  return claim;
}
