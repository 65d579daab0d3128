/*
 * Holds the two dialogs around a short code: one after the counter has claimed it, one before the
 * guest gives it up. Both take their texts from the content API, with the id of the loyalty UI as
 * the query's variable, and leave the outcome to the callbacks of the screen. They differ when
 * content is missing: the confirmation isn't shown without data, while the override question falls
 * back to other texts, because the guest needs it to change the list.
 */
import { useIntl } from 'react-intl';
import {
  useFeatureLoyaltyOverrideShortCodeModalContentQuery,
  useFeatureLoyaltyShortCodeConfirmationModalQuery,
} from '@/api/content/generated/loyalty.hooks';
import { useFeaturesContext } from '@/content/featuresContext';
import { outsidePath } from '@/core/navigation/destination';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ActionsModal, type ModalAction } from '@/ui/dialogs/ActionsModal';
import ConfirmDialog from '@/ui/dialogs/ConfirmDialog';

/**
 * The query is skipped until the feature id is known, and a skipped query doesn't count as
 * loading. The loading of the ids is therefore added, so that callers don't take the wait for
 * missing content.
 */
export function useShortCodeConfirmationModal() {
  const { featureLoyaltyUIId = '', featureIdsLoading } = useFeaturesContext();
  const { data, loading } = useFeatureLoyaltyShortCodeConfirmationModalQuery({
    variables: { featureLoyaltyUIId },
    skip: !featureLoyaltyUIId,
  });
  return { data: data?.LoyaltyUI, loading: featureIdsLoading || loading };
}

/** Tells the guest that the counter has taken their code. */
export function ShortCodeConfirmationModal({
  onAction,
  onDismiss,
}: {
  /**
   * Runs only for the main action, before it navigates. Dismissing calls onDismiss alone.
   */
  onAction?: () => void;
  onDismiss: () => void;
}) {
  const { navigate } = useNavigation();
  const { data, loading } = useShortCodeConfirmationModal();
  if (loading || !data) return null;

  // The content can be absent even when the data is there. The empty object then makes each text
  // undefined, and the fallbacks below apply.
  const { header, body, image, actionButton, dismissButtonText } =
    data.shortCodeConfirmationModalContent ?? {};
  const main: ModalAction = {
    dataTestId: 'short-code-confirmation-action',
    actionLabel: actionButton?.buttonText?.locale ?? '',
    actionHandler() {
      // Comes first, so that the caller has dealt with the code before the guest leaves the
      // screen.
      onAction?.();
      navigate(outsidePath(actionButton?.buttonPath?.locale ?? ''));
    },
  };
  // Offered only if the editors gave it a label; otherwise the modal has the main action alone.
  const dismiss: ModalAction = {
    dataTestId: 'short-code-dismiss-action',
    actionLabel: dismissButtonText?.locale ?? '',
    actionHandler: onDismiss,
    textOnly: true,
  };
  return (
    <ActionsModal
      testID="short-code-confirmation-modal"
      headerText={header?.locale ?? ''}
      bodyText={body?.locale ?? ''}
      image={image?.locale?.app}
      imageAlt="short-code-confirmation"
      modalAppearanceEventMessage="Loyalty Shortcode Confirmation Modal"
      actions={dismiss.actionLabel ? [main, dismiss] : [main]}
    />
  );
}

/** Asks before a code that still counts is given up. Without the editors' texts it asks in the app's own. */
export function ShortCodeOverrideModal({
  onConfirm,
  onDiscard,
}: {
  onConfirm: () => void;
  /**
   * Serves both the cancel button and closing the dialog, so only an explicit confirmation gives
   * the code up.
   */
  onDiscard: () => void;
}) {
  const { formatMessage } = useIntl();
  const { featureLoyaltyUIId = '' } = useFeaturesContext();
  const { data, loading } = useFeatureLoyaltyOverrideShortCodeModalContentQuery({
    variables: { featureLoyaltyUIId },
    skip: !featureLoyaltyUIId,
  });
  // Waits for the query, so that the fallback texts don't flash up before the editors' own. A
  // failed query ends the wait too, and the question is still asked.
  if (loading) return null;
  const content = data?.LoyaltyUI?.overrideShortCodeModalContent;
  return (
    <ConfirmDialog
      showDialog
      heading={content?.header?.locale ?? formatMessage({ id: 'counterChangeList' })}
      body={content?.body?.locale}
      confirmLabel={content?.confirmButton?.locale ?? undefined}
      cancelLabel={content?.discardButton?.locale ?? undefined}
      modalAppearanceEventMessage="Loyalty Shortcode Override Modal"
      onConfirm={onConfirm}
      onCancel={onDiscard}
      onDismiss={onDiscard}
    />
  );
}
