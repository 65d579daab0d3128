import { RefreshControl } from 'react-native';
import { Alert, VStack } from '@/vq-design-system/src';
import { AccountSettingsCardActivation } from '../../accounts/components/AccountSettingsCardActivation';
import { AppleWallet } from '../../cards/wallet/AppleWallet';
import { FailedState } from '../../components/content/FailedState';
import { ListRow } from '../../components/content/ListRow';
import { Section } from '../../components/content/Section';
import { PressableIcon } from '../../components/controls/PressableIcon';
import { Screen } from '../../components/screen/Screen';
import { TitleBar } from '../../components/screen/TitleBar';
import { getCopy } from '../../copy/copy';
import { useDebugScreenAccess } from '../../flags/flagHooks';
import { useAddFunds } from '../../funding/useAddFunds';
import { HOST_HOME } from '../../navigation/routes';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { getTestID } from '../../testing/getTestID';
import { AccountCards } from '../components/AccountCards';
import { HomePlaceholder } from '../components/HomePlaceholder';
import { QuickActionTiles } from '../components/QuickActionTiles';
import { useHome } from '../useHome';

function HomeHeader() {
  const navigation = useFsNavigation();
  const copy = getCopy().homeScreen;
  return (
    <TitleBar
      title={copy.screenTitle}
      leftSlot={
        <PressableIcon
          variant="Account"
          accessibilityLabel={copy.profile}
          testID={getTestID('profile-button')}
          onPress={() => navigation.navigate('ProfilePreferences')}
        />
      }
      primaryRightSlot={
        <PressableIcon
          variant="Close"
          testID={getTestID('close-button')}
          onPress={() => navigation.navigate(HOST_HOME)}
        />
      }
    />
  );
}

export function Home() {
  const navigation = useFsNavigation();
  const { isLoaded, hasFailed, refresh, isRefreshing, cardsToActivate } = useHome();
  const { debugScreenAccess: hasDebugAccess } = useDebugScreenAccess();
  const { homeScreen: copy, controls } = getCopy();
  const addFunds = useAddFunds(refresh);

  const body = (
    <VStack rowGap="4.5">
      {hasFailed && (
        <Alert variant="warning" width="full" ctaText={controls.retry} ctaOnPress={refresh}>
          {copy.refreshFailed}
        </Alert>
      )}
      <QuickActionTiles onPressAddFunds={addFunds} />
      <AccountCards />
      {cardsToActivate.map((card) => (
        <AccountSettingsCardActivation key={card.id} card={card} closeRouteName="home" />
      ))}

      {/* credit: StatementCreditsLink, behind its flag, with an open credit account */}

      {/* apply: ProductSelection */}

      <AppleWallet />
      {/* everyday: HomeOffers */}

      {hasDebugAccess && (
        <Section>
          <ListRow icon="Code" title="Debug" onPress={() => navigation.navigate('debug')} />
        </Section>
      )}
    </VStack>
  );
  const waiting = hasFailed ? (
    <FailedState onRetry={refresh} isRetrying={isRefreshing} />
  ) : (
    <HomePlaceholder />
  );
  return (
    <Screen
      header={<HomeHeader />}
      refreshControl={<RefreshControl refreshing={isRefreshing && isLoaded} onRefresh={refresh} />}
      testID={getTestID('fs-home')}
    >
      {isLoaded ? body : waiting}
    </Screen>
  );
}
