/*
 * Draws the account page as one column: who the guest is, a card about verifying the email
 * address, the grouped menu rows, sign-out and the app version. The auth context decides which
 * greeting stands at the top and whether the sign-out button appears. The rows come ready-made
 * from useAccountSections, and this page only puts each group in a box of its own. A press on a
 * row is handled within SimpleList, so no row actions are wired up here.
 */
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { getAppVersion } from '@/platform/device/deviceInfo';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { Box, Button, HStack, Text, VStack } from '@/vq-design-system/src';
import { useAuthContext } from '../../../authContext';
import { VerifyEmailCard } from '../../../components/VerifyEmailCard';
import { useSignOutDialog } from '../useSignOutDialog';
import { SimpleList } from './accountList';
import { ChatbotButton } from './ChatbotButton';
import { useAccountSections } from './useAccountSections';

function Invitation() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  return (
    <VStack space="3">
      <Text variant="headingMd" accessibilityRole="header">
        {formatMessage({ id: 'accountJoinHeading' })}
      </Text>
      <Text variant="bodyS" color="secondary_1">
        {formatMessage({ id: 'welcomeToKelmsDescription' })}
      </Text>
      <HStack flexWrap="wrap" space="2">
        <Button variant="primary" onPress={() => navigate(ROUTES.SIGNUP)}>
          {formatMessage({ id: 'joinNow' })}
        </Button>
        <Button variant="tertiary" onPress={() => navigate(ROUTES.SIGNIN)}>
          {formatMessage({ id: 'signInButton' })}
        </Button>
      </HStack>
    </VStack>
  );
}

/**
 * Tells four states apart. Signed out and settled gives the invitation; no user while loading
 * gives a placeholder box; a user gives name and email, even during a reload. Authenticated with
 * no user and nothing loading returns false, which React draws as nothing.
 */
function Guest() {
  const { isAuthenticated, loading, user } = useAuthContext();
  if (!isAuthenticated && !loading) return <Invitation />;
  if (!user) return loading && <Box width="60%" height="52px" borderRadius="md" bg="skeleton" />;
  return (
    <VStack space="1">
      <Text variant="headingMd" accessibilityRole="header">
        {user.details.name}
      </Text>
      <Text variant="bodyS" color="secondary_1">
        {user.details.email}
      </Text>
    </VStack>
  );
}

export function Account() {
  const { formatMessage } = useIntl();
  const { isAuthenticated } = useAuthContext();
  const hasChat = useFlag(LaunchDarklyFlag.CHATBOT_ENABLED);
  // The groups are drawn in the order of the object's keys, and the key also serves as the React
  // key of the box.
  const sections = useAccountSections();
  // The two belong together: the button gets askToSignOut, and signOutDialog has to stay in the
  // tree below for the question to appear.
  const { signOutDialog, askToSignOut } = useSignOutDialog();
  return (
    <BaseScreen
      title={formatMessage({ id: 'account' })}
      primaryRightSlot={hasChat ? <ChatbotButton /> : null}
    >
      <VStack p="4" pt="4.5" space="4">
        <Guest />
        <VerifyEmailCard containerProps={{ backgroundColor: 'surface_2' }} />
        {Object.entries(sections).map(([name, items]) => (
          <Box key={name} bg="surface_2" borderRadius="md" px="4">
            <SimpleList items={items} variant="noSpacing" keylines />
          </Box>
        ))}
        {isAuthenticated && (
          <Button variant="tertiary" testID="account-sign-out" onPress={askToSignOut}>
            {formatMessage({ id: 'signOut' })}
          </Button>
        )}
        <Text variant="bodyXs" color="secondary_1" textAlign="center">
          {formatMessage({ id: 'appVersionNumber' }, { version: getAppVersion() })}
        </Text>
      </VStack>
      {signOutDialog}
    </BaseScreen>
  );
}
