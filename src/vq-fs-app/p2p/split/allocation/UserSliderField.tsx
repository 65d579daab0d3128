/*
 * Lets one participant's share of the bill be typed. The input is cleaned, limited and stored as a
 * number of dollars, while the typed text stays in local state for display. The store decides:
 * once its share differs from the typed text, as after a reset or an even split, the field shows
 * the store's share.
 */
import { useState } from 'react';
import { HStack, SheetTextInput, Text } from '@/vq-design-system/src';
import { dollarField, readDollarField } from '../../../amount/dollarField';
import { AvatarInitials } from '../../../components/avatars/AvatarInitials';
import { useUser } from '../../../contexts/userContext';
import { getCopy, interpolate } from '../../../copy/copy';
import { convertCentsToDollars } from '../../../format/money';
import { updateSplitRecipients } from '../../model/composer/composerStore';
import { typedCents } from '../../model/composer/typedAmount';
import { getAliasType } from '../../model/people/aliasType';
import { participantName } from '../../model/people/recipients';
import { limitTypedShare, remainingDollars, shareCents } from '../../model/split/shares';
import { useTransactionHook } from '../../transactionContext';

interface UserSliderFieldProps {
  id: string;
  name: string;
  avatar: string | null;
}

/**
 * Translates the alias type found in the name into the type that the avatar takes. A new alias
 * type needs an entry here.
 */
const AVATAR_TYPES = { alias: 'userName', email: 'email', phoneNumber: 'tel' };

/** One participant with the field for their share. */
export function UserSliderField({ id, name, avatar }: UserSliderFieldProps) {
  const { store, dispatch } = useTransactionHook();
  const isMe = useUser().fsProfileUser?.kelmpayId === id;
  const [typed, setTyped] = useState('');
  // With "4.50" typed, the store holds 4.5 and both sides come to 450 cents, so the text stays
  // "4.50" and doesn't jump to "4.5". A missing or zero share shows an empty field.
  const portion = store.recipients.find((person) => person.id === id)?.portion;
  // "4." and "4.50" stay as they were typed for as long as they say what the store says.
  const text = typedCents(typed) === shareCents({ portion }) ? typed : String(portion || '');
  const shownName = participantName(name, isMe);

  function handleChange(entered: string) {
    // The person's present share goes in beside the remainder, because the remainder already
    // counts that share as given out.
    const allowed = limitTypedShare(
      readDollarField(entered),
      portion,
      remainingDollars(store.amount, store.recipients),
    );
    const share = convertCentsToDollars(typedCents(allowed));
    // The limited text is kept, not the entered one. Otherwise the text and the stored share would
    // differ and the field would fall back to the store's number.
    setTyped(allowed);
    dispatch(
      updateSplitRecipients(
        store.recipients.map((person) => (person.id === id ? { ...person, portion: share } : person)),
      ),
    );
  }

  return (
    <HStack space="3" alignItems="center">
      <AvatarInitials size="sm" userName={name} image={avatar} type={AVATAR_TYPES[getAliasType(name).type]} />
      <Text flex={1} numberOfLines={3}>
        {shownName}
      </Text>
      <SheetTextInput
        accessibilityLabel={interpolate(getCopy().p2pSplit.shareOf, { name: shownName })}
        width={116}
        {...dollarField(text)}
        onChangeText={handleChange}
        keyboardType="numeric"
        textAlign="right"
        selectTextOnFocus
      />
    </HStack>
  );
}
