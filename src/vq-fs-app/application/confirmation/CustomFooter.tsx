/*
 * Renders the button at the foot of the confirmation screen, which in the new layout scrolls down
 * until the end has been reached and only then confirms.
 */
import { Footer } from '../../components/onboarding/Footer';
import { getCopy } from '../../copy/copy';

interface CustomFooterProps {
  /** The applicant must have seen everything before they can confirm. */
  newLayoutEnabled: boolean;
  /**
   * Has no effect while newLayoutEnabled is false: the confirm button then shows from the start.
   */
  scrollEndReached: boolean;
  isFormSubmitting: boolean;
  onCtaPress: () => void;
  onScrollToBottomPress: () => void;
}

export function CustomFooter(props: CustomFooterProps) {
  const copy = getCopy().confirmYourInformationScreen;
  // With the new layout, false here gives the scroll button and true gives the confirm button.
  // Only the confirm button takes the loading state, since scrolling submits nothing.
  return props.newLayoutEnabled && !props.scrollEndReached ? (
    <Footer variant="secondary" label={copy.ctaScrollToBottom} onPress={props.onScrollToBottomPress} />
  ) : (
    <Footer label={copy.ctaButtonText} loading={props.isFormSubmitting} onPress={props.onCtaPress} />
  );
}
