/*
 * Tells the guest that the card is frozen and links to the settings screen for that card. It does
 * not check the frozen state itself, so callers render it just when isFrozen holds.
 */
import { Icons } from '@/vq-design-system/src';
import { accountSettingsScreenType } from '../../accounts/cardFunctions';
import { useActivatedCard } from '../../accounts/cardSelectors';
import type { AccountType } from '../../api/table/banking/accounts';
import { TextLink } from '../../components/controls/TextLink';
import { getCopy } from '../../copy/copy';
import { NoteBox } from './NoteBox';

export function FrozenCardInfoText({ accountType }: { accountType: AccountType }) {
  // If no activated card is found, the link gets no target, but the message still appears.
  const card = useActivatedCard(accountType);
  const copy = getCopy().creditCardSettings.creditCardFreeze;
  return (
    <NoteBox icon={<Icons.Snowflake />}>
      {copy.cardActivityMessage}{' '}
      <TextLink variant="linkS" to={card && accountSettingsScreenType(card)}>
        {copy.unFreezeLinkText}
      </TextLink>
    </NoteBox>
  );
}
