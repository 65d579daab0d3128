/*
 * Explains a search without cards through an illustration, a heading, a text and, where the
 * content names an action, a button. The caller passes the facts of the search, while the wanted
 * category and the sign-in state are read from context; getEmptyStateContent picks the content
 * from all of these. Its action then leads to either the sign-in button or the one that shares the
 * location.
 */
import { use, useState } from 'react';
import { useIntl } from 'react-intl';
import { CustomEventNames, useMParticleContext } from '@/core/analytics/analyticsContext';
import { WEB_APP_CTA_MAX_WIDTH } from '@/core/constants/appConstants';
import { routes } from '@/core/navigation/routes';
import { useAuthContext } from '@/identity/authContext';
import { useGeolocation } from '@/restaurants/location/geolocationContext';
import { ServiceModeCategory } from '@/restaurants/model/serviceModes';
import ActionButton from '@/ui/buttons/ActionButton';
import { Center, Header, Text, VStack } from '@/universal-components';
import { WantedCategoryContext } from '../../selection/useServiceModeCategory';
import { GeolocationDeniedModal } from '../GeolocationDeniedModal';
import { EmptyStateActions, type EmptyStateFacts, getEmptyStateContent } from './emptyStateContent';

/**
 * The to prop does the navigation; onPress only logs the click.
 */
function SignInButton() {
  const { formatMessage } = useIntl();
  const { logNavigationClick } = useMParticleContext();
  return (
    <ActionButton
      to={routes.signIn}
      onPress={() => logNavigationClick(CustomEventNames.BUTTON_CLICK_SIGN_IN)}
      testID="signin-button"
    >
      {formatMessage({ id: 'signIn' })}
    </ActionButton>
  );
}

function ShareLocationButton() {
  const { formatMessage } = useIntl();
  const { isPermissionDenied, isPermissionPrompt, setPermissionChecking, loadCurrentPosition } =
    useGeolocation();
  const [isDialogOpen, setIsDialogOpen] = useState(false);
  // Denied is tested first and opens the dialog. A permission still to be decided starts the
  // permission check, and in the remaining cases the position is loaded at once, without waiting
  // for the result here.
  const share = () => {
    if (isPermissionDenied) setIsDialogOpen(true);
    else if (isPermissionPrompt) setPermissionChecking();
    // The phone may know by now where it is.
    else void loadCurrentPosition({ isAskedFor: true });
  };
  return (
    <>
      <ActionButton onPress={share} testID="share-location-button">
        {formatMessage({ id: 'shareMyLocation' })}
      </ActionButton>
      <GeolocationDeniedModal isOpen={isDialogOpen} dismissModal={() => setIsDialogOpen(false)} />
    </>
  );
}

/**
 * Anything other than LOGIN gets the location button, so a further action would need its own
 * branch here.
 */
export const EmptyStateAction = ({ action }: { action: EmptyStateActions }) => (
  <Center mt="2" testID="empty-state-action-wrapper">
    {action === EmptyStateActions.LOGIN ? <SignInButton /> : <ShareLocationButton />}
  </Center>
);

const headingLevel = { 'aria-level': 1 };

/**
 * isCatering is left out of the props because it comes from WantedCategoryContext. Outside a
 * provider, that context's default value decides.
 */
export function StoreLocatorEmptyStates(facts: Omit<EmptyStateFacts, 'isCatering'>) {
  const { formatMessage } = useIntl();
  const { isAuthenticated } = useAuthContext();
  const isCatering = use(WantedCategoryContext) === ServiceModeCategory.CATERING;
  const content = getEmptyStateContent({ ...facts, isCatering }, isAuthenticated);
  // The icon is a component, and the capital letter matters: JSX takes a lower-case tag for a
  // built-in element.
  const { icon: Illustration, titleId, bodyId, action } = content;
  return (
    <VStack space="2" width="full" maxWidth={WEB_APP_CTA_MAX_WIDTH} alignSelf="center" px="6" py="8">
      <Center height="$32">
        <Illustration />
      </Center>
      <Header {...headingLevel} m="0" textAlign="center" fontSize="xl">
        {formatMessage({ id: titleId })}
      </Header>
      <Text textAlign="center" fontSize="md">
        {formatMessage({ id: bodyId })}
      </Text>
      {action && <EmptyStateAction action={action} />}
    </VStack>
  );
}
