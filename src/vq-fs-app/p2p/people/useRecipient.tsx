/*
 * Opens a sheet in which the guest picks the one person a transfer is for. useRecipient supplies
 * the function that opens it; Recipient, inside the sheet, joins the contacts, the search and the
 * current choice into one list. A choice is passed on as soon as it is made, and the footer button
 * only finishes the step.
 */
import { useState } from 'react';
import { useToast } from '../../components/controls/useToast';
import { useUser } from '../../contexts/userContext';
import { getCopy } from '../../copy/copy';
import { useSheet } from '../../sheets/sheetContext';
import { useFooterButton } from '../../sheets/useFooterButton';
import { TransactionModalType } from '../model/composer/composerStore';
import type { ContactData } from '../model/people/contactData';
import { toSections } from '../model/people/sections';
import { ContactList } from './ContactList';
import { RenderFooterComponent } from './RenderFooterComponent';
import { useContactFilter } from './useContactFilter';
import { useUserContacts } from './useUserContacts';

interface RecipientProps {
  /** The recipient when the sheet opens. */
  contactSelected?: ContactData;
  /**
   * Called on each choice, not just at the end, so closing the sheet without the button doesn't
   * undo it.
   */
  setContact: (contact: ContactData) => void;
  onDone: () => void;
}

function Recipient({ contactSelected, setContact, onDone }: RecipientProps) {
  // The sheet receives its content once, when it opens, so the choice is kept here for the list
  // and button to follow. The prop only provides the starting value.
  const [chosen, setChosen] = useState(contactSelected);
  const kelmpayId = useUser().fsProfileUser?.kelmpayId;
  const toast = useToast();
  const contacts = useUserContacts();
  const search = useContactFilter(contacts.contactDataExcludingAppUser);
  // The button stays disabled until someone is chosen; a recipient passed in at the start enables
  // it at once.
  useFooterButton({ label: getCopy().p2pPeople.done, isDisabled: !chosen, onPress: onDone });

  function handleSelect(contact: ContactData) {
    // Guests can't choose themselves: a warning appears and the earlier choice stays.
    if (contact.id === kelmpayId) return toast.warning({ message: getCopy().p2pPeople.isYou });
    setChosen(contact);
    setContact(contact);
  }

  // ContactList works with several chosen people, so the single choice is wrapped in a list.
  const selectedData = chosen ? [chosen] : [];
  // Members suggested by the server are passed to toSections separately and aren't part of this
  // list.
  const people = search.searchText ? search.filteredContact : contacts.contactDataExcludingAppUser;
  // Someone who was found by a search stays in view when the search is over.
  const unlisted = search.searchText
    ? []
    : selectedData.filter(({ id }) => !people.some((other) => other.id === id));
  return (
    <ContactList
      sections={[
        { title: getCopy().p2pPeople.selected, people: unlisted },
        ...toSections(people, search.suggestedData),
      ]}
      newUserContact={search.newUserContact}
      selectedData={selectedData}
      isOneOfSeveral={false}
      onContactSelect={handleSelect}
      searchText={search.searchText}
      handleSearch={search.handleSearch}
      footer={<RenderFooterComponent contacts={contacts} search={search} />}
    />
  );
}

export function useRecipient(
  setContact: (contact: ContactData) => void,
  onDone: ((finished: TransactionModalType) => void) | undefined,
  contactSelected: ContactData | undefined,
) {
  const { openSheet, closeSheet } = useSheet();
  // The caller learns that the contact step is finished before the sheet closes.
  const handleDone = () => {
    onDone?.(TransactionModalType.Contact);
    closeSheet();
  };
  // The title and the starting recipient are read when the sheet is opened. The parent's scroll
  // view is removed because the list scrolls by itself.
  const open = () =>
    openSheet({
      sheetProps: {
        headerProps: { title: getCopy().p2pPeople.title, closeOnX: true },
        bodyProps: { removeParentScrollView: true },
      },
      sheetContent: {
        bodyContent: (
          <Recipient contactSelected={contactSelected} setContact={setContact} onDone={handleDone} />
        ),
      },
    });
  return { open };
}
