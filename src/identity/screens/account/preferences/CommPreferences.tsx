/*
 * Lets a signed-in user change their communication preferences. LoadedQuestions waits for two
 * sources, the user and the feature account, and offers a retry for whichever is absent once
 * loading has ended. Questions is mounted only when both are there, and useCommPrefs combines them
 * into the cards to draw and a function that saves. After a successful save the page confirms with
 * a toast and goes back.
 */
import { Fragment } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView } from 'react-native';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { useFeatureDisclaimers } from '@/content/useFeatureDisclaimers';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import noop from '@/core/utils/noop';
import { useBusyAction } from '@/core/utils/useBusyAction';
import ActionButton from '@/ui/buttons/ActionButton';
import { BackArrowHistory } from '@/ui/header/BackArrowHistory';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { useToast } from '@/ui/toasts/toastContext';
import { Divider } from '@/universal-components';
import { useAuthContext } from '../../../authContext';
import { LoadFailedView, LoadingView } from '../../../components/pageStates';
import type { AuthUser } from '../../../model/authUser';
import type { OptInSetting } from '../../../model/commPrefs';
import { LayoutRoot } from '../LayoutRoot';
import { useFeatureAccount } from '../useFeatureAccount';
import { CommPrefCard } from './commCards';
import { useCommPrefs } from './useCommPrefs';

function Questions({ user, settings }: { user: AuthUser; settings: readonly OptInSetting[] }) {
  const { formatMessage } = useIntl();
  const { goBack } = useNavigation();
  const { toast } = useToast();
  const { featureDisclaimers } = useFeatureDisclaimers();
  const { commPreferences, updateCommPrefs } = useCommPrefs(settings, user.details, useAuthContext());
  // On failure noop ends the chain quietly: no success toast appears and the page stays open, so
  // the guest can press the button again. The busy state drives the button's loading look.
  const [save, isSaving] = useBusyAction(() =>
    updateCommPrefs().then(() => {
      toast.issueSuccess(formatMessage({ id: 'commPrefsSaved' }));
      goBack();
    }, noop),
  );
  return (
    <ScrollView>
      <LayoutRoot mobileContainerPadding={{ pt: '1', px: '4', pb: '8' }}>
        <BackArrowHistory />
        {commPreferences.map((card, index) => (
          <Fragment key={card.identifier}>
            {index > 0 && <Divider />}
            <CommPrefCard card={card} />
          </Fragment>
        ))}
        <ActionButton
          fullWidth
          my="4"
          isLoading={isSaving}
          onPress={() => save()}
          testID="update-comm-pref-button"
        >
          {formatMessage({ id: 'update' })}
        </ActionButton>
        <SanityBlockRenderer
          content={featureDisclaimers?.communicationPreferencesBlock?.localeRaw}
          textProps={{ variant: 'copyTwo' }}
          linkProps={{ variant: 'copyTwo' }}
        />
      </LayoutRoot>
    </ScrollView>
  );
}

/**
 * Order matters here. Data in hand wins over the loading flags, so a reload in the background
 * doesn't unmount the form for a spinner. Next, a missing user with nothing loading gets a retry
 * of the user. What remains is either still loading or a feature account that ended without data,
 * which gets its own retry. Settings missing from a loaded account count as an empty list.
 */
function LoadedQuestions() {
  const { user, loading, refreshCurrentUser } = useAuthContext();
  const { featureAccountData, featureAccountLoading, retryFeatureAccount } = useFeatureAccount();
  if (user && featureAccountData)
    return <Questions user={user} settings={featureAccountData.emailAndPushOptInSettings ?? []} />;
  if (!user && !loading) return <LoadFailedView onRetry={refreshCurrentUser} />;
  return !user || featureAccountLoading ? (
    <LayoutRoot>
      <LoadingView />
    </LayoutRoot>
  ) : (
    <LoadFailedView onRetry={retryFeatureAccount} />
  );
}

/**
 * The screen's own scrolling is turned off because Questions brings a ScrollView; otherwise one
 * would be nested in the other.
 */
export const CommPreferences = () => (
  <BaseScreen
    title={useIntl().formatMessage({ id: 'communicationPreferences' })}
    noScrollView
    primaryRightSlot={null}
  >
    <LoadedQuestions />
  </BaseScreen>
);
