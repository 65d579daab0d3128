/*
 * Shows one line of a favourite in the editor, with its picture, quantity and selections, and the
 * actions to edit or remove it. The saved entry is mapped against the menu; the mapped form
 * supplies the texts and decides whether editing is offered. Both actions refer back to the saved
 * entry, not to the mapped one.
 */
import { getSelectionsListFromEntry } from '@/cart/model/lines/selectionsList';
import { mapBackendToFrontend } from '@/cart/model/order/serverForm';
import type { ServerCartEntry } from '@/cart/model/order/serverOrder';
import Styles from '@/ui/legacy-styles/styles';
import { Product } from '@/ui/product-list/Product';
import { Box } from '@/universal-components';
import { useMappedLine } from '../../components/past-lines/useMappedLine';
import { ItemAvailabilityStatus } from '../../model/menuObject';
import { ItemActions } from './ItemActions';

interface FavoriteEntryProps {
  entry: ServerCartEntry;
  handleEditItem: (entry: ServerCartEntry) => void;
  /**
   * Takes the line's id alone, while editing needs the whole entry.
   */
  handleRemoveItem: (lineId: string) => void;
}

/** A line in the editor. Only what the selected store sells now can be changed. */
export function FavoriteEntry({ entry, handleEditItem, handleRemoveItem }: FavoriteEntryProps) {
  // While the mapping is busy, or if it yields no cart entry, name and selections come from the
  // saved entry, so the line is never blank. Edit stays hidden until the status is known to be
  // available; Remove is offered throughout, so a line that is no longer sold can still be taken
  // out.
  const { mapped, isBusy } = useMappedLine(entry);
  // Once the menu has answered, the line's name is in the current language.
  const shown = (!isBusy && mapped?.cartEntry) || mapBackendToFrontend(entry);
  return (
    <Box
      testID="favorite-entry"
      width="full"
      bg="token.background-pattern"
      borderBottomWidth={1}
      borderBottomColor={Styles.color.grey.four}
    >
      <Box px="4" pt="4">
        <Product
          name={shown.name}
          image={entry.image}
          quantity={entry.quantity}
          selections={getSelectionsListFromEntry(shown)}
        />
      </Box>
      <ItemActions
        showEdit={!isBusy && mapped?.status === ItemAvailabilityStatus.AVAILABLE}
        onEdit={() => handleEditItem(entry)}
        onRemove={() => handleRemoveItem(entry.lineId)}
      />
    </Box>
  );
}
