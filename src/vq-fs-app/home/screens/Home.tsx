/*
 * Puts the home screen together from the state that its hook returns. Once accounts are known, it
 * shows the body, with a warning on top if the latest read failed; before that, it shows a
 * skeleton, or a failure with a retry. The retry buttons, the pull gesture and the add-funds flow
 * all receive the same refresh function. The smaller components here read the accounts for
 * themselves and render nothing when they don't apply.
 */
import { RefreshControl } from 'react-native';
import { Alert, VStack } from '@/vq-design-system/src';
import { useAccount, useCreditAccount } from '../../accounts/accountSelectors';
import { AccountSettingsCardActivation } from '../../accounts/components/AccountSettingsCardActivation';
import { DepositAccountStatus } from '../../api/table/banking/accountStatus';
import { AccountType } from '../../api/table/banking/accounts';
import { ProductSelection } from '../../application/products/ProductSelection';
import { AppleWallet } from '../../cards/wallet/AppleWallet';
import { FailedState } from '../../components/content/FailedState';
import { ListRow } from '../../components/content/ListRow';
import { Section } from '../../components/content/Section';
import { PressableIcon } from '../../components/controls/PressableIcon';
import { getTestID } from '../../components/getTestID';
import { Screen } from '../../components/screen/Screen';
import { TitleBar } from '../../components/screen/TitleBar';
import { useModuleData } from '../../contexts/moduleDataContext';
import { getCopy } from '../../copy/copy';
import { StatementCreditsLink } from '../../credit/statement-credits/StatementCreditsLink';
import { useStatementCreditsTileFlag } from '../../flags/flagHooks';
import { useAddFunds } from '../../funding/useAddFunds';
import { HOST_HOME } from '../../navigation/routes';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { HomeOffers } from '../../offers/components/HomeOffers';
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

/**
 * The link needs both the flag and a credit account. The hooks run before that check, so their
 * order stays the same when either changes.
 */
function StatementCredits() {
  const moduleData = useModuleData();
  const isEnabled = useStatementCreditsTileFlag();
  const account = useCreditAccount();
  return isEnabled && account ? <StatementCreditsLink moduleData={moduleData} /> : null;
}

/** A suspended account isn't among the cards below. */
function SuspensionNotice() {
  const navigation = useFsNavigation();
  // Also covers a guest without an everyday account, whose status is undefined. Both hooks have
  // run by this point, so returning early is allowed.
  if (useAccount(AccountType.deposit)?.status !== DepositAccountStatus.Suspended) return null;
  const copy = getCopy().homeScreen.suspended;
  return (
    <Section>
      <ListRow
        icon="Error"
        title={copy.title}
        subtitle={copy.help}
        onPress={() => navigation.navigate('Chatbot')}
      />
    </Section>
  );
}

export function Home() {
  // An empty list of accounts counts as loaded: the guest then gets the body, without tiles or
  // account cards, and not the skeleton.
  const { isLoaded, hasFailed, refresh, isRefreshing, cardsToActivate } = useHome();
  const { homeScreen: copy, controls } = getCopy();
  // Adding funds changes a balance, so the flow is given the means to read the accounts again.
  const addFunds = useAddFunds(refresh);

  // These are only elements until they are rendered below, so none of the sections mounts, or runs
  // its hooks, before the accounts are known. The warning sits above balances from an earlier
  // read, which stay visible after a failure.
  const body = (
    <VStack rowGap="4.5">
      {hasFailed && (
        <Alert variant="warning" width="full" ctaText={controls.retry} ctaOnPress={refresh}>
          {copy.refreshFailed}
        </Alert>
      )}
      <SuspensionNotice />
      <QuickActionTiles onPressAddFunds={addFunds} />
      <AccountCards />
      {cardsToActivate.map((card) => (
        <AccountSettingsCardActivation key={card.id} card={card} closeRouteName="home" />
      ))}

      <StatementCredits />

      <ProductSelection title={getCopy().productSelectionScreen.homeTitle} />

      <AppleWallet />
      <HomeOffers />
    </VStack>
  );
  // Used only while no accounts are known. The failure stays up during a retry, which it shows as
  // in progress, because the flag is cleared by a successful read and not by the start of one.
  const waiting = hasFailed ? (
    <FailedState onRetry={refresh} isRetrying={isRefreshing} />
  ) : (
    <HomePlaceholder />
  );
  // The pull spinner is held back until there is a body. Before that, a retry is already shown by
  // the failed state, and there would be two signs of the same request.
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
