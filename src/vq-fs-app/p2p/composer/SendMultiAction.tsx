/*
 * Lays out the composer's amount, recipient and message, each as an inviting tile while it is
 * empty and as a filled one once it has a value. It holds no state: the values come in as props,
 * and presses go back out through the callbacks. Pressing a filled tile calls the same callback as
 * pressing the empty one, so choosing and editing share a path.
 */
import { Box, HStack, Text } from '@/vq-design-system/src';
import { Section } from '../../components/content/Section';
import { getCopy } from '../../copy/copy';
import { FilledTile, QuickActionTile } from '../components/QuickActionTile';
import type { ContactData } from '../model/people/contactData';
import type { P2PTransactionType } from '../model/transfers/transferKinds';
import { CHIP_HEIGHT, ContactPersonChip } from './ContactPersonChip';

export interface SendMultiActionProps {
  type: P2PTransactionType;
  /**
   * Only decides which tile is drawn; the text on the tile is `localizedAmount`. The two have to
   * be updated together.
   */
  amount: string;
  localizedAmount: string;
  contactPerson?: ContactData;
  messageText: string;
  onAmountPress: () => void;
  onRecipientPress: () => void;
  onMessagePress: () => void;
  onRecipientClear: () => void;
}

/**
 * The tile contains an empty box as tall as the chip, and the chip is placed over that box. Its
 * offset of 20 from the bottom repeats the vertical padding of `FilledTile`, so a change of that
 * padding has to be made here as well.
 */
interface RecipientTileProps {
  heading: string;
  /**
   * The chip prefers the username, then the name, then the phone number.
   */
  person: ContactData;
  onPress: () => void;
  onClear: () => void;
}

/** The chip lies over the tile, not in it: a screen reader can't reach a button inside another. */
const RecipientTile = ({ heading, person, onPress, onClear }: RecipientTileProps) => (
  <Box>
    <FilledTile heading={heading} onPress={onPress}>
      <Box height={CHIP_HEIGHT} />
    </FilledTile>
    <HStack position="absolute" left={0} bottom={20} maxWidth="100%">
      <ContactPersonChip
        name={person.kelmPayUsername ?? person.name ?? person.tel ?? ''}
        avatar={person.avatar}
        isNewUser={person.isNewUser}
        onClear={onClear}
      />
    </HStack>
  </Box>
);

export function SendMultiAction({
  type,
  amount,
  localizedAmount,
  contactPerson,
  messageText,
  onAmountPress,
  onRecipientPress,
  onMessagePress,
  onRecipientClear,
}: SendMultiActionProps) {
  const copy = getCopy().p2pComposer;
  // Everything but "Send" gets the headings of a request. The composer doesn't draw these tiles
  // for a split.
  const { amount: amountHeading, person: recipientHeading } = type === 'Send' ? copy.Send : copy.Request;
  return (
    <Section>
      {amount ? (
        <FilledTile heading={amountHeading} onPress={onAmountPress}>
          <Text variant="display">{localizedAmount}</Text>
        </FilledTile>
      ) : (
        <QuickActionTile heading={amountHeading} subHeading={copy.selectAmount} onPress={onAmountPress} />
      )}
      {contactPerson ? (
        <RecipientTile
          heading={recipientHeading}
          person={contactPerson}
          onPress={onRecipientPress}
          onClear={onRecipientClear}
        />
      ) : (
        <QuickActionTile
          heading={recipientHeading}
          subHeading={copy.selectRecipient}
          onPress={onRecipientPress}
        />
      )}
      {messageText ? (
        <FilledTile heading={copy.messageHeading} onPress={onMessagePress}>
          <Text>{messageText}</Text>
        </FilledTile>
      ) : (
        <QuickActionTile
          heading={copy.messageHeading}
          subHeading={copy.addMessage}
          onPress={onMessagePress}
        />
      )}
    </Section>
  );
}
