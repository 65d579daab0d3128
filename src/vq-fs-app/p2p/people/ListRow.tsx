/*
 * Renders the two kinds of rows in the people list: a known person, with the searched text
 * highlighted, and a handle that was just typed. Both hand the whole contact back when pressed and
 * leave the look of the choice to ChoiceRow. A typed handle that can't be invited is shown with a
 * reason and can't be pressed.
 */
import { Box, Text } from '@/vq-design-system/src';
import { Avatar } from '../../components/avatars/Avatar';
import { getCopy } from '../../copy/copy';
import { ChoiceRow } from '../components/ChoiceRow';
import { HighlightedText } from '../components/HighlightedText';
import { canBeInvited } from '../model/people/areaCodes';
import type { ContactData } from '../model/people/contactData';
import { formatHandle } from '../model/people/recipients';

interface PersonRowProps {
  contact: ContactData;
  isOneOfSeveral: boolean;
  isChosen: boolean;
  onListRowPress: (contact: ContactData) => void;
}

export function ListRow({
  contact,
  searchText,
  onListRowPress,
  ...choice
}: PersonRowProps & { searchText: string }) {
  const { kelmPayUsername, name, tel, email, avatar } = contact;
  // A username takes the first line, otherwise the name does.
  const firstLine = kelmPayUsername ? `@${kelmPayUsername}` : formatHandle(name ?? '');
  const secondLine = formatHandle(tel ?? email ?? name ?? '');
  // The picture is used only for contacts with a username; others are drawn from their name alone.
  return (
    <ChoiceRow {...choice} onPress={() => onListRowPress(contact)}>
      <Avatar size="S" userName={name ?? firstLine} image={(kelmPayUsername && avatar) || undefined} />
      <Box flexShrink={1}>
        <HighlightedText text={firstLine} searchText={searchText} />
        {secondLine !== firstLine && (
          <HighlightedText text={secondLine} searchText={searchText} variant="bodyS" color="secondary_2" />
        )}
      </Box>
    </ChoiceRow>
  );
}

/** The phone number or e-mail address that was typed, as a person to invite. */
export function NewUserListRow({ contact, onListRowPress, ...choice }: PersonRowProps) {
  // For a typed person the id is the handle itself, so it doubles as the text.
  const handle = (
    <Text fontWeight="500" numberOfLines={1} flexShrink={1}>
      {formatHandle(contact.id)}
    </Text>
  );
  if (canBeInvited(contact)) {
    return (
      <ChoiceRow {...choice} onPress={() => onListRowPress(contact)}>
        {handle}
      </ChoiceRow>
    );
  }
  // A plain box instead of a ChoiceRow, so this contact never reaches onListRowPress.
  return (
    <Box minHeight={60} justifyContent="center">
      {handle}
      <Text variant="bodyS" color="base.alwaysRed">
        {getCopy().p2pPeople.notCanadian}
      </Text>
    </Box>
  );
}
