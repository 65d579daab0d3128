/*
 * Shows the offers screen, whose content depends on the auth context. A signed-in guest gets the
 * offers and challenges in a grid, anyone else an invitation that leads to signing up or signing
 * in.
 */
import { useIntl } from 'react-intl';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAuthContext } from '@/identity/authContext';
import { EmptyState } from '@/ui/empty-state/EmptyState';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { Box } from '@/vq-design-system/src';
import { OffersAndChallenges } from '../components/offer-list/OffersAndChallenges';

function Invitation() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  return (
    <EmptyState
      heading={formatMessage({ id: 'offersSignedOutHeading' })}
      subheading={formatMessage({ id: 'offersSignedOutBody' })}
      primaryButtonLabel={formatMessage({ id: 'joinNow' })}
      primaryButtonAction={() => navigate(ROUTES.SIGNUP)}
      secondaryButtonLabel={formatMessage({ id: 'signInButton' })}
      secondaryButtonAction={() => navigate(ROUTES.SIGNIN)}
    />
  );
}

export function Offers() {
  const { formatMessage } = useIntl();
  // `loading` matters only while nobody is authenticated: the body then stays empty, because the
  // invitation would otherwise flash up before a guest whose session is still being restored.
  const { isAuthenticated, loading } = useAuthContext();
  return (
    <BaseScreen title={formatMessage({ id: 'offers' })} variant="standard">
      <Box my="5">
        {isAuthenticated ? (
          <OffersAndChallenges offerListProps={{ layout: 'grid' }} />
        ) : (
          !loading && <Invitation />
        )}
      </Box>
    </BaseScreen>
  );
}
