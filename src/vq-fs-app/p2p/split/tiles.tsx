/*
 * Draws the tiles of a split: the total, the people, their shares and the message. Each tile reads
 * the transaction store and takes one of two forms, a prompt while its part is unfilled and a
 * filled tile with the value afterwards, and both forms react to a press in the same way. The
 * first three get their press handler from the parent, while the message tile opens its own editor
 * and writes the memo back through `dispatch`.
 */
import { Avatar, HStack, Text, VStack } from '@/vq-design-system/src';
import { useUser } from '../../contexts/userContext';
import { getCopy, interpolate } from '../../copy/copy';
import { createInitials } from '../../format/contacts';
import { FilledTile, QuickActionTile } from '../components/QuickActionTile';
import { SplitTransactionEnum } from '../model/composer/composerStore';
import { centsText, typedCents } from '../model/composer/typedAmount';
import type { ContactData } from '../model/people/contactData';
import { participantName } from '../model/people/recipients';
import { isAllocationComplete, shareCents } from '../model/split/shares';
import { useTransactionMessage } from '../sheets/useTransactionMessage';
import { useTransactionHook } from '../transactionContext';
import { MerchantTransactionCard } from './MerchantTransactionCard';

interface TileProps {
  onPress: () => void;
}

/**
 * The avatar's initials and the name beside it both come from here, so they agree. `??` passes
 * over null and undefined but keeps an empty username.
 */
const shortNameOf = ({ kelmPayUsername, name }: ContactData) => kelmPayUsername ?? name ?? '';

const PersonAvatar = ({ person, ml }: { person: ContactData; ml?: number }) => (
  <Avatar size="xs" border ml={ml}>
    {createInitials(shortNameOf(person))}
  </Avatar>
);

export function AmountActionTile({ onPress }: TileProps) {
  const { amount } = useTransactionHook().store;
  // The text itself is tested, not its value, so a typed zero already counts as filled in.
  if (amount === '') {
    return (
      <QuickActionTile
        heading={getCopy().p2pSplit.total}
        subHeading={getCopy().p2pSplit.totalHint}
        onPress={onPress}
      />
    );
  }
  return (
    <FilledTile heading={getCopy().p2pSplit.total} onPress={onPress}>
      <Text variant="display">{centsText(typedCents(amount))}</Text>
      <MerchantTransactionCard />
    </FilledTile>
  );
}

export function SplitParticipants({ onRecipientPress }: { onRecipientPress: () => void }) {
  const { recipients } = useTransactionHook().store;
  if (recipients.length === 0) {
    return (
      <QuickActionTile
        heading={getCopy().p2pSplit.participants}
        subHeading={getCopy().p2pSplit.participantsHint}
        onPress={onRecipientPress}
      />
    );
  }
  // The row's left padding of 6 cancels the first avatar's margin of -6, so the first stays inside
  // the tile and each later one overlaps its neighbour. The avatars are hidden from screen
  // readers; the heading gives the count.
  return (
    <FilledTile
      heading={interpolate(getCopy().p2pSplit.participantsCounted, { count: recipients.length })}
      onPress={onRecipientPress}
    >
      <HStack flexWrap="wrap" pl={6} aria-hidden>
        {recipients.map((person) => (
          <PersonAvatar key={person.id} person={person} ml={-6} />
        ))}
      </HStack>
    </FilledTile>
  );
}

/**
 * Lists each person with their share in cents turned into text. The guest's own row is found by
 * comparing ids, and `participantName` is told so. A name that is merely the email address is not
 * capitalized, since that would change how the address reads.
 */
function PortionAllocation({ participant }: { participant: ContactData[] }) {
  const kelmpayId = useUser().fsProfileUser?.kelmpayId;
  return (
    <VStack space="2">
      {participant.map((person) => (
        <HStack key={person.id} space="3" alignItems="center">
          <PersonAvatar person={person} />
          <Text
            flex={1}
            numberOfLines={1}
            textTransform={person.name === person.email ? 'none' : 'capitalize'}
          >
            {participantName(shortNameOf(person), person.id === kelmpayId)}
          </Text>
          <Text variant="labelMd">{centsText(shareCents(person))}</Text>
        </HStack>
      ))}
    </VStack>
  );
}

export function AllocationTile({ onPress }: TileProps) {
  const { store } = useTransactionHook();
  // The whole store has to pass this test, so shares that are given but not complete still show
  // the prompt and not a partial list.
  if (!isAllocationComplete(store)) {
    return (
      <QuickActionTile
        heading={getCopy().p2pSplit.allocations}
        subHeading={getCopy().p2pSplit.allocationsHint}
        onPress={onPress}
      />
    );
  }
  return (
    <FilledTile heading={getCopy().p2pSplit.allocations} onPress={onPress}>
      <PortionAllocation participant={store.recipients} />
    </FilledTile>
  );
}

export function SplitMessage() {
  const { store, dispatch } = useTransactionHook();
  const { open } = useTransactionMessage({
    messageText: store.memo ?? '',
    setMessageText: (memo) => dispatch({ type: SplitTransactionEnum.UPDATE_MEMO, payload: { memo } }),
  });
  // An empty memo counts as none, so clearing the text brings the prompt back.
  if (!store.memo)
    return (
      <QuickActionTile
        heading={getCopy().p2pSplit.message}
        subHeading={getCopy().p2pSplit.addMessage}
        onPress={open}
      />
    );
  return (
    <FilledTile heading={getCopy().p2pSplit.message} onPress={open}>
      <Text>{store.memo}</Text>
    </FilledTile>
  );
}
