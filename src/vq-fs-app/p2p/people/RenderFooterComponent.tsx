/*
 * Chooses what follows the people in the list from the state of the contacts and of the search.
 * Placeholders stand alone during the first load; after that, a search result notice and the offer
 * to sync can appear together.
 */
import { Box, Spinner } from '@/vq-design-system/src';
import { ListPlaceholder } from '../../components/content/placeholders';
import { ContactsEmptyState } from './ContactsEmptyState';
import { NoSearchResults } from './NoSearchResults';
import type { useContactFilter } from './useContactFilter';
import type { useUserContacts } from './useUserContacts';

interface FooterProps {
  contacts: ReturnType<typeof useUserContacts>;
  search: ReturnType<typeof useContactFilter>;
}

/** What stands under the people: that more are on their way, that none were found, or the offer to sync. */
export function RenderFooterComponent({ contacts, search }: FooterProps) {
  if (contacts.isFirstLoad) return <ListPlaceholder rows={4} />;

  const isSearching = search.searchText !== '';
  // Members suggested by the server count as found too, so a search that only they match isn't
  // reported as empty.
  const found = isSearching
    ? search.filteredContact.length + search.suggestedData.length
    : contacts.contactDataExcludingAppUser.length;
  // Outside a search, an empty list is reported only after the sync. Before that, the offer to
  // sync explains it.
  const hasNobody = found === 0 && (isSearching || contacts.isSyncDone);
  return (
    <>
      {hasNobody && search.isLookingUp && (
        <Box alignItems="center" py="4.5">
          <Spinner />
        </Box>
      )}
      {hasNobody && !search.isLookingUp && <NoSearchResults notFoundString={search.notFoundString} />}
      {!contacts.isSyncDone && (
        <ContactsEmptyState isSyncDisabled={contacts.isSyncInProgress} onSyncPress={contacts.handleSync} />
      )}
    </>
  );
}
