/*
 * Offers a back arrow for the mobile header that links to a given destination. With the native
 * navigation flag on, `BackArrowLink` draws nothing; otherwise it mounts the component that
 * `portalToHeader` made from `Arrow`.
 */
import { useIntl } from 'react-intl';
import { useNativeNavigationFlag } from '@/core/experiments/nativeNavigation';
import type { Destination } from '@/core/navigation/destination';
import { VisuallyHidden } from '../accessibility/VisuallyHidden';
import { LinkNoDecoration, StyledBackIcon } from './mobileHeaderParts';
import { portalToHeader } from './portalToHeader';

interface BackArrowLinkProps {
  to: Destination;
}

function Arrow({ to }: BackArrowLinkProps) {
  const { formatMessage } = useIntl();
  return (
    <LinkNoDecoration to={to}>
      <StyledBackIcon variant="back" />
      <VisuallyHidden accessibilityLabel={formatMessage({ id: 'back' })} />
    </LinkNoDecoration>
  );
}

/**
 * Made once, outside any render, because a new component type on each render would be unmounted
 * and mounted again.
 */
const PortalArrow = portalToHeader(Arrow);

/** As `BackArrowHistory`, with a fixed target. */
export const BackArrowLink = (props: BackArrowLinkProps) =>
  useNativeNavigationFlag() ? null : <PortalArrow {...props} />;
