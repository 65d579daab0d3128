/*
 * Edits one saved favourite: its name, its lines, or its removal as a whole. The page finds the
 * favourite by the route's id and settles loading, sign-in and failure before it shows the form.
 * The form changes a working copy through the favourites context, and `useFavoriteEditing` hands
 * that copy back along with the ways to save, discard or leave.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useFavoriteOrders } from '@/cart/accessors/useFavoriteOrders';
import { useFavoritesContext } from '@/cart/favoritesContext';
import type { FavoriteOrder } from '@/cart/model/favorites';
import { ROUTES } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useRumPageView } from '@/core/performance/useRumPageView';
import { useAuthContext } from '@/identity/authContext';
import ActionButton from '@/ui/buttons/ActionButton';
import ConfirmDialog from '@/ui/dialogs/ConfirmDialog';
import { TextInput } from '@/ui/inputs/TextInput';
import { KeyboardAwareScrollView } from '@/ui/layout/KeyboardAwareScrollView';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { UclWrapper } from '@/ui/screens/UclWrapper';
import { Box } from '@/universal-components';
import { OrdersLoading } from '../../components/placeholders';
import { FavoriteEntry } from './FavoriteEntry';
import { FavoriteNotFound, FavoritesFailed, LoggedOutEmptyState } from './favoriteStates';
import { SaveFavoriteOrderUnsaved } from './SaveFavoriteOrderUnsaved';
import { useFavoriteEditing } from './useFavoriteEditing';

/**
 * Expects a favourite that was found; the page below deals with the other cases.
 */
function FavoriteForm({ saved }: { saved: FavoriteOrder }) {
  const { formatMessage } = useIntl();
  const { editName, editEntry, removeEntry } = useFavoritesContext();
  // `favorite` is the working copy once there is one and the saved favourite until then, so the
  // form must read from it and not from `saved`. The save button is off without a name, but the
  // dialog about unsaved changes can still call `save`; with an empty name that only closes the
  // dialog and leaves the guest on the form.
  const { favorite, hasChanges, isSaving, isAskingToSave, save, discard, stay, deleteFavorite } =
    useFavoriteEditing(saved);
  const [isAskingToDelete, setIsAskingToDelete] = useState(false);
  const keep = () => setIsAskingToDelete(false);
  // A favourite is not left without lines. With two lines, removing one changes just the working
  // copy; with one line left, it asks whether to delete the whole favourite instead. The count is
  // taken from the working copy, so lines removed but not yet saved no longer count.
  const removeLine = (lineId: string) =>
    favorite.entries.length > 1 ? removeEntry?.(lineId) : setIsAskingToDelete(true);

  return (
    <>
      <KeyboardAwareScrollView>
        <Box p="4">
          <TextInput
            testID="favorite-name"
            label={formatMessage({ id: 'orderName' })}
            required
            returnKeyType="done"
            value={favorite.name}
            onChangeText={editName}
            errorMessage={favorite.name ? undefined : formatMessage({ id: 'saveFavoriteOrderNameError' })}
          />
        </Box>
        {favorite.entries.map((entry) => (
          <FavoriteEntry
            key={entry.lineId}
            entry={entry}
            handleEditItem={(line) => editEntry?.(line)}
            handleRemoveItem={removeLine}
          />
        ))}
      </KeyboardAwareScrollView>
      <Box p="4">
        <ActionButton
          testID="save-favorite"
          fullWidth
          isDisabled={!hasChanges || !favorite.name}
          isLoading={isSaving}
          onPress={save}
        >
          {formatMessage({ id: 'save' })}
        </ActionButton>
      </Box>
      {isAskingToSave && <SaveFavoriteOrderUnsaved onSave={save} onDiscard={discard} onDismiss={stay} />}
      <ConfirmDialog
        showDialog={isAskingToDelete}
        heading={formatMessage({ id: 'removeFavorite' })}
        body={formatMessage({ id: 'favoriteRemoveAllModalBody' })}
        confirmLabel={formatMessage({ id: 'remove' })}
        onConfirm={() => {
          // Closes the question first, so it is gone while the request runs. The screen is left
          // only if the deletion succeeds and the screen still has focus.
          keep();
          void deleteFavorite();
        }}
        onCancel={keep}
        onDismiss={keep}
        modalAppearanceEventMessage="Confirmation: Remove last item of favorite"
      />
    </>
  );
}

export function FavoriteEditorPage() {
  // Compared as text further down, so an id that arrives as the number 12 still finds the
  // favourite '12'.
  const { favoriteId } = useScreenParams(ROUTES.MENU.FAVORITES.EDIT);
  const { isAuthenticated, loading: isRestoringSession } = useAuthContext();
  const { tempFavorite } = useFavoritesContext();
  const { favorites, isLoading, hasFailed, reload } = useFavoriteOrders();
  useRumPageView('favorite-editor', 'Favorite Editor');
  // `tempFavorite` keeps the screen filled after a favourite has been deleted, until it has closed.
  const saved = [...favorites, tempFavorite].find((each) => each?.favoriteId === String(favoriteId));

  // While a session is being restored the guest is not signed in yet; without this check the
  // logged-out notice would show for that time.
  if (isLoading || (isRestoringSession && !isAuthenticated)) return <OrdersLoading hasFooter />;
  if (!isAuthenticated) return <LoggedOutEmptyState />;
  // Must come before the search result is used, or a list that failed to load would be reported as
  // a favourite that does not exist.
  if (hasFailed) return <FavoritesFailed onRetry={reload} />;
  // The key gives another favourite a fresh form, so an open question or a held navigation does
  // not carry over to it.
  return saved ? <FavoriteForm key={saved.favoriteId} saved={saved} /> : <FavoriteNotFound />;
}

/**
 * The frame stays in place while the page inside it changes between loading, notices and form.
 */
export function FavoriteEditor() {
  const { formatMessage } = useIntl();
  return (
    <BaseScreen
      title={formatMessage({ id: 'edit' })}
      variant="standard"
      noScrollView
      innerContentProps={{ backgroundColor: 'surface_2' }}
    >
      <UclWrapper>
        <FavoriteEditorPage />
      </UclWrapper>
    </BaseScreen>
  );
}
