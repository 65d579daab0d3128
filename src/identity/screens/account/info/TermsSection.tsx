/*
 * Lists the legal pages, the sign-out and, if offered, the account deletion below the profile
 * form. Paths of content pages are localized before they become links, while the deletion address
 * is chosen by two feature flags. Signing out goes through a dialog that this section also
 * renders.
 */
import { useIntl } from 'react-intl';
import { useRoutes } from '@/content/useRoutes';
import { CustomEventNames } from '@/core/analytics/analyticsContext';
import { getServiceAddress } from '@/core/config/settings';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { outsidePath } from '@/core/navigation/destination';
import { Box } from '@/universal-components';
import { ArrowButton } from '../ArrowButton';
import { ArrowLink } from '../ArrowLink';
import { useSignOutDialog } from '../useSignOutDialog';

/** The app's own page, or the privacy vendor's form. */
function useDeletionAddress() {
  const { formatMessage } = useIntl();
  const isOffered = useFlag(LaunchDarklyFlag.ENABLE_ACCOUNT_DELETE_ONE_TRUST);
  // Read before the early return below, because React needs the same hooks in the same order on
  // every render.
  const hasOwnPage = useFlag(LaunchDarklyFlag.ENABLE_ACCOUNT_DELETE_ONE_TRUST_STATIC_PAGE);
  if (!isOffered) return undefined;
  // With both flags on, the link leads to the app's own page; with only the first on, to the
  // configured form. With the first off, the second has no effect and the link is left out.
  return hasOwnPage
    ? formatMessage({ id: 'routes.deleteMyAccount' })
    : getServiceAddress('accountDeletionForm');
}

export function TermsSection() {
  const { formatMessage } = useIntl();
  // askToSignOut only opens the dialog, so signOutDialog has to be rendered below for the question
  // to appear.
  const { signOutDialog, askToSignOut } = useSignOutDialog();
  const deletionAddress = useDeletionAddress();
  const { getLocalizedRouteForPath, doesPageExist } = useRoutes();
  // Only the terms of service are checked with doesPageExist before their link is shown; the other
  // pages are linked in any case.
  const page = (path: string) => outsidePath(getLocalizedRouteForPath(path));
  return (
    <Box>
      <ArrowLink to={page('privacy-policy')}>{formatMessage({ id: 'privacyPolicy' })}</ArrowLink>
      {doesPageExist('terms-of-service') && (
        <ArrowLink to={page('terms-of-service')}>{formatMessage({ id: 'termsOfService' })}</ArrowLink>
      )}
      <ArrowLink to={page('terms-conditions-rewards')}>
        {formatMessage({ id: 'kelmsRewardsTermsAndConditions' })}
      </ArrowLink>
      <ArrowButton testID="signout-button" onPress={askToSignOut}>
        {formatMessage({ id: 'signOut' })}
      </ArrowButton>
      {deletionAddress && (
        <ArrowLink
          to={outsidePath(deletionAddress)}
          eventName={CustomEventNames.BUTTON_CLICK_ACCOUNT_DELETE_ONE_TRUST}
        >
          {formatMessage({ id: 'deleteAccount' })}
        </ArrowLink>
      )}
      {signOutDialog}
    </Box>
  );
}
