import { useLocalization } from '@/core/locale/localizationContext';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAuthContext } from '@/identity/authContext';
import { ProfileButton } from '@/ui/header/ProfileButton';
import { createLogo } from '@/vq-design-system/src/components/logos/createLogo';
import { wordmark } from '@/vq-design-system/src/components/logos/wordmark';
import { Button } from '@/vq-design-system/src/components/primitives/button/Button';
import { Box } from '@/vq-design-system/src/components/primitives/layout/Box';
import { HStack, VStack } from '@/vq-design-system/src/components/primitives/layout/layout';
import { Text } from '@/vq-design-system/src/components/primitives/text/Text';
import { Billboard } from './Billboard';
import { TabPage } from './TabPage';

const Wordmark = createLogo('Wordmark', wordmark);

const firstName = (name?: string | null) => name?.trim().split(/\s+/)[0] ?? '';

function Welcome() {
  const { getLocalizedStringById } = useLocalization();
  const { navigate } = useNavigation();
  return (
    <VStack space="3">
      <HStack alignItems="center" flexWrap="wrap" space="2">
        <Text variant="headingMd" accessibilityRole="header">
          {getLocalizedStringById('welcomeToKelms')}
        </Text>
        <Wordmark height={24} width={72} accessibilityLabel={getLocalizedStringById('kelmsLogo')} />
      </HStack>
      <Text variant="bodyS" color="secondary_1">
        {getLocalizedStringById('welcomeToKelmsDescription')}
      </Text>
      <HStack flexWrap="wrap" space="2">
        <Button variant="primary" onPress={() => navigate(ROUTES.SIGNUP)}>
          {getLocalizedStringById('joinNow')}
        </Button>
        <Button variant="tertiary" onPress={() => navigate(ROUTES.SIGNIN)}>
          {getLocalizedStringById('signInButton')}
        </Button>
      </HStack>
    </VStack>
  );
}

const GreetingPlaceholder = () => (
  <HStack alignItems="center" minHeight="44px" testID="greeting-placeholder">
    <Box width="60%" height="24px" borderRadius="md" bg="skeleton" />
  </HStack>
);

function Greeting() {
  const { isAuthenticated, loading, user } = useAuthContext();
  const { getLocalizedStringById, getLocalizedStringByIdWithValues } = useLocalization();
  if (loading && !isAuthenticated) return <GreetingPlaceholder />;
  if (!isAuthenticated) return <Welcome />;
  return (
    <VStack space="2">
      <Text variant="headingMd" numberOfLines={2} accessibilityRole="header">
        {user
          ? getLocalizedStringByIdWithValues('goodToSeeYou', { name: firstName(user.details.name) })
          : getLocalizedStringById('goodToSeeYouAgain')}
      </Text>
    </VStack>
  );
}

function LoyaltyEntries() {
  const { getLocalizedStringById } = useLocalization();
  const { navigate } = useNavigation();
  return (
    <HStack space="3">
      <Button flex={1} variant="secondary" onPress={() => navigate(ROUTES.OFFERS)}>
        {getLocalizedStringById('offers')}
      </Button>
      <Button flex={1} variant="secondary" onPress={() => navigate(ROUTES.KELMS_REWARDS.TAB)}>
        {getLocalizedStringById('rewards')}
      </Button>
    </HStack>
  );
}

export function HomePage() {
  const { getLocalizedStringById } = useLocalization();
  const { navigate } = useNavigation();
  return (
    <TabPage>
      <HStack space="3" alignItems="flex-start">
        <Box flex={1}>
          <Greeting />
        </Box>
        <ProfileButton />
      </HStack>
      <Billboard
        heading={getLocalizedStringById('homeBillboardHeading')}
        body={getLocalizedStringById('homeBillboardBody')}
        buttonLabel={getLocalizedStringById('seeMenu')}
        onPress={() => navigate(ROUTES.MENU.ROOT)}
      />
      <LoyaltyEntries />
    </TabPage>
  );
}
