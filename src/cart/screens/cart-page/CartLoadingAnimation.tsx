/*
 * Draws the spinner as a default export, which the lazy import needs, and hides it from screen
 * readers because the progress bar around it carries the label.
 */
import { Spinner } from '@/vq-design-system/src/components/primitives/spinner/Spinner';

/** The steaming cup, large. */
export default function CartLoadingAnimation() {
  return <Spinner aria-hidden height={120} width={120} />;
}
