/*
 * Lets the guest choose who takes part in a split. The choice starts from the store's recipients
 * and then lives in local state, which taps on rows change without touching the store. The footer
 * button hands it to the allocation reset, which writes the people and clears shares that no
 * longer fit, and then the sheet gives way to the next step. While there is search text the list
 * shows the matches; otherwise it shows the guest, the selected people and the contacts as
 * sections.
 */
import { useState } from 'react';
import { useUser } from '../../../contexts/userContext';
import { getCopy } from '../../../copy/copy';
import { useFooterButton } from '../../../sheets/useFooterButton';
import { ModalEnum } from '../../model/composer/composerStore';
import type { ContactData } from '../../model/people/contactData';
import { memberOf } from '../../model/people/contactMatching';
import { sortSelectedRecipients, withoutRepeats } from '../../model/people/recipients';
import { toSections } from '../../model/people/sections';
import { hasTotal } from '../../model/split/shares';
import { ContactList } from '../../people/ContactList';
import { RenderFooterComponent } from '../../people/RenderFooterComponent';
import { useContactFilter } from '../../people/useContactFilter';
import { useUserContacts } from '../../people/useUserContacts';
import { useStepHeader } from '../../sheets/sheetControls';
import { useTransactionHook } from '../../transactionContext';
import { useAmountAllocationReset } from '../useAmountAllocationReset';
import { useSplitStep } from '../useSplitStep';

/** The selection is saved by "Next" only. Leaving the sheet in any other way discards it. */
function useNavigationFromParticipantScreen() {
  const { amount } = useTransactionHook().store;
  const { resetAllocationParticipantChange } = useAmountAllocationReset();
  const { moveTo, onBackPress, onClosePress } = useSplitStep(ModalEnum.participents);
  function onNextPress(selection: ContactData[]) {
    resetAllocationParticipantChange(selection);
    // Shares can't be given without a total, so the total is asked for first when none has been
    // typed.
    moveTo(hasTotal(amount) ? ModalEnum.allocation : ModalEnum.totalBill);
  }
  return { onNextPress, onBackPress, onClosePress };
}

export function ParticipantScreen() {
  const { kelmpayId, userName = '', alias } = useUser().fsProfileUser ?? {};
  const { recipients } = useTransactionHook().store;
  // The store's recipients are read as the starting value only; later changes in the store don't
  // reach an open sheet.
  const [selection, setSelection] = useState(recipients);
  // The selected people move to the top after a search, not at each tap, so that rows don't move under the finger.
  const [onTop, setOnTop] = useState(recipients);
  const contacts = useUserContacts();
  const search = useContactFilter(contacts.contactDataExcludingAppUser);
  const { onNextPress, onBackPress, onClosePress } = useNavigationFromParticipantScreen();

  useStepHeader({ title: getCopy().p2pSplit.selectParticipants, onBack: onBackPress, onClose: onClosePress });
  // `every` is true for an empty list, so one test disables the button both when nobody is
  // selected and when the guest is the only one.
  useFooterButton({
    label: getCopy().Global.Button.Next,
    isDisabled: selection.every(({ id }) => id === kelmpayId),
    onPress: () => onNextPress(selection),
  });

  // Filtering by id tells whether the person was selected. With [a, b], a tap on b leaves [a],
  // which is shorter, so b is removed; a tap on c leaves both, so c is added at the end.
  function toggle(person: ContactData) {
    const others = selection.filter(({ id }) => id !== person.id);
    setSelection(others.length < selection.length ? others : [...selection, person]);
  }

  // Takes the selection as it stands at this change of the text, so people picked from the results
  // are on top once the search is cleared.
  function handleSearch(text: string) {
    search.handleSearch(text);
    setOnTop(selection);
  }

  // Stays empty while the profile has no id. The guest may also be among the contacts' own
  // entries, hence `withoutRepeats` below.
  const me = kelmpayId ? [memberOf({ kelmpayId, name: userName, alias })] : [];
  const sections = search.searchText
    ? toSections(search.filteredContact, search.suggestedData)
    : [
        { title: getCopy().p2pSplit.you, people: withoutRepeats([...me, ...contacts.appUser]) },
        { title: getCopy().p2pPeople.selected, people: sortSelectedRecipients([...onTop], onTop) },
        ...toSections(contacts.contactDataExcludingAppUser, []),
      ];
  return (
    <ContactList
      sections={sections}
      newUserContact={search.newUserContact}
      selectedData={selection}
      isOneOfSeveral
      onContactSelect={toggle}
      searchText={search.searchText}
      handleSearch={handleSearch}
      footer={<RenderFooterComponent contacts={contacts} search={search} />}
    />
  );
}
