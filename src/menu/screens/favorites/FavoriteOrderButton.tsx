/*
 * Offers to save a past order as a favourite, or names the favourite that already holds its lines.
 * Pressing the button opens a dialog for the name, and the dialog's answer goes to `create`
 * together with the lines.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useFavoriteActions, useFavoriteOrders } from '@/cart/accessors/useFavoriteOrders';
import { FavoriteIcon } from '@/cart/components/favorites/FavoriteIcon';
import { findFavoriteOf } from '@/cart/model/favorites';
import type { ServerCartEntry } from '@/cart/model/order/serverOrder';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { HStack, Pressable, Text } from '@/universal-components';
import { SaveFavoriteOrder } from './SaveFavoriteOrder';

/**
 * Shared by the button and the saved notice, so the row keeps its layout when one replaces the
 * other.
 */
const row = {
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: '2',
  px: '4',
  minHeight: 48,
} as const;

/** Saves a past order's lines under a name, or says under which name they are saved. */
export function FavoriteOrderButton({ lines }: { lines: readonly ServerCartEntry[] }) {
  const { formatMessage } = useIntl();
  const { favorites } = useFavoriteOrders();
  const { create } = useFavoriteActions();
  // The dialog is mounted only while this is true, so each opening starts with an empty name.
  const [isNaming, setIsNaming] = useState(false);
  // If saving fails the dialog stays open and keeps the name.
  const [save, isSaving] = useBusyAction(async (name: string) => {
    // `create` answers whether it succeeded; only then does the dialog close.
    if (await create(name, lines, 'saveFavoriteOrderSucess')) setIsNaming(false);
  });

  // Worked out from the list of favourites at each render and not remembered here, so the row
  // turns into the notice when a matching favourite is in the list, and back when it is gone.
  const saved = findFavoriteOf(lines, favorites);
  if (saved) {
    return (
      <HStack {...row}>
        <FavoriteIcon isFavorite />
        <Text variant="copyTwo" flexShrink={1} numberOfLines={2}>
          {formatMessage({ id: 'favoriteOrderSaved' }, { name: saved.name })}
        </Text>
      </HStack>
    );
  }
  return (
    <>
      <Pressable {...row} role="button" testID="favorite-order-button" onPress={() => setIsNaming(true)}>
        <FavoriteIcon loading={isSaving} />
        <Text variant="copyTwo" bold>
          {formatMessage({ id: 'saveAsFavorite' })}
        </Text>
      </Pressable>
      {isNaming && (
        <SaveFavoriteOrder
          showDialog
          isSaving={isSaving}
          onSave={save}
          onDismiss={() => setIsNaming(false)}
        />
      )}
    </>
  );
}
