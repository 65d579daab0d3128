/*
 * Sends the claim for the offer and tells the guest the outcome. After an accepted claim, a sheet
 * opens if the screen still has the focus; otherwise a toast tells of the success, so that no
 * sheet opens over another screen. A failed claim is logged and answered with a caution toast.
 */
import { useBusyAction } from '@/core/utils/useBusyAction';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { postClaimFlicklaneOffer } from '../api/customer/offers';
import { useToast } from '../components/controls/useToast';
import { getCopy } from '../copy/copy';
import { useFsNavigation } from '../navigation/useFsNavigation';
import { useSheet } from '../sheets/sheetContext';
import { ContinueButton } from './components/ContinueButton';
import { FlicklaneOffer } from './components/FlicklaneOffer';

/** Claims the offer, and then tells how to use it. */
export function useClaimFlicklaneOffer() {
  const navigation = useFsNavigation();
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

  // The failure handler is the second argument of `then`, not a `catch` after it. An error thrown
  // while the success is being shown therefore isn't reported as a failed claim.
  const [claim] = useBusyAction(() =>
    accepted(postClaimFlicklaneOffer()).then(
      () => (navigation.isFocused() ? showClaimed() : toast.success({ message: copy.claimed })),
      (error) => {
        logFsFailure('Unable to claim the Flicklane offer')(error);
        toast.caution({ message: copy.claimFailed });
      },
    ),
  );
  return claim;
}
