/*
 * Shows the page on which guests delete their account, with texts from the content service. The
 * button only opens a question, and confirming that starts the deletion. The deletion asks the
 * main API, then signs the guest out and reports success; if the API fails or declines, the guest
 * stays signed in and sees an error. While this runs, the page holds back its own redirects and
 * keeps showing something sensible even if its content disappears.
 */
import { useIntl } from 'react-intl';
import { useFeatureAccountDeletePageQuery } from '@/api/content/generated/account.hooks';
import { useDeleteMeMutation } from '@/api/main/generated/user.hooks';
import { useFeaturesContext } from '@/content/featuresContext';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import noop from '@/core/utils/noop';
import { useBusyAction } from '@/core/utils/useBusyAction';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { useToast } from '@/ui/toasts/toastContext';
import { Header, VStack } from '@/universal-components';
import { useAuthContext } from '../../authContext';
import { LoadFailedView, TextLoadingView } from '../../components/pageStates';
import { useAuthRedirects } from '../../guards/useAuthRedirects';
import { useCompleteSignOut } from '../sign-out/useCompleteSignOut';
import { LayoutRoot } from './LayoutRoot';

/**
 * Returns the action together with its busy flag. The error text comes from the page's content; a
 * missing or empty one gives way to the app's general text.
 */
function useDeletion(errorText?: string | null) {
  const { formatMessage } = useIntl();
  const { toast } = useToast();
  const [deleteMe] = useDeleteMeMutation();
  const signOut = useCompleteSignOut();
  async function requestDeletion() {
    const { data } = await deleteMe();
    // A request can succeed without deleting anything. Throwing here sends that case down the same
    // path as a failed request, so no sign-out follows.
    if (!data?.deleteMe) throw new Error('The servers kept the account');
  }
  // The error handler is the second argument of `then`, not a later `catch`, so it handles only a
  // failed deletion. If the sign-out failed afterwards, a `catch` would tell the guest that the
  // account still exists although it is gone.
  return useBusyAction(() =>
    requestDeletion().then(
      async () => {
        await signOut();
        toast.issueSuccess(formatMessage({ id: 'accountDeleted' }));
      },
      (error) => {
        defaultLogger.error({ error, message: 'The account could not be deleted' });
        toast.issueError(errorText || formatMessage({ id: 'errorTryAgain' }));
      },
    ),
  );
}

function DeletePage() {
  const { formatMessage } = useIntl();
  const { goBack } = useNavigation();
  // The id is empty until the features have loaded, and the query below is skipped for that long.
  const { featureAccountDeletePageId: id = '', featureIdsLoading, refetchFeatures } = useFeaturesContext();
  const { data, loading, refetch } = useFeatureAccountDeletePageQuery({
    variables: { featureAccountDeletePageId: id },
    skip: !id,
  });
  const page = data?.FeatureAccountDeletePage;
  const [deleteAccount, isDeleting] = useDeletion(page?.errorText?.locale);
  // Deleting the account signs the guest out and navigates by itself, so this mustn't redirect meanwhile.
  useAuthRedirects({ skip: useAuthContext().isAuthenticated || isDeleting });
  const [Question, ask] = useDialogModal({
    showCancel: true,
    // Runs only after the guest has confirmed; pressing the page's button merely calls `ask`.
    onConfirm: () => deleteAccount(),
    modalAppearanceEventMessage: 'Confirmation: Delete Account',
  });
  // The last condition covers content that vanishes during the deletion: without it, the guest
  // would see the failure view and its retry button in the middle of the process.
  if (featureIdsLoading || loading || (isDeleting && !page))
    return (
      <LayoutRoot>
        <TextLoadingView />
      </LayoutRoot>
    );
  // Without an id the page query has nothing to ask for, so the retry loads the features that
  // supply the id. With one, only the page is fetched again, and a further failure simply leaves
  // this view in place.
  if (!page) return <LoadFailedView onRetry={() => (id ? refetch().catch(noop) : refetchFeatures())} />;

  // `||` rather than `??`, so that an empty text from the content service also falls back to the
  // app's own.
  const confirmLabel = page.confirmButtonText?.locale || formatMessage({ id: 'deleteAccount' });
  const cancelLabel = page.cancelButtonText?.locale || formatMessage({ id: 'cancel' });
  return (
    <LayoutRoot>
      <VStack space="3">
        <Header variant="headerTwo">{page.headerText?.locale}</Header>
        <SanityBlockRenderer content={page.content?.locale} />
        <ActionButton
          fullWidth
          mt="2"
          isLoading={isDeleting}
          onPress={() => ask()}
          testID="delete-account-button"
        >
          {confirmLabel}
        </ActionButton>
        <ActionButton fullWidth variant={ActionButtonVariants.OUTLINE} disabled={isDeleting} onPress={goBack}>
          {cancelLabel}
        </ActionButton>
      </VStack>
      <Question
        heading={formatMessage({ id: 'accountDeleteQuestion' })}
        body={formatMessage({ id: 'accountDeleteWarning' })}
        {...{ confirmLabel, cancelLabel }}
      />
    </LayoutRoot>
  );
}

export const DeleteAccount = () => (
  <BaseScreen title={useIntl().formatMessage({ id: 'account' })} primaryRightSlot={null}>
    <DeletePage />
  </BaseScreen>
);
