/*
 * Greets a known guest by name and time of day, and offers joining or signing in to others.
 * useGreetedGuest merges the authentication state with what the cache kept from the last run, so a
 * returning guest can be greeted while loading still goes on. Greeting then picks the placeholder,
 * the welcome or the greeting from that result. The cache is filled once a guest is authenticated
 * and emptied on sign-out.
 */
import { useEffect, useState } from 'react';
import { useAppDependencies } from '@/core/container/appContext';
import { useLocalization } from '@/core/locale/localizationContext';
import type { MessageId } from '@/core/locale/messageId';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import { useNow } from '@/core/time/clock';
import { useAuthContext } from '@/identity/authContext';
import { createLogo } from '@/vq-design-system/src/components/logos/createLogo';
import { wordmark } from '@/vq-design-system/src/components/logos/wordmark';
import { Button } from '@/vq-design-system/src/components/primitives/button/Button';
import { Box } from '@/vq-design-system/src/components/primitives/layout/Box';
import { HStack, VStack } from '@/vq-design-system/src/components/primitives/layout/layout';
import { Text } from '@/vq-design-system/src/components/primitives/text/Text';

/**
 * Hours 4 to 11 are morning, 12 to 17 afternoon, and the rest evening, so 3:59 still counts as
 * evening. getHours gives the device's local time.
 */
function getDayPeriod(translate: (message: { id: MessageId }) => string, time: Date) {
  const hour = time.getHours();
  if (hour >= 4 && hour < 12) return translate({ id: 'dayPeriodMorning' });
  return translate({ id: hour >= 12 && hour < 18 ? 'dayPeriodAfternoon' : 'dayPeriodEvening' });
}

/** Created here instead of imported from the logos, which would all load with the first page. */
const KelmsNoTrademark = createLogo('KelmsNoTrademark', wordmark);

function Welcome() {
  const { getLocalizedStringById } = useLocalization();
  const { navigate } = useNavigation();
  const { setOriginLocation } = useAuthContext();
  const signIn = () => {
    // Signing in returns to this page, not to one that asked for a sign-in earlier.
    setOriginLocation(null);
    navigate(ROUTES.SIGNIN);
  };
  return (
    <VStack space="2">
      <HStack alignItems="center" flexWrap="wrap" space="2">
        <Text variant="headingMd" accessibilityRole="header">
          {getLocalizedStringById('welcomeToKelms')}
        </Text>
        <KelmsNoTrademark height={24} width={72} accessibilityLabel={getLocalizedStringById('kelmsLogo')} />
      </HStack>
      <Text variant="bodyS" color="secondary_1">
        {getLocalizedStringById('welcomeToKelmsDescription')}
      </Text>
      <HStack flexWrap="wrap" space="2" mt="1">
        <Button variant="primary" onPress={() => navigate(ROUTES.SIGNUP)}>
          {getLocalizedStringById('joinNow')}
        </Button>
        <Button variant="tertiary" onPress={signIn}>
          {getLocalizedStringById('signInButton')}
        </Button>
      </HStack>
    </VStack>
  );
}

/** The guest to greet. Until the servers have answered, it is the one of the app's last run. */
function useGreetedGuest() {
  const { cache } = useAppDependencies();
  const { isAuthenticated, loading, user } = useAuthContext();
  const name = user?.details.name;
  // The cache is read once, on the first render, and later writes to it don't reach this state.
  // Comparing with true makes a missing entry count as signed out.
  const [remembered, setRemembered] = useState(() => ({
    isSignedIn: cache.get('isAuthenticated', 'boolean') === true,
    name: cache.get('userName', 'string'),
  }));

  useEffect(() => {
    if (!isAuthenticated) return;
    cache.set('isAuthenticated', true);
    // While the name is unknown, the one stored earlier stays in place.
    if (name !== undefined) cache.set('userName', name);
  }, [cache, isAuthenticated, name]);
  // Both the cache and the state have to be cleared. With the state left as it was,
  // remembered.isSignedIn would keep greeting the guest after isAuthenticated has turned false.
  useSignOutTask(() => {
    cache.delete('isAuthenticated');
    cache.delete('userName');
    setRemembered({ isSignedIn: false, name: undefined });
  });

  return { isSignedIn: isAuthenticated || remembered.isSignedIn, name: name ?? remembered.name, loading };
}

export function Greeting() {
  const { getLocalizedStringById, getLocalizedStringByIdWithValues } = useLocalization();
  const { isSignedIn, name, loading } = useGreetedGuest();
  const time = useNow();
  // Loading hides the greeting only if the sign-in or the name is still unknown. After loading, a
  // signed-in guest without a name is greeted with the general word for a guest.
  if (loading && !(isSignedIn && name))
    return <Box width="60%" height="24px" borderRadius="md" bg="skeleton" testID="greeting-placeholder" />;
  if (!isSignedIn) return <Welcome />;
  return (
    <Text
      variant="headingMd"
      numberOfLines={2}
      ellipsizeMode="tail"
      accessibilityRole="header"
      testID="greeting"
    >
      {getLocalizedStringByIdWithValues('goodDayPeriodX', {
        dayPeriod: getDayPeriod(({ id }) => getLocalizedStringById(id), time),
        name: name || getLocalizedStringById('guest').trim(),
      })}
    </Text>
  );
}
